namespace app;

/// <summary>What a place needs, read on other threads while the picture still goes dark. Asking for it too early waits for the rest.</summary>
sealed class StageAssets
{
    readonly Lazy<TilemapResource>? resource;
    readonly SheetId[] sheets = [];

    public StageAssets(WMData place, bool isGenerated)
    {
        if (isGenerated)
        {
            if (place.Works.Length == 0) DebugLog.logError("レベルデータが見つかりませんでした", DebugLogCategory.Tilemap); // the place has no roster
            resource = new(() => Regions.make(place));
            Task.Run(() => resource.Value);
            sheets = [.. place.Works.Where(work => EnemyKind.of(work.Enemy).Make != null).Select(work => EnemySprites.of(work.Enemy))];
        }
        else if (place.isBoss || place.isBattle) sheets = [.. Assets.FindSheets(EnemySprites.of((EnemyId)place.BossID).Name)];
        foreach (var sheet in sheets) Assets.Hold(sheet);
    }

    /// <summary>None where the ground was made by hand.</summary>
    public TilemapResource? region => resource?.Value;

    /// <summary>To be called once the stage has gone.</summary>
    public void releaseStageAssets()
    {
        foreach (var sheet in sheets) Assets.Release(sheet);
    }
}
