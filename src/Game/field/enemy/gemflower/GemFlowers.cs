/*
 * Builds the gem flower with its numbers, shapes, death glitter and splinter template. The glitter
 * is the one particle setting passed, so it has index 0, which EnemyGemFlower uses when it dies.
 */
namespace app;

/// <summary>Vain, and made of crystal.</summary>
public static class GemFlowers
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 14, PressOffset = new(0, 10, 0), DefaultWeight = 200, MoveSpeed = 0, Durability = 120, ChaseRange = 5, KnockBackRate = 0.5f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 17, true)] },
        splinterShape = new() { Name = "splinter", Shapes = [new(default, default, 8, true)], NoHitTimer = 60, Knockback = 0.4f };

    static readonly ParticleSettings glitter = new()
    {
        Bursts = [(0, 26)], Duration = 1, Life = (26, 54), Outward = (0.5f, 2), Drag = 0.05f, Reach = new(10, 14, 0), Sprites = EffectSprites.twinkles, Shines = true,
        Colors = [new(0.6f, 0.9f, 1, 1), new(1, 0.6f, 0.9f, 0)],
    };

    public static SceneObject flower() =>
        Enemy.build(new EnemyGemFlower { EnemyID = EnemyId.Flower_Gem, Parameter = numbers, Body = body, Splinter = splinter }, glitter);

    /// <summary>
    /// Must stay a BulletStraight with the Idle flag: EnemyGemFlower replaces its idle state and
    /// casts it to call launch, and another type would fail at that cast.
    /// </summary>
    static SceneObject splinter() => Shots.build(new BulletStraight
    {
        Shape = EnemyKind.of(EnemyId.Flower_Gem).rate(splinterShape), Resource = new() { Speed = 0.1f, Distance = 9, Flags = StraightBulletFlags.Idle },
    }, ShotSprites.foeGem);
}
