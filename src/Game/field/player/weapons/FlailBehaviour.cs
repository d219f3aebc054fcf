/*
 * Builds three states around a ball on a chain. The attack and the second skill spawn the same
 * swingBall, and setBall tells it whether to swing or to spin; the first skill spawns thrownBall,
 * which is not tracked here. The field ball refers to the latest swung one, so that a new swing,
 * or the end of the spin, can erase it. Both swinging states therefore call eraseBall before they
 * spawn.
 */
namespace app;

/// <summary>He leans against its pull: a wide swing, a throw at the chain's end, and a spin in which he walks on.</summary>
public sealed class FlailBehaviour : WeaponBehaviour
{
    /// <summary>
    /// Used twice in the throw: for how long the weapon in his hand is held back and for when the
    /// ball leaves. The two have to change together.
    /// </summary>
    const float ThrowFrame = 12;

    /// <summary>
    /// spin is copied from swing, so swing has to be declared first; it keeps the Shapes, Attr and
    /// Effect of swing. DurabilityDamage does not follow BaseDamage in a copy, which is why spin
    /// states it: swing has 30 * 1.2 = 36, spin 30, thrown 30 * 3.2 = 96.
    /// </summary>
    static readonly CollisionData
        swing = HeroShots.shape("flail swing", 16, 1.2f) with
        {
            Shapes = [new(new(-60, 0), default, 16, false)], // the chain strikes like its ball whoever has come too near for that one
            Attr = CollisionAttr.VfxMoveDir, // he is thrown outward, whatever has hit him
            Effect = HitEffectKind.Blow,
            Knockback = 0.7f,
            HitStop = 5,
            NoHitTimer = 30,
        },
        spin = swing with { Name = "flail spin", BaseDamage = 2, DurabilityDamage = 30, MPAddRate = 0, Knockback = 0.4f, HitStop = 2, NoHitTimer = 24 },
        thrown = HeroShots.skill("flail throw", 20, 3.2f) with
        {
            Effect = HitEffectKind.Blow,
            KnockBackDir = EffectDirectionMode.TopOwner,
            Knockback = 1,
            HitStop = 6,
            NoHitTimer = 24,
        };

    /// <summary>
    /// Its value may be null, so it is reached through "?." and checked at each use.
    /// </summary>
    PoolRef<BulletFlail> ball;

    public FlailBehaviour(Player owner) : base(owner)
    {
        owner.createState(PlayerStateId.Attack_Flail)
            .addEnterEvent(() => owner.aim(default))
            .addCall(eraseBall)
            .addAction(new SEAction(SE.heavySwing))
            .addAction(new AnimationAction(AnimatorHashes.AttackFlail))
            .addAction(new PlayerComboAction(48) { earlyCancelWindow = 16 })
            .addAction(new PlayerBulletSpawnAction(swingBall, bullet => setBall(bullet, false)))
            .addFinishedEvent(owner.gotoWait);

        owner.createState(PlayerStateId.Skill_Flail)
            .addEnterEvent(() => owner.aim(default))
            .addAction(new PlayerComboAction(32) { earlyCancelWindow = 16 })
            .addAction(new SEAction(SE.heavySwing))
            .addAction(new PlayerWeaponShowAction(ThrowFrame + PlayerWeaponShowAction.UntilSeen))
            .addAction(new ActionSequence().addWait(ThrowFrame).addAction(new PlayerBulletSpawnAction(thrownBall) { offset = Player.WeaponOriginOffset }))
            .addAction(new AnimationAction(AnimatorHashes.AttackBomb, 0) { isBackground = true })
            .addFinishedEvent(owner.gotoWait);

        // updateRunCore lets him walk while he spins. The ball is erased in the exit event, not
        // the finished event, so it also goes when another state cuts the spin short.
        owner.createState(PlayerStateId.Skill2_Flail)
            .addCall(eraseBall)
            .addUpdateEvent(() => owner.updateRunCore(0.5f))
            .addAction(new MoveInputAnimationAction(AnimatorHashes.WaitFlail, AnimatorHashes.WalkFlail, 4) { isBackground = true })
            .addAction(new PlayerBulletSpawnAction(swingBall, bullet => setBall(bullet, true)))
            .addAction(new SEAction(SE.heavySwing) { isBackground = true, interval = 40 })
            .addAction(new PlayerComboAction(210) { earlyCancelWindow = 150 })
            .addFinishedEvent(owner.gotoWait)
            .addExitEvent(eraseBall);
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_Flail;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Flail;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_Flail;

    void eraseBall()
    {
        ball.value?.erase();
        ball = default;
    }

    /// <summary>
    /// The cast holds because only swingBall feeds this callback; a factory with another kind of
    /// bullet would make it throw. The old ball is erased before the field is overwritten, or
    /// nothing here could reach it any more.
    /// </summary>
    void setBall(Bullet bullet, bool spins)
    {
        eraseBall();
        var taken = (BulletFlail)bullet;
        taken.isSpinning = spins;
        ball = taken;
    }

    /// <summary>It circles his fist, high above the ground, and strikes at the height of bodies: as far below him as above.</summary>
    static SceneObject swingBall() => chain(HeroShots.thrown(new BulletFlail { Swing = swing, Spin = spin, COGOffset = -16 }, whirl));

    /// <summary>It goes after whom it was meant for.</summary>
    static SceneObject thrownBall() => chain(HeroShots.thrown(new BulletBoomerang { Shape = thrown, Duration = 44, IsHoming = true }));

    /// <summary>
    /// Adds the drawn chain to a ball; it has nothing to do with the inherited chain, which moves a
    /// combo on.
    /// </summary>
    static SceneObject chain(SceneObject ball)
    {
        ball.Add<BulletChain>();
        return ball;
    }

    static readonly ParticleSettings whirl = PooledTemplates.once(ShotSprites.whirl) with { StaysBehind = false, Loops = true };
}
