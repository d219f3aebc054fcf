/*
 * Builds the heavy knight from his numbers, his shapes and two effects, which EnemyKnight picks
 * out by their position.
 */
namespace app;

/// <summary>The heavy warrior, who has a hammer and all the time in the world.</summary>
public static class Knights
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 18, PressOffset = new(0, 14, 0), DefaultWeight = 400, MoveSpeed = 0.7f, Durability = 300, ChaseRange = 4, KnockBackRate = 0.2f,
    };

    /// <summary>
    /// The landing shape serves twice: as it stands for the warning markers, and rated by kind for
    /// the blow, so a new size changes both.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 20, true)] },
        landing = new() { Name = "landing", Shapes = [new(default, default, 40, true)], Duration = 5, NoHitTimer = 60, Knockback = 2 };

    /// <summary>Nails, rivets and a buckle.</summary>
    static readonly ParticleSettings scraps = new()
    {
        Bursts = [(0, 18)], Duration = 1, Life = (30, 60), Outward = (0.6f, 2), Velocity = new(0, 0.86f, -1.5f), Gravity = 0.12f, Bounce = 0.3f, Reach = new(12, 16, 0),
        Spin = (-8, 8), Sprites = EffectSprites.pebbles, Size = (0.8f, 1.4f), Colors = [new(0.75f, 0.8f, 0.95f, 1)],
    };

    /// <summary>
    /// The order of the effects matters: EnemyKnight asks for 0 as its dust and 1 as the scraps of
    /// its death.
    /// </summary>
    public static SceneObject heavy() => Enemy.build(new EnemyKnight { EnemyID = EnemyId.Warrior_Heavy, Parameter = numbers, Body = body, Landing = landing },
        PooledTemplates.once(EffectSprites.land), scraps);
}
