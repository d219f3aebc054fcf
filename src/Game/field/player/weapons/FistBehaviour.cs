/*
 * Builds the fist's states in the constructor: three blows through createFistState, two skills,
 * and the counter that belongs to the stance. Afterwards comboAttack hands the list of blows to
 * the inherited chain, which finds the present state in it and enters the next. Nothing is
 * remembered here between blows; how far the combo has come is read from the owner's current
 * state. As cooldownCount stays 0, there is no limit on attacks in a row.
 */
namespace app;

/// <summary>Shoulders change places: two jabs and a spin; a step back and a lunge; and a stance that answers any blow.</summary>
public sealed class FistBehaviour : WeaponBehaviour
{
    /// <summary>
    /// Goes to SlashAction as its third argument, where the sword passes 0.
    /// </summary>
    const int Punch = 1, Spin = 2;
    /// <summary>
    /// The order is the combo. From FistB, index 1, comes index 2, FistC; from FistC comes (2 + 1)
    /// % 3 = 0, FistA. In a state that is not listed IndexOf gives -1, which leads to FistA as
    /// well.
    /// </summary>
    static readonly PlayerStateId[] blows = [PlayerStateId.Attack_FistA, PlayerStateId.Attack_FistB, PlayerStateId.Attack_FistC];

    public FistBehaviour(Player owner) : base(owner)
    {
        createFistState(PlayerStateId.Attack_FistA, HeroShapes.Fist, 32, AnimatorHashes.AttackFistA, 1, 10, 20, Punch);
        createFistState(PlayerStateId.Attack_FistB, HeroShapes.Fist, 32, AnimatorHashes.AttackFistB, 1, 10, 20, Punch);
        createFistState(PlayerStateId.Attack_FistC, HeroShapes.FistSpin, 40, AnimatorHashes.AttackFistC, 1.5f, 30, 0, Spin);

        // He goes 48 back, waits, and comes 80 forward, so he ends 32 ahead of where he began. The
        // collider stands behind the lunge in the sequence, so the step back strikes nobody.
        // NoDamage has a sequence and a wait of its own, which do not follow when the moves are
        // retimed.
        owner.createSkillState(PlayerStateId.Skill_Fist, 52)
            .addAction(new ActionSequence()
                .addAction(new MoveAction(48, 8) { angleOffset = MathF.PI })
                .addWait(16)
                .addAction(new MoveAction(80, 8))
                .addAction(new ColliderAction(HeroShapes.FistLunge)).addAction(new SEAction(SE.impact), true)
                .addAction(new ParticleAction(HeroEffects.Impact))
                .addAction(new ParticleAction(HeroEffects.ImpactDust)).addAction(new CameraShakeAction(4, 12, CameraShakeKind.Vertical), true))
            .addAction(new ActionSequence().addAction(new TempStatusAction(CharacterStatus.NoDamage)).addWait(16, true))
            .addAction(new AnimationAction(AnimatorHashes.AttackFistE) { isBackground = true });

        // The stance has no collider; it only sets the Counter status, and the blow is in the next
        // state.
        owner.createSkillState(PlayerStateId.Skill2_Fist, 60)
            .addAction(new AnimationAction(AnimatorHashes.AttackFistF) { isBackground = true })
            .addAction(new ParticleAction(HeroEffects.Stance))
            .addAction(new ActionSequence().addAction(new TempStatusAction(CharacterStatus.Counter)).addWait(10, true));

        // The lambdas read the owner when they run, not when the state is built, so the aim starts
        // from where his cog is at that moment.
        owner.createState(PlayerStateId.Skill2_FistCounter)
            .addEnterEvent(() => owner.aim(owner.cog - owner.position))
            .addFinishedEvent(owner.gotoWait)
            .addCall(() => DeltaTimeController.setDeltaTime(DeltaChannel.Game, 0.1f, 10))
            .addAction(new ParticleAction(HeroEffects.Counter))
            .addAction(new MoveAction(96, 16) { easeMode = EaseMode.EaseOut })
            .addAction(new ColliderAction(HeroShapes.FistCounter))
            .addAction(new PlayerWeaponShowAction())
            .addEveryFrame(() => owner.owWeight = 1000)
            .addAction(new CameraShakeAction(4, 12))
            .addAction(new AnimationAction(AnimatorHashes.AttackFistF_Counter) { isBackground = true })
            .addWait(30);
    }

    /// <summary>
    /// The collider waits 8 frames whatever the animation, so comboLength has to be longer than
    /// that. The step is given in cells and turned into pixels here.
    /// </summary>
    void createFistState(PlayerStateId id, CollisionData shape, float comboLength, int animation, float moveCells, float moveFrames, float cancelMargin,
        int slashKind) =>
        owner.createState(id)
            .addEnterEvent(() => owner.aim(owner.cog - owner.position))
            .addFinishedEvent(owner.gotoWait)
            .addAction(new PlayerComboAction(comboLength) { earlyCancelWindow = cancelMargin })
            .addAction(new PlayerWeaponShowAction())
            .addAction(new StepUpAction(SceneObjectUtil.toPixel(moveCells), moveFrames))
            .addAction(new AnimationAction(animation) { isBackground = true })
            .addAction(new SEAction(SE.swing))
            .addAction(new ParticleAction(HeroEffects.Dust, true))
            .addAction(new ActionSequence().addWait(8)
                .addAction(new SlashAction(Vector4.One, 1.25f, slashKind, 1))
                .addAction(new ColliderAction(shape), true));

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_FistA;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Fist;
    public override PlayerStateId skill2StateId() => PlayerStateId.Skill2_Fist;
    /// <summary>
    /// chain returns true in every case, so the combo does not fall back on attackStateId.
    /// </summary>
    public override bool comboAttack() => chain(blows);
}
