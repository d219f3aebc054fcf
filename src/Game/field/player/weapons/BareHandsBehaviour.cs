namespace app;

/// <summary>Without a weapon he boxes; of his own the bare hands have one plain blow.</summary>
public sealed class BareHandsBehaviour : WeaponBehaviour
{
    public BareHandsBehaviour(Player owner) : base(owner) =>
        owner.createMeleeState(PlayerStateId.Attack_Bare, HeroShapes.SwordA, comboLength: 32, slashValue: 0.5f, AnimatorHashes.Attack,
            delay: 8, moveCells: 0.5f, moveFrames: 10);

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_Bare;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Bare;
}
