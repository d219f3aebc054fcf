/*
 * Builds the fire and the light elemental through one shared make; they differ in id, colour and
 * whether they heal. Both get the same numbers, shapes and particle settings. EnemyElement finds
 * those settings by position, sparks at 0 and grace at 1, so their order in the call to
 * Enemy.build must match its constants.
 */
namespace app;

/// <summary>Fire that is greedy, and light behind a calm mask.</summary>
public static class Elementals
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 12, PressOffset = new(0, 12, 0), DefaultWeight = 80, MoveSpeed = 1, Durability = 120, ChaseRange = 2, KnockBackRate = 0.75f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 15, true)] },
        blade = new() { Name = "blade", Shapes = [new(new(36, 0), default, 26, true)], Duration = 4, NoHitTimer = 60, Knockback = 0.5f };

    static readonly ParticleSettings
        sparks = new()
        {
            Bursts = [(0, 24)], Duration = 1, Life = (24, 50), Outward = (0.4f, 2), Drag = 0.06f, Reach = new(8, 14, 0), Sprites = EffectSprites.twinkles, Shines = true,
        },
        grace = new()
        {
            Loops = true, Rate = 0.5f, Life = (30, 50), Radius = 56, Velocity = new(0, 0.7f, 0), Sprites = [EffectSprites.plus], Size = 2,
            Colors = [new(0.3f, 1, 0.3f, 0), new(0.3f, 1, 0.3f, 1), new(0.3f, 1, 0.3f, 0)],
        };

    public static SceneObject fire() => make(EnemyId.Elemental_Fire, new(1, 0.55f, 0.2f, 1));
    public static SceneObject light() => make(EnemyId.Elemental_Light, new(1, 0.95f, 0.6f, 1), true);

    /// <summary>
    /// The sparks are copied with the enemy's own colour, fading to alpha 0. SEData holds one
    /// sound, at index 0, which EnemyElement knows as Mending.
    /// </summary>
    static SceneObject make(EnemyId id, Vector4 color, bool isHealer = false) => Enemy.build(new EnemyElement
    {
        EnemyID = id, Parameter = numbers, Body = body, Blade = blade, IsHealer = isHealer, SEData = SoundTables.listOf(SE.spiritMends),
    }, sparks with { Colors = [color, color with { W = 0 }] }, grace);
}
