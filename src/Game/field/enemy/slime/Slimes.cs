namespace app;

/// <summary>The slimes: round, light, slow, and hard to catch in their lunge.</summary>
public static class Slimes
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 10, PressOffset = new(0, 8, 0), DefaultWeight = 60,
        MoveSpeed = 0.7f, Durability = 60, ChaseRange = 1.75f, KnockBackRate = 1.25f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] },
        lunge = new()
        {
            Name = "lunge", Shapes = [new(new(10, 0), default, 15, true)], // bodies that push keep further apart from above than from the side
            NoHitTimer = 60, Knockback = 0.5f,
        };

    static readonly CollisionData spitShape =
        new() { Name = "spit", Shapes = [new(default, default, 7, true)], Knockback = 0.3f, HitStop = 4 };

    static readonly BulletStraightParameterResource spitFlight = new() { Distance = 6, Speed = 0.08f };

    public static SceneObject slime() => build(EnemyId.Slime);
    public static SceneObject green() => build(EnemyId.Slime_Green, spit);
    public static SceneObject poisonous() => build(EnemyId.Slime_Poisonous, venom: AttackElement.Poison);

    /// <summary>It aims anew when it lunges, but doesn't get as far: who keeps moving is gone by then.</summary>
    public static SceneObject gem() => Enemy.build(new EnemySlime
    {
        EnemyID = EnemyId.Slime_Gem, Parameter = numbers, Body = body, Lunge = lunge, isHoming = true, AttackDistance = 1,
    });

    public static SceneObject spit() => Shots.build(
        new BulletStraight { Resource = spitFlight, Shape = EnemyKind.of(EnemyId.Slime_Green).rate(spitShape) }, ShotSprites.foeSpit);

    static SceneObject build(EnemyId id, Template? spit = null, AttackElement venom = AttackElement.None) => Enemy.build(new EnemySlime
    {
        EnemyID = id, Parameter = spit == null ? numbers : numbers with { ChaseRange = 4 }, Body = body, Lunge = lunge with { Elem = venom }, Spit = spit,
    });
}
