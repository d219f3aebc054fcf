/*
 * Parts the bomb's flight from the explosion where it lands.
 */
namespace app.bullet;

public enum BombState { Loop, Explode }
