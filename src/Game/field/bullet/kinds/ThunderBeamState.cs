/*
 * Two states with Loop as zero, the value of an unset field.
 */
namespace app.bullet;

public enum ThunderBeamState { Loop, Erase }
