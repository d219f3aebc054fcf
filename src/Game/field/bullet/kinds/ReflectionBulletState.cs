/*
 * Start is zero, so an unset field holds it rather than Loop.
 */
namespace app.bullet;

public enum ReflectionBulletState { Start, Loop }
