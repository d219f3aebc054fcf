/*
 * Drives a flying boss through states that OnCreate builds and a think table strings together for
 * three phases. States do not handle wind and breeze themselves: frame by frame they set
 * windRequested or clear continuousEffectsOn, and OnUpdate turns these flags into wind and
 * particles and puts them back. A dash takes two states: a start state sets moveDirection and
 * targetPosition and marks the lane, then AttackA flies along it, so their order counts. The wind
 * lives in the GameManager and would outlast the boss, which is why dispose clears it.
 */
using static app.WindBossState;

namespace app;

/// <summary>
/// The kite of a whole street. It darts from one end of the place to the other, brings the iron on its tail down before it, comes down on people from
/// out of sight, and blows letters at them. Its wind then carries everybody to where the ground ends.
/// </summary>
public sealed class EnemyWindBoss : Boss
{
    /// <summary>
    /// Growth is per frame: the wind takes 1 / 0.01 = 100 frames to rise or die down, the shadow 1
    /// / 0.05 = 20 to come or go.
    /// </summary>
    const float GroupRest = 240, WindGrowth = 0.01f, ShadowGrowth = 0.05f;
    const float RoarFrame = 24, LetGoFrame = 66, LeaveFrame = 118, EndFrames = 140;
    /// <summary>
    /// DashLength serves both the flight and its mark on the ground, so the two stay equally long.
    /// </summary>
    const float DashLength = 640, ReturnX = 240, LaneWidth = 72;
    /// <summary>
    /// TakeOffFrame, RushFrame and LandingFrame count from the start of the slam, while RushFrames
    /// is a length.
    /// </summary>
    const float TakeOffFrame = 64, RushFrame = 80, RushFrames = 40, LandingFrame = 154, SlamCells = 3;
    /// <summary>
    /// Numbers of the effects. Those from Breeze to LastBreeze, 6 to 8, are started and stopped as
    /// one, so they must stay next to each other.
    /// </summary>
    const int Sweep = 0, TakeOff = 1, Slam = 2, Rush = 3, Letters = 4, Leaving = 5, Breeze = 6, LastBreeze = 8, Gale = 9;

    /// <summary>
    /// On the left, because the wind blows towards positive x.
    /// </summary>
    static readonly Vector3 blowingPlace = new(-192, 0, 0);

    public required CollisionData SlamHit { get; init; }
    public required CollisionData TailHit { get; init; }
    public required CollisionData DashHit { get; init; }

    /// <summary>Where its darts begin.</summary>
    public required Vector3 MovePositionA { get; init; }
    public required Vector3 MovePositionB { get; init; }
    public required Vector3 MovePositionC { get; init; }

    /// <summary>They fade with it.</summary>
    public required SpriteRenderer[] Lighting { get; init; }

    /// <summary>Lies on the ground below it, if there is any.</summary>
    public required SpriteRenderer GroundShadow { get; init; }

    /// <summary>What one sees of its wind, before the camera.</summary>
    public required ParticleSettings ParticlePrefab { get; init; }

    ParticleSystem? windEffect;
    /// <summary>
    /// Each holds for one update. The first falls back to true, so calm has to be asked for again
    /// each frame; the second falls back to false, so wind has to be.
    /// </summary>
    bool continuousEffectsOn, windRequested;
    float windStrength, shadowFade;

    protected override int rouseStateId => ConvertUtil.toInt(Rouse);
    protected override AchievementId achievement => AchievementId.Wainzard;

