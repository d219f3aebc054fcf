/*
 * Runs the stoker's fight as a set of states, each built once in OnCreate from animations, timed
 * sequences and finish events. The think table names which attacks follow each other in each of
 * three phases, and most attacks end in gotoWait, from where the next is chosen. Coals and the
 * wheel are spawned by the toss states and set up in callbacks; reflectBullet remembers the wheel,
 * so that no second one is thrown while it flies. Rouse shows a new phase, and Die brings him to
 * his bed before finishDeath.
 */
namespace app;

/// <summary>What the stoker does.</summary>
public enum VolcanoBossState
{
    Wait, Damage, Die, Run, AttackSmash, AttackReflectBullet, AttackHomingBulletLv1, AttackHomingBulletLv2, AttackStandingEnd, AttackDashStart, AttackDash,
    Rouse,
}

/// <summary>
/// The stoker in his own stove. He brings his shovel down before him, charges with it as with a plough, and throws coals that hang round him until they
/// have grown. Once he is hot he lets go of a wheel, which flies from wall to wall as long as he stands.
/// </summary>
public sealed class EnemyVolcanoBoss : Boss
{
    /// <summary>
    /// The glide covers 96 in 34 frames, about 2.8 a frame. MoveAction and findGlideEnd both use
    /// these two numbers, or the marker would not lie where the blow falls.
    /// </summary>
    const float RingRadius = 64, ShovelFrames = 32, GrowthFrames = 70, CoalSize = 12;
    const float SmashFrame = 48, GlideLength = 96, GlideFrames = 34;
    /// <summary>
    /// RoarFrame counts from the start of Rouse, the others from the start of Die: he lets go at
    /// 84, steam comes at 112, and the fade takes the 28 frames left until 140.
    /// </summary>
    const float RoarFrame = 24, LetGoFrame = 84, SteamFrame = 112, EndFrames = 140;
    /// <summary>
    /// The first four are places in ParticleObject, in the order in which Flaymer.stoker lists the
    /// effects; change both together.
    /// </summary>
    const int Exhaust = 0, Plough = 1, Steam = 2, Blow = 3, Stoking = 0;

    public required CollisionData Smash { get; init; }
    public required CollisionData Charge { get; init; }

    /// <summary>Where he may fall asleep, without lying in anybody's way.</summary>
    public required (Vector3 from, Vector3 to) Beds { get; init; }

    /// <summary>
    /// The wheel thrown last. It is empty until the first throw.
    /// </summary>
    PoolRef<Bullet> reflectBullet;

    protected override int rouseStateId => ConvertUtil.toInt(VolcanoBossState.Rouse);
    protected override AchievementId achievement => AchievementId.Flamer;

    protected override void OnCreate()
    {
        base.OnCreate();
        // All three get 24. findGlideEnd probes with the same height and radius, so its forecast
        // depends on them as well.
        COGOffset = terrainProbeHeight = terrainProbeRadius = 24;
        terrainNoSlide = true;
        createStateList<VolcanoBossState>();

        createWaitState().addUpdateEvent(lookAtTarget);
        createChaseState().addAction(new CameraShakeAction(2, 12) { isBackground = true, interval = 14 });
        // The phase is shown 24 frames into the waking animation, not when the state begins.
        createState(VolcanoBossState.Rouse)
            .addAnimation(AnimatorHashes.toHash("Wake"))
            .addAction(createSequence().addWait(RoarFrame).addCall(beginPhase))
            .addFinishedEvent(pauseBeforeAttack);
        createDamage(VolcanoBossState.Damage).addAnimation(AnimatorHashes.Damage).addWait(120).addFinishedEvent(gotoWait);
        // The bed is the nearest point to him within Beds: with x from -240 to 240, a death at x =
        // 300 takes him to 240. targetPosition is set ahead of ApproachAction, which brings him
        // there in the 84 frames before onLetGo is called. The closing wait keeps the state going
        // until the fade is through.
        createState(VolcanoBossState.Die)
            .addEnterEvent(setNoTerrainHit)
            .addCall(slowDownGame)
            .addCall(() => targetPosition = Vector3.Clamp(position, Beds.from, Beds.to))
            .addAnimation(AnimatorHashes.Die)
            .addAction(new ApproachAction(LetGoFrame) { useTargetPosition = true, easeMode = EaseMode.EaseOut })
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(createCrackle())
            .addAction(createSequence().addWait(LetGoFrame).addCall(() => onLetGo?.Invoke()))
            .addAction(createSequence()
                .addWait(SteamFrame)
                .addAction(new ParticleAction(Steam))
                .addAction(new SEAction(SE.vent), true)
                .addAction(new FadeAction(EndFrames - SteamFrame), true))
            .addWait(EndFrames)
            .addFinishedEvent(finishDeath);

        createSmash();
        createCharge();
        // The wheel leaves 30 frames into the shovelling, and onReflectBulletSpawned then sets its
        // course.
        createToss(VolcanoBossState.AttackReflectBullet)
            .addAction(createSequence().addWait(30).addAction(new BulletSpawnAction(Flaymer.wheel, onReflectBulletSpawned)))
            .addFinishedEvent(gotoWait);
        // The hotter attack throws six coals instead of three and has a clip of its own.
        createHomingAttack(VolcanoBossState.AttackHomingBulletLv1, 3);
        createHomingAttack(VolcanoBossState.AttackHomingBulletLv2, 6, "AttackE_1");
        createAttack(VolcanoBossState.AttackStandingEnd).addAnimation(AnimatorHashes.toHash("AttackAEnd")).addFinishedEvent(gotoWait);
        thinkTable = createThinkTable();
    }

