namespace app;

public enum ReflectionBulletState { Start, Loop }
