/*
 * Builds the states of a shot from its flags, then lets walls, hits, guards and the end of the
 * flight choose among them. Loop is the flight; from there the shot bounces back into Loop, sticks
 * in Const, falls in Parry or ends in Erase, which is a blast if SubCollision is given. The fields
 * stuckTarget, isStuck and hitBoss belong to one flight and are reset by initialize. A subclass
 * changes the flight through createFlight and adds effects through onImpact.
 */
namespace app.bullet;

public enum StraightBulletState { Loop, LoopCurve, Parry, Erase, Const, Idle }

/// <summary>
/// The work-horse among shots: flies straight for so long, until it meets a wall or hits. Its <see cref="Resource"/> says what else it can do.
/// </summary>
public class BulletStraight : Bullet
{
    const float StuckFrames = 90, ExplosionFrames = 60, HomingTurn = 0.1f, BounceTurn = MathF.PI / 4, StickTurn = 0.3f, PenetrateRate = 0.4f;
    const float PastHead = 100; // so far away, its wake is past the hero's head, too

    PoolRef<GameModel> stuckTarget;
    bool isStuck, hitBoss;

    public BulletStraightParameterResource Resource { get; init; } = new();
    public required CollisionData Shape { get; init; }

    /// <summary>One that has a blast explodes at its end, also when its shape only looks and has found something.</summary>
    public CollisionData? SubCollision { get; init; }

    bool has(StraightBulletFlags flag) => Resource.hasFlag(flag);
    /// <summary>
    /// Is false after a hit on a boss, so such a shot is erased instead of sticking.
    /// </summary>
    bool isStickable => has(StraightBulletFlags.Const) && !hitBoss;
    bool fliesOn => has(StraightBulletFlags.Penetrate) || canPenetrate;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<StraightBulletState>();

        checkWallHit = !has(StraightBulletFlags.NoWallHit);
        createFlight().addUpdateEvent(onWallHit).addFinishedEvent(onFlightEnd);
        createState(StraightBulletState.Idle).addEmpty();
        createState(StraightBulletState.Parry).addAction(new BulletFallAction()).addFinishedEvent(kill);
        // isStickable asks for the same flag, so Const is only entered where it was created.
        if (has(StraightBulletFlags.Const))
        {
            createState(StraightBulletState.Const).addCall(() => stopEffect(0)).addWait(StuckFrames).addFinishedEvent(kill);
            Object.Add(new BulletRide(rideOnTarget));
        }
        if (SubCollision != null) createExplosionState(SubCollision);
        else createEraseState(StraightBulletState.Erase);

