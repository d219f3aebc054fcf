namespace app;

public enum StayBulletState { Loop, Erase }
