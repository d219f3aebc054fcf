namespace app;

/// <summary>What the blows of rare weapons set free where they land, by the level of the weapon's effect. None of it sets free another.</summary>
static class ExtraBlows
{
    static readonly Template[] explosions = [smallExplosion, middleExplosion, largeExplosion], slashes = [smallSlash, middleSlash, largeSlash];

    /// <summary>Levels count from 0; blessed weapons may go past the last.</summary>
    public static Template explosion(int level) => explosions[Math.Min(level, explosions.Length - 1)];
    public static Template slash(int level) => slashes[Math.Min(level, slashes.Length - 1)];

    static SceneObject smallExplosion() => explode(36, 0.4f);
    static SceneObject middleExplosion() => explode(44, 0.55f);
    static SceneObject largeExplosion() => explode(52, 0.7f);

    static SceneObject smallSlash() => cut(30, 0.4f);
    static SceneObject middleSlash() => cut(36, 0.55f);
    static SceneObject largeSlash() => cut(42, 0.7f);

    static SceneObject explode(float radius, float damage) => once(EffectSprites.explosion, new()
    {
        Name = "extra explosion", Shapes = [new(default, default, radius, true)], BaseDamage = damage, DurabilityDamage = 15,
        Attr = CollisionAttr.NoSkill | CollisionAttr.Explosion, Effect = HitEffectKind.Blow,
    });

    static SceneObject cut(float reach, float damage) => once(EffectSprites.slashes[3], new()
    {
        Name = "extra slash", Shapes = [new(default, new(reach, 0), 14, false)], BaseDamage = damage, DurabilityDamage = 10, Attr = CollisionAttr.NoSkill,
    });

    static SceneObject once(ClipId look, CollisionData shape) => Shots.build(new BulletStay { Shape = shape, Duration = SpriteWork.of(look).Length - 1 }, look);
}
