namespace app;

/// <summary>The doors of an area.</summary>
[Flags]
public enum AreaDirection { None = 0, Left = 1, Right = 2, Up = 4, Down = 8 }
