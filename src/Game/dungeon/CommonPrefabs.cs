namespace app;

/// <summary>What stands in any region. Plants get their sprite from those who plant them; one that sways has its own template.</summary>
public sealed record CommonPrefabs
{
    public Template? TreasureBox { get; init; }
    public Template? Tree { get; init; }
    public Template? TreeSwing { get; init; }
    public Template? Grass { get; init; }
    public Template? GrassSwing { get; init; }
    public Template? Woodbox { get; init; }
    public Template? VfxWarp { get; init; }
}
