namespace app;

/// <summary>How a run went.</summary>
[Flags]
public enum PlayHistoryFlag { None = 0, Clear = 1, Continued = 2, NPC = 8 }
