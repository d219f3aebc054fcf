/*
 * Puts Judarl together from static numbers and shapes, the pictures of JudarlLooks and the classes
 * that act. Its shots and beams have builders of their own, which pass through Shots.build. The
 * tower's builder makes the frame first, then the lamp's target, both arms and the eye, sets them
 * beside it and hands them to EnemySentinelBoss, which gives them their orders. The static tables
 * are shared between what is built, so a part that needs other numbers takes a copy by with.
 */
namespace app;

/// <summary>Judarl, the winch tower: its numbers, its shots, and what it is made of.</summary>
public static class Judarl
{
    /// <summary>The tower stands astride its shaft; its lamp hangs over the near edge. The eye comes up in the middle, and its lasers begin there.</summary>
    static readonly Vector3 stand = new(0, 270, 0), shaft = new(0, 256, 0), lamp = new(0, 236, 0), grab = new(150, 200, 0), middle = new(0, 192, 0);

    /// <summary>
    /// Has to stay above the shapes: static fields are filled in the order of the text, and the
    /// blows below call it while they are being filled.
    /// </summary>
    static readonly EnemyKind kind = EnemyKind.ofBoss(EnemyId.Judarl);

    /// <summary>
    /// The tower and its eye hold the same numbers object. The arms and the lamp's target take
    /// changed copies of armNumbers, so the target's PressRadius of 0 does not reach the arms.
    /// </summary>
    static readonly CharacterParameterResource
        numbers = new()
        {
            IsBoss = true, PressRadius = 0, Durability = 900, DurabilityRecovery = 0.5f,
            Flags = CharacterFlags.Fixed | CharacterFlags.NoShadow | CharacterFlags.IgnoreInhale,
        },
        armNumbers = new() { IsBoss = true, PressRadius = 26, DefaultWeight = 100000, Flags = CharacterFlags.NoShadow };

    /// <summary>
    /// The tower's own body is nowhere, without a shape; it is struck at the lamp, the grabs and
    /// the eye. The ray is 900 long, like the picture that eyeBeam tiles, so the two must change
    /// together.
    /// </summary>
    static readonly CollisionData
        nowhere = new(),
        head = body("lamp", default, 44),
        pouring = body("pouring grab", default, 34),
        eye = body("eye", default, 44),
        ball = kind.heavyBlow("sphere", 18, 0.7f),
        curtain = kind.heavyBlow("beam", 14, 0.8f) with { Shapes = [new(new(0, -16), new(0, -240), 14, false)], Attr = CollisionAttr.NoRot },
        fire = kind.heavyBlow("scorch", 20, 0.6f),
        ray = kind.heavyBlow("laser", 18, 0.9f) with { Shapes = [new(default, new(900, 0), 18, false)] },
        tip = kind.heavyBlow("shot", 10, 0.6f),
        touch = kind.heavyBlow("touch", 14, 0.05f) with { Knockback = 0 },
        blast = kind.heavyBlow("bomb", 44, 0.9f);

    /// <summary>What all of its parts are heard by.</summary>
    public const int HeadBeam = 0, ArmBeam = 1, Volley = 2, Laser = 3, Machine = 4;
    /// <summary>
    /// The constants above are places in this list, so both must keep one order: Volley is 2, and
    /// the third entry is coreVolley.
    /// </summary>
    static readonly SEDataResource sounds = SoundTables.listOf(SE.headBeam, SE.armBeam, SE.coreVolley, SE.coreLaser, SE.oldMachine);

    static CollisionData body(string name, Vector2 place, float radius) =>
        new() { Name = name, Category = CollisionCategory.Damage, Shapes = [new(place, default, radius, true)] };

    /// <summary>So much further out than its arm stands a grab hangs, and lies when the tower staggers.</summary>
    const float Overhang = 24;

    /// <summary>Where the grab falls: in front of its arm, and a little further out.</summary>
    static Vector2 grabPlace(bool isRight) => new(isRight ? 8 : -8, -96);

    /// <summary>Grows in a grab until it is thrown. It floats above its place, and hits where it is seen.</summary>
    public static SceneObject sphere()
    {
        const float height = 30;
        var sphere = held(ball, 16, 0.125f);
        sphere.COGOffset = height;
        return Shots.build(sphere, JudarlSprites.sphere);
    }