    protected override void OnCreate()
    {
        base.OnCreate();
        isNoTerrainHit = noKnockback = true;
        createStateList<WindBossState>();

        createWaitState().addAction(new FollowTargetAction(60));
        createState(Rouse)
            .addAnimation(AnimatorHashes.toHash("Wake"))
            .addAction(createSequence().addWait(RoarFrame).addCall(roar))
            .addFinishedEvent(takeBreath);
        createState(Damage).addAnimation(AnimatorHashes.Damage).addWait(120).addEveryFrame(calmAir).addFinishedEvent(gotoWait);
        createEnd();

        // The three differ only in where the dash begins; all of them leave moveDirection at 0, to
        // the right.
        createDashStart(AttackAStart_LR_A, MovePositionA);
        createDashStart(AttackAStart_LR_B, MovePositionB);
        createDashStart(AttackAStart_LR_C, MovePositionC);
        createReverseDashStart();
        // Sets no direction of its own: it flies 640 in 30 frames the way the start state left in
        // moveDirection. Entered without one, it would go wherever the last state pointed.
        createAttack(AttackA)
            .addAction(new SEAction(SE.kiteRush))
            .addAction(new ParticleAction(Rush, true))
            .addAction(new ColliderAction(DashHit) { isBackground = true })
            .addAction(new MoveAction(DashLength, 30))
            .addAction(new AnimationAction(AnimatorHashes.toHash("AttackA")) { isBackground = true })
            .addFinishedEvent(gotoWait);
        // Its sequences run side by side, each counting from the start of the state. From 64 to
        // 154 it takes no damage; from 80 it rushes for 40 frames, and the marker then stands for
        // 154 - 80 - 40 = 34 frames, up to the blow. The breeze is held down for the 30 frames
        // after landing.
        createSlam();
        // After 34 frames the lunge of 160, the hit, the effect and the sound begin together.
        // Easing out makes the lunge fastest at its start.
        createThreat(AttackTail)
            .addAnimation(AnimatorHashes.toHash("AttackC"))
            .addAction(createSequence()
                .addWait(34)
                .addAction(new MoveAction(160, 32) { easeMode = EaseMode.EaseOut })
                .addAction(new ColliderAction(TailHit), true)
                .addAction(new ParticleAction(Sweep), true)
                .addAction(new SEAction(SE.heavySwing), true))
            .addFinishedEvent(gotoWait);
        createVolleys();
        thinkTable = createThinkTable();
    }

    /// <summary>
    /// Each phase has entries in three groups: the dashes, the tail, and the slam or the letters.
    /// The steps of one entry make up a combination; the tail, for one, strikes once, twice and
    /// three times as the phases go on.
    /// </summary>
    ThinkTable createThinkTable()
    {
        const PhaseLevel whole = PhaseLevel.Level1, torn = PhaseLevel.Level2, ragged = PhaseLevel.Level3;
        var table = new ThinkTable();
        foreach (var start in new[] { AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C }) add(whole, ThinkGroup.Group0, start, AttackA);
        add(whole, ThinkGroup.Group1, AttackTail);
        add(whole, ThinkGroup.Group2, AttackFall);

        foreach (var start in new[] { AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C }) add(torn, ThinkGroup.Group0, start, AttackA);
        add(torn, ThinkGroup.Group1, AttackTail, AttackTail);
        add(torn, ThinkGroup.Group2, AttackFall);
        add(torn, ThinkGroup.Group2, AttackBullet, AttackBulletEnd);

        // There and back: the first AttackA flies right, AttackA_Rev lines up at x 240 and turns
        // moveDirection to PI, and the second AttackA flies left.
        foreach (var start in new[] { AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C })
            add(ragged, ThinkGroup.Group0, start, AttackA, AttackA_Rev, AttackA);
        add(ragged, ThinkGroup.Group1, AttackTail, AttackTail, AttackTail);
        // The slam follows straight on the volley here, without AttackBulletEnd between them.
        add(ragged, ThinkGroup.Group2, AttackBullet, AttackFall);
        return table;

        // The steps are added in the order given, and that order matters: a dash needs its start
        // state before it.
        void add(PhaseLevel phase, ThinkGroup group, params WindBossState[] steps)
        {
            var entry = table.addEntry(phase, group, GroupRest);
            foreach (var step in steps) entry.addState(step);
        }
    }

    /// <summary>
    /// Frame 66 calls onLetGo if anybody listens. Frame 118 starts a fade of 140 - 118 = 22 frames,
    /// so it has vanished just when finishDeath is called. Shadow and lights go with it, as
    /// castLight takes over its alpha.
    /// </summary>
    void createEnd() => createState(Die)
        .addEnterEvent(() => isNoTerrainHit = true)
        .addEveryFrame(calmAir)
        .addCall(slowDown)
        .addAnimation(AnimatorHashes.Die)
        .addAction(new ParticleAction(Letters))
        .addAction(createCrackle())
        .addAction(createSequence().addWait(LetGoFrame).addCall(() => onLetGo?.Invoke()))
        .addAction(createSequence()
            .addWait(LeaveFrame)
            .addAction(new ParticleAction(Leaving))
            .addAction(new SEAction(SE.gust), true)
            .addAction(new FadeAction(EndFrames - LeaveFrame), true))
        .addWait(EndFrames)
        .addFinishedEvent(finishDeath);

