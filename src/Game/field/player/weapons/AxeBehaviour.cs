/*
 * Builds the axe's states on its owner once, in the constructor, and afterwards only tells which
 * of them to enter. Three melee states form the combo, whose order lies in one array that
 * comboAttack hands to chain. The leap and the throw are states put together from actions, and the
 * thrown axe flies as a bullet of its own.
 */
namespace app;

/// <summary>It drags him along: two wide sweeps and one from high above; a leap that splits the ground; the axe itself, thrown.</summary>
public sealed class AxeBehaviour : WeaponBehaviour
{
    const int HeavySlash = 4;
    /// <summary>
    /// The order is the order of the combo. The first entry is also what attackStateId returns, so
    /// change both together.
    /// </summary>
    static readonly PlayerStateId[] blows = [PlayerStateId.Attack_Axe, PlayerStateId.Attack_AxeB, PlayerStateId.Attack_AxeC];

    public AxeBehaviour(Player owner) : base(owner)
    {
        owner.createMeleeState(PlayerStateId.Attack_Axe, HeroShapes.Axe, comboLength: 42, slashValue: 0.6f, AnimatorHashes.AttackAxe,
            delay: 8, moveCells: 0.5f, moveFrames: 10, HeavySlash);
        // The way back of the first sweep: same shape, length and delay, but another clip and a
        // picture flipped by flipY.
        owner.createMeleeState(PlayerStateId.Attack_AxeB, HeroShapes.Axe, comboLength: 42, slashValue: 0.6f, AnimatorHashes.AttackAxeBack,
            delay: 8, moveCells: 0.5f, moveFrames: 10, HeavySlash, flipY: true);
        // The blow from above waits 24 frames instead of 8, and the dust has a wait of its own
        // with the same 24. Change one without the other and the dust no longer rises with the
        // blow.
        owner.createMeleeState(PlayerStateId.Attack_AxeC, HeroShapes.AxeDown, comboLength: 48, slashValue: 0.6f, AnimatorHashes.AttackAxeB,
            delay: 24, moveCells: 1.5f, moveFrames: 24, HeavySlash)
            .addAction(new ActionSequence().addWait(24).addAction(new ParticleAction(HeroEffects.ImpactDust)));

        // The second wait of 40 equals the 40 of the move, so shake, sound, crack, rubble and
        // quake come as he lands. Of the 70 given as length, 30 are then left.
        owner.createSkillState(PlayerStateId.Skill_Axe, 70, aimOnEnter: false)
            .addAction(new ActionSequence().addAction(new TempStatusAction(CharacterStatus.NoDamage)).addWait(8))
            .addAction(new ParticleAction(HeroEffects.Dust, true))
            .addAction(new MoveAction(48, 40) { easeMode = EaseMode.EaseOut })
            .addAction(new AnimationAction(AnimatorHashes.AxeSkill) { isBackground = true })
            .addAction(new SEAction(SE.swing))
            .addAction(new ActionSequence().addWait(40)
                .addAction(new CameraShakeAction(4, 24, CameraShakeKind.Vertical))
                .addAction(new SEAction(SE.impact), true)
                .addAction(new ParticleAction(HeroEffects.Crack), true)
                .addAction(new ParticleAction(HeroEffects.Rubble), true)
                .addAction(new ColliderAction(HeroShapes.AxeQuake), true));

        owner.createState(PlayerStateId.Skill2_Axe)
            .addAction(new PlayerBulletSpawnAction(thrownAxe) { offset = Player.WeaponOriginOffset })
            .addAction(new SEAction(SE.heavySwing))
            .addFinishedEvent(owner.gotoWait);
    }

    /// <summary>High over the heads of those before him, and through everybody on its way up and down.</summary>
    static SceneObject thrownAxe() => HeroShots.thrown(new BulletAxe { Shape = HeroShapes.AxeThrow });

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_Axe;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Axe;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_Axe;
    public override bool comboAttack() => chain(blows);
}