    /// <summary>Hangs down from a grab, and sweeps outwards.</summary>
    public static SceneObject armBeam() => tiled(Shots.build(held(curtain, 12.5f, 0.156f), JudarlSprites.armBeam));

    /// <summary>
    /// Shared by the sphere and the arm's beam. Both begin with the Idle flag, which the eye's shot
    /// does without because it flies at once.
    /// </summary>
    static BulletStraight held(CollisionData shape, float distance, float speed) => new()
    {
        Shape = shape, Resource = new() { Distance = distance, Speed = speed, Flags = StraightBulletFlags.Idle | StraightBulletFlags.NoWallHit },
    };

    /// <summary>Burns where the lamp's beam meets the ground.</summary>
    public static SceneObject scorch() =>
        Shots.build(new BulletStay { Shape = fire, Duration = 0, Always = true }, JudarlSprites.scorch).strikeFloor();

    /// <summary>
    /// Direction and place are missing here on purpose: aimShot in EnemySentinelBossHead sets them
    /// at the spawn. The second of six, for example, gets π/3 + π/6 = π/2 and starts 100 from the
    /// eye's centre.
    /// </summary>
    public static SceneObject shot() => Shots.build(new BulletStraight
    {
        Shape = tip, Resource = new() { Distance = 16, Speed = 0.125f, Flags = StraightBulletFlags.NoWallHit },
    }, JudarlSprites.shot);

    /// <summary>
    /// Carries two blows: a small touch whose knockback is set to 0, and the wide blast.
    /// </summary>
    public static SceneObject bomb() =>
        Shots.build(new BulletHomingBomb { Touch = touch, Blast = blast }, JudarlSprites.bomb, PooledTemplates.once(BossSprites.rockBurst)).strikeFloor();

    public static SceneObject eyeBeam() =>
        tiled(Shots.build(new BulletSentinelLaser { Shape = ray, SEData = sounds, defaultRotationX = 0 }, JudarlSprites.eyeBeam), new(900, 48));

    /// <summary>
    /// The renderer must sit on the beam itself, not on a child. Without a size, as for the arm's
    /// beam, Size is set to null.
    /// </summary>
    static SceneObject tiled(SceneObject beam, Vector2? size = null)
    {
        var picture = beam.Get<SpriteRenderer>()!;
        (picture.Tiles, picture.Size) = (true, size);
        return beam;
    }

    /// <summary>All of it, in both of its forms.</summary>
    public static SceneObject tower()
    {
        var tower = JudarlLooks.tower();
        var figure = tower.Find("body")!;
        var face = JudarlLooks.head(tower);
        var (pictures, facePictures) = (new List<SpriteRenderer>(), new List<SpriteRenderer>());
        // The head hangs inside the body, so this list holds its pictures too. Frame leaves them
        // out again, and LinkedSprites gets only those of the head.
        figure.GetAllBelow(pictures);
        face.GetAllBelow(facePictures);
        // The target, the arms, the eye and the ropes in the initializer below are finished before
        // the boss is added, as an argument is evaluated before its call.
        tower.Add(new CollisionContoller());
        tower.Add(new EnemySentinelBoss
        {
            EnemyID = EnemyId.Judarl, Parameter = numbers, SEData = sounds, Body = nowhere, BodyTransform = face, LinkedSprites = facePictures, BasePosition = stand,
            Frame = [.. pictures.Except(facePictures)],
            Head = face, HeadAnimator = face.Get<Animator>()!, Lazer = JudarlLooks.beam(tower), Lighting = tower.Find("Light")!.Get<Lamp>()!,
            HeadObj = target(tower), HeadBody = head, ArmL = arm(tower, false), ArmR = arm(tower, true), HeadCore = core(tower),
            Ropes = [JudarlLooks.rope(tower, true), JudarlLooks.rope(tower, false)],
            Themes = [Music.boss, Music.boss2, Music.boss3, Music.eye],
            ParticleObject = [effect(tower, JudarlLooks.shed)],
        });
        return tower;
    }