    /// <summary>It lines up at the edge, and everybody sees the lane that it means.</summary>
    void createDashStart(WindBossState id, Vector3 start) => createThreat(id)
        .addCall(() =>
        {
            (moveDirection, targetPosition) = (0, start);
            // Reads the two fields set just before. The 46 frames are the 36 of the approach and
            // the 10 of the wait after it.
            markLane(46);
        })
        .addAnimation(AnimatorHashes.toHash("AttackAStart"))
        .addAction(createSequence().addAction(new ApproachAction(36) { useTargetPosition = true }).addWait(10))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// The height is the target's as the state begins and is taken only once, so the marked lane
    /// stays true even if the target moves on.
    /// </summary>
    void createReverseDashStart() => createThreat(AttackA_Rev)
        .addCall(() =>
        {
            (moveDirection, targetPosition) = (MathF.PI, new(ReturnX, targetCOG.Y, 0));
            markLane(52);
        })
        .addAction(createSequence()
            .addAction(new AnimationAction(AnimatorHashes.toHash("AttackAStart")))
            .addAction(new ApproachAction(10) { useTargetPosition = true }, true)
            .addWait(20))
        .addFinishedEvent(gotoWait);

    /// <summary>Up, after its target, and down where that one was a moment ago.</summary>
    void createSlam() => createThreat(AttackFall)
        .addAnimation(AnimatorHashes.toHash("AttackB"))
        .addAction(createSequence()
            .addWait(TakeOffFrame)
            .addAction(new SEAction(SE.kiteRush))
            .addAction(new CameraShakeAction(4, 12, CameraShakeKind.Vertical), true)
            .addAction(new ParticleAction(TakeOff), true))
        .addAction(createSequence().addWait(TakeOffFrame).addAction(new TempStatusAction(CharacterStatus.NoDamage)).addWait(LandingFrame - TakeOffFrame, true))
        .addAction(createSequence()
            .addWait(RushFrame)
            .addAction(new RushAction(3, RushFrames))
            .addAction(new WarningMarkerAction(SlamCells) { frames = LandingFrame - RushFrame - RushFrames }))
        .addAction(createSequence()
            .addWait(LandingFrame)
            .addAction(new ColliderAction(SlamHit))
            .addAction(new ParticleAction(Slam), true)
            .addAction(new ParticleAction(Letters), true)
            .addAction(new CameraShakeAction(8, 32, CameraShakeKind.Vertical), true)
            .addAction(new SEAction(SE.kiteLands), true))
        .addAction(createSequence().addWait(LandingFrame).addWait(30).addEveryFrame(calmAir, true))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// The wind is asked for from the first frame, during the approach too: starting from 0 it
    /// stands at 0.6 after those 60 frames and is full 40 frames later. When the state ends,
    /// nothing asks any more and it dies down by itself.
    /// </summary>
    void createVolleys()
    {
        createAttack(AttackBullet)
            .addCall(warn)
            .addAction(createSequence()
                .addCall(() => (moveDirection, targetPosition) = (0, blowingPlace))
                .addAction(new AnimationAction(AnimatorHashes.toHash("AttackEStart")), true)
                .addAction(new ApproachAction(60) { useTargetPosition = true }, true)
                .addAction(new AnimationAction(AnimatorHashes.toHash("AttackE")))
                .addAction(new ParticleAction(Gale, true), true)
                .addAction(new SEAction(SE.kiteVolley), true)
                .addAction(new WindVolleyAction(3, 30), true))
            .addEveryFrame(() => windRequested = true)
            .addFinishedEvent(gotoWait);
        createAttack(AttackBulletEnd).addAnimation(AnimatorHashes.toHash("AttackEEnd")).addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// A single call would quiet the breeze for one update only, so the states that use it call it
    /// every frame.
    /// </summary>
    void calmAir() => continuousEffectsOn = false;

    /// <summary>
    /// Marks the lane from targetPosition along moveDirection, so both must be set before. If no
    /// warning is to be had, the dash goes on without a mark.
    /// </summary>
    void markLane(float frames)
    {
        if (GameManager.Instance?.requestWarning() is not { } mark) return;
        mark.setImage(0);
        mark.setSize(LaneWidth, frames);
        // Stretches the mark along x by 640 / 72, about 8.9, on top of what setSize made. It is
        // not turned, so this fits only the directions 0 and PI.
        mark.Object.LocalScale *= new Vector3(DashLength / LaneWidth, 1, 1);
        // The mark is placed by its middle, half a dash ahead. On the way back that is 240 - 320 =
        // -80, and the lane reaches from 240 to -400.
        mark.Object.Position = targetPosition + VectorMath.unit(moveDirection) * (DashLength / 2);
    }

    void roar()
    {
        showPhase();
        requestEffect(Letters);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 24, CameraShakeKind.Vertical);
        SEManager.Instance?.RequestSE(SE.roar);
    }

