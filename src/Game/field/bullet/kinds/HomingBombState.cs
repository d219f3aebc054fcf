/*
 * States of a bomb, numbered from Loop at 0 to Explode at 2.
 */
namespace app.bullet;

public enum HomingBombState { Loop, Wait, Explode }
