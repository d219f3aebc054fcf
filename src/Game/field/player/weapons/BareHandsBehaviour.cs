namespace app;

/// <summary>Without a weapon he boxes; of his own the bare hands have one plain blow.</summary>
public sealed class BareHandsBehaviour : WeaponBehaviour
{
    public BareHandsBehaviour(Player owner) : base(owner) =>
        owner.createMeleeState(PlayerStateId.Attack_Bare, HeroShapes.SwordA, 32, 0.5f, AnimatorHashes.Attack, 8, 0.5f, 10);

    public override PlayerStateId attackStateId() => PlayerStateId.Attack_Bare;
    public override PlayerStateId skillStateId() => PlayerStateId.Skill_Bare;
}
