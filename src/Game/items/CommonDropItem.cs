namespace app;

/// <summary>Food, materials, equipment and what heals at once.</summary>
public sealed class CommonDropItem : DropItem;
