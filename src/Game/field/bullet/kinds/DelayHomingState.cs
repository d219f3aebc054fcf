/*
 * Two states of a bullet; an unset field holds Loop, the zero value.
 */
namespace app.bullet;

public enum DelayHomingState { Loop, Finish }
