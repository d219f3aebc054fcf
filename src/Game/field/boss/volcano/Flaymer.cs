/*
 * Puts the stoker and his shots together from numbers, collision shapes, sprites and sounds.
 * stoker takes the figure from FlaymerLooks.body and adds EnemyVolcanoBoss, which gets its shapes,
 * effects and beds from here. That class in turn spawns coal and wheel as bullets during its
 * attacks.
 */
using static app.Enemy;

namespace app;

/// <summary>Flaymer, the stoker: his numbers, his shots, and what he is made of.</summary>
public static class Flaymer
{
    /// <summary>
    /// Has to stay above the collision data: static fields are set in the order of the text, and
    /// blow reads kind.Blow while they are being set.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Flamer);

    static readonly CharacterParameterResource numbers = new()
    {
        IsBoss = true, PressRadius = 38, PressOffset = new(0, 18, 0), DefaultWeight = 10000, Durability = 1400, DurabilityRecovery = 0.1f, KnockBackRate = 0,
        Flags = CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
    };

    /// <summary>
    /// Each blow deals a share of kind.Blow, from 0.28 for a coal to 0.7 for the shovel. The
    /// shovel's shape lies 64 to his front, and the boss class reads that offset to place the
    /// warning marker. The charge drops FlipOnly, which blow sets.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "stoker", Category = CollisionCategory.Damage, Shapes = [new(default, default, 46, true)] },
        smash = blow("smash", new(new(64, -8), default, 32, true), 0.7f),
        charge = blow("charge", new(default, new(30, 0), 30, false), 0.45f) with { Attr = CollisionAttr.None },
        ember = blow("coal", new(default, default, 12, true), 0.28f),
        spokes = blow("wheel", new(default, default, 18, true), 0.35f);

    static CollisionData blow(string name, Capsule2D shape, float share) => new()
    {
        Name = name, Shapes = [shape], BaseDamage = kind.Blow * share, Knockback = 1, NoHitTimer = 60, Effect = HitEffectKind.Blow,
        Attr = CollisionAttr.FlipOnly, // he strikes to the side that he faces, whichever way he goes
    };

    /// <summary>A coal that falls apart.</summary>
    static readonly SEDataResource burst = new() { Data = [[new(SE.crackle) { Pitch = 0.7f, RandomPitch = true, Time = 4 }]] };

    /// <summary>Hangs round him until it has grown.</summary>
    public static SceneObject coal()
    {
        // The Idle flag goes with the Idle state that the boss class rebuilds, in which the coal
        // hangs and grows.
        var coal = Shots.build(new BulletStraight
        {
            Shape = ember, SEData = burst, Resource = new() { Distance = 16, Speed = 0.1f, Flags = StraightBulletFlags.Idle | StraightBulletFlags.FixedRotation },
        }, StokerSprites.coal);
        // Added after the build because the burst effect hangs on the finished coal. Both entries
        // run when it is erased, one for the picture and one for the sound in SEData.
        coal.Get<Bullet>()!.Executor.AddRange([
            new()
            {
                EType = ExecuterEvent.Erase, AType = ExecuterAction.PlayParticle, Target = effect(coal, PooledTemplates.once(StokerSprites.coalBurst)).Object,
            },
            new() { EType = ExecuterEvent.Erase, AType = ExecuterAction.SE },
        ]);
        coal.Add(new Lamp { Radius = 60, Color = new(0.2f, 0.1f, 0.03f), Flickers = true });
        return coal;
    }

    public static SceneObject wheel()
    {
        // The speed is set here, the direction only when the boss spawns it.
        var wheel = Shots.build(new BulletReflection { Shape = spokes, Speed = 3 }, StokerSprites.wheel);
        wheel.Add(new Lamp { Radius = 80, Color = new(0.22f, 0.1f, 0.03f), Flickers = true });
        return wheel;
    }

    public static SceneObject stoker()
    {
        // The looks come first: the boss needs the figure as its BodyTransform and the pictures
        // gathered below it.
        var stoker = FlaymerLooks.body();
        var figure = stoker.Find("body")!;
        var pictures = new List<SpriteRenderer>();
        figure.GetAllBelow(pictures, true); // those of the later phases, too
        stoker.Add(new CollisionContoller());
        stoker.Add(new EnemyVolcanoBoss
        {
            EnemyID = EnemyId.Flamer, Parameter = numbers, Body = body, Smash = smash, Charge = charge, BodyTransform = figure, LinkedSprites = pictures,
            SEData = SoundTables.listOf(SE.stoker),
            Beds = (new(-240, 40, 0), new(240, 150, 0)), Themes = [Music.boss, Music.boss2, Music.boss3], ParticleObject =
            [
                effect(stoker, PooledTemplates.running(StokerSprites.exhaust), new(-20, 84, 2)),
                effect(stoker, PooledTemplates.running(StokerSprites.plough), new(132, 0, -4)),
                effect(stoker, PooledTemplates.once(StokerSprites.steam), new(0, 0, -4)),
                effect(stoker, PooledTemplates.once(StokerSprites.smash), new(64, 0, -4)),
            ],
        });
        return stoker;
    }
}