    /// <summary>
    /// Has no picture. The tower refuses the lock-on in every update, so this stands at the lamp to
    /// be aimed at, and takes HeadBody as its collider until the first fall makes it die.
    /// </summary>
    static CharacterDummy target(SceneObject tower)
    {
        var dummy = new SceneObject("HeadObj");
        dummy.Add(new CollisionContoller());
        var made = dummy.Add(new CharacterDummy { Parameter = armNumbers with { PressRadius = 0 } });
        place(tower, dummy, lamp);
        return made;
    }

    static BulletSentinelBossArm arm(SceneObject tower, bool isRight)
    {
        var arm = JudarlLooks.arm(isRight);
        var figure = arm.Find("body")!;
        var shadow = arm.Find("shadow")!.Get<SpriteRenderer>()!;
        var pictures = new List<SpriteRenderer>();
        figure.GetAllBelow(pictures);
        // Mirrors the arm: -24 on the left, 24 on the right, for both the press offset and the
        // hanging grab. The fallen grab, the smash and the dust share grabPlace instead, so that
        // they stay together.
        float aside = isRight ? Overhang : -Overhang;
        arm.Add(new CollisionContoller());
        var made = arm.Add(new BulletSentinelBossArm
        {
            Parameter = armNumbers with { PressOffset = new(aside, 8, 0) }, SEData = sounds, IsRight = isRight,
            Body = body("grab", new(aside, 0), 34), Pouring = pouring, Fallen = body("fallen grab", grabPlace(isRight), 40),
            Smash = kind.heavyBlow("smash", 46, 1) with { Shapes = [new(grabPlace(isRight), default, 46, true)], Attr = CollisionAttr.NoRot },
            BodyTransform = figure, LinkedSprites = pictures, GrabShadow = shadow, ParticleObject = [effect(arm, JudarlLooks.dust, grabPlace(isRight))],
        });
        // The shadow lies outside the body, so it is not among LinkedSprites and needs this link
        // to follow the arm's alpha. The link takes the finished arm and cannot stand in the
        // initializer.
        made.Light = new AlphaLinker(made, shadow);
        place(tower, arm, grab with { X = isRight ? grab.X : -grab.X });
        return made;
    }

    static EnemySentinelBossHead core(SceneObject tower)
    {
        var core = JudarlLooks.eye();
        var figure = core.Find("body")!;
        var pictures = new List<SpriteRenderer>();
        figure.GetAllBelow(pictures);
        // The tail's pieces are children of the eye beside its body, so the search below the body
        // misses them.
        foreach (var piece in JudarlLooks.tail(core)) piece.GetAllBelow(pictures);
        core.Add(new CollisionContoller());
        // With OffsetY 160 and a swing of 51.2, the goal of its hovering lies between 108.8 and
        // 211.2 in Y.
        var made = core.Add(new EnemySentinelBossHead
        {
            EnemyID = EnemyId.Judarl, Parameter = numbers, SEData = sounds, Body = eye, BodyTransform = figure, LinkedSprites = pictures, OffsetY = 160, Center = middle,
            TentacleL = new() { Tentacles = [.. JudarlLooks.tail(core)] }, Eyeball = figure.Find("Hang/Eyeball")!,
            Lighting = core.Find("Light")!.Get<Lamp>()!,
        });
        place(tower, core, shaft);
        // Its isUp reads this flag, so it has to stay off until the eye is sent up.
        core.Active = false;
        return made;
    }

    /// <summary>Upright like the tower, at a place on the ground that is named as if the tower stood in its own already.</summary>
    static void place(SceneObject tower, SceneObject part, Vector3 place)
    {
        // The arms and the eye were turned to the camera when they were made, as the tower was.
        // That turn is taken off, or it would count twice.
        part.LocalEuler = default;
        // Only X and Y count. The left arm at (-150, 200) comes to (-150, -70) from the stand at
        // (0, 270), which is also where the sleeping winch has it.
        StandingThings.beside(tower, part, place.X - stand.X, place.Y - stand.Y);
    }

    /// <summary>
    /// Callers give the place in the same plain X and Y as a collision shape; the view's tilt is
    /// taken out here. The default stays zero under any turn.
    /// </summary>
    static ParticleSystem effect(SceneObject on, ParticleSettings settings, Vector2 place = default) =>
        Enemy.effect(on, settings, Vector3.Transform(new(place, 0), Quaternion.Inverse(GameConstants.viewTilt)), SortingLayer.Effect);
}
