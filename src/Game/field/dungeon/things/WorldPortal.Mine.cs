namespace app;

/// <summary>The way into the gem mine, which needs an hour's rest after every visit.</summary>
public sealed partial class WorldPortal
{
    const int RestSeconds = 3600;

    /// <summary>Tells how long the mine still rests.</summary>
    public TimeSprite? Time { get; init; }

    static InteractLockType mineLock => GameTime.known is not { } now ? InteractLockType.NoConnection
        : now.currentTime - GameData.current.portalTime < RestSeconds ? InteractLockType.Time : InteractLockType.None;

    void showRest()
    {
        bool isResting = mineLock == InteractLockType.Time;
        Time?.isHidden = !isResting;
        if (isResting) Time?.current = (int)(GameData.current.portalTime - GameTime.known!.currentTime) + RestSeconds;
    }

    static void onMine() => system.showInterstitialThen(enterMine);

    /// <summary>The party gets ready here, not on arrival, so that the visit is saved together with what it costs.</summary>
    static void enterMine()
    {
        if (system.isAwaitAreaChange || GameTime.known is not { } now) return;
        GameData.current.portalTime = now.currentTime;
        system.resetPlayersHP();
        GameManager.Instance?.primaryPlayer?.fillHP();
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.GemMine), false);
    }
}
