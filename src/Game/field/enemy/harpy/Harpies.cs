/*
 * Holds the numbers, colliders and feathers of the harpy and builds her with Enemy.build; how she
 * attacks is up to EnemyHarpy.
 */
namespace app;

/// <summary>Birds of prey with a face. Neither pits nor distance keep them away.</summary>
public static class Harpies
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 10, PressOffset = new(0, 12, 0), DefaultWeight = 60, MoveSpeed = 1.2f, Durability = 60, ChaseRange = 3, KnockBackRate = 1.25f,
    };

    /// <summary>
    /// claws sets no Duration, since EnemyHarpy times them itself.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 13, true)] },
        claws = new() { Name = "claws", Shapes = [new(new(8, 0), default, 15, true)], NoHitTimer = 60, Knockback = 0.5f };

    /// <summary>
    /// Passed as the only effect, so it is number 0, which her death asks for. White stands twice
    /// before the clear colour, so the feathers stay solid for a while before they fade.
    /// </summary>
    static readonly ParticleSettings feathers = new()
    {
        Bursts = [(0, 12)], Duration = 1, Life = (40, 70), Outward = (0.4f, 1.4f), Drag = 0.05f, Reach = new(8, 10, 0), Velocity = new(0, 0.4f, 0), Spin = (-5, 5),
        Sprites = [EffectSprites.feather], Colors = [Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    public static SceneObject harpy() => Enemy.build(new EnemyHarpy { EnemyID = EnemyId.Harpy, Parameter = numbers, Body = body, Claws = claws }, feathers);
}
