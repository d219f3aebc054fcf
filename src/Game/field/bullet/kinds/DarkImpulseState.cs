/*
 * State ids, of which Loop, as 0, is the enum's default value.
 */
namespace app.bullet;

public enum DarkImpulseState { Loop, Erase }
