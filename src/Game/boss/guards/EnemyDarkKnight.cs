/*
 * Drives a boss fighter whose moves are states, registered once in OnCreate and strung together by
 * a think table for each phase level. Most attacks begin with a warning state that sets the
 * striking state itself; the others end in gotoWait. The ground attack also works outside its
 * state: it spawns blades that hold gathers in a list, and OnUpdate turns them until launchTimer
 * runs out and then launches them. ExMode changes her entrance, her death, her looks and what
 * decides her phase level.
 */
using static app.DarkKnightState;

namespace app;

/// <summary>
/// The guard who was told to let nobody through. She dives, cuts, lunges, and asks the ground for blades that hang in the air until they know where
/// you are. Alone she is driven by her wounds; beside a partner by whether he still stands.
/// </summary>
public sealed class EnemyDarkKnight : GateGuard
{
    /// <summary>
    /// HoldFrames is what launchTimer starts from, and deltaTime is taken off it with each update;
    /// FacesLeft is half a turn, as a moveDirection of 0 points right.
    /// </summary>
    const float GroupRest = 240, HoldFrames = 60, LetGoFrame = 70, FacesLeft = MathF.PI;
    const int Oath = 0, Landing = 1, Farewell = 2, Ground = 3;

    /// <summary>
    /// One blade hangs 48 above her and one 48 to either side. The quake adds a spawn for each
    /// entry, so another place here means another blade.
    /// </summary>
    static readonly Vector3[] bladePlaces = [new(0, 48, 0), new(48, 0, 0), new(-48, 0, 0)];

    /// <summary>
    /// Filled by hold while the quake spawns, emptied when the blades fly or she is initialized.
    /// The references may outlive their blades, so value has to be tested before use.
    /// </summary>
    readonly List<PoolRef<BulletStraight>> pendingStraightBullets = new(bladePlaces.Length);
    /// <summary>
    /// Above zero only while blades are held; at zero or below OnUpdate leaves them alone.
    /// </summary>
    float launchTimer;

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
    /// Alone she is always the last; in a pair only once the partner is gone.
    /// </summary>
    protected override bool isLast => !ExMode || isBuddyGone;
    /// <summary>
    /// In a pair her wounds don't count: she is at Level2 while the partner stands and at Level3
    /// after him, never at Level1.
    /// </summary>
    protected override PhaseLevel getPhaseLevel() =>
        !ExMode ? base.getPhaseLevel() : isBuddyGone ? PhaseLevel.Level3 : PhaseLevel.Level2;

