namespace app;

/// <summary>How far a boss has been driven. Each one of its attacks names the levels to which it belongs.</summary>
[Flags]
public enum PhaseLevel { Level1 = 1, Level2 = 2, Level3 = 4 }
