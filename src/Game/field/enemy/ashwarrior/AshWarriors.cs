/*
 * Assembles the hell warrior from one set of numbers and its hit shapes. hellWarrior() hands over
 * the blade as it stands, and EnemyUndead rates it by kind when it is created. The breath goes in
 * as a method, so a projectile is built when that method is called.
 */
namespace app;

/// <summary>An old fire in old bones.</summary>
public static class AshWarriors
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 12, PressOffset = new(0, 12, 0), DefaultWeight = 110, MoveSpeed = 0.9f, Durability = 90, ChaseRange = 3,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 14, true)] },
        blade = new() { Name = "blade", Shapes = [new(new(20, 0), default, 20, true)], NoHitTimer = 60, Knockback = 0.6f },
        flame = new() { Name = "breath", Shapes = [new(default, default, 12, true)], NoHitTimer = 60, Knockback = 0.4f, Elem = AttackElement.Fire };

    public static SceneObject hellWarrior() =>
        Enemy.build(new EnemyUndead { EnemyID = EnemyId.HellWarrior, Parameter = numbers, Body = body, Blade = blade, Breath = breath });

    /// <summary>
    /// The flame is rated here, because EnemyUndead rates the blade alone.
    /// </summary>
    static SceneObject breath() => Shots.build(new BulletStraight
    {
        Shape = EnemyKind.of(EnemyId.HellWarrior).rate(flame), Resource = new() { Speed = 0.09f, Distance = 7, Flags = StraightBulletFlags.Penetrate },
    }, ShotSprites.foeFire);
}
