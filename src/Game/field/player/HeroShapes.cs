namespace app;

/// <summary>Where the hero can be hit, and where he hits: his blows lie ahead of his middle, where their slashes are seen.</summary>
public static class HeroShapes
{
    public static readonly CollisionData Body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 10, true)] };

    public static readonly CollisionData
        SwordA = blow("sword", 34, 28) with { BaseDamage = 1.3f, Knockback = 0.4f, HitStop = 4 },
        SwordB = SwordA with { Name = "sword back" },
        SwordC = blow("sword thrust", 38, 32) with { BaseDamage = 2, DurabilityDamage = 50, Knockback = 1, HitStop = 8 },
        SwordLeap = skill("sword leap", 36, 40, 3.6f) with { Knockback = 1.2f, HitStop = 10 },
        SwordDash = skill("sword dash", 16, 34, 1) with { HitStop = 3, NoHitTimer = 14 };

    public static readonly CollisionData
        Axe = blow("axe", 36, 32) with { BaseDamage = 1.6f, DurabilityDamage = 45, Knockback = 0.6f, HitStop = 6 },
        AxeDown = blow("axe down", 40, 38) with { BaseDamage = 2.8f, DurabilityDamage = 80, Knockback = 1.2f, HitStop = 8 },
        AxeThrow = skill("axe throw", 0, 26, 3.6f) with { KnockBackDir = EffectDirectionMode.TopOwner, Knockback = 0.6f, HitStop = 4, NoHitTimer = 24 },
        AxeQuake = skill("axe quake", 24, 72, 4) with { Knockback = 1.5f, HitStop = 10 };

    public static readonly CollisionData
        Fist = blow("fist", 30, 22) with { BaseDamage = 1.3f, DurabilityDamage = 30, Knockback = 0.25f, HitStop = 3, Effect = HitEffectKind.Blow },
        FistSpin = blow("fist spin", 30, 46) with { BaseDamage = 1.9f, DurabilityDamage = 45, Knockback = 0.8f, HitStop = 6, Effect = HitEffectKind.Blow },
        FistLunge = skill("fist lunge", 20, 48, 3.6f) with { Knockback = 1.5f, HitStop = 10, Effect = HitEffectKind.Blow },
        FistCounter = skill("fist counter", 32, 56, 4) with { Knockback = 2, HitStop = 12, Effect = HitEffectKind.Blow };

    /// <summary>What a roll in the last moment lets loose around him. It begins in the midst of the hits of a frame, and counts in the next.</summary>
    public static readonly CollisionData
        SlowBurst = skill("slow burst", 0, 96, 0) with { Attr = CollisionAttr.Slow, Duration = 1 },
        CounterBurst = skill("counter burst", 0, 64, 1) with { Duration = 1, Knockback = 1, Effect = HitEffectKind.Blow };

    static CollisionData blow(string name, float ahead, float radius) =>
        new() { Name = name, Shapes = [new(new(ahead, 0), default, radius, true)], MPAddRate = 1, NoHitTimer = 12 };

    /// <summary>Skills live on the gauges and do not fill them.</summary>
    static CollisionData skill(string name, float ahead, float radius, float damage) =>
        blow(name, ahead, radius) with { BaseDamage = damage, DurabilityDamage = 30 * damage, MPAddRate = 0 };
}
