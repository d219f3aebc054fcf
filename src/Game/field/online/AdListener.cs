namespace app;

/// <summary>One kind of advert: keeps the next one loaded and tells how a showing ended.</summary>
public abstract class AdListener(AdvertisementManager owner, string placement, string name)
{
    const float RetrySeconds = 15;

    // A service that has gone silent must not hold the player, who waits behind it.
    const float LongestShowing = 120;

    bool loaded;

    static IAdverts service => World.Current.Services.Adverts;

    public bool isLoaded => loaded && service.IsReachable;

    public async Task load()
    {
        while (!(loaded = await service.Load(placement)))
        {
            DebugLog.log($"{name}読み込みに失敗{placement}", DebugLogCategory.Ads);
            await owner.Seconds(RetrySeconds);
        }
    }

    public async Task<AdResult> showAsync()
    {
        var showing = service.Show(placement);
        double end = owner.World.Time + LongestShowing;
        await owner.Until(() => showing.IsCompleted || owner.World.Time > end);
        var state = showing.IsCompletedSuccessfully ? await showing : AdvertResult.Failed;
        DebugLog.log($"{name}再生に{(state == AdvertResult.Failed ? "失敗" : "成功")}{placement}:{state}", DebugLogCategory.Ads);
        if (state == AdvertResult.Unknown) return AdResult.NotShown; // the loaded one may still be good
        loaded = false;
        owner.Run(load);
        return state == AdvertResult.Failed ? AdResult.NotShown : AdResult.Done;
    }
}
