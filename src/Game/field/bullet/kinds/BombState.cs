namespace app;

public enum BombState { Loop, Explode }
