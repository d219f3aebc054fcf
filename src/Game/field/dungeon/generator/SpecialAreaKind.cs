namespace app;

/// <summary>The rare rooms, each of which a run has once at most.</summary>
[Flags]
public enum SpecialAreaKind { None = 0, Potion = 1, Elite = 2, Horde = 4, Rest = 8, Shop = 16, Blessing = 32 }
