namespace app;

/// <summary>
/// The looks of Judarl, the winch tower: its frame with the head, its two cranes, the eye it had on its rope, and what changes as it wakes.
/// </summary>
public static class Judarl
{
    const int Strands = 8;

    static readonly Vector3 ring = new(0, 156, 0);

    /// <summary>Of the cranes only the joints change their pictures from phase to phase; the rest changes its colours: painted, rusty, night.</summary>
    static readonly (float Hue, float Saturation, float Brightness, Vector4 Color)[] tints =
        [(0, 1, 1, Vector4.One), (0.03f, 0.75f, 0.96f, new(1, 0.92f, 0.84f, 1)), (0.7f, 0.4f, 0.8f, new(0.8f, 0.8f, 1, 1))];

    static readonly Vector3[] glows = [new(0.16f, 0.12f, 0.06f), new(0.16f, 0.08f, 0.03f), new(0.15f, 0.02f, 0.14f)];

    /// <summary>The frame with its wheel. The head hangs in it, sorts with it, and has its own animator.</summary>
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
        wake(tower, 0);
        return tower;
    }

    /// <summary>It turns about its ring.</summary>
    public static SceneObject head(SceneObject tower) => tower.Find("body/Body/Top/Head")!;

    public static SceneObject arm(bool isRight)
    {
        var arm = upright(isRight ? "ArmR" : "ArmL", 92);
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
        new SceneObject("Light", eye) { LocalPosition = new(0, 40, -20) }.Add(new Lamp { Radius = 260, Color = glows[2] });
        return eye;
    }

    /// <summary>One of the two by which the eye hangs on the tower.</summary>
    public static SlackRope rope(SceneObject parent, bool isLeft) => new SceneObject("Rope", parent)
        .Add(new SlackRope { Sprite = Assets.Get(JudarlSprites.rope), Length = 330, Swing = isLeft ? -150 : 150, Order = 4 });

    /// <summary>Shows the tower and its head in a phase, 0 to 2.</summary>
    public static void wake(SceneObject tower, int phase)
    {
        tower.Find("body")!.Dress(Assets.Get(JudarlSprites.tower), JudarlSprites.towers[phase].Name);
        head(tower).Dress(Assets.Get(JudarlSprites.head), JudarlSprites.heads[phase].Name);
        tower.Find("Light")!.Get<Lamp>()!.Color = glows[phase];
    }

    /// <summary>Shows a crane in a phase.</summary>
    public static void tint(SceneObject arm, int phase)
    {
        var figure = arm.Find("body")!;
        var look = (arm.Name == "ArmR" ? JudarlSprites.rightArms : JudarlSprites.leftArms)[phase];
        figure.Dress(Assets.Get(new SheetId(look.Sheet)), look.Name);
        foreach (var part in figure.Children)
            if (part.Get<SpriteRenderer>() is { } picture) (picture.Hue, picture.Saturation, picture.Brightness, picture.Color) = tints[phase];
    }

    static SceneObject upright(string name, float shadow)
    {
        var thing = new SceneObject(name) { LocalEuler = new(GameConstants.viewTiltDegrees, 0, 0) };
        if (shadow > 0) StandingThings.shade(thing, shadow);
        return thing;
    }
}
