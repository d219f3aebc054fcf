namespace app;

/// <summary>Where to look for a free cell.</summary>
[Flags]
public enum SafeDirection { None = 0, Right = 1, Left = 2, Up = 4, Down = 8 }
