/*
 * Parts the boomerang's flight out and home from its fading.
 */
namespace app.bullet;

public enum BoomerangState { Loop, Stop }
