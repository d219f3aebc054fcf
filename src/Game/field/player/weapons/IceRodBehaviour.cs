/*
 * Builds three ice states in the constructor. The attack spawns three shards through shoot, the
 * first skill a front that starts at his feet, and the second a pillar that raisePillar sets down
 * and makes grow. The static factories make the bullets, and callbacks with the owner at hand
 * place them. Nothing is kept between casts.
 */
namespace app;

/// <summary>Ice sweeps: three shards at once, a front of crystals that widens on its way, and a pillar out of the ground.</summary>
public sealed class IceRodBehaviour : WeaponBehaviour
{
    /// <summary>
    /// Spread is 22.5 degrees to either side, 45 from the first shard to the last. PillarGrowth
    /// serves both as the time of the growth and as the Delay of the pillar's bullet, so the two
    /// stay in step.
    /// </summary>
    const float Spread = MathF.PI / 8, PillarAhead = 48, PillarGrowth = 6;

    static readonly CollisionData
        point = HeroShots.shape("ice shard", 6, 1, AttackElement.Ice) with { Knockback = 0.2f, HitStop = 3 },
        front = HeroShots.skill("ice front", 10, 3.2f, AttackElement.Ice) with { Shapes = [new(new(0, -2), new(0, 2), 10, false)], NoHitTimer = 90, Knockback = 1 },
        column = HeroShots.skill("ice pillar", 38, 4, AttackElement.Ice) with { Knockback = 1.5f, HitStop = 8 };

    public IceRodBehaviour(Player owner) : base(owner)
    {
        cooldownCount = 5;
        // The aim uses the same height offset as shoot, so the shards fly along the line that was
        // aimed.
        owner.createState(PlayerStateId.Attack_IceRod)
            .addEnterEvent(() => owner.aim(Player.AttackHeightOffset))
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(40))
            .addAction(new AnimationAction(AnimatorHashes.AttackMagicIce) { isBackground = true })
            .addAction(new SEAction(SE.swing))
            .addAction(new ActionSequence().addWait(8).addAction(shoot(0)).addAction(shoot(-Spread)).addAction(shoot(Spread)))
            .addFinishedEvent(owner.gotoWait);
        owner.createMagicState(PlayerStateId.Skill_IceRod, iceFront, comboLength: 50, aimOnEnter: false, onSpawned: front => front.warp(owner.position),
            animation: AnimatorHashes.AttackMagicIce);
        owner.createMagicState(PlayerStateId.Skill2_IceRod, pillar, comboLength: 50, onSpawned: raisePillar, animation: AnimatorHashes.AttackMagicIce);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_IceRod;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_IceRod;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_IceRod;

    static BulletSpawnAction shoot(float angle) =>
        new(shard) { angleOffset = angle, offset = Player.AttackHeightOffset, distance = Player.AttackDirectionOffset };

    /// <summary>It shoots up within a few frames, and the ground shakes. Where it stands before him he is seen through it.</summary>
    void raisePillar(Bullet pillar)
    {
        pillar.rotationZ = 0;
        // He is hidden only when the pillar stands clearly below him on the screen. Straight down
        // the sine is -1 and alpha 0.6; sideways it is 0 and alpha 1; the change comes at about
        // 14.5 degrees below the horizontal.
        pillar.setAlpha(MathF.Sin(owner.moveDirection) < -0.25f ? 0.6f : 1);
        pillar.warp(owner.position + VectorMath.unit(owner.moveDirection) * PillarAhead);
        pillar.overwrite(fresh => fresh.getState(0)!.addAction(new ActionSequence()
            .addAction(new ScaleToAction(PillarGrowth, false, true, 1)).addAction(new CameraShakeAction(4, 12))));
        // Flattens the height to 0 and leaves width and depth alone; the ScaleToAction above then
        // brings it up to 1 within PillarGrowth.
        pillar.Object.LocalScale *= new Vector3(1, 0, 1);
    }

    static SceneObject shard() => Shots.build(new BulletStraight { Shape = point, Resource = new() { Distance = 6, Speed = 0.22f } }, ShotSprites.icicle)
        .glow(AttackElement.Ice, power: 0.4f);

    static SceneObject iceFront() => Shots.build(new BulletIceBeam { Shape = front }, HeroSprites.empty).stand().glow(AttackElement.Ice, 110);

    static SceneObject pillar() => Shots.build(new BulletStay { Shape = column, Delay = PillarGrowth, Duration = 50, Erase = EraseMode.ScaleY, EraseTimer = 10 },
        ShotSprites.pillar).stand().glow(AttackElement.Ice, 110);
}
