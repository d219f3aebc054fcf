namespace app;

/// <summary>What stands in the camps of the regions: the bed for whoever comes, and the stand of those who trade there.</summary>
public static class CampSprites
{
    static readonly SheetId camps = new("camps");
    static readonly BiomeId[] regions =
        [BiomeId.Forest, BiomeId.Snow, BiomeId.Volcano, BiomeId.Wasteland, BiomeId.DeepForest, BiomeId.Fort, BiomeId.BattleField];
    static readonly SpriteId[] beds = [.. regions.Select(region => camps.Sprite($"bed{region}"))], stands = [.. regions.Select(region => camps.Sprite($"stand{region}"))],
        fences = [.. regions.Select(region => camps.Sprite($"fence{region}"))];
    static readonly ClipId[] fires = [.. regions.Select(region => camps.Clip($"fire{region}"))];

    /// <summary>On a string, with nobody at its end.</summary>
    public static readonly SpriteId kite = camps.Sprite("kite");

    /// <summary>A region without a camp has what the meadow has.</summary>
    public static SpriteId bed(BiomeId region) => beds[indexOf(region)];
    public static SpriteId stand(BiomeId region) => stands[indexOf(region)];
    public static SpriteId fence(BiomeId region) => fences[indexOf(region)];
    public static ClipId fire(BiomeId region) => fires[indexOf(region)];

    static int indexOf(BiomeId region) => Math.Max(0, Array.IndexOf(regions, region));
}
