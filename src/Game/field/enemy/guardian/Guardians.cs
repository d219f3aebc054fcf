namespace app;

/// <summary>A gate's stone lion without its gate.</summary>
public static class Guardians
{
    const float Reach = 32, BreakFrames = 36, FadeFrames = 8, Share = 0.45f;
    const int Breaks = 2;

    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 20, PressOffset = new(0, 14, 0), DefaultWeight = 180, MoveSpeed = 1.1f, Durability = 200, ChaseRange = 5, KnockBackRate = 0.4f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 22, true)] },
        paw = new() { Name = "paw", Shapes = [new(new(40, 0), default, 30, true)], Duration = 4, NoHitTimer = 60, Knockback = 1 },
        ring = new() { Name = "roar", Shapes = [new(default, default, Reach, true)], NoHitTimer = 90, Knockback = 1 };

    static readonly ParticleSettings rubble = new()
    {
        Bursts = [(0, 24)], Duration = 1, Life = (30, 60), Outward = (0.6f, 2), Velocity = new(0, 0.78f, -1.35f), Gravity = 0.12f, Bounce = 0.3f, Reach = new(18, 14, 0),
        Spin = (-8, 8), Sprites = EffectSprites.pebbles, Size = (1, 2),
    };

    public static SceneObject guardian() =>
        Enemy.build(new EnemyBeast { EnemyID = EnemyId.Gardian, Parameter = numbers, Body = body, Paw = paw, Roar = roar }, rubble);

    /// <summary>The circle in which the roar will break goes with it, and fills up until then. The dust rises before the next circle begins both anew.</summary>
    static readonly ParticleSettings
        mark = PooledTemplates.once(ShotSprites.surge) with { Lies = true, StaysBehind = false },
        surge = PooledTemplates.once(EffectSprites.land) with { Bursts = [(BreakFrames - 1, 1)], Duration = BreakFrames };

    /// <summary>It rolls on over the ground and breaks, and breaks again.</summary>
    static SceneObject roar()
    {
        var roar = Shots.build(new BulletDarkImpulse
        {
            Shape = EnemyKind.of(EnemyId.Gardian).rate(ring, Share), Delay = BreakFrames, Count = Breaks, Distance = 4, Duration = Breaks * BreakFrames,
            Erase = EraseMode.Fadeout, EraseTimer = FadeFrames,
        }, ShotSprites.foeRoar, mark, surge).strikeFloor();
        roar.Children[0].Get<ParticleSystem>()!.Layer = SortingLayer.Shadow;
        return roar;
    }
}
