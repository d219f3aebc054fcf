/*
 * Runs one crane as a list of states that OnCreate builds and OnStart enters at Loop. Its three
 * attacks, a smash, a thrown sphere and a beam, go back to Loop when they finish, the beam by way
 * of three states in a row. Each takes a ground mark or a bullet and keeps it in a field until the
 * strike lets it go; an exit event clears up what is still held if the state ends earlier. The
 * field exposed decides which collider offerBody requests, and only the smash moves it away from
 * Body.
 */
namespace app;

/// <summary>
/// One of the tower's two cranes. It does what it is told, hangs still again by itself, and bears no wounds of its own: whoever hits it hurts the tower.
/// The one hit point that it has says whether it still takes part.
/// </summary>
public sealed class BulletSentinelBossArm : Character
{
    /// <summary>
    /// StrikeFrame and LiftFrame count from the start of the smash, so the grab lies on the ground
    /// for 95 - 56 = 39 frames. The sphere has grown after 30 of its 45 frames in the grab.
    /// </summary>
    const float StrikeFrame = 56, LiftFrame = 95, HoldFrames = 45, SphereFrames = 30, SphereReach = 36, SphereDrop = 8;
    /// <summary>
    /// LoosenFrame comes before the 1 / 0.0625 = 16 frames that full growth takes, so the beam
    /// flies off a little short.
    /// </summary>
    const float ChargeFrames = 49, LoosenFrame = 14, BeamLength = 255, BeamGrowth = 0.0625f, BeamWidth = 32, DamageFrames = 120, WakeFrames = 180;
    const int Dust = 0;

    PoolRef<BulletStraight> heldSphere, heldBeam;
    PoolRef<gui.GUIWarning> mark;
    float sphereTimer, beamTimer;

    /// <summary>Where it can be hit by now: not at all while the grab is up in the sky.</summary>
    CollisionData? exposed;

    public required CharacterParameterResource Parameter { get; init; }
    public override CharacterParameterResource characterParameter => Parameter;

    public required bool IsRight { get; init; }

    /// <summary>Its grab where it hangs, where it has fallen, and the blow with which it falls.</summary>
    public required CollisionData Body { get; init; }
    public required CollisionData Fallen { get; init; }
    public required CollisionData Smash { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        isNoTerrainHit = true;
        exposed = Body;
        createStateList<SentinelArmState>();

        createState(SentinelArmState.Loop).addAction(play("Wait", true)).addEmpty();
        // The hit point is back at once, but the arm stays in Wakeup for 180 frames before it
        // hangs in Loop.
        createState(SentinelArmState.Wakeup)
            .addCall(() => setHP(1))
            .addAction(play("Wakeup", true))
            .addWait(WakeFrames)
            .addFinishedEvent(returnToLoop);
        createState(SentinelArmState.Damage).addAction(play("Damage", true)).addWait(DamageFrames).addFinishedEvent(returnToLoop);
        // Neither death has a finished event: the arm stays in it until another state is set, such
        // as Wakeup, which gives the hit point back.
        createState(SentinelArmState.Die).addCall(forceDie).addAction(play("Die", true)).addEmpty();
        createState(SentinelArmState.Die2).addCall(forceDie).addAction(play("Die2", true)).addEmpty();
        createSmash();
        createSphere();
        createBeam();
    }

    /// <summary>
    /// After 55 frames the blow, the dust, the noise and the shake come together with land; 39
    /// frames later Body can be hit again, even if the clip still plays.
    /// </summary>
    void createSmash() => createAttack(SentinelArmState.AttackSmash)
        .addCall(raise)
        .addAction(new SEAction(SE.threat))
        .addAction(play("AttackA"))
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAction(createSequence()
            .addWait(StrikeFrame - 1)
            .addAction(new ColliderAction(Smash))
            .addAction(new ParticleAction(Dust), true)
            .addAction(new SEAction(SE.impact), true)
            .addAction(new CameraShakeAction(4, 12), true)
            .addCall(land, true)
            .addWait(LiftFrame - StrikeFrame)
            .addCall(() => exposed = Body))
        .addExitEvent(endSmash)
        .addFinishedEvent(returnToLoop);

    /// <summary>
    /// carrySphere runs beside the wait of 44 frames, and only then is the sphere thrown. After the
    /// throw the exit event finds an empty reference, so it kills just a sphere that is still in
    /// the grab.
    /// </summary>
    void createSphere() => createAttack(SentinelArmState.AttackSphere)
        .addAction(play("AttackB"))
        .addAction(createSequence()
            .addAction(new BulletSpawnAction(Judarl.sphere, holdSphere))
            .addAction(new SEAction(SE.armBeam), true)
            .addWait(HoldFrames - 1)
            .addEveryFrame(carrySphere, true)
            .addCall(throwSphere)
            .addAction(new CameraShakeAction(4, 12), true))
        .addExitEvent(() => drop(ref heldSphere))
        .addFinishedEvent(returnToLoop);