    ThinkTable createThinkTable()
    {
        // A row gives a phase, a group and the states to run in turn. AttackDashStart already
        // brings one charge with it, so the row with two AttackDash after it makes three charges,
        // and the one with two AttackSmash makes one charge and two blows.
        const PhaseLevel calm = PhaseLevel.Level1, hot = PhaseLevel.Level2, white = PhaseLevel.Level3;
        var table = new ThinkTable();
        table.add(calm, ThinkGroup.Group0, VolcanoBossState.AttackSmash);
        table.add(calm, ThinkGroup.Group1, VolcanoBossState.AttackDashStart, VolcanoBossState.AttackDash);
        table.add(calm, ThinkGroup.Group2, VolcanoBossState.AttackHomingBulletLv1);

        table.add(hot, ThinkGroup.Group0, VolcanoBossState.AttackSmash, VolcanoBossState.AttackSmash);
        table.add(hot, ThinkGroup.Group1, VolcanoBossState.AttackDashStart, VolcanoBossState.AttackDash);
        // The condition keeps this row out while a wheel is still flying.
        table.add(hot, ThinkGroup.Group2, VolcanoBossState.AttackReflectBullet).setCondition(hasNoReflectBullet);
        table.add(hot, ThinkGroup.Group3, VolcanoBossState.AttackHomingBulletLv1);

        table.add(white, ThinkGroup.Group0, VolcanoBossState.AttackDashStart, VolcanoBossState.AttackDash, VolcanoBossState.AttackSmash);
        table.add(white, ThinkGroup.Group0, VolcanoBossState.AttackDashStart, VolcanoBossState.AttackDash, VolcanoBossState.AttackDash);
        table.add(white, ThinkGroup.Group0, VolcanoBossState.AttackDashStart, VolcanoBossState.AttackSmash, VolcanoBossState.AttackSmash);
        table.add(white, ThinkGroup.Group2, VolcanoBossState.AttackReflectBullet).setCondition(hasNoReflectBullet);
        table.add(white, ThinkGroup.Group3, VolcanoBossState.AttackHomingBulletLv2);
        return table;
    }

    /// <summary>He glides to his target on the way, so the blow is marked where it will fall.</summary>
    void createSmash() => createThreat(VolcanoBossState.AttackSmash)
        .addEnterEvent(() => targetPosition = findGlideEnd() + new Vector3(Smash.Shapes[0].p0.X * (getDirection2() == Direction2.Right ? 1 : -1), 0, 0))
        .addAnimation(AnimatorHashes.toHash("AttackD"))
        .addAction(createSequence()
            .addAction(new WarningMarkerAction(Smash) { atTarget = true, frames = WarningMarkerAction.Brief })
            .addWait(SmashFrame, true)
            .addAction(new ParticleAction(Blow))
            .addAction(new CameraShakeAction(4, 12), true)
            .addAction(new ModelSEAction(0, Stoking), true)
            .addAction(new ColliderAction(Smash), true))
        .addAction(createSequence().addWait(40).addAction(new SEAction(SE.swing)))
        .addAction(createSequence()
            .addWait(12)
            .addAction(new MoveAction(GlideLength, GlideFrames))
            .addAction(new TempStatusAction(CharacterStatus.NoDamage | CharacterStatus.PressOff)))
        .addFinishedEvent(gotoWait);

    /// <summary>Goes the way in his steps: walls hold him on it.</summary>
    Vector3 findGlideEnd()
    {
        // Walks the glide ahead of time, in 34 steps of about 2.8 along moveDirection. The probe
        // lifts the path to the height at which the terrain is tested and is taken off again at
        // the end.
        Vector3 probe = new(0, terrainProbeHeight, 0), at = position + probe, step = VectorMath.unit(moveDirection) * (GlideLength / GlideFrames);
        // Without a loaded terrain nothing can stop him, so the end lies the full 96 ahead.
        if (TerrainManager.Instance is not { initialized: true } terrain) return position + step * GlideFrames;
        // When adjust reports a hit, the walk goes on from the free place it gives, so a wall
        // shortens or bends the way as it does for him. In the open, each step counts in full.
        for (int i = 0; i < GlideFrames; i++)
            at = terrain.adjust(at, at + step, terrainProbeRadius, ColliderType.Obstacle, out var free, out _, terrainNoSlide) ? free : at + step;
        return at - probe;
    }

