namespace app;

public enum BarrierState { Loop, Finish }
