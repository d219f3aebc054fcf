namespace app;

/// <summary>One attack or body of a kind: its shape, and the numbers for the handlers of a hit. Times are frames.</summary>
public sealed record CollisionData
{
    public string Name { get; init; } = "";

    /// <summary>In the model's own space. The first one counts; of a body only its first circle.</summary>
    public Capsule2D[] Shapes { get; init; } = [];

    public float BaseDamage { get; init; } = 1;
    public float DurabilityDamage { get; init; } = 30;

    /// <summary>How long a victim is safe from the same attacker; 3 at least.</summary>
    public float NoHitTimer { get; init; } = 10;

    /// <summary>How long a requested shape lasts; with 0 for the present frame.</summary>
    public float Duration { get; init; }

    public float Knockback { get; init; }
    public float MPAddRate { get; init; }

    /// <summary>So long both sides stop when it hits. Only blows of the hero and bullets do that.</summary>
    public float HitStop { get; init; }

    public CollisionCategory Category { get; init; }
    public CollisionAttr Attr { get; init; }
    public AttackElement Elem { get; init; }

    /// <summary>Degrees: turns the hit effect, or fixes its angle.</summary>
    public float EffectDirection { get; init; }

    /// <summary>How it is seen and heard on an enemy; the hero takes all alike.</summary>
    public HitEffectKind Effect { get; init; } = HitEffectKind.Slash;

    public EffectDirectionMode KnockBackDir { get; init; }

    public bool hasAttr(CollisionAttr mask) => (Attr & mask) != 0;
}
