namespace app;

/// <summary>The animator states of those who have a picture for each facing.</summary>
public static class DirectionalAnimatorHashes
{
    public static readonly DirectionalHash Wait = new("Wait"), Damage = new("Damage"), Run = new("Run"), AttackWait = new("Attack_Wait"),
        AttackStart = new("AttackStart"), Attack = new("Attack"), AttackEnd = new("AttackEnd"), Hide = new("Hide"), Appear = new("Appear"),
        Dodge = new("Dodge"), Jump = new("Jump"), JumpWait = new("Jump_Wait");

    public static readonly int AttackSingle = AnimatorHashes.toHash("Attack"), AttackWaitSingle = AnimatorHashes.toHash("Attack_Wait");
}
