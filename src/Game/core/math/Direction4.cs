namespace app;

public enum Direction4 { Up, Down, Left, Right }