    protected override void changeLooks() => WinzaldLooks.tear(Object, phase);

    protected override void OnStart()
    {
        base.OnStart();
        // Without a camera windEffect stays null; blow allows for that and still moves the wind
        // itself.
        if (GameManager.Instance?.gameCamera is not { } camera) return;
        // Hangs on the camera and so goes where it goes, 60 short of the length of its offset. It
        // waits for blow to start it.
        windEffect = new SceneObject("Gale", camera.Object) { LocalPosition = new(0, 0, camera.Offset.Length() - 60) }
            .Add(new ParticleSystem { Settings = ParticlePrefab, Layer = SortingLayer.Effect, StartsByItself = false });
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        blow();
        playBreeze();
        castLight();
    }

    void blow()
    {
        windStrength = Math.Clamp(windStrength + (windRequested ? WindGrowth : -WindGrowth) * deltaTime, 0, 1);
        // Play and Stop are called only when the wish changes, not each frame.
        if (windEffect is { } wind && wind.IsEmitting != windRequested)
            if (windRequested) wind.Play();
            else wind.Stop();
        // The request is used up; unless a state renews it before the next update, the wind falls.
        windRequested = false;
        GameManager.Instance?.windVector = new(windStrength, 0, 0);
    }

    /// <summary>The air round it, which rests while it lies on the ground.</summary>
    void playBreeze()
    {
        // The two are equal when the breeze is wanted but finished, and when it is unwanted but
        // still running. Only then is there something to start or stop. Breeze alone is asked and
        // speaks for all three effects.
        if (continuousEffectsOn == isEffectFinished(Breeze))
            for (int i = Breeze; i <= LastBreeze; i++)
                if (continuousEffectsOn) requestEffect(i);
                else stopEffect(i);
        SubObject[0].Active = continuousEffectsOn;
        // Blowing is the rule, so the breeze comes back by itself once no state calls calmAir.
        continuousEffectsOn = true;
    }

    void castLight()
    {
        var ground = stage?.getTileAttribute(position) ?? TileAttribute.None;
        // Walls and drops count as no ground, and so does a missing stage, which gives None.
        bool isGround = ground is not (TileAttribute.None or TileAttribute.Wall or TileAttribute.Fall or TileAttribute.NoFall);
        shadowFade = Math.Clamp(shadowFade + (isGround ? ShadowGrowth : -ShadowGrowth) * deltaTime, 0, 1);
        // Two fades multiplied: over full ground a boss faded to 0.5 has a shadow of 0.5, and over
        // a drop it goes to 0 whatever the alpha.
        GroundShadow.Alpha = alpha * shadowFade;
        foreach (var light in Lighting) light.Alpha = alpha;
    }

    /// <summary>No wind is left behind, whichever way it goes.</summary>
    public override bool dispose()
    {
        // Set to zero in one step, as blow will not be there to bring it down gradually.
        GameManager.Instance?.windVector = default;
        // The effect is a child of the camera, not of the boss, so it has to be stopped
        // separately.
        windEffect?.Stop();
        return base.dispose();
    }
}
