/*
 * Runs one guard in two roles, which ExMode chooses for good when she is built. Alone she takes
 * her phase from the base class and has a death of her own; as a partner she enters through Setup,
 * shares the pair's numbers and takes her phase from whether her buddy is gone. OnCreate registers
 * the states and then the think table, whose rows name states to be played in order. Each frame
 * OnUpdate runs the base first, then her eyes and the hanging blades.
 */
using static app.DarkKnightState;

namespace app;

/// <summary>What Machir does. The starts of blows show where they will come from; the ends leave her open.</summary>
public enum DarkKnightState
{
    Wait, Damage, Die, Run, AttackDiveStart, AttackA, AttackSlashStart, AttackSlash, AttackSlashB, AttackSlashEnd, AttackStraightStart, AttackC,
    AttackStraightEnd, AttackQuake, Dash, DashEnd, BackDash, BackDashEnd, Setup, Rouse,
}

/// <summary>
/// The guard who was told to let nobody through. She dives, cuts, lunges, and asks the ground for blades that hang in the air until they know where
/// you are. Alone she is driven by her wounds; beside a partner by whether he still stands.
/// </summary>
public sealed partial class EnemyDarkKnight : GateGuard
{
    const float LetGoFrame = 70, FacesLeft = MathF.PI;
    /// <summary>
    /// Places in ParticleObject, which Machir.build fills in this same order; change both together.
    /// </summary>
    const int Oath = 0, Landing = 1, Farewell = 2, Ground = 3;

    /// <summary>She comes into a fight that another one has begun.</summary>
    public bool ExMode { get; init; }

    public EmitLinker EyeTrail { get; init; } = new();
    public EmitLinker EyeLighting { get; init; } = new();

    public required CollisionData Blade { get; init; }
    public required CollisionData Quake { get; init; }

    /// <summary>The air that her sword cuts, and what the ground gives her.</summary>
    public required Template Cut { get; init; }
    public required Template HeldBlade { get; init; }

    protected override int dust => Landing;
    protected override int rouseStateId => ConvertUtil.toInt(Rouse);
    protected override AchievementId achievement => ExMode ? AchievementId.Drew : AchievementId.Izara;
    /// <summary>
    /// Beside a partner who still lives her death doesn't end the fight, so she counts as the last
    /// one only once he is gone.
    /// </summary>
    protected override bool isLast => !ExMode || isBuddyGone;
    /// <summary>
    /// With ExMode she begins at Level2 and jumps to Level3 when he is gone, whatever her own
    /// wounds, so the calm rows of the think table are never for her.
    /// </summary>
    protected override PhaseLevel getPhaseLevel() =>
        !ExMode ? base.getPhaseLevel() : isBuddyGone ? PhaseLevel.Level3 : PhaseLevel.Level2;

