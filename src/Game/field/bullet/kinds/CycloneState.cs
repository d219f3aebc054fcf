namespace app;

public enum CycloneState { Start, Loop, End }
