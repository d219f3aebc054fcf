namespace app;

/// <summary>The hit shapes of the hero and of what he holds. Blows lie ahead of his middle, where their slashes are seen.</summary>
public static class HeroShapes
{
    public const int Body = 0, SwordA = 1, AxeQuake = 2, SwordLeap = 8, Axe = 10, Fist = 19, FistSpin = 20, FistLunge = 23, SwordDash = 33, FistCounter = 35,
        SlowBurst = 40, CounterBurst = 41, SwordC = 45, SwordB = 46, AxeDown = 47;

    static readonly CollisionData
        sword = blow("sword", 34, 26) with { Knockback = 0.4f, HitStop = 4 },
        axe = blow("axe", 36, 32) with { BaseDamage = 1.3f, DurabilityDamage = 45, Knockback = 0.6f, HitStop = 6 },
        fist = blow("fist", 30, 20) with { BaseDamage = 0.9f, DurabilityDamage = 25, Knockback = 0.25f, HitStop = 3, Effect = HitEffectKind.Blow };

    public static readonly CollisionResource all = make(
        (Body, new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 10, true)] }),
        (SwordA, sword),
        (SwordB, sword),
        (SwordC, blow("sword thrust", 38, 32) with { BaseDamage = 1.5f, DurabilityDamage = 50, Knockback = 1, HitStop = 8 }),
        (SwordLeap, blow("sword leap", 36, 40) with { BaseDamage = 3, DurabilityDamage = 90, Knockback = 1.2f, HitStop = 10, MPAddRate = 0 }),
        (SwordDash, blow("sword dash", 16, 34) with { BaseDamage = 1, DurabilityDamage = 40, HitStop = 3, MPAddRate = 0, NoHitTimer = 14 }),
        (Axe, axe),
        (AxeDown, blow("axe down", 40, 38) with { BaseDamage = 2.2f, DurabilityDamage = 80, Knockback = 1.2f, HitStop = 8 }),
        (AxeQuake, blow("axe quake", 24, 72) with { BaseDamage = 4, DurabilityDamage = 120, Knockback = 1.5f, HitStop = 10, MPAddRate = 0 }),
        (Fist, fist),
        (FistSpin, fist with { Shapes = [new(new(8, 0), default, 48, true)], BaseDamage = 1.4f, DurabilityDamage = 45, Knockback = 0.8f, HitStop = 6 }),
        (FistLunge, fist with { Shapes = [new(new(20, 0), default, 48, true)], BaseDamage = 3, DurabilityDamage = 90, Knockback = 1.5f, HitStop = 10, MPAddRate = 0 }),
        (FistCounter, fist with { Shapes = [new(new(32, 0), default, 56, true)], BaseDamage = 4, DurabilityDamage = 120, Knockback = 2, HitStop = 12, MPAddRate = 0 }),
        (SlowBurst, blow("slow burst", 0, 96) with { BaseDamage = 0, Attr = CollisionAttr.Slow, MPAddRate = 0 }),
        (CounterBurst, blow("counter burst", 0, 64) with { Knockback = 1, Effect = HitEffectKind.Blow, MPAddRate = 0 }));

    static CollisionData blow(string name, float ahead, float radius) =>
        new() { Name = name, Shapes = [new(new(ahead, 0), default, radius, true)], MPAddRate = 1, NoHitTimer = 12 };

    static CollisionResource make(params (int Id, CollisionData Data)[] shapes)
    {
        var list = new CollisionData?[shapes.Max(shape => shape.Id) + 1];
        foreach (var (id, data) in shapes) list[id] = data;
        return new(list);
    }
}
