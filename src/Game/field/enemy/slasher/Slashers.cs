/*
 * Builds the slasher, an EnemyGoblinM with its own numbers, body and sabres.
 */
namespace app;

/// <summary>Tall, vain and quick on their feet.</summary>
public static class Slashers
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 12, PressOffset = new(0, 12, 0), DefaultWeight = 80, MoveSpeed = 1.3f, Durability = 90, ChaseRange = 2,
    };

    /// <summary>
    /// The sabres' shape sits 14 ahead of the centre, and EnemyGoblinM rates it by kind before it
    /// strikes, so the values here are those before rating.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 14, true)] },
        sabres = new() { Name = "sabres", Shapes = [new(new(14, 0), default, 28, true)], Duration = 4, NoHitTimer = 60, Knockback = 0.5f };

    public static SceneObject slasher() =>
        Enemy.build(new EnemyGoblinM { EnemyID = EnemyId.Slasher, Parameter = numbers, Body = body, Sabres = sabres });
}