    /// <summary>The start runs on into the first charge by itself; each further one aims anew.</summary>
    void createCharge()
    {
        createThreat(VolcanoBossState.AttackDashStart)
            .addAnimation(AnimatorHashes.toHash("AttackCStart"))
            .addFinishedEvent(() => setState(VolcanoBossState.AttackDash));
        // He covers 288 in 60 frames, 4.8 a frame, and a wall ends the run early.
        createThreat(VolcanoBossState.AttackDash)
            .addAnimation(AnimatorHashes.toHash("AttackC"))
            .addAction(new ParticleAction(Exhaust, true))
            .addAction(new ParticleAction(Plough, true))
            .addAction(new ModelSEAction(0, Stoking, 16))
            .addAction(new ColliderAction(Charge) { isBackground = true })
            .addAction(new CameraShakeAction(2, 12) { isBackground = true, interval = 10 })
            .addAction(new TempStatusAction(CharacterStatus.PressOff)) // or he would squeeze people into the wall
            .addAction(new MoveAction(288, 60) { stopsAtWalls = true })
            .addFinishedEvent(gotoWait);
    }

    /// <summary>While he shovels he has no hand free for those who stand beside him.</summary>
    ModelState createToss(VolcanoBossState id, string clip = "AttackE") => createAttack(id).addCall(warn).addAnimation(AnimatorHashes.toHash(clip));

    void createHomingAttack(VolcanoBossState id, int bulletCount, string clip = "AttackE")
    {
        // He turns to his target once, on entering; the coals take their own aim later.
        var state = createToss(id, clip).addEnterEvent(faceTarget).addWait(120).addFinishedEvent(gotoWait);
        for (int i = 0; i < bulletCount; i++)
        {
            // Spreads the coals evenly on a ring of 64 whose centre lies 64 above his position. Of
            // three, the first hangs at (64, 64), the others at about (-32, 119) and (-32, 9), so
            // none starts below his feet. The variable is new in each round, so each callback
            // keeps its own place.
            var place = VectorMath.unit(MathF.Tau / bulletCount * i) * RingRadius + new Vector3(0, RingRadius, 0);
            // Coal i appears after i times 32 frames and needs 70 to grow: the first flies at
            // about 70, the second at 102, the third at 134.
            state.addAction(createSequence()
                .addWait(i * ShovelFrames)
                .addAction(new SEAction(SE.shotAppears))
                .addAction(new BulletSpawnAction(Flaymer.coal, coal => onHomingBulletSpawned(coal, place)), true));
        }
    }

    void onHomingBulletSpawned(Bullet coal, Vector3 place)
    {
        // prepareHomingBullet replaces the way the coal would behave by itself. The scale starts
        // at nothing because ScaleToAction brings it up to 1; the place is counted from where he
        // stands now, not where the attack began.
        coal.overwrite(prepareHomingBullet);
        coal.cachedTransform.LocalScale = new(0, 0, 1);
        coal.warp(hang(position + place));
    }

    /// <summary>A coal that hung in a wall would burst there instead of flying: beside one it hangs closer to him.</summary>
    Vector3 hang(Vector3 place) =>
        TerrainManager.Instance is { initialized: true } terrain && terrain.adjust(cog, place, CoalSize, ColliderType.Wall, out var free, out _, true) ? free : place;

    /// <summary>It hangs where it is, grows, and flies to where its target is by then.</summary>
    static void prepareHomingBullet(Bullet bullet) => bullet.createState(StraightBulletState.Idle)
        .addAction(bullet.createSequence().addWait(GrowthFrames).addCall(() => bullet.moveDirection = MathUtil.angle(bullet.targetCOG - bullet.position)))
        .addAction(new ScaleToAction(GrowthFrames, true, true, 1))
        .addFinishedEvent(((BulletStraight)bullet).launch);

    void onReflectBulletSpawned(Bullet wheel)
    {
        // It sets off at 45 degrees, so that it moves along both axes.
        wheel.moveDirection = MathF.PI / 4;
        // It starts from the origin of the world, wherever he stands.
        wheel.warp(default);
        reflectBullet = wheel;
    }

    /// <summary>
    /// Read by the think table through setCondition, each time for the wheel thrown last.
    /// </summary>
    bool hasNoReflectBullet() => reflectBullet.value == null;

    void beginPhase()
    {
        // Called from Rouse at RoarFrame. Camera and sound are skipped when their managers do not
        // exist.
        showPhase();
        requestEffect(Steam);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 24, CameraShakeKind.Vertical);
        SEManager.Instance?.RequestSE(SE.roar);
    }

    /// <summary>The steam that hides what becomes of him clears when he has gone.</summary>
    protected override void finishDeath()
    {
        // This has to come before the base call: as his child the steam would go when he goes, so
        // it is handed to his parent first.
        ParticleObject[Steam].Object.SetParent(Object.Parent);
        base.finishDeath();
    }

    /// <summary>
    /// phase must be 0 to 2, since FlaymerLooks has three glows and would fail on any other index.
    /// </summary>
    protected override void changeLooks() => FlaymerLooks.showPhase(Object, phase);
}
