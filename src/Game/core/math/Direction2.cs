namespace app;

public enum Direction2 { Left, Right }
