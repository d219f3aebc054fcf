/*
 * Puts the moth together from fixed data: her parameters, her collision shapes and the places from
 * which wax falls. The method moth builds the scene object and gives it the boss component, which
 * receives drop and cloud as templates and calls on them when its attacks spawn bullets. The
 * shapes and parameters are static, so every moth built here shares them.
 */
namespace app;

/// <summary>Mashuri, the moth with the lantern: her numbers, her wax and her dust.</summary>
public static class Mashuri
{
    /// <summary>
    /// With Lane 72 the first row runs from X = -270 to 234, and the second, mirrored, from 270 to
    /// -234. The 3.75 in place of 3.5 shifts each row by a quarter lane, so the places of one lie
    /// 36 from those of the other, midway between them.
    /// </summary>
    const float Top = 210, Lane = 72;
    const int Drops = 8;

    /// <summary>
    /// Must stay above the collision data: static fields are initialised in the order in which they
    /// are written, and lightBlow is called on this one.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Mashuri);

    static readonly CharacterParameterResource numbers = new()
    {
        IsBoss = true, PressRadius = 18, PressOffset = new(0, 8, 0), DefaultWeight = 1000, Durability = 700, KnockBackRate = 0,
        Flags = CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale | CharacterFlags.Fixed,
    };

    /// <summary>
    /// The dust has a BaseDamage of 0, so what it does to whoever it touches comes from its poison
    /// element.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "moth", Category = CollisionCategory.Damage, Shapes = [new(default, default, 36, true)], Attr = CollisionAttr.NoRot },
        wing = kind.lightBlow("wing", new(34, 0), 44, 1) with { Duration = 8 },
        sting = kind.lightBlow("sting", new(36, 0), 28, 1.1f),
        wax = kind.lightBlow("wax", default, 14, 0.8f) with { Effect = HitEffectKind.Energy },
        dust = new() { Name = "dust", Shapes = [new(default, default, 26, true)], BaseDamage = 0, NoHitTimer = 0, Elem = AttackElement.Poison };

    /// <summary>To the right, and back between the places of the first row.</summary>
    static readonly Vector3[]
        there = [.. Enumerable.Range(0, Drops).Select(i => new Vector3((i - 3.75f) * Lane, Top, 0))],
        back = [.. Enumerable.Range(0, Drops).Select(i => new Vector3((3.75f - i) * Lane, Top, 0))];

    /// <summary>Hot wax out of nowhere.</summary>
    public static SceneObject drop()
    {
        var shot = Shots.build(new BulletStraight { Shape = wax, Resource = new() { Distance = 13, Speed = 0.12f, Flags = StraightBulletFlags.NoWallHit } },
            KeeperSprites.drop);
        // Each drop brings its own light, which counts in the third phase, when the boss darkens
        // the stage.
        shot.Add(new Lamp { Radius = 60, Color = new(0.2f, 0.12f, 0.04f) });
        return shot;
    }

    /// <summary>One of a ring that turns about the middle of the wood. It poisons whoever stays in it.</summary>
    public static SceneObject cloud() => Shots.build(new BulletCircular { Shape = dust }, KeeperSprites.cloud);

    public static SceneObject moth()
    {
        var moth = Keepers.mashuri();
        var figure = moth.Find("body")!;
        moth.Add(new CollisionContoller());
        // The order of ParticleObject is fixed by the boss's constants: dawn is index 0 (Dawn),
        // vanish index 1 (Moths). The figure must carry a SpriteRenderer.
        moth.Add(new EnemyDeepForestBoss
        {
            EnemyID = EnemyId.Mashuri, Parameter = numbers, Body = body, BodyTransform = figure, LinkedSprites = [figure.Get<SpriteRenderer>()!],
            BulletPositions = there, BulletPositionsB = back, Wing = wing, Sting = sting, Drop = drop, Cloud = cloud,
            Themes = [Music.boss, Music.boss2, Music.boss3],
            ParticleObject = [Keepers.effect(moth, KeeperSprites.dawn, 1.3f), Keepers.effect(moth, KeeperSprites.vanish)],
        });
        return moth;
    }
}
