/*
 * BulletDelayExplosion waits out its Delay in Loop and blasts in Explode.
 */
namespace app.bullet;

public enum DelayExplosionBulletState { Loop, Explode }
