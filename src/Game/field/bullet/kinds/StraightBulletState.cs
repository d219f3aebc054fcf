namespace app;

public enum StraightBulletState { Loop, LoopCurve, Parry, Erase, Const, Idle }
