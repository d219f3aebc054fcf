namespace app;

/// <summary>A gate's stone lion without its gate.</summary>
public static class Guardians
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 20, PressOffset = new(0, 14, 0), DefaultWeight = 180, MoveSpeed = 1.1f, Durability = 200, ChaseRange = 5, KnockBackRate = 0.4f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 22, true)] },
        paw = new() { Name = "paw", Shapes = [new(new(40, 0), default, 30, true)], Duration = 4, NoHitTimer = 60, Knockback = 1, Effect = HitEffectKind.Blow },
        ring = new() { Name = "roar", Shapes = [new(default, default, 13, true)], NoHitTimer = 40, Knockback = 1, Effect = HitEffectKind.Energy };

    static readonly ParticleSettings rubble = new()
    {
        Bursts = [(0, 24)], Duration = 1, Life = (30, 60), Outward = (0.6f, 2), Velocity = new(0, 0, -1.8f), Gravity = 0.12f, Bounce = 0.3f, Reach = new(18, 14, 0),
        Spin = (-8, 8), Sprites = EffectSprites.pebbles, Size = (1, 2),
    };

    public static SceneObject guardian() =>
        Enemy.build(new EnemyBeast { EnemyID = EnemyId.Gardian, Parameter = numbers, Body = body, Paw = paw, Roar = roar }, rubble);

    static SceneObject roar() => Shots.build(new BulletStraight
    {
        Shape = EnemyKind.of(EnemyId.Gardian).rate(ring, 0.6f), Resource = new() { Speed = 0.1f, Distance = 9 },
    }, ShotSprites.foeRoar);
}
