namespace app;

/// <summary>
/// The looks of Judarl, the winch tower: its frame with the head, its two cranes, the eye it had on its rope, and what changes as it wakes.
/// </summary>
public static class JudarlLooks
{
    const int Strands = 8;

    static readonly Vector3 ring = new(0, 156, 0);

    /// <summary>Of the cranes only the joints change their pictures from phase to phase; the rest changes its colours: painted, rusty, night.</summary>
    static readonly (float Hue, float Saturation, float Brightness, Vector4 Color)[] tints =
        [(0, 1, 1, Vector4.One), (0.03f, 0.75f, 0.96f, new(1, 0.92f, 0.84f, 1)), (0.7f, 0.4f, 0.8f, new(0.8f, 0.8f, 1, 1))];

    /// <summary>What the eye sheds on the ground.</summary>
    public static readonly Vector3 eyeGlow = new(0.15f, 0.02f, 0.14f);

    static readonly Vector3[] glows = [new(0.16f, 0.12f, 0.06f), new(0.16f, 0.08f, 0.03f), eyeGlow];

    /// <summary>The lamp sheds what it was painted with; a grab comes down.</summary>
    public static readonly ParticleSettings shed = PooledTemplates.once(JudarlSprites.shed) with { Size = 1.5f },
        dust = PooledTemplates.once(JudarlSprites.smash);

    /// <summary>The frame with its wheel. The head hangs in it, sorts with it, and has its own animator. Something gleams in the shaft below.</summary>
    public static SceneObject tower()
    {
        var tower = upright("Judarl", 0);
        var figure = new SceneObject("body", tower);
        figure.Add<SortingGroup>();
        figure.Build(Assets.Get(JudarlSprites.tower), JudarlSprites.towers[0].Name);
        tower.Add(new Animator { Clips = Assets.Get(JudarlSprites.tower).Clips, Figure = figure }).Play("Wait");
        var head = new SceneObject("Head", figure.Find("Body/Top")) { LocalPosition = ring };
        head.Build(Assets.Get(JudarlSprites.head), JudarlSprites.heads[0].Name);
        head.Add(new Animator { Clips = Assets.Get(JudarlSprites.head).Clips }).Play("Wait");
        new SceneObject("Light", tower) { LocalPosition = new(0, 80, -30) }.Add(new Lamp { Radius = 300, Flickers = true });
        var glint = StandingThings.stand("Glint", null, 0);
        glint.Get<SpriteRenderer>()!.Layer = SortingLayer.Shadow;
        StandingThings.beside(tower, glint, 0, -14);
        return tower;
    }

    /// <summary>Begins in the mouth of the lamp, before the rest of it.</summary>
    public static SpriteRenderer beam(SceneObject tower)
    {
        var beam = new SceneObject("Lazer", tower) { LocalPosition = new(0, 46, 0), Active = false };
        beam.Add(new Animator { Clips = Assets.Get(new SheetId(JudarlSprites.headBeam.Sheet)).Clips }).Play(JudarlSprites.headBeam.Name);
        return beam.Add(new SpriteRenderer { Tiles = true, Layer = SortingLayer.Effect });
    }

    /// <summary>It turns about its ring.</summary>
    public static SceneObject head(SceneObject tower) => tower.Find("body/Body/Top/Head")!;

    public static SceneObject arm(bool isRight)
    {
        var arm = upright(isRight ? "ArmR" : "ArmL", 92);
        arm.Find("shadow")!.LocalPosition = new(isRight ? 12 : -12, 0, 0); // its grab hangs a little further out
        arm.Add<SortingGroup>();
        var figure = new SceneObject("body", arm);
        var looks = isRight ? JudarlSprites.rightArms : JudarlSprites.leftArms;
        var sheet = Assets.Get(new SheetId(looks[0].Sheet));
        figure.Build(sheet, looks[0].Name);
        arm.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Wait");
        return arm;
    }

    /// <summary>The second form. "Eyeball" and the pieces "Tail0" to "Tail7" are placed by the game.</summary>
    public static SceneObject eye()
    {
        var eye = upright("HeadCore", 120);
        eye.Add<SortingGroup>().Order = 5; // it hangs above everybody
        // As far back as the eyeball, which the game places on the height of the ground.
        var figure = new SceneObject("body", eye) { LocalPosition = new(0, 0, 24) };
        for (int i = Strands - 1; i >= 0; i--) new SceneObject("Tail" + i, eye)
            .Add(new SpriteRenderer { Sprite = Assets.Get(JudarlSprites.tail[i]), Order = 1 });
        figure.Build(Assets.Get(JudarlSprites.eye), "eye");
        eye.Add(new Animator { Clips = Assets.Get(JudarlSprites.eye).Clips, Figure = figure }).Play("Setup");
        new SceneObject("Light", eye) { LocalPosition = new(0, 40, -20) }.Add(new Lamp { Radius = 260 });
        return eye;
    }

