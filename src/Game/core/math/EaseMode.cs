namespace app;

public enum EaseMode { EaseIn, EaseOut, EaseInOut }
