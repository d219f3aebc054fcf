namespace app;

/// <summary>The phases of a boss, by the life that is left. Each of its attacks names the phases to which it belongs.</summary>
[Flags]
public enum PhaseLevel { Level1 = 1, Level2 = 2, Level3 = 4 }
