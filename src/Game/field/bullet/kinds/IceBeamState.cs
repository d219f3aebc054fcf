namespace app;

public enum IceBeamState { Loop, Erase }
