namespace app;

/// <summary>Why something can't be used now.</summary>
public enum InteractLockType { None, Locked, InventoryFull, Time, NoConnection, PotionFull }
