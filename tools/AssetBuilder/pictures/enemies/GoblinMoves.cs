/// <summary>
/// What all goblins share: a beat of waiting, steps, pain, and the shape of a blow. Each kind brings its own poses. The strike is drawn on the frame
/// on which the game strikes; what comes before it is long enough to be read.
/// </summary>
public static class GoblinMoves
{
    /// <summary>Steps of so long a stride, so high a foot and such a bounce; whoever sways rolls from side to side.</summary>
    public static (GoblinPose, int)[] Walk(GoblinPose at, float stride, float lift, float bounce, int each = 3,
        float sway = 0) => [.. Enumerable.Range(0, 8).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
        float R(float v) => MathF.Round(v, 1);
        return (at with
        {
            Step = R(stride * sin), Near = R(MathF.Max(0, lift * cos)), Far = R(MathF.Max(0, -lift * cos)), Air = R(at.Air + bounce * cos * cos),
            Lean = R(at.Lean + sway * sin), Head = R(at.Head - sway * 0.6f * sin), Twist = R(at.Twist - stride * 0.14f * sin),
            HandY = R(at.HandY + MathF.Abs(sin)), FarX = at.Both == 0 ? R(at.FarX + stride * 0.3f * sin) : at.FarX, Swing = R(at.Swing + 2 * cos),
        }, each);
    })];

    /// <summary>Gathers until two frames before the strike, cuts through, stays there, and comes back.</summary>
    public static (GoblinPose, int)[] Blow(int frame, GoblinPose stand, GoblinPose gather, GoblinPose high, GoblinPose between, GoblinPose struck,
        GoblinPose through) =>
    [
        (Half(stand, gather), 4), (gather, 8), (high, frame - 20), (high with { Lean = high.Lean - 3, HandY = high.HandY - 1, Swing = high.Swing - 2 }, 6),
        (between, 2), (struck, 4), (through, 12), .. Settle(through, stand),
    ];

    /// <summary>What comes after a strike: the weapon goes on through, as long as it is heavy, and comes back.</summary>
    public static (GoblinPose, int)[] Follow(GoblinPose struck, GoblinPose through, GoblinPose stand, int held = 8) =>
        [(struck, 4), (through, held), .. Settle(struck, stand, held + 2)];

    /// <summary>Draws the weapon back past the feet, then up in one go: it never rests before the face.</summary>
    public static (GoblinPose, int)[] Settle(GoblinPose through, GoblinPose stand, int frames = 14)
    {
        var half = Half(through, stand);
        return [(half with { Weapon = through.Weapon - 6, HandY = MathF.Max(through.HandY, stand.HandY) + 1, Both = through.Both }, frames - 5),
            (half with { Both = 0 }, 2), (stand, 3)];
    }

    /// <summary>Pain throws the body back, then it swings forward; a dying goblin flies off, unless it has an end of its own.</summary>
    public static FlipBook<GoblinPose> Hurt(this FlipBook<GoblinPose> book, GoblinPose stand, params (GoblinPose, int)[] end)
    {
        GoblinPose hit = new(-24, -16, -3, -10, -4, -80, 9, -8, 60, -6, stand.Near, stand.Far, 1, -3, stand.Air, -8, Mood: Mood.Hurt),
            flung = new(-50, -20, -3, -9, -13, -140, 10, -13, 60, 10, 5, 7, 1, -3, 3, 5, Mood: Mood.Hurt);
        return book.Add("Damage", false, (hit, 5), (hit with { Lean = -32, Head = -22, HandY = -8, FarY = -11, Far = 3, X = -5, Swing = 2 }, 11),
            (hit with { Lean = 12, Head = 8, HandX = -4, HandY = 6, Weapon = -20, FarX = 3, FarY = 6, Crouch = 2.5f, X = -2, Swing = 6 }, 6),
            (stand with { Mood = Mood.Hurt }, 4))
            .Add("Die", false, end.Length > 0 ? [(hit, 10), .. end] : [(hit, 6), (flung, 26)]);
    }

    /// <summary>Half way from one pose to another.</summary>
    public static GoblinPose Half(GoblinPose a, GoblinPose b)
    {
        static float M(float p, float q) => MathF.Round((p + q) / 2, 1);
        return b with
        {
            Lean = M(a.Lean, b.Lean),
            Head = M(a.Head, b.Head),
            Twist = M(a.Twist, b.Twist),
            HandX = M(a.HandX, b.HandX),
            HandY = M(a.HandY, b.HandY),
            Weapon = M(a.Weapon, b.Weapon),
            FarX = M(a.FarX, b.FarX),
            FarY = M(a.FarY, b.FarY),
            Second = M(a.Second, b.Second),
            Step = M(a.Step, b.Step),
            Crouch = M(a.Crouch, b.Crouch),
            X = M(a.X, b.X),
            Air = M(a.Air, b.Air),
            Swing = M(a.Swing, b.Swing),
            Glow = M(a.Glow, b.Glow),
            Mood = Mood.Calm,
            Thrown = false
        };
    }
}
