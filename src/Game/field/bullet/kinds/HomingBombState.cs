namespace app;

public enum HomingBombState { Loop, Wait, Explode }
