namespace app;

public enum ParaboraBulletState { Loop, Kill, Erase }
