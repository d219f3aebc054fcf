/*
 * Builds the two golems from the same numbers and body. They differ in the blow, the flag that
 * picks the attack chain in EnemyIceGolem, the first effect and the colour of their shards; make
 * brings these together for Enemy.build.
 */
namespace app;

/// <summary>The golem of ice and the one of gems: large, slow, and nothing that one wants to stand before.</summary>
public static class IceGolems
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 26, PressOffset = new(0, 18, 0), DefaultWeight = 400, MoveSpeed = 0.6f, Durability = 300, ChaseRange = 3, KnockBackRate = 0.2f,
    };

    /// <summary>
    /// shoulder sets no Duration, as the charge keeps it up in the background. fists sets 4,
    /// because in a blow the dust, sound and shake wait their turn behind it.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 28, true)] },
        shoulder = new() { Name = "shoulder", Shapes = [new(new(10, 0), default, 32, true)], NoHitTimer = 60, Knockback = 2 },
        fists = shoulder with { Name = "fists", Shapes = [new(new(6, 0), default, 38, true)], Duration = 4, NoHitTimer = 40, Knockback = 1.2f };

    static readonly ParticleSettings
        trail = new()
        {
            Loops = true, Rate = 0.6f, Life = (20, 36), Reach = new(18, 4, 0), Velocity = new(0, 0.5f, 0), Scatter = new(0.4f, 0.3f, 0), Sprites = [EffectSprites.smoke],
            Size = (0.8f, 1.5f), Colors = [new(0.9f, 0.95f, 1, 0.8f), new(0.9f, 0.95f, 1, 0)],
        },
        shards = new()
        {
            Bursts = [(0, 26)], Duration = 1, Life = (30, 60), Outward = (0.6f, 2.4f), Velocity = new(0, 0.86f, -1.5f), Gravity = 0.12f, Bounce = 0.3f, Reach = new(20, 20, 0),
            Spin = (-8, 8), Sprites = EffectSprites.pebbles, Size = (0.8f, 1.8f),
        };

    public static SceneObject ice() => make(EnemyId.Golem_Ice, shoulder, true, new(0.75f, 0.92f, 1, 1));
    public static SceneObject gem() => make(EnemyId.Golem_Gem, fists, false, new(0.85f, 0.6f, 1, 1));

    /// <summary>
    /// The order of the effects is fixed by EnemyIceGolem: 0 is the dust, 1 the shards of its
    /// death. The charger needs a trail that loops while it runs, the other a single puff for each
    /// blow. The shards keep their colour at first and then fade, as the last one has W = 0.
    /// </summary>
    static SceneObject make(EnemyId id, CollisionData blow, bool isCharging, Vector4 color) => Enemy.build(new EnemyIceGolem
    {
        EnemyID = id, Parameter = numbers, Body = body, Fists = blow, IsCharging = isCharging,
    }, isCharging ? trail : PooledTemplates.once(EffectSprites.land), shards with { Colors = [color, color, color with { W = 0 }] });
}
