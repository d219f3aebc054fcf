namespace app.manager;

/// <summary>Chooses the music of a scene and leads from one piece to the next: the old one goes first, then the new one comes.</summary>
[Runs(Phase.Managers)]
public sealed class BgmManager : Singleton<BgmManager>
{
    /// <summary>Seconds. All parts of a boss's music share it, so that one can take over from another.</summary>
    public const double FightBar = 4 * 60 / 144d;

    public const float FullVolume = 0.3f; // just under the blows of a fight
    public const float LeaveSeconds = 0.5f;
    const float FadeStep = 0.01f;

    BgmTrack currentTrack = BgmTrack.None;
    int activeSource;
    double turn; // until then the old part of a fight's music is heard
    double free; // until then the music of the last scene is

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
        if (World.Mixer.Time < turn) // a part that still waits for its bar is never heard
        {
            BGMs[activeSource].Stop();
            BGMs[activeSource].Volume = 0;
            activeSource = 1 - activeSource;
        }
        (currentTrack, turn) = (track, 0);
        if (track == BgmTrack.None) return;
        activeSource = 1 - activeSource;
        var source = BGMs[activeSource];
        if (source.Piece == Audio[(int)track]) return;
        source.Play(Audio[(int)track], free);
        if (source.IsInIntro && BGMs[1 - activeSource].Volume == 0) source.Volume = FullVolume; // out of silence, an intro needs no fade
        if (track == BgmTrack.Field && GameManager.Instance is { GameMode: GameMode.Dungeon }) preload(Audio[(int)BgmTrack.Battle]);
    }

    /// <summary>Opens the piece that is likely to come next, so that the game doesn't wait for it at that moment.</summary>
    public void preload(MusicId piece) => expected = Assets.Open(piece);

    /// <summary>Keeps that piece, and is done when it is open.</summary>
    public Task expected { get; private set; } = Task.CompletedTask;

    public void reset()
    {
        IsHushed = false;
        requestBGM(BgmTrack.Field);
    }

    /// <summary>The stage's own music. Unless it plays already, it comes once the old piece has gone, so that its beginning is heard.</summary>
    public void setBGM(MusicId field)
    {
        if (Audio[(int)BgmTrack.Field] == field && Array.Exists(BGMs, source => source.Piece == field)) return;
        Audio[(int)BgmTrack.Field] = field;
        currentTrack = BgmTrack.None;
        preload(field);
    }

    /// <summary>The next part of the fight's music takes over on the next bar; the first one begins at once. Behind the last one there is peace.</summary>
    public void turnTo(MusicId part, MusicId? next = null)
    {
        var present = BGMs[activeSource];
        if (IsHushed || currentTrack != BgmTrack.Field || present.Piece == null)
        {
            setBGM(part);
            reset();
        }
        else if (Audio[(int)BgmTrack.Field] != part)
        {
            if (World.Mixer.Time >= turn) activeSource = 1 - activeSource; // or the last part still waits for its bar, and gives way
            (Audio[(int)BgmTrack.Field], turn) = (part, present.NextBar(FightBar));
            BGMs[activeSource].Play(part, turn);
            BGMs[activeSource].Volume = FullVolume;
        }
        preload(next ?? Audio[(int)BgmTrack.Camp]);
    }

    protected override void OnStart() => free = World.Mixer.Time + LeaveSeconds;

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
        if (World.Mixer.Time < turn) return false;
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

    /// <summary>The boss may have fallen with the hero.</summary>
    bool isDefeat => Audio[(int)BgmTrack.Field] == Music.defeat;

    BgmTrack choose(GameManager game)
    {
        if (game.GameMode == GameMode.Boss && !isDefeat && EnemyManager.Instance is { } enemies)
            return enemies.isAllEnemyDead() ? BgmTrack.Camp : enemies.enemyWorks.Exists(EnemyManager.isAlive) ? BgmTrack.Field : BgmTrack.None;
        if (game.isShop && game.GameMode != GameMode.Sanctuary || game.isSetupArea) return BgmTrack.Village;
        return game is { isLastBattle: true, isGameOver: false } ? BgmTrack.Battle : BgmTrack.Field;
    }
}
