namespace app.manager;

/// <summary>
/// Shows adverts, or whatever stands in for them: between two places at most every six minutes, others whenever the player chooses one. Whoever has
/// seen one learns faster for a while. Switched off until there is a game to play.
/// </summary>
public sealed class AdvertisementManager : Singleton<AdvertisementManager>
{
    const float CooldownSeconds = 360, ExpUpSeconds = 900, RetrySeconds = 15;

    float adCooldown;
    bool isInitializing, initCompleted;

    public AdvertisementManager() => (interstitial, rewarded) = (new(this), new(this));

    public InterstitialAdListener interstitial { get; }
    public RewardedAdListener rewarded { get; }

    public bool isInterstitialReady => interstitial.isLoaded;
    public bool isRewardedReady => rewarded.isLoaded;

    /// <summary>Seconds for which experience counts more.</summary>
    public float expup { get; private set; }
    public bool isExpUP => expup > 0;

    /// <summary>Each visit to the title asks for it; once is enough.</summary>
    public void Initialize()
    {
        if (isInitializing || initCompleted) return;
        isInitializing = true;
        Run(begin);
    }

    async Task begin()
    {
        DebugLog.log("広告を初期化します", DebugLogCategory.Ads); // adverts are being set up
        while (!await World.Services.Adverts.Initialize(World.Services.Settings.AdvertGameId))
        {
            DebugLog.log("初期化に失敗しました", DebugLogCategory.Ads); // that has failed
            await Seconds(RetrySeconds);
        }
        DebugLog.log("広告を初期化しましたロードを開始します", DebugLogCategory.Ads); // they are set up, and the first is loaded
        (isInitializing, initCompleted) = (false, true);
        Run(interstitial.load);
        Run(rewarded.load);
    }

    /// <summary>None between two places for the next minutes.</summary>
    public void setNoAd() => adCooldown = CooldownSeconds;

    /// <summary>Counts as done when the last one was not long ago.</summary>
    public async Task<AdResult> showInterstitial()
    {
        if (!isInterstitialReady) return AdResult.NotShown;
        return adCooldown > 0 ? AdResult.Done : await show(interstitial);
    }

    /// <summary>Ask <see cref="isRewardedReady"/> before you offer it.</summary>
    public Task<AdResult> showRewarded() => show(rewarded);

    async Task<AdResult> show(AdListener listener)
    {
        setNoAd();
        var result = await listener.showAsync();
        if (result == AdResult.Done) expup = ExpUpSeconds;
        return result;
    }

    protected override void OnUpdate()
    {
        if (adCooldown > 0) adCooldown -= World.Delta;
        if (expup > 0) expup -= World.Delta;
        if (!initCompleted || World.Services.Adverts.IsInitialized) return;
        initCompleted = false;
        Initialize();
    }
}
