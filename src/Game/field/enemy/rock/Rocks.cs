namespace app;

/// <summary>Heavy, slow, and never alone for long: their magma marks where it will land.</summary>
public static class Rocks
{
    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 14, PressOffset = new(0, 12, 0), DefaultWeight = 200, MoveSpeed = 0.5f, Durability = 150, ChaseRange = 5, KnockBackRate = 0.5f,
    };

    static readonly CollisionData
        body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 16, true)] },
        splash = new()
        {
            Name = "magma", Shapes = [new(default, default, 18, true)], NoHitTimer = 60, Knockback = 0.4f, Elem = AttackElement.Fire,
            Effect = HitEffectKind.Blow,
        };

    public static SceneObject lava() => Enemy.build(new EnemyRock { EnemyID = EnemyId.Rock_Lava, Parameter = numbers, Body = body, Magma = magma });

    static SceneObject magma() => Shots.build(new BulletParabora { Shape = EnemyKind.of(EnemyId.Rock_Lava).rate(splash), Sound = SE.impact },
        ShotSprites.foeMagma, PooledTemplates.once(EffectSprites.blows[1]));
}
