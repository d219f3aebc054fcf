/*
 * Puts a flower together by hand: a stalk of pieces, a head with its face, leaves at the foot, and
 * two colliders. Both kinds go through make and differ in id, numbers and spit. Without a spit
 * EnemyFlower builds no spitting state and bites at any distance. The pieces, mouths and colliders
 * are handed to EnemyFlower, which moves and shows them from then on.
 */
namespace app;

/// <summary>Snapping flowers: beds that one doesn't walk through.</summary>
public static class Flowers
{
    /// <summary>
    /// The mouths are the pictures head0 to head4. EnemyFlower opens the last one to bite and the
    /// one before it as a warning, so the sheet must hold them in order from shut to wide.
    /// </summary>
    const int Pieces = 5, Mouths = 5;

    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 12, PressOffset = new(0, 6, 0), DefaultWeight = 1000, MoveSpeed = 0, Durability = 120, ChaseRange = 3, KnockBackRate = 0,
    };

    /// <summary>
    /// The skull is a copy of the body and so keeps its Damage category: it is where the flower can
    /// be hit, while the teeth are what hits.
    /// </summary>
    static readonly CollisionData
        body = new() { Name = "stalk", Category = CollisionCategory.Damage, Shapes = [new(default, default, 14, true)] },
        skull = body with { Name = "head", Shapes = [new(default, default, 16, true)] },
        teeth = new() { Name = "teeth", Shapes = [new(default, default, 17, true)], NoHitTimer = 60, Knockback = 0.6f },
        venom = new() { Name = "venom", Shapes = [new(default, default, 9, true)], NoHitTimer = 60, Knockback = 0.3f, Elem = AttackElement.Poison };

    static readonly ParticleSettings leaves = new()
    {
        Bursts = [(0, 5)], Duration = 1, Most = 8, Life = (30, 50), Outward = (0.4f, 1.4f), Drag = 0.05f, Velocity = new(0, 0.3f, 0), Spin = (-6, 6),
        Sprites = EffectSprites.leaves, Colors = [Vector4.One, Vector4.One, new(1, 1, 1, 0)],
    };

    /// <summary>Toward the viewer, so that it is seen before its stalk and before whom it bites.</summary>
    static readonly Vector3 inFront = new(0, 0, -34);

    public static SceneObject snapping() => make(EnemyId.Flower, numbers, null);
    /// <summary>
    /// The copy leaves the shared numbers alone, so the snapping one keeps its range of 3.
    /// </summary>
    public static SceneObject poisonous() => make(EnemyId.Flower_Poisonous, numbers with { ChaseRange = 5 }, spit);

    /// <summary>
    /// The parameter numbers hides the field of that name, so the range of 5 reaches the poisonous
    /// flower.
    /// </summary>
    static SceneObject make(EnemyId id, CharacterParameterResource numbers, Template? spit)
    {
        var sheet = Assets.Get(EnemySprites.of(id));
        var flower = new SceneObject(id.ToString());
        var pictures = new List<SpriteRenderer>();
        // One more than the stalk has, for the head: EnemyFlower takes the last entry as such.
        var pieces = new SceneObject[Pieces + 1];
        // Made from 4 down to 0 but stored by index, so pieces[0] is still the lowest, as
        // EnemyFlower counts heights from the ground up.
        for (int i = Pieces - 1; i >= 0; i--) // the lower ones cover those above them
        {
            pieces[i] = new SceneObject("stalk", flower);
            pictures.Add(pieces[i].Add(new SpriteRenderer { Sprite = sheet.Find("stalk") }));
        }
        var head = pieces[Pieces] = new SceneObject("head", flower);
        // The face is a child of its own, so that the shift toward the viewer moves the picture
        // and not the head, from which the colliders and the spit are placed.
        var face = new SceneObject("face", head) { LocalPosition = inFront }.Add(new SpriteRenderer { Sprite = sheet.Find("head0") });
        pictures.Add(face);
        var foot = new SceneObject("body", flower);
        pictures.Add(foot.Add(new SpriteRenderer { Sprite = sheet.Find("leaves") })); // last: the head sinks behind them before it spits
        var trunk = flower.Add(new CollisionContoller());
        // Made before the enemy, which needs it as HeadCollider; its owner can therefore be set
        // only afterwards. The trunk is its listener for damage.
        var jaws = head.Add(new CollisionContoller { BaseTransform = head, DamageListener = trunk });
        var enemy = flower.Add(new EnemyFlower
        {
            EnemyID = id, Parameter = numbers, Body = body, Skull = skull, Teeth = teeth, HeadCollider = jaws, Bodies = pieces, Scraps = scraps, Spit = spit,
            HeadPicture = face, Mouths = [.. Enumerable.Range(0, Mouths).Select(i => sheet.Find($"head{i}"))], BodyTransform = foot, LinkedSprites = pictures,
            Figure = flower.Add<SortingGroup>(),
        });
        (jaws.BaseModel, jaws.Owner) = (enemy, enemy);
        return flower;
    }

    static SceneObject spit() => Shots.build(new BulletStraight
    {
        Shape = EnemyKind.of(EnemyId.Flower_Poisonous).rate(venom), Resource = new() { Speed = 0.08f, Distance = 8 },
    }, ShotSprites.foeVenom);

    static SceneObject scraps()
    {
        var effect = new SceneObject("scraps");
        // The particle system is added first, since the pooled effect needs it. EnemyFlower takes
        // one of these for each piece that pops off.
        effect.Add(new PooledEffect { Particle = effect.Add(new ParticleSystem { Settings = leaves, Layer = SortingLayer.Effect }) });
        return effect;
    }
}
