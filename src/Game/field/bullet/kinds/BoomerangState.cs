namespace app;

public enum BoomerangState { Loop, Stop }
