/*
 * Two state ids, numbered 0 and 1 in order of declaration.
 */
namespace app.bullet;

public enum CircularBulletState { Loop, Finish }
