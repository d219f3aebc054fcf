/*
 * Puts the boss together: its numbers, its hits, the letters it blows and the finished scene
 * object. kite() takes the picture from WinzaldLooks, adds a lamp and the collision, and hands
 * hits, lanes, music and effects to the EnemyWindBoss component, which does the fighting. letter()
 * is the template that WindVolleyAction names for each bullet. The static numbers and hits are
 * shared by whatever is built here.
 */
using static app.Enemy;

namespace app;

/// <summary>Winzald, the kite: its numbers, its letters, and what it is made of.</summary>
public static class Winzald
{
    /// <summary>
    /// Has to stand above the hits: static fields are set in the order of the text, and blow reads
    /// kind.Blow while they are made.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Winzald);

    /// <summary>Nobody is pushed by what flies over him, and its own wind doesn't carry it away.</summary>
    static readonly CharacterParameterResource numbers = new()
    {
        IsBoss = true, PressRadius = 0, Durability = 1400, DurabilityRecovery = 0.1f, KnockBackRate = 0,
        Flags = CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale | CharacterFlags.Fixed,
    };

    /// <summary>
    /// On body the kite takes hits; the others are the blows it deals, sized as shares of
    /// kind.Blow. The tail reaches far to one side, from x = 24 to 285.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "kite", Category = CollisionCategory.Damage, Shapes = [new(new(0, 16), default, 48, true)] },
        slam = blow("slam", new(default, default, 46, true), 0.8f),
        tail = blow("tail", new(new(24, -16), new(285, -16), 20, false), 0.6f) with { Duration = 20 },
        dash = blow("dash", new(new(-20, 0), new(40, 0), 30, false), 0.7f),
        burst = blow("letter", new(default, default, 38, true), 0.5f) with { Duration = 4 };

    /// <summary>
    /// If kind.Blow were 100, the slam's share of 0.8 would make 80. A caller changes single values
    /// afterwards using "with", as tail and burst do for their Duration.
    /// </summary>
    static CollisionData blow(string name, Capsule2D shape, float share) => new()
    {
        Name = name, Shapes = [shape], BaseDamage = kind.Blow * share, Knockback = 1, NoHitTimer = 60, Attr = CollisionAttr.FlipOnly,
    };

    /// <summary>Goes where the wind carries everybody, until its seal has burnt down.</summary>
    public static SceneObject letter() =>
        Shots.build(new BulletDelayExplosion { Blast = burst, Delay = 150, ApplyWind = true }, KiteSprites.mail, PooledTemplates.once(KiteSprites.mailHit));

    public static SceneObject kite()
    {
        var kite = WinzaldLooks.body();
        var figure = kite.Find("body")!;
        // These get a list of their own and are taken out of the pictures below, or they would
        // stand in both.
        var lights = WinzaldLooks.lights(kite);
        var pictures = new List<SpriteRenderer>();
        figure.GetAllBelow(pictures, true); // those of the later phases, too
        pictures.RemoveAll(lights.Contains);
        // Hangs on the figure and not on the root, so the light goes along when the figure moves.
        var shine = new SceneObject("Shine", figure) { LocalPosition = new(0, 90, -4) };
        shine.Add(new Lamp { Radius = 190, Color = new(0.12f, 0.1f, 0.06f) });
        kite.Add(new CollisionContoller());
        // The order of ParticleObject is fixed by the constants in EnemyWindBoss, Sweep = 0 to
        // Gale = 9: a new effect belongs at the end, or the numbers have to change with it.
        // Effects on the figure move with it, those on the kite stay with its root. The lanes
        // start at x = -320, half a DashLength left of the middle, so a dart ends equally far to
        // the right.
        kite.Add(new EnemyWindBoss
        {
            EnemyID = EnemyId.Winzald, Parameter = numbers, Body = body, SlamHit = slam, TailHit = tail, DashHit = dash, BodyTransform = figure,
            LinkedSprites = pictures, Lighting = lights, GroundShadow = WinzaldLooks.shadow(kite), ParticlePrefab = WinzaldLooks.gale, SubObject = [shine],
            // the outer lanes reach both edges of its place; its tail sweeps the gap between the lower two
            MovePositionA = new(-320, 104, 0), MovePositionB = new(-320, 24, 0), MovePositionC = new(-320, -124, 0),
            Themes = [Music.boss, Music.boss2, Music.boss3],
            ParticleObject =
            [
                effect(kite, PooledTemplates.once(KiteSprites.sweep) with { StaysBehind = false }, new(0, 24, -1)),
                effect(kite, PooledTemplates.once(KiteSprites.takeOff)), effect(kite, PooledTemplates.once(KiteSprites.slam), new(0, 0, -1)),
                effect(kite, PooledTemplates.running(KiteSprites.rush), new(0, 84, 2)), effect(kite, PooledTemplates.once(KiteSprites.letters), new(0, 60, -2)),
                effect(kite, PooledTemplates.once(KiteSprites.takeOff), new(0, 0, -2)),
                effect(figure, PooledTemplates.running(KiteSprites.breeze), new(0, 60, -2)), effect(figure, WinzaldLooks.scraps, new(0, 70, -2)),
                effect(figure, WinzaldLooks.sparkle, new(0, 90, -2), SortingLayer.Effect), effect(kite, WinzaldLooks.breath(), new(24, 118, -3)),
            ],
        });
        return kite;
    }
}
