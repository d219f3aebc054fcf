namespace app.vfx;

/// <summary>What an icon over a thing says.</summary>
public enum IconKind { Interact, Locked, Potion, Talk, TalkFirst, InventoryFull, Timer, NoConnection, PotionNG }
