namespace app;

public enum AxeBulletState { Loop }
