/*
 * BulletDelayGenerator makes its children during Loop, until its count or list is done.
 */
namespace app.bullet;

public enum DelayGeneratorState { Loop, Kill }
