namespace app;

public enum DelayExplosionBulletState { Loop, Explode }
