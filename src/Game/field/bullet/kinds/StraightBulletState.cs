/*
 * One state at a time, unlike StraightBulletFlags, whose Const and Idle can be combined with
 * others.
 */
namespace app.bullet;

public enum StraightBulletState { Loop, LoopCurve, Parry, Erase, Const, Idle }
