/*
 * Parts the barrier's circling from the fading that follows it.
 */
namespace app.bullet;

public enum BarrierState { Loop, Finish }
