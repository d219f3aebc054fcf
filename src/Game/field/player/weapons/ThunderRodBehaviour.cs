/*
 * Builds three thunder states in the constructor. The ball and the storm are left to themselves
 * once spawned, but the ray stays tied to him: keepBeam stores it, steerBeam turns him and carries
 * it along each frame, and eraseBeam lets it go when the state is left. The field beam is the link
 * between these three, and it is empty until the spawn and after the exit.
 */
namespace app;

/// <summary>Thunder stabs and is back: a bolt through everyone in line, a storm around him, and a ray that he turns with the stick.</summary>
public sealed class ThunderRodBehaviour : WeaponBehaviour
{
    /// <summary>
    /// RayTurn is in radians for each unit of deltaTime. At 1 a frame, 180 frames turn him by at
    /// most 4.5, about 258 degrees.
    /// </summary>
    const float RayFrames = 180, RayTurn = 0.025f, RayEnd = 8;

    /// <summary>
    /// The ball penetrates and the ray stays on its victims, so both replace the NoHitTimer of 12
    /// that HeroShots.shape gives.
    /// </summary>
    static readonly CollisionData
        spark = HeroShots.shape("thunder ball", 9, 1.4f, AttackElement.Thunder) with { HitStop = 3, NoHitTimer = 40 },
        bolt = HeroShots.skill("thunder bolt", 34, 1.1f, AttackElement.Thunder) with { Knockback = 0.4f },
        ray = HeroShots.skill("thunder ray", 12, 0.9f, AttackElement.Thunder) with { Shapes = [new(default, new(16, 0), 12, false)], NoHitTimer = 14, HitStop = 1 };

    PoolRef<BulletThunderBeam> beam;

    public ThunderRodBehaviour(Player owner) : base(owner)
    {
        cooldownCount = 10;
        owner.createMagicStateAhead(PlayerStateId.Attack_ThunderRod, ball, comboLength: 24, animation: AnimatorHashes.AttackMagicThunder);
        owner.createMagicState(PlayerStateId.Skill_ThunderRod, storm, comboLength: 50, aimOnEnter: false, animation: AnimatorHashes.AttackMagicThunder)
            .addAction(new StageDarkAction());
        // steerBeam runs from the first frame, while the ray comes only after a wait of 8; until
        // then he turns without it. The exit event also catches a state that is broken off.
        owner.createState(PlayerStateId.Skill2_ThunderRod)
            .addAction(new StageDarkAction())
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(RayFrames, false) { isSteered = true })
            .addAction(new PlayerTalkAction(true))
            .addAction(new AnimationAction(AnimatorHashes.AttackChant, 10) { isBackground = true })
            .addAction(new SEAction(SE.spell))
            .addAction(new ActionSequence().addWait(8).addAction(new BulletSpawnAction(thunderRay, keepBeam), true))
            .addEveryFrame(steerBeam)
            .addFinishedEvent(owner.gotoWait)
            .addExitEvent(eraseBeam);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_ThunderRod;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_ThunderRod;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_ThunderRod;

    void keepBeam(Bullet bullet)
    {
        // A ray that is still there would be lost from reach once the field is overwritten, so it
        // goes first.
        beam.value?.dispose();
        beam = (BulletThunderBeam)bullet;
        bullet.defaultRotationX = 0;
    }

    void steerBeam()
    {
        // Without input he keeps his direction. With it he turns toward the stick by a limited
        // step, so the ray sweeps and does not jump.
        if (owner.isMoveInput) owner.moveDirection = MathUtil.rotateToward(owner.moveDirection, owner.inputDirection, RayTurn * owner.deltaTime);
        owner.flipScale(owner.getDirection2() == Direction2.Left);
        // Set anew each frame from his cog, so the ray follows when he is moved as well as when he
        // turns.
        beam.value?.warp(owner.cog + VectorMath.unit(owner.moveDirection) * BulletThunderBeam.Start);
    }

    void eraseBeam()
    {
        beam.value?.erase();
        beam = default;
    }

    static SceneObject ball() => Shots.build(
        new BulletStraight { Shape = spark, Resource = new() { Distance = 6.5f, Speed = 0.32f, Flags = StraightBulletFlags.Penetrate } }, ShotSprites.balls[3])
        .glow(AttackElement.Thunder);

    /// <summary>
    /// The cloud has no hit shape of its own; the damage is in the strikes it generates.
    /// </summary>
    static SceneObject storm()
    {
        var cloud = new SceneObject("storm");
        cloud.Add(new BulletDelayGenerator { Child = strike, MaxCount = 18, Timing = 3, RandomRange = 2.7f });
        return cloud;
    }

    static SceneObject strike() => Shots.build(new BulletStay { Shape = bolt, Duration = 12, Sound = SE.lightning }, EffectSprites.bolts)
        .glow(AttackElement.Thunder, 120, 0.4f);

    static SceneObject thunderRay()
    {
        var beam = new BulletThunderBeam { Shape = ray, Erase = EraseMode.ScaleX, EraseTimer = RayEnd };
        var shot = Shots.build(beam, ShotSprites.thunderBeam);
        // Both knots are children of the shot and so move with it. The second is also the beam's
        // ChildExplosion, so their order matters. The "!" below relies on knot adding a
        // SpriteRenderer.
        var ends = new[] { knot(shot), knot(shot) };
        beam.ChildExplosion = ends[1];
        beam.LinkedSprites = [.. ends.Select(end => end.Get<SpriteRenderer>()!)];
        return shot;
    }

    /// <summary>Both of its ends are loose knots of lightning.</summary>
    static SceneObject knot(SceneObject ray)
    {
        var work = SpriteWork.of(ShotSprites.balls[3]);
        var knot = new SceneObject("knot", ray) { LocalEuler = GameConstants.facingCamera };
        knot.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
        // It loops and does not deactivate itself, so a knot lasts as long as its ray and not just
        // for one round of the sprites.
        knot.Add(new SpriteAnimation { CustomWork = [new(work.Sprites, work.Duration) { Looping = true, AutoDeactivate = false }], workIndex = 0, AutoPlay = true });
        return knot;
    }
}
