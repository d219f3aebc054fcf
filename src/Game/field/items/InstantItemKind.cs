namespace app;

/// <summary>What helps at once and is never carried.</summary>
public enum InstantItemKind { None, HealHP, HealMP }
