namespace app;

/// <summary>How a bullet disappears.</summary>
public enum EraseMode { Immediate, Fadeout, Scale, ScaleX, ScaleY }