        // Idle holds an empty action and has no finished event, so the shot hangs there until
        // launch is called.
        if (has(StraightBulletFlags.Idle)) defaultStateID = ConvertUtil.toInt(StraightBulletState.Idle);
    }

    /// <summary>
    /// An override must return the Loop state, too: OnCreate hooks the wall check and the flight's
    /// end to it, and launch and bounce go back to it.
    /// </summary>
    protected virtual ModelState createFlight()
    {
        // The resource counts in cells; its defaults, 10 cells at 0.1 a frame, make a flight of
        // 100 frames.
        float distance = SceneObjectUtil.toPixel(Resource.Distance), speed = SceneObjectUtil.toPixel(Resource.Speed);
        var flight = createState(StraightBulletState.Loop)
            .addAction(has(StraightBulletFlags.Accel) ? new BulletAccelMoveAction(distance, speed) : new BulletDistanceMoveAction(distance, speed))
            .addAction(new ColliderAction(Shape) { isBackground = true });
        return has(StraightBulletFlags.Homing) ? flight.addEveryFrame(turnToTarget) : flight;
    }

    void createExplosionState(CollisionData blast)
    {
        // Stands in for createEraseState, so erase must be told which state to enter; it then
        // leads to the blast.
        eraseStateID = ConvertUtil.toInt(StraightBulletState.Erase);
        createState(StraightBulletState.Erase)
            .addWait(ExplosionFrames)
            .addCall(fireEraseEvents)
            .addHide()
            .addAction(new ParticleAction(0))
            .addAction(new ColliderAction(blast))
            .addFinishedEvent(kill);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (cachedCollisionController == null) return;
        // Handlers are added, not replaced, so a second run on the same controller would call each
        // of them twice.
        cachedCollisionController.onGuard += onGuardedHit;
        cachedCollisionController.onNoGuard += onUnguardedHit;
        if (SubCollision != null) cachedCollisionController.onAttackNofity = _ => erase();
    }

    public override void initialize()
    {
        base.initialize();
        (stuckTarget, isStuck, hitBoss) = (default, false, false);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        if (has(StraightBulletFlags.FixedRotation)) rotationZ = 0;
    }

    /// <summary>Sends off one that hangs in the air.</summary>
    public void launch() => setState(StraightBulletState.Loop);

    /// <summary>At the end of the flight, at a wall that doesn't throw it back, and with every hit.</summary>
    protected virtual void onImpact() { }

    void onFlightEnd()
    {
        onImpact();
        erase();
    }

    void turnToTarget()
    {
        // Turns by no more than 0.1 radians a frame; without a target the shot keeps its
        // direction.
        if (targetModel is { } target) moveDirection = MathUtil.rotateToward(moveDirection, MathUtil.angle(target.cog - cog), HomingTurn * deltaTime);
    }

    void onWallHit()
    {
        if (!isBulletStatus(BulletStatus.WallHit)) return;
        playHitSpark(cog, currentWeapon, cachedCollisionController?.requestedAttackCollision?.Elem ?? AttackElement.None);
        if (canRicochet && !has(StraightBulletFlags.NoRichochet)) bounce();
        else
        {
            onImpact();
            // In a wall isStuck stays false, so rideOnTarget leaves the shot where it is until its
            // 90 frames are over.
            if (isStickable) setState(StraightBulletState.Const);
            else erase();
        }
    }

    void bounce()
    {
        // Turns back with up to 45 degrees to either side: a shot flying at 0 degrees leaves at
        // 135 to 225.
        rotationZ = moveDirection = MathUtil.wrapAngle(moveDirection + MathF.PI + RandomUtil.range(RandomUtil.shared, -BounceTurn, BounceTurn));
        ricochetCount++;
        // Starts again from the last place before the wall, one unit along the new way; the status
        // must be cleared, too, or the next update would bounce it again.
        warp(oldPosition + VectorMath.unit(moveDirection));
        subBulletStatus(BulletStatus.WallHit);
        setState(StraightBulletState.Loop, true);
    }

    protected override void onAttackHit(HitInfo hit, CollisionData data, GameModel? victim)
    {
        base.onAttackHit(hit, data, victim);
        // Must come before isStickable is asked below, as that reads hitBoss. Each hit overwrites
        // it, so it tells of the latest victim only.
        hitBoss = victim?.topOwner is Character { isBoss: true };
        if (!fliesOn)
        {
            hit.addResult(HitResult.Once);
            if (isStickable) stickTo(victim);
        }
        // Weakens only shots that penetrate without the flag of their own, and not the blast. The
        // count goes up afterwards, so counts of 0, 1 and 2 give rates of 1, 0.4 and 0.16.
        if (canPenetrate && !has(StraightBulletFlags.Penetrate) && data != SubCollision) attackWork.rate3 = MathF.Pow(PenetrateRate, penetrateCount);
        penetrateCount++;
    }

    void stickTo(GameModel? victim)
    {
        (stuckTarget, isStuck) = (victim, true);
        rotationZ += RandomUtil.range(RandomUtil.shared, -StickTurn, StickTurn);
        setState(StraightBulletState.Const);
    }

    void onGuardedHit()
    {
        if (!has(StraightBulletFlags.Reflectable))
        {
            onUnguardedHit();
            return;
        }
        onImpact();
        setState(StraightBulletState.Parry);
    }

    void onUnguardedHit()
    {
        onImpact();
        // A sticking shot is left alone, as stickTo has its own state for it, and a penetrating
        // one flies on.
        if (!fliesOn && !isStickable) erase();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (Resource.RotationSpeed != 0) rotationZ += Resource.RotationSpeed * deltaTime;
        // Without an owner the height difference is null and the comparison false, so the shot
        // isn't raised.
        riseBehind(isState(StraightBulletState.Loop) && position.Y - owner?.position.Y < PastHead);
    }

    /// <summary>It stays in the middle of the body, also while that one turns over in the air, and fades with it.</summary>
    void rideOnTarget()
    {
        if (!isStuck || !isState(StraightBulletState.Const)) return;
        // Once the body no longer exists there is nothing to follow, so the shot goes at once,
        // before its 90 frames are over.
        if (stuckTarget.value is not { } target)
        {
            kill();
            return;
        }
        // The offset is put through the body's own transform, so it turns with the body; a target
        // without one gives its plain middle.
        position = target.BodyTransform is { } body ? Vector3.Transform(new(0, target.COGOffset, 0), body.ToWorld) : target.cog;
        setAlpha(target.alpha);
    }
}
