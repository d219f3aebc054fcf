namespace app;

/// <summary>What the blows of rare weapons set free where they land, by the level of the weapon's effect. None of it sets free another.</summary>
static class ExtraBlows
{
    static readonly Template[] slashes = [smallSlash, middleSlash, largeSlash];
    static readonly CollisionResource blasts = new(blast(36, 0.4f), blast(44, 0.55f), blast(52, 0.7f));

    /// <summary>How large each level is seen: their pictures are drawn for the second.</summary>
    static readonly float[] sizes = [0.85f, 1, 1.15f];

    /// <summary>Levels count from 0; blessed weapons may go past the last.</summary>
    public static int blastOf(int level) => Math.Min(level, blasts.CollisionList.Count - 1);
    public static Template slash(int level) => slashes[Math.Min(level, slashes.Length - 1)];
    public static float sizeOf(int level) => sizes[Math.Min(level, sizes.Length - 1)];

    /// <summary>It has a collider for each level.</summary>
    public static SceneObject explosion()
    {
        var explosion = once(EffectSprites.explosion, null);
        explosion.Get<CollisionContoller>()!.Resource = blasts;
        return explosion;
    }

    static SceneObject smallSlash() => cut(30, 0.4f);
    static SceneObject middleSlash() => cut(36, 0.55f);
    static SceneObject largeSlash() => cut(42, 0.7f);

    static CollisionData blast(float radius, float damage) => new()
    {
        Name = "extra explosion", Shapes = [new(default, default, radius, true)], BaseDamage = damage, DurabilityDamage = 15,
        Attr = CollisionAttr.NoSkill | CollisionAttr.Explosion, Effect = HitEffectKind.Blow,
    };

    static SceneObject cut(float reach, float damage) => once(EffectSprites.slashes[3], new()
    {
        Name = "extra slash", Shapes = [new(default, new(reach, 0), 14, false)], BaseDamage = damage, DurabilityDamage = 10, Attr = CollisionAttr.NoSkill,
    });

    static SceneObject once(ClipId look, CollisionData? shape) => Shots.build(new BulletStay { Shape = shape, Duration = SpriteWork.of(look).Length - 1 }, look);
}
