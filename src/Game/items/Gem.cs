namespace app;

/// <summary>Money: gems of any worth, and orbs.</summary>
public sealed class Gem : DropItem
{
    public int value { get; set; } = 1;
    public bool isOrb { get; set; }
}
