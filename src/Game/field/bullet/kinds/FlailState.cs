namespace app;

public enum FlailState { LoopA, LoopB, Erase }
