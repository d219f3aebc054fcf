namespace app;

/// <summary>What holds for a character until it is taken away.</summary>
[Flags]
public enum PersistentStatus { None = 0, Die = 1, DieEnd = 2 }
