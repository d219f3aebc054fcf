namespace app.manager;

/// <summary>Chooses the music of a scene and leads from one piece to the next: the old one goes first, then the new one comes.</summary>
[Runs(Phase.Managers)]
public sealed class BgmManager : Singleton<BgmManager>
{
    const float FullVolume = 0.3f; // just under the blows of a fight
    const float FadeStep = 0.01f, LeaveSeconds = 0.5f;

    BgmTrack currentTrack = BgmTrack.None;
    int activeSource;

    /// <summary>Between these two the music fades.</summary>
    public MusicPlayer[] BGMs => field ??= [new(World.Mixer) { Volume = 0 }, new(World.Mixer) { Volume = 0 }];

    /// <summary>The piece of each track, from Field to Battle.</summary>
    public MusicId[] Audio { get; init; } = [Music.grassland, Music.resting, Music.village, Music.battle];

    /// <summary>Only what is asked for is played.</summary>
    public bool IsManualMode { get; init; }

    /// <summary>Nothing is heard before the first piece is asked for: the hush before a fight.</summary>
    public bool IsHushed { get; set; }

    /// <summary>Another track starts on the other player. One that is still there, unheard, goes on from where it is.</summary>
    public void requestBGM(BgmTrack track)
    {
        if (track == currentTrack) return;
        currentTrack = track;
        if (track == BgmTrack.None) return;
        activeSource = 1 - activeSource;
        var source = BGMs[activeSource];
        if (source.Piece == Audio[(int)track]) return;
        source.Play(Audio[(int)track]);
        if (source.IsInIntro) source.Volume = FullVolume; // an intro needs no fade
    }

    public void reset()
    {
        IsHushed = false;
        requestBGM(BgmTrack.Field);
    }

    /// <summary>The stage's own music.</summary>
    public void setBGM(MusicId field)
    {
        if (Audio[(int)BgmTrack.Field] == field) return;
        Audio[(int)BgmTrack.Field] = field;
        currentTrack = BgmTrack.None;
    }

    protected override void OnUpdate()
    {
        if (GameManager.Instance is not { } game || fade() || IsManualMode || IsHushed) return;
        requestBGM(choose(game));
    }

    protected override void OnDestroy()
    {
        foreach (var source in BGMs) source.Stop(LeaveSeconds);
        base.OnDestroy();
    }

    /// <summary>True while something still fades out.</summary>
    bool fade()
    {
        float step = FadeStep * DeltaTimeController.global;
        bool isFading = false;
        for (int i = 0; i < BGMs.Length; i++)
        {
            if (BGMs[i].Volume <= 0 || i == activeSource && currentTrack != BgmTrack.None) continue;
            BGMs[i].Volume -= step;
            isFading = true;
        }
        if (!isFading && currentTrack != BgmTrack.None) BGMs[activeSource].Volume = Math.Min(BGMs[activeSource].Volume + step, FullVolume);
        return isFading;
    }

    static BgmTrack choose(GameManager game)
    {
        if (game.GameMode == GameMode.Boss && EnemyManager.Instance is { } enemies)
            return enemies.isAllEnemyDead() ? BgmTrack.Camp : enemies.enemyCount > 0 ? BgmTrack.Field : BgmTrack.None;
        if (game.isShop && game.GameMode != GameMode.Sanctuary || game.isSetupArea) return BgmTrack.Village;
        return game.isLastBattle ? BgmTrack.Battle : BgmTrack.Field;
    }
}
