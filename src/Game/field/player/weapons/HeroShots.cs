namespace app;

/// <summary>What the shots of all of the hero's weapons have in common.</summary>
static class HeroShots
{
    /// <summary>A hit shape around the shot's middle. An attack fills the gauge of its hand.</summary>
    public static CollisionData shape(string name, float radius, float damage, AttackElement element = AttackElement.None) => new()
    {
        Name = name, Shapes = [new(default, default, radius, true)], BaseDamage = damage, DurabilityDamage = 30 * damage, MPAddRate = 1, NoHitTimer = 12,
        HitStop = 4, Elem = element, Effect = element == AttackElement.None ? HitEffectKind.Slash : HitEffectKind.Blow,
    };

    /// <summary>Skills live on the gauges and do not fill them.</summary>
    public static CollisionData skill(string name, float radius, float damage, AttackElement element = AttackElement.None) =>
        shape(name, radius, damage, element) with { MPAddRate = 0 };

    /// <summary>A bullet that looks like whatever weapon it was thrown as.</summary>
    public static SceneObject thrown(Bullet bullet, params ParticleSettings[] effects)
    {
        var shot = Shots.build(bullet, HeroSprites.empty, effects);
        bullet.LinkedSprites.Add(new SceneObject("weapon", shot).Add(new SpriteRenderer { Layer = SortingLayer.Effect }));
        return shot;
    }

    /// <summary>The ground about it answers in the colour of its element.</summary>
    public static SceneObject glow(this SceneObject shot, AttackElement element, float radius = 70, float power = 1)
    {
        shot.Add(new Lamp { Radius = radius, Color = EffectSprites.glows[(int)element] * power });
        return shot;
    }
}
