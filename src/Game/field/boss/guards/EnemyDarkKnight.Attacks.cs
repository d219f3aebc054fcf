/*
 * Builds her attack states as chains of animation, movement, sound and colliders, which end in
 * gotoWait or in the next blow. The starting states only turn her and warn, then set the state
 * that strikes. The quake also spawns three blades: a callback collects them in
 * pendingStraightBullets while launchTimer counts how long they hang. aimBlades has to run each
 * frame to turn them and, once the timer is up, to launch them and empty the list.
 */
using static app.DarkKnightState;

namespace app;

/// <summary>Dives, cuts and lunges, and the blades that hang in the air.</summary>
public sealed partial class EnemyDarkKnight
{
    /// <summary>
    /// DiveEnd is the moment she lands, frame 34 of 70, and has to agree with the blow in
    /// createDive, which comes after a wait of 10 frames and a mark of 34 - 10 = 24.
    /// </summary>
    const float HoldFrames = 60, DiveFrames = 10, DiveHeight = 44, DiveEnd = 34 / 70f; // of the clip of her dive

    static readonly Vector3[] bladePlaces = [new(0, 48, 0), new(48, 0, 0), new(-48, 0, 0)];

    readonly List<PoolRef<BulletStraight>> pendingStraightBullets = new(bladePlaces.Length);
    float launchTimer;

    void createDive()
    {
        createAttack(AttackDiveStart)
            .addEnterEvent(faceTarget)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackAStart)
            .addFinishedEvent(() => setState(AttackA));
        // The mark waits until the move of DiveFrames is over, because addMark measures from where
        // she stands at that moment. Begun earlier, it would show a place that she is about to
        // leave.
        createAttack(AttackA)
            .addEnterEvent(faceTarget)
            .addAnimation(AnimatorHashes.AttackA)
            .addAction(shake)
            .addAction(new MoveAction(96, DiveFrames))
            .addAction(addMark(createSequence().addWait(DiveFrames), Blade, 34 - DiveFrames)
                .addAction(shake)
                .addAction(new ParticleAction(Landing), true)
                .addAction(new SEAction(SE.impact), true)
                .addAction(new ColliderAction(Blade), true))
            .addExitEvent(fallFromDive)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>Whoever is torn out of a leap that is only painted begins the next movement up there, too.</summary>
    void fallFromDive()
    {
        // The height is in the picture and not in her position, so it is added when she leaves the
        // state in mid-leap: at frame 17 of 70 share is 0.5 and the sine 1, which gives the full
        // 44. From frame 34 on nothing is added.
        if (cachedAnimator!.NormalizedTime / DiveEnd is < 1 and var share) BodyTransform!.LocalPosition += new Vector3(0, DiveHeight * MathF.Sin(MathF.PI * share), 0);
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
        // She turns once more at frame 18, so the cut at frame 22 goes where the target was 4
        // frames before.
        createAttack(AttackSlashB)
            .addAction(createCut(22))
            .addAction(createSequence().addWait(18).addCall(faceTarget).addCall(lookAtTarget, true))
            .addAnimation(AnimatorHashes.AttackR)
            .addFinishedEvent(gotoWait);
        createAttack(AttackSlashEnd).addAnimation(AnimatorHashes.AttackBEnd).addFinishedEvent(gotoWait);
    }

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
            .addAction(new ColliderAction(Blade with { Duration = 0 }) { isBackground = true }) // or it would still hit whom she turns to afterwards
            .addAction(new SEAction(SE.heavySwing))
            .addAction(new MoveAction(192, 12))
            .addFinishedEvent(gotoWait);
        createAttack(AttackStraightEnd)
            .addAnimation(AnimatorHashes.AttackCEnd)
            .addAction(new MoveAction(64, 30) { angleOffset = MathF.PI })
            .addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// The turn is added to the direction in which she has just faced her target: 0 dashes towards
    /// it, half a circle away from it.
    /// </summary>
    void createDash(DarkKnightState id, float turn) => createAttack(id)
        .addEnterEvent(faceTarget)
        .addAnimation(AnimatorHashes.AttackD)
        .addAction(createSequence()
            .addWait(24)
            .addAction(new SEAction(SE.dash))
            .addAction(new MoveAction(128, 20) { easeMode = EaseMode.EaseOut, angleOffset = turn }, true))
        .addFinishedEvent(gotoWait);

    void createQuake()
    {
        // The timer is set along with the blow that spawns the blades, since aimBlades ignores the
        // list while the timer is at zero.
        var strike = createBurst(Quake, 50).addAction(shake).addCall(() => launchTimer = HoldFrames, true).addAction(new SEAction(SE.magicShot), true);
        foreach (var place in bladePlaces) strike.addAction(new BulletSpawnAction(HeldBlade, addPendingBlade) { offset = place }, true);
        createAttack(AttackQuake)
            .addCall(warnMagic)
            .addAction(strike.addAction(new ColliderAction(Quake), true).addAction(new ParticleAction(Ground), true))
            .addAnimation(AnimatorHashes.AttackE)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// The cast throws for any other kind of bullet, so HeldBlade has to build a BulletStraight.
    /// </summary>
    void addPendingBlade(Bullet blade) => pendingStraightBullets.Add((BulletStraight)blade);

    void aimBlades()
    {
        if (launchTimer <= 0) return;
        // Counted down before the loop, so that aim sees the timer run out and launches in that
        // same pass; the list is cleared only after the loop has gone through it.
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
}
