/*
 * Holds the data of the boss and builds its objects. The method river makes an object without a
 * picture and hands it wheel as a delegate, through which the boss spawns its six wheels by index.
 * The shots come from trout and beam, and take their collision data from the same static fields as
 * the wheels. Those fields are shared by all objects built here, so variants are made with copies.
 */
namespace app;

/// <summary>Euroza, the river that froze in mid-leap: its numbers, what it throws, and what it is made of.</summary>
public static class Euroza
{
    /// <summary>
    /// Must stay above the collision data: static fields are set in the order of the text, and
    /// heavyBlow is called on this one.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Euroza);

    /// <summary>
    /// The river has a PressRadius of 0, so pushing is left to the wheels.
    /// </summary>
    static readonly CharacterParameterResource
        numbers = new()
        {
            IsBoss = true, PressRadius = 0, Durability = 500, DurabilityRecovery = 0.1f,
            Flags = CharacterFlags.Fixed | CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
        },
        wheelNumbers = new()
        {
            // So small that whom a wheel pushes before it stays within reach of its blades.
            IsBoss = true, PressRadius = 18, PressOffset = default, DefaultWeight = 100000, Flags = CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
        };

    /// <summary>
    /// The river's own body names no shapes; hits reach it through the wheels, whose DamageListener
    /// is its collision controller. A wheel's body is 8 wider than its blades, 42 to 34 for the
    /// head and 34 to 26 for the rest, so it can be struck from just beyond them. The jet is 1 long
    /// because measureBeam scales it by the length: 200 units to the wall make it 200 long.
    /// </summary>
    static readonly CollisionData
        unseen = new() { Name = "river", Category = CollisionCategory.Damage },
        headBody = body(42), wheelBody = body(34), headContact = kind.heavyBlow("saw", 34, 0.4f), wheelContact = kind.heavyBlow("blade", 26, 0.4f),
        nose = kind.heavyBlow("trout", 9, 0.4f) with { Elem = AttackElement.Ice },
        jet = kind.heavyBlow("jet", 7, 0.7f) with { Shapes = [new(default, new(1, 0), 7, false)], Elem = AttackElement.Ice };

    static CollisionData body(float radius) => new() { Name = "wheel", Category = CollisionCategory.Damage, Shapes = [new(default, default, radius, true)] };

    /// <summary>It shoots what it has.</summary>
    public static SceneObject trout() => Shots.build(new BulletStraight
    {
        Shape = nose, Resource = new() { Distance = 16, Speed = 0.0025f, Flags = StraightBulletFlags.Reflectable | StraightBulletFlags.Accel },
    }, RiverSprites.trout);

    public static SceneObject beam()
    {
        // Made first, as the beam requires its Impact when it is constructed, and only then hung
        // below it.
        var spray = new SceneObject("spray");
        var beam = Shots.build(new BulletFrostBossBeam { Shape = jet, Impact = spray }, ShotSprites.frostBeam);
        // The length changes from frame to frame; tiles repeat the picture along it instead of
        // stretching it.
        beam.Get<SpriteRenderer>()!.Tiles = true;
        spray.SetParent(beam, false);
        spray.Active = true;
        spray.Add(new ParticleSystem { Settings = EurozaLooks.spray, Layer = SortingLayer.Effect, Order = 1 });
        return beam;
    }

    /// <summary>It makes its wheels by itself.</summary>
    public static SceneObject river()
    {
        // Hooks run from x = -310 to 310 in steps of 124, the bed from 130 down to -130 in steps
        // of 52. Those two and ShootPositions need an entry for each wheel; IdlePositions may have
        // any length but 0, as patrolHead wraps round at its end.
        var river = new SceneObject("Euroza");
        river.Add(new CollisionContoller());
        river.Add(new EnemyFrostBoss
        {
            EnemyID = EnemyId.Euroza, Parameter = numbers, Body = unseen, makeWheel = wheel, Themes = [Music.boss, Music.boss2, Music.boss3],
            // No further from the middle than the head gets in most pauses, or it would be on its way to the same one for the whole fight.
            IdlePositions = [new(-74, 24, 0), new(46, -63, 0), new(0, 78, 0), new(-46, -63, 0), new(74, 24, 0)],
            BoomerangPositions = [.. Enumerable.Range(0, RiverSprites.wheels).Select(i => new Vector3(124 * i - 310, 190, 0))],
            ShootPositions = [new(0, 60, 0), new(-260, 150, 0), new(-270, -40, 0), new(0, 215, 0), new(270, -40, 0), new(260, 150, 0)],
            Bed = [.. Enumerable.Range(0, RiverSprites.wheels).Select(i => new Vector3(130 - i * 52, 190, 0))],
        });
        return river;
    }

    /// <summary>
    /// Index 0 is the head, with larger radii. Its PressRadius of 26 stays 8 below its blades' 34,
    /// just as 18 does below 26 for the others; change them together.
    /// </summary>
    static SceneObject wheel(int index)
    {
        var wheel = EurozaLooks.wheel(index);
        var figure = wheel.Find("order/body/figure")!;
        var pictures = new List<SpriteRenderer>();
        // Collected before the shadow and the effects are added, so that LinkedSprites holds the
        // renderers of the wheel alone.
        figure.GetAllBelow(pictures);
        EurozaLooks.addShadow(figure, index);
        wheel.Add(new CollisionContoller());
        // The order in ParticleObject must match the indices Melting, Landing and Cracking (0, 1,
        // 2) in EnemyFrostBossBody. The names given to Find must match the tree that
        // EurozaLooks.wheel builds.
        wheel.Add(new EnemyFrostBossBody
        {
            Parameter = index == 0 ? wheelNumbers with { PressRadius = 26 } : wheelNumbers,
            Body = index == 0 ? headBody : wheelBody, Contact = index == 0 ? headContact : wheelContact,
            BodyTransform = wheel.Find("order/body"), LinkedSprites = pictures, SubSprite = figure.Find("Spray")!,
            Wheel = figure.Find("Wheel")!, Whirl = figure.Find("Whirl")!,
            ParticleObject = [effect(figure, EurozaLooks.melting), effect(figure, EurozaLooks.landing), effect(figure, EurozaLooks.cracking)],
        });
        return wheel;
    }

    /// <summary>
    /// Lowered by foot, so that an effect starts at the bottom of the wheel and not at its hub.
    /// </summary>
    static ParticleSystem effect(SceneObject on, ParticleSettings settings) => Enemy.effect(on, settings, new(0, -EurozaLooks.foot, 0), SortingLayer.Effect);
}