    /// <summary>
    /// Even at Level3 her eyes go dark while she staggers or dies. Both linkers are bound to this
    /// condition in OnCreate.
    /// </summary>
    bool hasLitEyes => !isState(DarkKnightState.Damage) && !isState(Die) && getPhaseLevel() == PhaseLevel.Level3;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<DarkKnightState>();
        createWaitState();
        createStagger(DarkKnightState.Damage);
        createRun(DarkKnightState.Run, "Run");
        createRouse(AnimatorHashes.AttackD);
        // Die is registered by one branch or the other, but Setup only here, which is why OnStart
        // may enter it only in ExMode.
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
        EyeLighting.bind(() => hasLitEyes);
        EyeTrail.bind(() => hasLitEyes);
        // From here on Run is the state that counts as waiting, not the one that createWaitState
        // made.
        waitStateId = ConvertUtil.toInt(DarkKnightState.Run);
    }

    /// <summary>
    /// Each entry is a phase level, a group and the steps in the order in which they are played.
    /// </summary>
    ThinkTable createThinkTable()
    {
        const PhaseLevel calm = PhaseLevel.Level1, angry = PhaseLevel.Level2, desperate = PhaseLevel.Level3;
        var table = new ThinkTable();
        add(calm, ThinkGroup.Group0, DarkKnightState.Run, AttackDiveStart);
        // AttackSlashStart goes on to AttackSlash by itself, so a single cut needs no step of its
        // own.
        add(calm, ThinkGroup.Group1, DarkKnightState.Run, AttackSlashStart, AttackSlashEnd);
        add(calm, ThinkGroup.Group3, AttackQuake);

        // The two conditions are opposites, so one of the pair always fits: near her target she
        // backs off before the dive, far from it she dashes in.
        add(angry, ThinkGroup.Group0, BackDash, AttackDiveStart).setCondition(() => isNear);
        add(angry, ThinkGroup.Group0, Dash, AttackDiveStart).setCondition(() => !isNear);
        // The two AttackSlash steps come on top of the cut that AttackSlashStart leads to.
        add(angry, ThinkGroup.Group1, Dash, AttackSlashStart, AttackSlash, AttackSlash, AttackSlashEnd);
        add(angry, ThinkGroup.Group2, BackDash, AttackStraightStart, AttackStraightEnd).setCondition(() => isNear);
        add(angry, ThinkGroup.Group2, AttackStraightStart, AttackStraightEnd).setCondition(() => !isNear);
        add(angry, ThinkGroup.Group3, AttackQuake);

        add(desperate, ThinkGroup.Group1, BackDash, AttackSlashStart, AttackSlash, AttackSlashB, AttackSlashEnd);
        // AttackStraightEnd is left out, so she dives without first sliding back from the lunge.
        add(desperate, ThinkGroup.Group2, BackDash, AttackStraightStart, AttackDiveStart, AttackDiveStart).setCondition(() => isNear);
        add(desperate, ThinkGroup.Group2, Dash, AttackStraightStart, AttackDiveStart, AttackDiveStart).setCondition(() => !isNear);
        add(desperate, ThinkGroup.Group3, AttackQuake, AttackDiveStart);
        add(desperate, ThinkGroup.Group4, AttackQuake, AttackStraightStart, AttackSlashStart, AttackSlashEnd);
        return table;

        // Hands the entry back so that a condition can be chained to it; without one it has no
        // condition from here.
        ThinkTableEntry add(PhaseLevel phase, ThinkGroup group, params ReadOnlySpan<DarkKnightState> steps)
        {
            var entry = table.addEntry(phase, group, GroupRest);
            foreach (var step in steps) entry.addState(step);
            return entry;
        }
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
    /// The wait of 140 outlasts both the fade of 120 and letGo at 70, so finishDeath finds them
    /// done.
    /// </summary>
    void createDie() => createState(Die)
        .addEnterEvent(() => isNoTerrainHit = true)
        .addCall(slowDown)
        .addAnimation(AnimatorHashes.Die)
        .addAction(new ParticleAction(Oath))
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAction(new FadeAction(120) { isBackground = true })
        .addAction(createSequence().addWait(LetGoFrame).addCall(letGo))
        .addWait(140)
        .addFinishedEvent(finishDeath);

    void createDive()
    {
        createAttack(AttackDiveStart)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackAStart)
            .addFinishedEvent(() => setState(AttackA));
        // She turns to her target on entering, after the warning, so the leap goes to where it
        // stands by then. The blade hits only from 34 on, when the move of 10 is long over.
        createAttack(AttackA)
            .addEnterEvent(faceTarget)
            .addAnimation(AnimatorHashes.AttackA)
            .addAction(shake)
            .addAction(new MoveAction(96, 10))
            .addAction(createSequence()
                .addWait(34)
                .addAction(shake)
                .addAction(new ParticleAction(Landing), true)
                .addAction(new SEAction(SE.impact), true)
                .addAction(new ColliderAction(Blade), true))
            .addFinishedEvent(gotoWait);
    }

    void createSlashes()
    {
        createAttack(AttackSlashStart)
            .addEnterEvent(faceTarget)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackBStart)
            .addFinishedEvent(() => setState(AttackSlash));
        createAttack(AttackSlash)
            .addCall(faceTarget)
            .addAction(createCut(4))
            .addAnimation(AnimatorHashes.AttackB)
            .addFinishedEvent(gotoWait);
        // She turns at 18 and cuts at 22. AttackSlash turns at once and cuts at 4, so either way 4
        // frames remain to step aside.
        createAttack(AttackSlashB)
            .addAction(createCut(22))
            .addAction(createSequence().addWait(18).addCall(faceTarget))
            .addAnimation(AnimatorHashes.AttackR)
            .addFinishedEvent(gotoWait);
        createAttack(AttackSlashEnd).addAnimation(AnimatorHashes.AttackBEnd).addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// The blow that both slashes share; frame is how long it is held back. The offset and the
    /// distance are the player's own constants, so changing those moves her cut, too.
    /// </summary>
    ActionSequence createCut(float frame) => createSequence()
        .addWait(frame)
        .addAction(new SEAction(SE.heavySwing))
        .addAction(shake, true)
        .addAction(new ColliderAction(Blade), true)
        .addAction(new BulletSpawnAction(Cut) { offset = Player.AttackHeightOffset, distance = Player.AttackDirectionOffset }, true)
        .addAction(new MoveAction(32, 10), true);

    void createLunge()
    {
        createAttack(AttackStraightStart)
            .addEnterEvent(faceTarget)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackCStart)
            .addFinishedEvent(() => setState(AttackC));
        createAttack(AttackC)
            .addEnterEvent(faceTarget)
            .addAnimation(AnimatorHashes.AttackC)
            .addAction(shake)
            .addAction(new ColliderAction(Blade) { isBackground = true })
            .addAction(new SEAction(SE.heavySwing))
            .addAction(new MoveAction(192, 12))
            .addFinishedEvent(gotoWait);
        // Half a turn of angleOffset sends her backwards: 64 of the lunge's 192 are taken back,
        // which leaves 128.
        createAttack(AttackStraightEnd)
            .addAnimation(AnimatorHashes.AttackCEnd)
            .addAction(new MoveAction(64, 30) { angleOffset = MathF.PI })
            .addFinishedEvent(gotoWait);
    }

    void createQuake()
    {
        // The timer has to be started along with the spawning: without it OnUpdate returns early,
        // and the blades would neither turn nor fly.
        var strike = createBurst(Quake, 50).addAction(shake).addCall(() => launchTimer = HoldFrames, true).addAction(new SEAction(SE.magicShot), true);
        foreach (var place in bladePlaces) strike.addAction(new BulletSpawnAction(HeldBlade, hold) { offset = place }, true);
        createAttack(AttackQuake)
            .addCall(warnMagic)
            .addAction(strike.addAction(new ColliderAction(Quake), true).addAction(new ParticleAction(Ground), true))
            .addAnimation(AnimatorHashes.AttackE)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// turn is added to the direction of the move, not to her facing: 0 brings her closer, PI takes
    /// her away while she still looks at her target.
    /// </summary>
    void createDash(DarkKnightState id, float turn) => createAttack(id)
        .addEnterEvent(faceTarget)
        .addAnimation(AnimatorHashes.AttackD)
        .addAction(createSequence()
            .addWait(24)
            .addAction(new SEAction(SE.dash))
            .addAction(new MoveAction(128, 20) { easeMode = EaseMode.EaseOut, angleOffset = turn }, true))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// Called for each blade as it spawns. The cast demands that HeldBlade makes a BulletStraight;
    /// anything else throws here.
    /// </summary>
    void hold(Bullet blade) => pendingStraightBullets.Add((BulletStraight)blade);

    protected override void OnStart()
    {
        base.OnStart();
        if (!ExMode) return;
        moveDirection = FacesLeft;
        setState(Setup);
    }

    /// <summary>
    /// Timer and list are reset together, so that blades from an earlier fight are neither turned
    /// nor launched in this one.
    /// </summary>
    public override void initialize()
    {
        base.initialize();
        launchTimer = 0;
        pendingStraightBullets.Clear();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        EyeLighting.update(deltaTime);
        EyeTrail.update(deltaTime);
        if (launchTimer <= 0) return;
        // Counted down before the blades are aimed, so that the update in which it runs out turns
        // them a last time and launches them. With 1 left and a deltaTime of 1 it reaches 0, aim
        // launches, the list is emptied, and the next update returns above.
        launchTimer -= deltaTime;
        foreach (var held in pendingStraightBullets) if (held.value is { } blade) aim(blade);
        if (launchTimer <= 0) pendingStraightBullets.Clear();
    }

    /// <summary>They turn with their prey, and fly to where it is in the end. Those that have gone meanwhile are somebody else's by now.</summary>
    void aim(BulletStraight blade)
    {
        blade.rotationZ = blade.moveDirection = MathUtil.angle(targetCOG - blade.position);
        if (launchTimer <= 0) blade.launch();
    }

    void letGo()
    {
        Keepers.putOut(Object);
        onLetGo?.Invoke();
    }

    /// <summary>
    /// Beside a partner phase 2 has a look of its own, HisDoor; otherwise the phase itself picks
    /// the look.
    /// </summary>
    protected override void changeLooks() => Keepers.wake(Object, KeeperSprites.machir, ExMode && phase == 2 ? Keepers.HisDoor : phase);
}
