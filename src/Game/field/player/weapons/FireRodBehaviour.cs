/*
 * Builds the hero's three fire states once, in the constructor; from then on the states call back
 * into it. A state's actions ask a static factory for a bullet, and a callback here moves that
 * bullet to its place. The second skill also shares the formation list, which has to be emptied,
 * filled by four spawns and then read by linkHits, in that order.
 */
namespace app;

/// <summary>Fire hurls: balls that burst, a fire that stands in the way, and four that close in the enemies with him.</summary>
public sealed class FireRodBehaviour : WeaponBehaviour
{
    const float FireAhead = 64, Corner = 80;

    /// <summary>
    /// The flying ball carries look, which only notifies; the damage is in burst, which fireball
    /// hands over as SubCollision. HeroShots.shape works out DurabilityDamage from its damage
    /// argument, so burst has 30 * 1.4 = 42, and a BaseDamage changed through "with" would leave
    /// that as it is.
    /// </summary>
    static readonly CollisionData
        look = new() { Name = "fireball", Shapes = [new(default, default, 8, true)], Attr = CollisionAttr.NotifyOnly },
        burst = HeroShots.shape("fire burst", 30, 1.4f, AttackElement.Fire) with { Knockback = 0.5f },
        fire = HeroShots.skill("standing fire", 34, 0.8f, AttackElement.Fire) with { NoHitTimer = 24 },
        cornerFire = HeroShots.skill("corner fire", 54, 2, AttackElement.Fire) with { NoHitTimer = 30, Knockback = 0.3f };

    /// <summary>A small bomb's, for it is heard three times a second.</summary>
    static readonly SEDataResource bang = new() { Data = [[new(SE.impact) { Volume = 0.4f, RandomPitch = true, Time = 4 }]] };

    /// <summary>
    /// One list serves every cast. Fires of a cast that was broken off stay in it until the next
    /// cast clears it.
    /// </summary>
    readonly List<Bullet> formation = new(4);

    public FireRodBehaviour(Player owner) : base(owner)
    {
        cooldownCount = 6;
        owner.createMagicStateAhead(PlayerStateId.Attack_FireRod, fireball, comboLength: 30);
        owner.createMagicState(PlayerStateId.Skill_FireRod, standingFire, comboLength: 50, onSpawned: placeFireball);

        var fires = new ActionSequence().addCall(formation.Clear).addWait(8);
        // Each turn of the loop has its own corner variable, so each callback keeps its own place.
        // The fires stand 80 to the side and 80 up or down, about 113 from him.
        foreach (var corner in new Vector3[] { new(Corner, Corner, 0), new(-Corner, Corner, 0), new(Corner, -Corner, 0), new(-Corner, -Corner, 0) })
            fires.addAction(new BulletSpawnAction(cornerFires, fire => addToFormation(fire, corner)), true);
        owner.createState(PlayerStateId.Skill2_FireRod)
            .addAction(new PlayerWeaponShowAction())
            .addAction(new PlayerComboAction(50, false))
            .addAction(new CameraShakeAction(4, 12))
            .addAction(new AnimationAction(AnimatorHashes.AttackMagic, Player.CastFade) { isBackground = true })
            .addAction(new SEAction(SE.spell))
            .addAction(fires.addCall(linkHits))
            .addFinishedEvent(owner.gotoWait);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_FireRod;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_FireRod;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_FireRod;

    void placeFireball(Bullet fire)
    {
        fire.rotationZ = 0;
        fire.warp(owner.position + VectorMath.unit(owner.moveDirection) * FireAhead);
    }

    void addToFormation(Bullet fire, Vector3 corner)
    {
        fire.rotationZ = fire.moveDirection = 0;
        fire.warp(owner.position + corner);
        formation.Add(fire);
    }

    /// <summary>Who is hit by one is spared by the others.</summary>
    void linkHits()
    {
        // With four fires each gets the other three. A fire spawned after this call would be
        // linked with none, so the call stays behind the last spawn.
        foreach (var fire in formation)
        {
            fire.hitLink ??= [];
            foreach (var other in formation) if (other != fire) fire.hitLink.Add(other);
        }
    }

    static SceneObject fireball() => Shots.build(new BulletStraight
    {
        Shape = look, SubCollision = burst, SEData = bang, Resource = new() { Distance = 6.5f, Speed = 0.14f },
        Executor = [new() { EType = ExecuterEvent.Erase, AType = ExecuterAction.SE }],
    }, ShotSprites.balls[1], PooledTemplates.once(EffectSprites.blows[1])).glow(AttackElement.Fire);

    static SceneObject standingFire() => stay(fire, 150);
    static SceneObject cornerFires() => stay(cornerFire, 96);

    static SceneObject stay(CollisionData shape, float frames) => Shots.build(
        new BulletStay { Shape = shape, Always = true, Duration = frames, Erase = EraseMode.ScaleY, EraseTimer = 12 }, ShotSprites.fireGlobe)
        .stand().glow(AttackElement.Fire, 90, 0.6f);
}