    bool hasLitEyes => !isState(DarkKnightState.Damage) && !isState(Die) && getPhaseLevel() == PhaseLevel.Level3;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<DarkKnightState>();
        createWaitState();
        createStagger(DarkKnightState.Damage);
        createRun(DarkKnightState.Run, "Run");
        createRouse(AnimatorHashes.AttackD);
        // Setup exists only for the partner, and OnStart enters it only under the same condition.
        if (ExMode)
        {
            joinPair();
            createPairDie(Die, Farewell);
            createSetup();
        }
        else createDie();
        createDive();
        createSlashes();
        createLunge();
        createQuake();
        createDash(Dash, 0);
        createDash(BackDash, MathF.PI);
        createAttack(DashEnd).addAnimation(AnimatorHashes.AttackDEnd).addFinishedEvent(gotoWait);
        createAttack(BackDashEnd).addAnimation(AnimatorHashes.AttackDEnd).addFinishedEvent(gotoWait);
        thinkTable = createThinkTable();
        // The conditions are handed over as functions, so the eyes follow the state and phase of
        // the moment and go dark while she staggers or dies.
        EyeLighting.bind(() => hasLitEyes);
        EyeTrail.bind(() => hasLitEyes);
        // This makes gotoWait lead to Run: between two attacks she chases, until she is near or
        // 180 frames have passed.
        waitStateId = ConvertUtil.toInt(DarkKnightState.Run);
    }

    /// <summary>
    /// A row names the starting state of a blow, which sets the blow itself. Dash,
    /// AttackSlashStart, AttackSlash, AttackSlash, AttackSlashEnd therefore gives three cuts, the
    /// first one coming from the start. Rows that share a phase and a group have opposite
    /// conditions on isNear, so just one of them fits at any distance. In the last phase
    /// AttackStraightEnd is left out, and a dive or a slash follows the lunge without that pause.
    /// </summary>
    ThinkTable createThinkTable()
    {
        const PhaseLevel calm = PhaseLevel.Level1, angry = PhaseLevel.Level2, desperate = PhaseLevel.Level3;
        var table = new ThinkTable();
        table.add(calm, ThinkGroup.Group0, DarkKnightState.Run, AttackDiveStart);
        table.add(calm, ThinkGroup.Group1, DarkKnightState.Run, AttackSlashStart, AttackSlashEnd);
        table.add(calm, ThinkGroup.Group3, AttackQuake);

        table.add(angry, ThinkGroup.Group0, BackDash, AttackDiveStart).setCondition(() => isNear);
        table.add(angry, ThinkGroup.Group0, Dash, AttackDiveStart).setCondition(() => !isNear);
        table.add(angry, ThinkGroup.Group1, Dash, AttackSlashStart, AttackSlash, AttackSlash, AttackSlashEnd);
        table.add(angry, ThinkGroup.Group2, BackDash, AttackStraightStart, AttackStraightEnd).setCondition(() => isNear);
        table.add(angry, ThinkGroup.Group2, AttackStraightStart, AttackStraightEnd).setCondition(() => !isNear);
        table.add(angry, ThinkGroup.Group3, AttackQuake);

        table.add(desperate, ThinkGroup.Group1, BackDash, AttackSlashStart, AttackSlash, AttackSlashB, AttackSlashEnd);
        table.add(desperate, ThinkGroup.Group2, BackDash, AttackStraightStart, AttackDiveStart, AttackDiveStart).setCondition(() => isNear);
        table.add(desperate, ThinkGroup.Group2, Dash, AttackStraightStart, AttackDiveStart, AttackDiveStart).setCondition(() => !isNear);
        table.add(desperate, ThinkGroup.Group3, AttackQuake, AttackDiveStart);
        table.add(desperate, ThinkGroup.Group4, AttackQuake, AttackStraightStart, AttackSlashStart, AttackSlashEnd);
        return table;
    }

    /// <summary>She kneels as for an oath, and can't be touched before she has got up.</summary>
    void createSetup() => createState(Setup)
        .addCall(showPhase)
        .addAction(new SEAction(SE.lurking))
        .addAction(new FadeAction(120, fadeIn: true, restoreAlpha: true))
        .addAnimation(AnimatorHashes.Die)
        .addAction(new TempStatusAction(CharacterStatus.PressOff | CharacterStatus.NoDamage))
        .addAction(new ParticleAction(Oath))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// The death of the one who stands alone. Her light goes out at LetGoFrame, 70, halfway through
    /// the 140 frames after which finishDeath is called.
    /// </summary>
    void createDie() => createState(Die)
        .addEnterEvent(setNoTerrainHit)
        .addCall(slowDownGame)
        .addAnimation(AnimatorHashes.Die)
        .addAction(new ParticleAction(Oath))
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAction(new FadeAction(120) { isBackground = true })
        .addAction(createSequence().addWait(LetGoFrame).addCall(letGo))
        .addWait(140)
        .addFinishedEvent(finishDeath);

    protected override void OnStart()
    {
        base.OnStart();
        if (!ExMode) return;
        moveDirection = FacesLeft;
        setState(Setup);
        setAlpha(0); // she fades in from her next frame on, and so does her shadow
        // The shadow is updated by hand, so that it takes on the alpha of 0 now and isn't seen for
        // a frame without her.
        Light!.update();
    }

    public override void initialize()
    {
        base.initialize();
        // Blades and timer of an earlier fight are dropped together; a timer left running would go
        // on aiming what is still in the list.
        launchTimer = 0;
        pendingStraightBullets.Clear();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        EyeLighting.update(deltaTime);
        EyeTrail.update(deltaTime);
        // Called whatever state she is in, so the blades keep turning and fly off even when she
        // has been knocked out of the quake.
        aimBlades();
    }

    void letGo()
    {
        Keepers.putOut(Object);
        onLetGo?.Invoke();
    }

    /// <summary>
    /// As a partner in phase 2 she gets sheet 3, HisDoor, instead of sheet 2; alone she keeps sheet
    /// 2. KeeperSprites.machir and the radii in Keepers therefore both need a fourth entry.
    /// </summary>
    protected override void changeLooks() => Keepers.showPhase(Object, KeeperSprites.machir, ExMode && phase == 2 ? Keepers.HisDoor : phase);
}
