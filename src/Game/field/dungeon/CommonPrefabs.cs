namespace app;

/// <summary>What stands in any region. Plants get their sprite from the code that places them.</summary>
public sealed record CommonPrefabs
{
    public Template? TreasureBox { get; init; }
    public Template? Tree { get; init; }
    public Template? TreeSwing { get; init; }
    public Template? Grass { get; init; }
    public Template? GrassSwing { get; init; }
    public Template? Woodbox { get; init; }
    public Template? VfxWarp { get; init; }

    /// <summary>The template for a plant with this picture; those that sway have their own.</summary>
    public Template? plant(string sprite, bool isTree) => sprite.Contains(RegionSprites.sways, StringComparison.Ordinal)
        ? isTree ? TreeSwing : GrassSwing
        : isTree ? Tree : Grass;
}
