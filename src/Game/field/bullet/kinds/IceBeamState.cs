/*
 * Two states; Loop is zero, so an unset field already holds it.
 */
namespace app.bullet;

public enum IceBeamState { Loop, Erase }
