namespace app;

public enum CircularBulletState { Loop, Finish }
