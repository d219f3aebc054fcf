namespace app;

/// <summary>Dark crouches and pushes: a slow ball that grinds its way through, a hole that draws them in, and a blade that mows them down.</summary>
public sealed class DarkRodBehaviour : WeaponBehaviour
{
    const float HoleAhead = 96, BladeAhead = 64, HoldFrames = 40, SwingFrames = 20, FadeFrames = 10;

    static readonly CollisionData
        ball = HeroShots.shape("dark ball", 14, 0.7f, AttackElement.Dark) with { Knockback = 0.25f, HitStop = 2, NoHitTimer = 14 },
        pull = HeroShots.skill("dark hole", 44, 1, AttackElement.Dark) with { NoHitTimer = 15, HitStop = 0, Effect = HitEffectKind.None },
        edge = HeroShots.skill("dark blade", 16, 4.5f, AttackElement.Dark) with
        {
            Shapes = [new(new(-64, 0), new(58, 0), 16, false)],
            NoHitTimer = 60,
            Knockback = 1.5f,
            HitStop = 8,
            Effect = HitEffectKind.Slash,
        };

    public DarkRodBehaviour(Player owner) : base(owner)
    {
        cooldownCount = 5;
        owner.createMagicStateAhead(PlayerStateId.Attack_DarkRod, darkBall, comboLength: 40, animation: AnimatorHashes.AttackMagicDark);
        owner.createMagicState(PlayerStateId.Skill_DarkRod, hole, comboLength: 50, aimOnEnter: false, HoleAhead, placeHole, AnimatorHashes.AttackMagicDark);
        owner.createMagicState(PlayerStateId.Skill2_DarkRod, blade, comboLength: 20, aimOnEnter: false, BladeAhead, swingBlade, AnimatorHashes.AttackMagicDark);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_DarkRod;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_DarkRod;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_DarkRod;

    /// <summary>
    /// It drifts on, and comes to rest before the next wall: from behind it, it would draw them in and hurt nobody. It begins no nearer than his hand,
    /// or it would hide him.
    /// </summary>
    void placeHole(Bullet hole)
    {
        const float reach = HoleAhead + BulletCyclone.Way;
        var ahead = VectorMath.unit(owner.moveDirection);
        if (TerrainManager.Instance is { initialized: true } terrain
            && terrain.closest(owner.cog, owner.cog + ahead * reach, 1, ColliderType.Wall, out var wall))
            hole.warp(hole.position - ahead * Math.Min(reach - VectorMath.distance2D(owner.cog, wall.point), HoleAhead));
    }

    /// <summary>It appears at his right hand and then sweeps half a circle to his left.</summary>
    void swingBlade(Bullet blade)
    {
        blade.rotationZ = blade.moveDirection = owner.moveDirection - MathF.PI / 2;
        blade.overwrite(fresh => fresh.getState(0)!
            .addAction(new ActionSequence().addAction(new DarkBladeSwingAction(SwingFrames, HoldFrames)))
            .addAction(new FadeAction(FadeFrames, true)));
        blade.setAlpha(0);
    }

    static SceneObject darkBall() => Shots.build(
        new BulletStraight { Shape = ball, Resource = new() { Distance = 4.5f, Speed = 0.06f, Flags = StraightBulletFlags.Penetrate } }, ShotSprites.balls[5])
        .glow(AttackElement.Dark);

    static SceneObject hole() => Shots.build(new BulletCyclone { Shape = pull }, ShotSprites.hole, PooledTemplates.running(EffectSprites.blows[5])).glow(AttackElement.Dark, 130);

    static SceneObject blade() => Shots.build(
        new BulletStay
        {
            Shape = edge, Always = true, Delay = HoldFrames, NoSign = true, Duration = HoldFrames + SwingFrames, Sound = SE.heavySwing,
            Erase = EraseMode.Fadeout, EraseTimer = FadeFrames,
        }, ShotSprites.darkBlade)
        .glow(AttackElement.Dark);
}
