namespace app;

public enum StraightBulletState { Loop, Parry, Erase, Const, Idle }