    /// <summary>
    /// The finished events lead from start to loop to end. Only the middle state holds a beam, so
    /// only that one needs an exit event to drop it.
    /// </summary>
    void createBeam()
    {
        createAttack(SentinelArmState.AttackBeamStart)
            .addAction(new SEAction(SE.chant))
            .addAction(play("AttackCStart"))
            .addWait(ChargeFrames)
            .addFinishedEvent(() => setState(SentinelArmState.AttackBeamLoop));
        createAttack(SentinelArmState.AttackBeamLoop)
            .addAction(new BulletSpawnAction(Judarl.armBeam, holdBeam))
            .addAction(new SEAction(SE.armBeam))
            .addAction(play("AttackC", fade: 4))
            .addEveryFrame(growBeam)
            .addAction(createSequence().addWait(LoosenFrame).addCall(fireBeam))
            .addExitEvent(() => drop(ref heldBeam))
            .addFinishedEvent(() => setState(SentinelArmState.AttackBeamEnd));
        createAttack(SentinelArmState.AttackBeamEnd).addAction(play("AttackCEnd", fade: 4)).addFinishedEvent(returnToLoop);
    }

    static AnimationAction play(string clip, bool isBackground = false, float fade = 14) =>
        new(AnimatorHashes.toHash(clip), fade) { noFlip = true, isBackground = isBackground };

    protected override void OnStart()
    {
        base.OnStart();
        pressBody?.isFixed = true;
        setState(SentinelArmState.Loop);
        EnemyManager.Instance?.register(this);
    }

    protected override void OnDestroy()
    {
        EnemyManager.Instance?.unregister(this);
        base.OnDestroy();
    }

    void returnToLoop() => setState(SentinelArmState.Loop);

    /// <summary>The tower asks for it as long as it can be hurt here.</summary>
    public void offerBody()
    {
        if (exposed != null) requestCollider(exposed);
    }

    /// <summary>The ground is marked from the start.</summary>
    void raise()
    {
        // Stands before the early return, so that the grab is out of reach in the sky even when no
        // warning is to be had.
        exposed = null;
        if (GameManager.Instance?.requestWarning() is not { } taken) return;
        mark = taken;
        taken.setImage(0);
        // Place and size come from the first shape of Smash, so the mark moves with the blow;
        // Smash needs at least one shape.
        taken.Object.Position = position + new Vector3(Smash.Shapes[0].p0, 0);
        taken.setSize(Smash.Shapes[0].radius * 2, StrikeFrame);
    }

    void land()
    {
        exposed = Fallen;
        unmark();
    }

    /// <summary>
    /// After a whole smash this repeats what is already done. Broken off in the sky, it brings Body
    /// back; otherwise exposed would stay null and offerBody would request nothing.
    /// </summary>
    void endSmash()
    {
        exposed = Body;
        unmark();
        stopEffect(Dust);
    }

    /// <summary>
    /// Emptying the reference lets both land and endSmash call this: the second call finds nothing
    /// to dispose.
    /// </summary>
    void unmark()
    {
        mark.value?.dispose();
        mark = default;
    }

    void holdSphere(Bullet bullet)
    {
        heldSphere = bullet as BulletStraight;
        sphereTimer = 0;
        // Sizes and places it right away instead of leaving that to the next frame.
        carrySphere();
    }

    void carrySphere()
    {
        if (heldSphere.value is not { } sphere) return;
        sphereTimer += deltaTime;
        // At timer 15 the ease gets 0.5; from 30 on it gets 1, and the sphere only follows the
        // arm.
        float size = MathUtil.ease(Math.Min(sphereTimer / SphereFrames, 1), EaseMode.EaseOut);
        sphere.cachedTransform.LocalScale = new(size, size, 1);
        sphere.position = new(position.X + (IsRight ? SphereReach : -SphereReach), position.Y - SphereDrop, 0);
    }

    /// <summary>At where the tower's target is now; without one the way the arm faces.</summary>
    void throwSphere()
    {
        if (heldSphere.value is not { } sphere) return;
        if (owner?.targetModel is { } target) sphere.moveDirection = MathUtil.angle(target.cog - sphere.position);
        sphere.launch();
        // From here the sphere is on its own. Were the reference kept, the exit event would kill
        // it in flight.
        heldSphere = default;
    }

    void holdBeam(Bullet bullet)
    {
        heldBeam = bullet as BulletStraight;
        beamTimer = 0;
        // Turns only the picture; the way of flight is moveDirection, which fireBeam sets.
        bullet.rotationZ = MathF.PI / 2;
        growBeam();
    }

    void growBeam()
    {
        if (heldBeam.value is not { } beam) return;
        beamTimer += deltaTime;
        // The added 1 leaves some length at timer 0. At 14 the beam is 0.875 * 255 + 1 = 224.125
        // long, from 16 on 256.
        beam.cachedSprite!.Size = new(Math.Min(beamTimer * BeamGrowth, 1) * BeamLength + 1, BeamWidth);
    }

    /// <summary>Outwards, and no longer than it has grown.</summary>
    void fireBeam()
    {
        if (heldBeam.value is not { } beam) return;
        beam.moveDirection = IsRight ? 0 : MathF.PI;
        beam.launch();
        // This also ends the growth: growBeam still runs each frame but finds no beam any more.
        heldBeam = default;
        GameManager.Instance?.gameCamera?.RequestCameraShake(2, 12, CameraShakeKind.Random);
    }

    /// <summary>
    /// By ref, so that the caller's own field is emptied.
    /// </summary>
    static void drop(ref PoolRef<BulletStraight> held)
    {
        held.value?.kill();
        held = default;
    }
}
