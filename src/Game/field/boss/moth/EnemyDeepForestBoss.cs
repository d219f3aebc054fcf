using static app.DeepForestBossState;

namespace app;

/// <summary>What Mashuri does. She never runs: she is gone, and is somewhere else.</summary>
public enum DeepForestBossState
{
    Wait, Damage, Die, Run, Warp, WarpPlayer, WarpCenter, AttackPoisonCloudStart, AttackPoisonCloud, AttackBulletA, AttackBulletB, AttackSlashStart,
    AttackSlash, AttackSlashEnd, AttackStingerStart, AttackStingerLoop, AttackStingerEnd, Rouse,
}

/// <summary>
/// The moth who hides the light that she loves. She falls apart into small moths and is somewhere else: beside you with one wing raised, at the side with
/// her sting ahead, in the middle to shake out her dust. Her wax falls where it always falls. In the end only what shines can be seen.
/// </summary>
public sealed partial class EnemyDeepForestBoss : Boss
{
    const float LetGoFrame = 80;

    /// <summary>So far above the floor is what can be hit, and what hits.</summary>
    const float Hover = 64;

    const int Dawn = 0, Moths = 1, Clouds = 6;

    static readonly Vector4 night = new(0, 0, 0, 1);

    /// <summary>Where wax falls from, in the order in which it falls.</summary>
    public required Vector3[] BulletPositions { get; init; }
    public required Vector3[] BulletPositionsB { get; init; }

    public required CollisionData Wing { get; init; }
    public required CollisionData Sting { get; init; }
    public required Template Drop { get; init; }
    public required Template Cloud { get; init; }

    protected override int rouseStateId => ConvertUtil.toInt(Rouse);
    protected override AchievementId achievement => AchievementId.Mashly;
    static CameraShakeAction shake => new(4, 12);

    protected override void OnCreate()
    {
        base.OnCreate();
        Light = AlphaLinker.ofGround(this);
        COGOffset = Hover;
        createStateList<DeepForestBossState>();
        createWaitState();
        createState(DeepForestBossState.Damage)
            .addCall(comeBack)
            .addAnimation(AnimatorHashes.Damage)
            .addWait(120)
            .addFinishedEvent(gotoWait);
        createState(Rouse)
            .addAnimation(AnimatorHashes.AttackBStart)
            .addAction(createSequence().addWait(20).addCall(showPhase).addAction(new ParticleAction(Moths), true).addAction(new SEAction(SE.roar), true))
            .addFinishedEvent(gotoWait);
        createWarps();
        createDust();
        createBulletState(AttackBulletA, BulletPositions);
        createBulletState(AttackBulletB, BulletPositionsB);
        createSlash();
        createStinger();
        createDie();
        thinkTable = createThinkTable();
    }

    /// <summary>No wall protects whoever stands beside it.</summary>
    public override void initialize()
    {
        base.initialize();
        isNoTerrainHit = true;
    }

    static ThinkTable createThinkTable()
    {
        const PhaseLevel shut = PhaseLevel.Level1, open = PhaseLevel.Level2, dark = PhaseLevel.Level3;
        var table = new ThinkTable();
        table.add(shut, ThinkGroup.Group0, AttackBulletA);
        table.add(shut, ThinkGroup.Group1, Warp, AttackStingerStart, AttackStingerEnd);
        table.add(shut, ThinkGroup.Group2, WarpPlayer, AttackSlashStart, AttackSlashEnd);

        table.add(open, ThinkGroup.Group0, AttackBulletA, AttackBulletB);
        table.add(open, ThinkGroup.Group1, WarpPlayer, AttackSlashStart, WarpPlayer, AttackSlashStart, AttackSlashEnd);
        table.add(open, ThinkGroup.Group2, WarpCenter, AttackPoisonCloudStart);
        table.add(open, ThinkGroup.Group3, Warp, AttackStingerStart, Warp, AttackStingerStart, AttackStingerEnd);

        table.add(dark, ThinkGroup.Group0, AttackBulletB, AttackBulletA, AttackBulletB);
        table.add(dark, ThinkGroup.Group1, AttackBulletA, Warp, AttackStingerStart, WarpPlayer, AttackSlashStart, AttackSlashEnd);
        table.add(dark, ThinkGroup.Group2, WarpPlayer, AttackSlashStart, WarpPlayer, AttackSlashStart, Warp, AttackStingerStart, AttackStingerEnd);
        table.add(dark, ThinkGroup.Group3, WarpCenter, AttackPoisonCloudStart);
        table.add(dark, ThinkGroup.Group4, WarpPlayer, AttackSlashStart, Warp, AttackStingerStart, WarpPlayer, AttackSlashStart, AttackSlashEnd);
        return table;
    }

    void createDie() => createState(Die)
        .addCall(comeBack)
        .addCall(slowDownGame)
        .addAnimation(AnimatorHashes.Die)
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAction(new ParticleAction(Dawn))
        .addAction(new FadeAction(120) { isBackground = true })
        .addAction(createCrackle())
        .addAction(createSequence().addWait(LetGoFrame).addCall(letGo))
        .addWait(140)
        .addFinishedEvent(finishDeath);

    void letGo()
    {
        Keepers.putOut(Object);
        onLetGo?.Invoke();
    }

    /// <summary>The dark is hers, and goes with her.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isDead && getPhaseLevel() == PhaseLevel.Level3) GameManager.Instance?.setStageDark(night, 2);
    }

    protected override void changeLooks() => Keepers.showPhase(Object, KeeperSprites.mashuri, phase);
}
