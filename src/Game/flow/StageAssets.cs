namespace app;

/// <summary>What a stage needs is read on another thread while the picture still goes dark. Whoever is too early waits for the rest.</summary>
sealed class StageAssets
{
    readonly Lazy<TilemapResource> resource;
    readonly SheetId[] enemies;

    public StageAssets(WMData place)
    {
        resource = new(() => Regions.make(place));
        enemies = [.. place.Works.Where(work => EnemyKind.of(work.Enemy).Make != null).Select(work => EnemySprites.of(work.Enemy))];
        Task.Run(() => resource.Value);
        foreach (var sheet in enemies) Assets.Hold(sheet);
    }

    public TilemapResource region => resource.Value;

    /// <summary>Once the stage has gone.</summary>
    public void release()
    {
        foreach (var sheet in enemies) Assets.Release(sheet);
    }
}
