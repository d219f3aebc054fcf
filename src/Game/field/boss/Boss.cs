namespace app;

/// <summary>
/// The base of every boss. Its body holds the life and does the thinking; loose parts are characters of their own that it gives orders to.
/// <list type="bullet">
/// <item>Fill a <see cref="ThinkTable"/> with attacks for each phase; every attack ends in <see cref="Enemy.gotoWait"/>.</item>
/// <item>Name the state in which it rouses itself. It comes by itself, before the first attack and whenever a new phase is due and the present
/// attack is over. Call <see cref="showPhase"/> in it while dust or a roar hides the change.</item>
/// <item>End its death with <see cref="Enemy.finishDeath"/>.</item>
/// </list>
/// </summary>
public abstract class Boss : Enemy
{
    /// <summary>How far the camera stands from its end, against the usual distance.</summary>
    protected const float EndDistance = 1.35f;

    /// <summary>The most life, as a factor, of a boss at the end of a dungeon: whoever loses there has to play the whole dungeon again.</summary>
    public const float GuessedLife = 20;

    /// <summary>One piece a phase.</summary>
    public MusicId[] Themes { get; init; } = [];

    /// <summary>Set by its arena. The first is called when the boss releases its light, the second when the fight is over.</summary>
    public Action? onLetGo, onEnded;

    /// <summary>The phase that its looks and music show, from 0 on; -1 before it has got up.</summary>
    public int phase { get; private set; } = -1;

    protected abstract int rouseStateId { get; }

    /// <summary>Unlocked by the victory; Max for none.</summary>
    protected virtual AchievementId achievement => AchievementId.Max;

    /// <summary>Whether the fight is over with it; the first of a pair leaves its end to the other.</summary>
    protected virtual bool isLast => true;

    /// <summary>Puts on the looks of its present phase.</summary>
    protected abstract void changeLooks();

    /// <summary>The phase that it should show by now, by the life that is left.</summary>
    protected virtual int duePhase => BitOperations.Log2((uint)getPhaseLevel());

    /// <summary>At the end of a dungeon it has the level of the place, without what deeper floors add.</summary>
    public override void applyStageLevel()
    {
        base.applyStageLevel();
        if (GameManager.stageData is { isGuess: true } place) level = place.Level;
    }

    public override void initialize()
    {
        base.initialize();
        (phase, holdsFight) = (-1, true);
    }

    /// <summary>Changes looks and music to the phase that is due.</summary>
    protected void showPhase()
    {
        phase = duePhase;
        changeLooks();
        if (phase < Themes.Length) BgmManager.Instance?.turnTo(Themes[phase], phase + 1 < Themes.Length ? Themes[phase + 1] : null);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (GameManager.stageData is { isGuess: true })
        {
            Parameter = Parameter with { Ratio = ParameterMaster.getLevelKills(level), HPRate = Math.Min(Parameter.HPRate, GuessedLife) }; // rewards are in halves
            initializeHPScaled(1);
        }
        if (duePhase < Themes.Length) BgmManager.Instance?.preload(Themes[duePhase]);
    }

    /// <summary>Stays with a fallen hero while nobody else is left, instead of wandering off.</summary>
    public override void searchTarget()
    {
        var last = targetModel;
        base.searchTarget();
        targetModel ??= last;
    }

    public override void gotoWait()
    {
        if (!enterPhaseIfDue()) base.gotoWait();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (getCurrentStateID() == waitStateId) enterPhaseIfDue();
    }

    /// <summary>It is one being: what slows it slows its parts. A blow on one of them stops that one alone.</summary>
    protected void slowParts(ReadOnlySpan<Character> parts)
    {
        if (localTimeScale >= 1) return;
        foreach (var part in parts) if (part.Exists()) part.setDelta(localTimeScale, 1, 0);
    }

    bool enterPhaseIfDue()
    {
        if (isDead || duePhase == phase || thinkTable is { isRunning: true }) return false;
        setState(rouseStateId, true); // also anew, if yet another phase has become due meanwhile
        return true;
    }

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        base.onDefeated(killer, weapon);
        GameManager.Instance?.eraseBullets(this);
        if (isLast) GameManager.Instance?.gameCamera?.watch(Object, EndDistance);
    }

    protected override void finishDeath()
    {
        endFight();
        if (isLast) onEnded?.Invoke();
        kill();
    }

    /// <summary>Leaves the arena as after a victory, for a fight that was won before the game was closed.</summary>
    public void restoreVictory()
    {
        holdsFight = false;
        unlockAchievement();
        onLetGo?.Invoke();
        onEnded?.Invoke();
    }

    /// <summary>The fight is won and the way on opens, though the boss's last animation may go on.</summary>
    protected void endFight()
    {
        holdsFight = false;
        GameManager.Instance?.gameCamera?.release(Object);
        if (isLast) unlockAchievement();
    }

    void unlockAchievement()
    {
        if (achievement != AchievementId.Max) GameData.current.achievements.unlock(achievement);
    }
}
