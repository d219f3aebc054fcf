namespace app;

/// <summary>What a buff strengthens: weapons, or magic.</summary>
public enum PlayerBuffKind { Warrior, Wizard }
