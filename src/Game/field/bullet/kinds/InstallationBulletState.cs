namespace app;

public enum InstallationBulletState { Setup, Loop, Finalize }
