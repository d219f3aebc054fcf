namespace app;

public enum DarkImpulseState { Loop, Erase }