    public static IEnumerable<SceneObject> tail(SceneObject eye) => Enumerable.Range(0, Strands).Select(i => eye.Find("Tail" + i)!);

    /// <summary>One of the two by which the eye hangs on the tower.</summary>
    public static SlackRope rope(SceneObject tower, bool isLeft) => new SceneObject("Rope", tower) { Active = false }
        .Add(new SlackRope { Sprite = Assets.Get(JudarlSprites.rope), Length = 330, Swing = isLeft ? -75 : 75, Order = 4 });

    public static Vector3 ropeEnd(Vector3 tower, int rope) => tower + new Vector3(rope * 52 - 26, 0.866f * 128, -64);
    public static Vector3 eyeEnd(Vector3 eye, int rope, float size) => eye + new Vector3(rope * 8 - 4, 0.866f * 96, -48) * size;

    /// <summary>Shows the tower and its head in a phase, 0 to 2.</summary>
    public static void showPhase(SceneObject tower, int phase)
    {
        tower.Find("body")!.Dress(Assets.Get(JudarlSprites.tower), JudarlSprites.towers[phase].Name);
        head(tower).Dress(Assets.Get(JudarlSprites.head), JudarlSprites.heads[phase].Name);
        tower.Find("Glint")!.Get<SpriteRenderer>()!.Sprite = phase > 0 ? Assets.Get(JudarlSprites.glints[phase - 1]) : null;
    }

    /// <summary>Nothing looks up from there any more.</summary>
    public static void closeShaft(SceneObject tower) => tower.Find("Glint")!.Active = false;

    public static void setGlow(Lamp light, int phase, float level) => light.Color = glows[Math.Min(phase, 2)] * level;

    /// <summary>Shows a crane in a phase.</summary>
    public static void showPhase(BulletSentinelBossArm arm, int phase)
    {
        dress(arm.Object, arm.IsRight, phase);
        var (hue, saturation, brightness, color) = tints[phase];
        foreach (var part in arm.LinkedSprites) (part.Hue, part.Saturation, part.Brightness) = (hue, saturation, brightness);
        arm.originalColor = color;
        arm.restoreColor();
    }

    static void dress(SceneObject arm, bool isRight, int phase)
    {
        var look = (isRight ? JudarlSprites.rightArms : JudarlSprites.leftArms)[phase];
        arm.Find("body")!.Dress(Assets.Get(new SheetId(look.Sheet)), look.Name);
    }

    /// <summary>A winch that anybody could turn, with three lamps for whoever comes.</summary>
    public static SceneObject asleep()
    {
        var tower = JudarlLooks.tower();
        tower.Get<Animator>()!.Play("Sleep");
        head(tower).Active = false;
        for (int side = -1; side <= 1; side++)
        {
            if (side != 0)
            {
                var arm = JudarlLooks.arm(side > 0);
                arm.LocalEuler = default;
                arm.Get<Animator>()!.Play("Sleep");
                StandingThings.beside(tower, arm, side * 150, -70);
                letThrough(arm, side);
            }
            StandingThings.beside(tower, new SceneObject("Lamp").Add(new Lamp { Radius = 170, Color = new(0.13f, 0.095f, 0.045f), Flickers = true }).Object,
                side * 150, -80);
        }
        tower.Find("Light")!.Active = false;
        return tower;
    }

    /// <summary>Whoever walks behind its grab can be seen, once it has come to light.</summary>
    static void letThrough(SceneObject arm, int side)
    {
        var pictures = new List<SpriteRenderer>();
        arm.Find("body")!.GetAllBelow(pictures, true);
        arm.Sequence().Wait(EnemySentinelBoss.PaintFrames).Call(() => arm.Add(new SpriteTransparency
        {
            Pictures = [.. pictures], Across = side > 0 ? (4, 86) : (-86, -4), Behind = (0, 60),
        }));
    }

    static SceneObject upright(string name, float shadow)
    {
        var thing = new SceneObject(name) { LocalEuler = GameConstants.facingCamera };
        if (shadow > 0) StandingThings.addShadow(thing, shadow);
        return thing;
    }
}
