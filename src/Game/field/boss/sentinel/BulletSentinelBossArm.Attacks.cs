/*
 * Builds the arm's smash, sphere and beam as states, which end by returning to the loop. Sphere
 * and beam share one pattern: the spawn callback stores the bullet in a field, a call on each
 * frame carries or grows it, and launching it empties the field. The exit event kills whatever is
 * still held, so an attack that is cut off leaves no bullet hanging. The smash instead changes
 * exposedBody, which offerBody and the grab's shadow read.
 */
namespace app;

/// <summary>The grab that falls, the sphere that it throws, and the beam that grows out of it.</summary>
public sealed partial class BulletSentinelBossArm
{
    /// <summary>
    /// StrikeFrame times both the blow and the shrinking of the warning mark; the grab stays down
    /// for 102 - 56 = 46 frames after it.
    /// </summary>
    const float StrikeFrame = 56, LiftFrame = 102, HoldFrames = 45, SphereFrames = 30, SphereReach = 36, SphereDrop = 8;
    const float ChargeFrames = 49, LoosenFrame = 14, BeamLength = 255, BeamGrowth = 0.0625f, BeamWidth = 32;
    const int Dust = 0;

    /// <summary>
    /// The value of such a reference can be null, so each use tests it first.
    /// </summary>
    PoolRef<BulletStraight> heldSphere, heldBeam;
    PoolRef<GUIWarning> mark;
    float sphereTimer, beamTimer;

    void createSmash() => createAttack(SentinelArmState.AttackSmash)
        .addCall(raise)
        .addAction(new SEAction(SE.threat))
        .addAction(new BeginAction("AttackA"))
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAction(createSequence()
            .addWait(StrikeFrame)
            .addAction(new ColliderAction(Smash))
            .addAction(new ParticleAction(Dust), true)
            .addAction(new SEAction(SE.impact), true)
            .addAction(new CameraShakeAction(4, 12), true)
            .addCall(land, true)
            .addWait(LiftFrame - StrikeFrame)
            .addCall(() => exposedBody = Body))
        .addExitEvent(endSmash)
        .addFinishedEvent(returnToLoop);

    /// <summary>The ground is marked from the start.</summary>
    void raise()
    {
        // Null makes offerBody request nothing, so the arm can't be hit while it is up. It comes
        // before the early return, so this holds even when no warning mark is to be had.
        exposedBody = null;
        if (GameManager.Instance?.requestWarning() is not { } taken) return;
        mark = taken;
        taken.setImage(0);
        taken.Object.Position = position + new Vector3(Smash.Shapes[0].p0, 0);
        taken.setSizeUntilBlow(WarningMarkerAction.widthOf(Smash), StrikeFrame);
    }

    void land()
    {
        exposedBody = Fallen;
        unmark();
    }

    /// <summary>
    /// Runs on every exit, also when the smash is cut off in the air; without it the arm could stay
    /// unhittable and its mark remain on the ground.
    /// </summary>
    void endSmash()
    {
        exposedBody = Body;
        unmark();
        stopEffect(Dust);
    }

    void unmark() => mark.value?.dispose();

    void createSphere() => createAttack(SentinelArmState.AttackSphere)
        .addAction(new BeginAction("AttackB"))
        .addAction(createSequence()
            .addAction(new BulletSpawnAction(Judarl.sphere, holdSphere))
            .addAction(new ModelSEAction(0, Judarl.ArmBeam), true)
            .addWait(HoldFrames - 1)
            .addEveryFrame(carrySphere, true)
            .addCall(throwSphere)
            .addAction(new CameraShakeAction(4, 12), true))
        .addExitEvent(() => drop(ref heldSphere))
        .addFinishedEvent(returnToLoop);

    /// <summary>
    /// Carrying it at once sets its place and size right at the spawn, without waiting for the next
    /// frame.
    /// </summary>
    void holdSphere(Bullet bullet)
    {
        heldSphere = bullet as BulletStraight;
        sphereTimer = 0;
        carrySphere();
    }

    void carrySphere()
    {
        if (heldSphere.value is not { } sphere) return;
        sphereTimer += deltaTime;
        // The input reaches 0.5 at 15 frames and stays at 1 from 30 on, so the sphere is full
        // grown well before it is thrown.
        float size = MathUtil.ease(Math.Min(sphereTimer / SphereFrames, 1), EaseMode.EaseOut);
        sphere.cachedTransform.LocalScale = new(size, size, 1);
        sphere.position = new(position.X + (IsRight ? SphereReach : -SphereReach), position.Y - SphereDrop, 0);
    }

    /// <summary>At where the tower's target is now; without one the way the arm faces.</summary>
    void throwSphere()
    {
        if (heldSphere.value is not { } sphere) return;
        if (owner?.targetModel is { } target) sphere.moveDirection = MathUtil.angle(target.cog - sphere.cog);
        sphere.launch();
        // Letting go of the reference keeps the exit event from killing the sphere in flight.
        heldSphere = default;
    }

    /// <summary>
    /// The charge, the beam and the recovery are states of their own because offerBody asks for the
    /// Pouring shape during the first two.
    /// </summary>
    void createBeam()
    {
        createAttack(SentinelArmState.AttackBeamStart)
            .addAction(new SEAction(SE.chant))
            .addAction(new BeginAction("AttackCStart"))
            .addWait(ChargeFrames)
            .addFinishedEvent(() => setState(SentinelArmState.AttackBeamLoop));
        createAttack(SentinelArmState.AttackBeamLoop)
            .addAction(new BulletSpawnAction(Judarl.armBeam, holdBeam))
            .addAction(new ModelSEAction(0, Judarl.ArmBeam))
            .addAction(play("AttackC", fade: 4))
            .addEveryFrame(growBeam)
            .addAction(createSequence().addWait(LoosenFrame).addCall(fireBeam))
            .addExitEvent(() => drop(ref heldBeam))
            .addFinishedEvent(() => setState(SentinelArmState.AttackBeamEnd));
        createAttack(SentinelArmState.AttackBeamEnd).addAction(play("AttackCEnd", fade: 4)).addFinishedEvent(returnToLoop);
    }

    void holdBeam(Bullet bullet)
    {
        heldBeam = bullet as BulletStraight;
        beamTimer = 0;
        bullet.rotationZ = MathF.PI / 2;
        growBeam();
    }

    void growBeam()
    {
        if (heldBeam.value is not { } beam) return;
        beamTimer += deltaTime;
        // Full length would take 16 frames, since 16 × 0.0625 = 1. At LoosenFrame, 14, the size is
        // 0.875 × 255 + 1 = 224.125, and there it stays, as fireBeam empties heldBeam and growth
        // stops.
        beam.cachedSprite!.Size = new(Math.Min(beamTimer * BeamGrowth, 1) * BeamLength + 1, BeamWidth);
    }

    /// <summary>Outwards, and no longer than it has grown.</summary>
    void fireBeam()
    {
        if (heldBeam.value is not { } beam) return;
        beam.moveDirection = IsRight ? 0 : MathF.PI;
        beam.launch();
        heldBeam = default;
        GameManager.Instance?.gameCamera?.RequestCameraShake(2, 12, CameraShakeKind.Random);
    }

    /// <summary>
    /// Taken by ref so that the field itself is emptied, not a copy. After a launch the field is
    /// already empty and nothing is killed.
    /// </summary>
    static void drop(ref PoolRef<BulletStraight> held)
    {
        held.value?.kill();
        held = default;
    }
}
