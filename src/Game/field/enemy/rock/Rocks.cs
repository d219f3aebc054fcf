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
        splash = new() { Name = "magma", Shapes = [new(default, default, 18, true)], NoHitTimer = 60, Knockback = 0.4f };

    static readonly ParticleSettings smoke = new()
    {
        Loops = true, Rate = 0.5f, Life = (14, 26), Reach = new(3, 3, 0), Scatter = new(0.2f, 0.1f, 0), Gravity = -0.05f, Sprites = [EffectSprites.smoke],
        Size = (0.4f, 0.8f), Sizes = [0.6f, 1, 0.4f], Colors = [new(0.26f, 0.2f, 0.24f, 0.8f), new(0.26f, 0.2f, 0.24f, 0)],
    };

    public static SceneObject lava() => Enemy.build(new EnemyRock { EnemyID = EnemyId.Rock_Lava, Parameter = numbers, Body = body, Magma = magma });

    /// <summary>It smokes on its way, and burns where it lands as long as its flame is seen.</summary>
    static SceneObject magma()
    {
        var flame = PooledTemplates.once(EffectSprites.blows[1]);
        return Shots.build(new BulletParabora
        {
            Shape = EnemyKind.of(EnemyId.Rock_Lava).rate(splash), SE_ID = SE.impact, StopEffectID = 1, ColliderFrame = flame.Life.High,
        }, ShotSprites.foeMagma, flame, smoke).strikeFloor();
    }
}
