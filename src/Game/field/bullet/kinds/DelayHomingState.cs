namespace app;

public enum DelayHomingState { Loop, Finish }
