using app.gui;

namespace app;

/// <summary>
/// Two minutes of slimes. They come at the same places in the same order each time, more of them as the time runs out, and each one counts. Whoever
/// falls ends the match with what he has; otherwise a portal opens at the end.
/// </summary>
[Runs(Phase.Effects)]
public sealed class SlimeFeverController : Component
{
    public const float MatchFrames = 7200, CountdownFrames = 180;
    const float SpawnFrames = 10, MarkFrames = 10, PortalAway = 44, PortalHeight = 101;
    const int PlacesSeed = 8520932, FewestLive = 5, MostLive = 10, CrowdFrames = 2700, StepFrames = 900;

    /// <summary>Each pays one orb, once in a saved game.</summary>
    public static readonly int[] marks = [50, 100, 200];

    readonly SeededRandom spawnRandom = new(PlacesSeed);
    readonly LinkedList<EnemyWait> liveSlots = [];
    float spawnCooldown;
    bool portalShown, isSettled;

    public required Vector3[] Positions { get; init; }
    public required Template? slimeTemplate { get; init; }

    /// <summary>The way out, hidden until the time is up.</summary>
    public required WorldPortal Portal { get; init; }

    /// <summary>In frames.</summary>
    public float timeLeft { get; private set; } = MatchFrames;
    public float countdownLeft { get; private set; } = CountdownFrames;
    public SlimeFeverPhase phase { get; private set; }
    public int score { get; private set; }
    public int previousBest { get; private set; }

    static AchievementReporter record => GameData.current.achievements;

    /// <summary>How many may be there at once, with so much time left.</summary>
    public static int maxLiveSlimes(float timeLeft) =>
        Math.Clamp(MostLive - (int)MathF.Ceiling((timeLeft - CrowdFrames) / StepFrames), FewestLive, MostLive);

    protected override void OnCreate() => World.Ending += payAtOnce;

    protected override void OnStart()
    {
        previousBest = record.highScore;
        Portal.interactHandler = showResult;
        GUIManager.Instance?.gameoverHandler = showResult;
        if (slimeTemplate != null) phase = SlimeFeverPhase.Countdown;
        else
        {
            Log.Error("Resource", "There are no slimes for the match.");
            timeLeft = 0;
        }
    }

    protected override void OnUpdate()
    {
        if (SystemManager.current.isAwaitAreaChange) payAndSave(); // whoever goes home in the middle was told that he keeps what he has
        if (GameManager.Instance is not { isHeld: false } game) return;
        game.isReqBattle = timeLeft > 0;
        if (timeLeft <= 0)
        {
            finish();
            return;
        }
        count();
        float delta = DeltaTimeController.global;
        if (phase == SlimeFeverPhase.Countdown)
        {
            countdownLeft -= delta;
            if (countdownLeft <= 0) phase = SlimeFeverPhase.Loop;
        }
        else if (phase == SlimeFeverPhase.Loop)
        {
            if (liveSlots.Count < maxLiveSlimes(timeLeft))
            {
                if (spawnCooldown < 0) spawn(game);
                else spawnCooldown -= delta;
            }
            timeLeft = Math.Max(timeLeft - delta, 0);
        }
    }

    protected override void OnDestroy() => World.Ending -= payAtOnce;

    void count()
    {
        for (var at = liveSlots.First; at != null;)
        {
            var next = at.Next;
            at.Value.enemy?.forceFind(); // nobody stands about in a match, however far the hero is
            if (at.Value.isDestroyed())
            {
                score++;
                liveSlots.Remove(at);
                at.Value.dispose();
            }
            at = next;
        }
    }

    void spawn(GameManager game)
    {
        spawnCooldown += SpawnFrames;
        if (game.requestEnemyWait() is not { } slot) return;
        slot.activateFrame = MarkFrames;
        slot.initializeDirect(Positions[RandomUtil.range(spawnRandom, 0, Positions.Length)], slimeTemplate!);
        slot.show();
        liveSlots.AddLast(slot);
    }

    /// <summary>Whoever is left goes home, and so may the hero.</summary>
    void finish()
    {
        foreach (var slot in liveSlots)
        {
            if (slot.enemy.Exists()) slot.enemy.kill();
            slot.dispose();
        }
        liveSlots.Clear();
        payAndSave();
        if (portalShown || GameManager.Instance?.primaryPlayer is not { isWaitOrRun: true }) return; // a roll would carry him away from it
        portalShown = true;
        openPortal();
    }

    /// <summary>Within his reach: the lawn is larger than the picture.</summary>
    void openPortal()
    {
        var hero = GameManager.Instance!.primaryPlayer!.position;
        var inward = hero.AsVector2().Length() > PortalAway ? -Vector3.Normalize(hero with { Z = 0 }) : -Vector3.UnitY;
        Portal.Object.Position = hero + inward * PortalAway;
        Portal.show();
        GUIManager.Instance?.requestCommonTest(Portal.Object, TextTable.getSystem(SystemText.TimeUp), PortalHeight);
    }

    /// <summary>Orbs are paid and the score is kept as soon as it stands, or whoever closed the game at the way out would have lost them.</summary>
    void payAndSave()
    {
        if (isSettled) return;
        isSettled = true;
        foreach (int mark in marks) if (previousBest < mark && score >= mark) GameData.current.addOrbs(1);
        if (previousBest < score)
        {
            record.setHighScore(score);
            SmallTalk.addNews(ScenarioMessageId.News_Slimes);
        }
        SystemManager.current.requestSave();
    }

    /// <summary>The game is closed in the middle of a match.</summary>
    void payAtOnce()
    {
        payAndSave();
        SystemManager.current.saves?.finish();
    }

    void showResult()
    {
        payAndSave();
        GUIManager.Instance?.getScreen<GUISlimeResult>().open(score, previousBest);
    }
}
