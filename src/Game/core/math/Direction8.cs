namespace app;

/// <summary>Counter-clockwise from the right.</summary>
public enum Direction8 { Right, RightUp, Up, LeftUp, Left, LeftDown, Down, RightDown, Max }
