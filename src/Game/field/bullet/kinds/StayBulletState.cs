/*
 * Two states; reordering them would change the default, which is Loop.
 */
namespace app.bullet;

public enum StayBulletState { Loop, Erase }
