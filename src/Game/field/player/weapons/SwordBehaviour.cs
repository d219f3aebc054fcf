/*
 * Builds the sword's five states in the constructor: three cuts through createMeleeState and two
 * skills put together from timed sequences. comboAttack walks through the cuts in the order of
 * blows, and begins again with the first after the third or from any other state. There is no
 * override of skill2StateId, because the base already answers Skill2_Sword. cooldownCount stays 0,
 * so attacks have no limit.
 */
namespace app;

/// <summary>Light feet and a long arm: three quick cuts, a leap that lands on the blade, a dash through everyone.</summary>
public sealed class SwordBehaviour : WeaponBehaviour
{
    static readonly PlayerStateId[] blows = [PlayerStateId.Attack_SwordA, PlayerStateId.Attack_SwordB, PlayerStateId.Attack_SwordC];

    public SwordBehaviour(Player owner) : base(owner)
    {
        owner.createMeleeState(PlayerStateId.Attack_SwordA, HeroShapes.SwordA, comboLength: 32, slashValue: 0.5f, AnimatorHashes.Attack,
            delay: 8, moveCells: 0.5f, moveFrames: 10);
        owner.createMeleeState(PlayerStateId.Attack_SwordB, HeroShapes.SwordB, comboLength: 36, slashValue: 0.5f, AnimatorHashes.AttackSwordB,
            delay: 8, moveCells: 0.5f, moveFrames: 10, flipY: true);
        owner.createMeleeState(PlayerStateId.Attack_SwordC, HeroShapes.SwordC, comboLength: 46, slashValue: 0.6f, AnimatorHashes.AttackSwordC,
            delay: 18, moveCells: 1.5f, moveFrames: 20);

        // Each sequence counts its wait from the start of the state, so one can be retimed without
        // moving the others. The shake and sound come at 16, the hit at 18 and the slash at 24,
        // all before the move of 30 is over.
        owner.createSkillState(PlayerStateId.Skill_Sword, 60)
            .addAction(new PlayerMoveAction(64, 30))
            .addAction(new AnimationAction(AnimatorHashes.SwordSkill))
            .addAction(new SEAction(SE.swing))
            .addAction(new ActionSequence().addWait(16)
                .addAction(new CameraShakeAction(2.5f, 24, CameraShakeKind.Vertical)).addAction(new SEAction(SE.impact), true)
                .addAction(new ParticleAction(HeroEffects.ImpactDust), true))
            .addAction(new ActionSequence().addWait(18).addAction(new ColliderAction(HeroShapes.SwordLeap)))
            .addAction(new ActionSequence().addWait(24).addAction(new SlashAction(Vector4.One, 0.75f, 0, 2) { flipY = true }));

        // The collider opens at 8, just before the dash sets off at 10. The dash takes 46 and so
        // ends at 56, inside the skill's 60; a longer move or wait has to keep within that.
        owner.createSkillState(PlayerStateId.Skill2_Sword, 60)
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new AnimationAction(AnimatorHashes.SwordSkill2))
            .addAction(new SEAction(SE.swing))
            .addAction(new ActionSequence().addWait(8).addAction(new ColliderAction(HeroShapes.SwordDash) { isBackground = true }))
            .addAction(new ActionSequence().addWait(10).addAction(new ParticleAction(HeroEffects.Dust, true)).addAction(new PlayerMoveAction(192, 46)))
            .addAction(new ActionSequence().addWait(34).addAction(new SEAction(SE.swing))
                .addAction(new SlashAction(Vector4.One, 1, 0, 2) { flipY = true })
                .addAction(new CameraShakeAction(2.5f, 24, CameraShakeKind.Vertical), true));
    }

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_SwordA;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Sword;
    public override bool comboAttack() => chain(blows);
}
