namespace app;

/// <summary>Light lifts: suns that find their way, a cube that fires about itself, and a double of light for the enemies to hunt.</summary>
public sealed class LightRodBehaviour : WeaponBehaviour
{
    static readonly CollisionData
        sun = HeroShots.shape("sun", 12, 2.6f, AttackElement.Light) with { Knockback = 0.5f, HitStop = 5 },
        ray = HeroShots.skill("ray", 6, 1.1f, AttackElement.Light) with { HitStop = 2 };

    public LightRodBehaviour(Player owner) : base(owner)
    {
        cooldownCount = 3;
        owner.createMagicStateAhead(PlayerStateId.Attack_LightRod, ball, comboLength: 36, animation: AnimatorHashes.AttackMagicLight);
        owner.createMagicState(PlayerStateId.Skill_LightRod, cube, comboLength: 50, aimOnEnter: false, onSpawned: lift, animation: AnimatorHashes.AttackMagicLight);
        owner.createState(PlayerStateId.Skill2_LightRod)
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(50, false))
            .addAction(new AnimationAction(AnimatorHashes.AttackMagicLight, Player.CastFade) { isBackground = true })
            .addAction(new SEAction(SE.warp))
            .addAction(new ActionSequence().addWait(8).addCall(spawnDecoy))
            .addFinishedEvent(owner.gotoWait);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_LightRod;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_LightRod;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_LightRod;

    /// <summary>Above his head, where it hides nobody. Under a wall, which would hold its rays there, it hangs behind him.</summary>
    void lift(Bullet cube)
    {
        var place = owner.position + new Vector3(0, 68, 0);
        bool isUnderWall = TerrainManager.Instance is { initialized: true } terrain && terrain.closest(owner.cog, place, 8, ColliderType.Wall, out _);
        if (!isUnderWall) cube.warp(place);
        cube.cachedSprite?.Layer = isUnderWall ? SortingLayer.Character : SortingLayer.Effect;
        cube.lift = cube.position.Y - owner.cog.Y; // it seeks enemies round the ground below it, as far below him as above
    }

    void spawnDecoy() => CharactorDecoy.spawn(owner);

    static SceneObject ball() => Shots.build(
        new BulletStraight { Shape = sun, Resource = new() { Distance = 9, Speed = 0.12f, Flags = StraightBulletFlags.Homing | StraightBulletFlags.FixedRotation } },
        ShotSprites.balls[4]).glow(AttackElement.Light);

    static SceneObject cube() => Shots.build(new BulletLightCube { Child = beam, Erase = EraseMode.Scale, EraseTimer = 20 }, ShotSprites.cube)
        .glow(AttackElement.Light, 110);

    static SceneObject beam() => Shots.build(new BulletStraight { Shape = ray, Resource = new() { Distance = 5, Speed = 0.25f } }, ShotSprites.ray)
        .glow(AttackElement.Light);
}
