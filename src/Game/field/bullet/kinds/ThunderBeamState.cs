namespace app;

public enum ThunderBeamState { Loop, Erase }
