namespace app;

public enum DecoyState { Loop, Destroy }
