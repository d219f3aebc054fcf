namespace app;

/// <summary>
/// The base of every boss. Its body holds the life and does the thinking; loose parts are characters of their own that it gives orders to.
/// <list type="bullet">
/// <item>Fill a <see cref="ThinkTable"/> with attacks for each level of driving; every attack ends in <see cref="Enemy.gotoWait"/>.</item>
/// <item>Name the state in which it rouses itself. It comes by itself, before the first attack and whenever a new phase is due and the present
/// attack is over. Call <see cref="showPhase"/> in it while dust or a roar hides the change.</item>
/// <item>End its death with <see cref="Enemy.finishDeath"/>.</item>
/// </list>
/// </summary>
public abstract class Boss : Enemy
{
    /// <summary>How far the camera stands from its end, against the usual distance.</summary>
    protected const float EndDistance = 1.35f;

    /// <summary>Whoever falls to a Keeper whom the dark has guessed has a whole place before him again, so the longest of those fights are shorter.</summary>
    public const float GuessedLife = 20;

    /// <summary>One piece a phase.</summary>
    public MusicId[] Themes { get; init; } = [];

    /// <summary>It lets go of its light; it is gone. The place answers.</summary>
    public Action? onLetGo, onEnded;

    /// <summary>What it looks and sounds like, from 0 on; below 0 it has not got up yet.</summary>
    public int phase { get; private set; } = -1;

    protected abstract int rouseStateId { get; }

    /// <summary>Max where nothing tells of it.</summary>
    protected virtual AchievementId achievement => AchievementId.Max;

    /// <summary>Whether the fight is over with it; the first of a pair leaves its end to the other.</summary>
    protected virtual bool isLast => true;

    /// <summary>Puts on the looks of its present phase.</summary>
    protected abstract void changeLooks();

    /// <summary>The phase that it should show by now. One whose other form has no phases to show stays at the present one.</summary>
    protected virtual int duePhase => BitOperations.Log2((uint)getPhaseLevel());

    /// <summary>A guess waits on the last floor of a place, and is no stronger there than the Keeper himself before his own gate.</summary>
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

    /// <summary>Now everybody can see and hear how far it has been driven.</summary>
    protected void showPhase()
    {
        phase = duePhase;
        changeLooks();
        if (phase < Themes.Length) BgmManager.Instance?.turnTo(Themes[phase], phase + 1 < Themes.Length ? Themes[phase + 1] : null);
    }

    /// <summary>Leaves everybody a moment after a roar.</summary>
    protected void takeBreath()
    {
        resetAttackTimer();
        setState(waitStateId);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (GameManager.stageData is { isGuess: true })
        {
            Parameter = Parameter with { Ratio = ParameterMaster.getLevelKills(level), HPRate = Math.Min(Parameter.HPRate, GuessedLife) }; // rewards are in halves
            initializeHPScaled(1);
        }
        if (Themes.Length > 0) BgmManager.Instance?.expect(Themes[0]);
    }

    public override void gotoWait()
    {
        if (!rouse()) base.gotoWait();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (getCurrentStateID() == waitStateId) rouse();
    }

    bool rouse()
    {
        if (isDead || duePhase == phase || thinkTable is { isRunning: true }) return false;
        setState(rouseStateId, true); // also out of itself, when it was driven on meanwhile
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

    /// <summary>Of a fight that is long over, also for a partner who never comes now.</summary>
    public void leaveTraces()
    {
        holdsFight = false;
        countDeed();
        onEnded?.Invoke();
    }

    /// <summary>It is won, and the way on opens, though the boss may take longer to come to rest.</summary>
    protected void endFight()
    {
        holdsFight = false;
        GameManager.Instance?.gameCamera?.release(Object);
        if (isLast) countDeed();
    }

    void countDeed()
    {
        if (achievement != AchievementId.Max) GameData.current.achievements.unlock(achievement);
    }
}
