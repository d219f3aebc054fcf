namespace app;

/// <summary>The looks of Glinarz, the hill that got up: its body, its two hands, and what changes as it wakes further.</summary>
public static class Glinarz
{
    /// <summary>Its hands don't change their pictures from phase to phase, only their colours: turf, dry turf, dark stone.</summary>
    static readonly (float Hue, float Saturation, float Brightness, Vector4 Color)[] tints =
        [(0, 1, 1, Vector4.One), (-0.05f, 0.85f, 0.9f, new(0.92f, 0.73f, 0.58f, 1)), (0, 0.35f, 0.86f, new(0.70f, 0.63f, 0.88f, 1))];

    static readonly float[] glow = [0.06f, 0.16f, 0.34f];

    /// <summary>Where the two stones of an arm hang, seen from the hand and from each other. Up the picture is (0, 0.87, -0.5).</summary>
    public static Vector3[] armOffsets(bool isRight) => [up(isRight ? -6 : 6, 86), up(isRight ? -14 : 14, 34)];

    static Vector3 up(float x, float high) => new(x, 0.87f * high + 4, -0.5f * high);

    public static SceneObject body()
    {
        var hill = new SceneObject("Glinarz") { LocalEuler = new(GameConstants.viewTiltDegrees, 0, 0) };
        StandingThings.shade(hill, 250);
        var figure = new SceneObject("body", hill);
        figure.Add<SortingGroup>();
        var sheet = Assets.Get(BossSprites.hill);
        figure.Build(sheet, BossSprites.hillFigures[0].Name);
        hill.Add(new Animator { Clips = sheet.Clips, Figure = figure }).Play("Wait");
        new SceneObject("Lantern", hill) { LocalPosition = new(0, 54, -6) }.Add(new Lamp { Radius = 230, Flickers = true });
        wake(hill, 0);
        return hill;
    }

    public static SceneObject hand(bool isRight)
    {
        var hand = new SceneObject(isRight ? "HandR" : "HandL") { LocalEuler = new(GameConstants.viewTiltDegrees, 0, 0) };
        StandingThings.shade(hand, 84);
        hand.Add<SortingGroup>(); // it stands where its shadow lies, however high it is raised
        var figure = new SceneObject("body", hand);
        figure.Add<SpriteRenderer>();
        hand.Add(new Animator { Clips = Assets.Get(isRight ? BossSprites.rightHand : BossSprites.leftHand).Clips, Figure = figure }).Play("Wait");
        return hand;
    }

    /// <summary>Shows the body in a phase, 0 to 2.</summary>
    public static void wake(SceneObject hill, int phase)
    {
        hill.Find("body")!.Dress(Assets.Get(BossSprites.hill), BossSprites.hillFigures[phase].Name);
        hill.Find("Lantern")!.Get<Lamp>()!.Color = new Vector3(1, 0.66f, 0.3f) * glow[phase];
    }

    /// <summary>Shows a hand or a stone of an arm in a phase.</summary>
    public static void tint(SpriteRenderer part, int phase) => (part.Hue, part.Saturation, part.Brightness, part.Color) = tints[phase];
}
