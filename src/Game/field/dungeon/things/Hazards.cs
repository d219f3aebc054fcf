/*
 * Assembles dangerous things from a standing picture, a component that drives them and static
 * settings which all copies share. Launcher and turret receive a factory for their shots, so the
 * shapes that hurt belong to the shots; vent and barrel carry their shapes themselves and
 * therefore get a collision controller. Their particle systems sit on child objects and wait until
 * the component plays them.
 */
namespace app;

/// <summary>What hurts by itself, by template: launchers, turrets, vents and barrels of powder.</summary>
public static class Hazards
{
    /// <summary>
    /// ThroatHeight serves vent twice, for the place of the flames and for COGOffset, so that both
    /// move together when it is changed.
    /// </summary>
    const float BlastReach = 72, ThroatHeight = 16;

    static readonly BulletStraightParameterResource ballFlight = new()
    {
        Distance = 14, Speed = 0.11f, RotationSpeed = 0.15f, Flags = StraightBulletFlags.Reflectable | StraightBulletFlags.NoRichochet,
    };

    static readonly BulletStraightParameterResource boltFlight = new() { Distance = 16, Speed = 0.16f, Flags = StraightBulletFlags.Reflectable };

    /// <summary>
    /// The barrel's blast sets no BaseDamage, unlike ball and jet; its factor of 1.5 sits in
    /// Gimmick.getAttack. BlastReach is also what the warning mark shows, as Gimmick hands the same
    /// shape to both.
    /// </summary>
    static readonly CollisionData
        ballShape = new() { Name = "ball", Shapes = [new(default, default, 8, true)], BaseDamage = 0.7f, Knockback = 0.5f, HitStop = 4, Effect = HitEffectKind.Blow },
        jetShape = new()
        {
            Name = "jet", Shapes = [new(new(24, 0), new(88, 0), 12, false)], BaseDamage = 0.8f, NoHitTimer = 60, Knockback = 0.5f,
            Elem = AttackElement.Fire, Effect = HitEffectKind.Blow,
        },
        barrelBody = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 13, true)] },
        barrelBlast = new()
        {
            Name = "blast", Shapes = [new(default, default, BlastReach, true)], DurabilityDamage = 100, Knockback = 1.5f, HitStop = 6,
            Attr = CollisionAttr.Explosion | CollisionAttr.FriendlyFire, Elem = AttackElement.Fire, Effect = HitEffectKind.Blow,
        };

    static readonly ParticleSettings jet = new()
    {
        Loops = true, Rate = 1.2f, Most = 96, Life = (22, 34), Velocity = new(3.2f, 0, 0), Scatter = new(0.5f, 0.5f, 0.2f), Size = (0.12f, 0.2f),
        Sizes = [0.5f, 1, 1.5f], Sprites = [ThingSprites.glow], Shines = true, Colors = [new(1, 0.8f, 0.4f, 0.9f), new(1, 0.35f, 0.08f, 0.7f), new(0.4f, 0.05f, 0, 0)],
    };

    /// <summary>
    /// Must stand above blast, which reads its length and sprites while the static fields are
    /// filled in textual order.
    /// </summary>
    static readonly SpriteWork burst = SpriteWork.of(EffectSprites.explosion);

    /// <summary>
    /// A single particle plays the whole explosion as an animation. Its Life is the length of that
    /// animation, so a change of the pictures carries over by itself.
    /// </summary>
    static readonly ParticleSettings blast = new()
    {
        Bursts = [(0, 1)], Duration = 1, Most = 1, Life = burst.Length, Animates = true, Size = 1.6f,
        Sprites = [.. burst.Sprites.Select(sprite => new SpriteId(EffectSprites.explosion.Sheet, sprite.Name))],
    };

    public static SceneObject ball() => Shots.build(new BulletStraight { Resource = ballFlight, Shape = ballShape }, ShotSprites.trapBall);

    public static SceneObject launcher()
    {
        var launcher = StandingThings.stand("TrapBall", ThingSprites.launchers[0], 36);
        // Ball is the method itself and not a finished ball, so the launcher can have a new one
        // built for each shot.
        launcher.Add(new TrapBall { Ball = ball, Duration = 150, Sprites = pictures(ThingSprites.launchers) });
        return launcher;
    }

    public static SceneObject turret()
    {
        var turret = StandingThings.stand("TrapFort", ThingSprites.turrets[0], 40);
        turret.Add(new TrapFort { Bolt = bolt, Sprites = pictures(ThingSprites.turrets) });
        return turret;
    }

    /// <summary>
    /// Copies the ball's shape under another name, so damage, knockback and hit stop of the ball
    /// hold for the bolt too, and a change there alters both.
    /// </summary>
    static SceneObject bolt() => Shots.build(new BulletStraight { Resource = boltFlight, Shape = ballShape with { Name = "bolt" } }, ShotSprites.foeIron);

    public static SceneObject vent()
    {
        var vent = StandingThings.stand("TrapVolcano", ThingSprites.vents[0], 40);
        var throat = new SceneObject("Jet", vent) { LocalPosition = new(0, ThroatHeight, 0) };
        vent.Add<CollisionContoller>();
        vent.Add(new TrapVolcano
        {
            Sprites = pictures(ThingSprites.vents), Shape = jetShape, COGOffset = ThroatHeight,
            ParticleObject = [throat.Add(new ParticleSystem { Settings = jet, StartsByItself = false, Layer = SortingLayer.Effect })],
        });
        return vent;
    }

    public static SceneObject barrel()
    {
        var barrel = StandingThings.stand("Gimmick", ThingSprites.powder, 30);
        barrel.Add<CollisionContoller>();
        var flash = new SceneObject("Blast", barrel) { LocalPosition = new(0, 14, 0) };
        // Gimmick plays its flash by index 0 of ParticleObject, so the blast has to stay first in
        // this list.
        barrel.Add(new Gimmick
        {
            Body = barrelBody, Blast = barrelBlast,
            ParticleObject = [flash.Add(new ParticleSystem { Settings = blast, StartsByItself = false, Layer = SortingLayer.Effect })],
        });
        return barrel;
    }

    /// <summary>
    /// Looks up the sprites in the order of the ids, and the first id is also the picture the thing
    /// is first built with.
    /// </summary>
    static Sprite[] pictures(SpriteId[] sprites) => [.. sprites.Select(Assets.Get)];
}
