using static Materials;

/// <summary>
/// How a golem stands. Lean, NearArm, FarArm and Step turn its body, its arms and its legs, in clockwise degrees; the near arm is the one before the
/// body. Squash flattens it, X shifts it to the right, Air lifts it off the ground. Lit: its heart glows.
/// </summary>
public readonly record struct GolemPose(float Lean = 0, float NearArm = 0, float FarArm = 0, float Squash = 0, float X = 0, float Air = 0, float Step = 0,
    bool Lit = false);

/// <summary>A heap of boulders around a crystal heart: the ice golem, or with a second colour of crystals the gem golem. It looks to the right.</summary>
public sealed record Golem(Ramp Rock, Ramp Heart, Ramp? Second = null)
{
    const int width = 224, height = 150, feetX = 112, feetY = 134;

    SKBitmap Draw(GolemPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY).Flat(0.15f);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(0, 0, 0, 1 + p.Squash * 0.08f, 1 - p.Squash * 0.12f);
        Sketch Upper() => Whole().Turn(p.Lean, 0, -20);
        // A stone with four flat sides, from the one that faces the light to the one that looks away from it.
        void Boulder(float x, float y, float rx, float ry, float turn = 0) => s.Layer().Turn(turn, x, y)
            .Shape(Rock, x - rx, y - ry * 0.3f, x - rx * 0.55f, y - ry, x + rx * 0.5f, y - ry * 0.95f, x + rx, y - ry * 0.2f, x + rx * 0.8f, y + ry * 0.7f,
            x + rx * 0.1f, y + ry, x - rx * 0.75f, y + ry * 0.75f).Inside()
            .Facet(Rock, 2, x - rx, y - ry * 0.3f, x - rx * 0.2f, y + ry * 0.1f, x + rx * 0.1f, y + ry, x - rx * 0.75f, y + ry * 0.75f)
            .Facet(Rock, 3, x - rx, y - ry * 0.3f, x - rx * 0.55f, y - ry, x + rx * 0.5f, y - ry * 0.95f, x + rx * 0.35f, y - ry * 0.3f, x - rx * 0.2f, y + ry * 0.1f)
            .Facet(Rock, 4, x - rx * 0.8f, y - ry * 0.42f, x - rx * 0.5f, y - ry * 0.88f, x + rx * 0.05f, y - ry * 0.85f, x - rx * 0.35f, y - ry * 0.4f)
            .Facet(Rock, 1, x + rx, y - ry * 0.2f, x + rx * 0.8f, y + ry * 0.7f, x + rx * 0.1f, y + ry, x + rx * 0.42f, y + ry * 0.25f).Turn(-turn, x, y);

        // From back to front: the far arm, the crystals on its back, the legs, the body with its heart, the head, the near arm.
        Upper().Turn(p.FarArm, 26, -50); Boulder(29, -48, 10, 10); Boulder(35, -29, 12, 13, 8);
        Upper();
        if (Second is { } second) // a whole mountain ridge on his back
            foreach (var (x, y, tx, ty, r, other) in new[] { (-22f, -56f, -54f, -72f, 6f, false), (4f, -64f, 2f, -86f, 5f, false),
                (-16f, -60f, -42f, -96f, 8f, true), (-5f, -62f, -16f, -108f, 8.5f, false) })
                s.Layer().Blade(other ? second : Heart, x, y, tx, ty, r);
        else s.Layer().Blade(Heart, -12, -62, -22, -82, 4.5f).Layer().Blade(Heart, 14, -62, 24, -80, 4);
        Whole().Turn(-p.Step, 13, -20); Boulder(13, -13, 11, 14);
        Whole().Turn(p.Step, -12, -20); Boulder(-12, -12, 12, 14, -6);
        Upper(); Boulder(1, -46, 29, 25);
        s.Layer(true).Shape(p.Lit ? Effects.Holy : Heart, 4, -50, 11, -46, 12, -38, 5, -32, -1, -39, -2, -46).Stamp(Heart, 2, -46, ".44\n444\n44.");
        Upper().Turn(-p.Lean * 0.5f, 9, -60); Boulder(9, -66, 14, 12, 4);
        s.Stamp(Heart, 6, -68, p.Lit ? "##.......##.\n####...####.\n#4444#4444#.\n.##44#.44##." : "#######.#####\n#444##..#44##\n.#44#....#4#.");
        if (Second is null) // tusks and a beard of ice
        {
            foreach (var (x, tx, ty, r) in new[] { (2f, 1f, -47f, 2.6f), (8f, 8f, -42f, 3f), (14f, 15f, -46f, 2.6f) }) s.Layer()
                .Blade(Heart, x, -58, tx, ty, r, 4);
            s.Layer().Strand(Linen, 4, 0.6f, 18, -60, 30, -58, 38, -66, 38, -76).Layer().Strand(Linen, 4, 0.6f, -2, -60, -11, -55, -16, -62, -15, -72);
        }
        Upper().Turn(p.NearArm, -26, -58); Boulder(-32, -42, 9, 10, 10); Boulder(-36, -22, 14, 14, -8); Boulder(-26, -58, 14, 12, -12);
        if (Second != null) s.Layer().Blade(Second, -39, -12, -50, 6, 5).Layer().Blade(Heart, -32, -12, -34, 9, 5); // a fist of crystal
        else Upper().Layer().Tuft(Ramp.Of("#d4e0f4"), -27, -68, 13, 5, 7); // snow
        return s.Finish();
    }

    public void AddTo(SheetMaker sheet, bool ice)
    {
        GolemPose raised = new(-14, 118, -70, -0.4f, -2, 0, 12, true), slam = new(32, -62, -50, 1.2f, 8, 0, 20, true);
        var book = new FlipBook<GolemPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, (new(0), 20), (new(1, 2, -2, 0.25f), 14), (new(2, 4, -4, 0.5f), 20), (new(1, 2, -2, 0.25f), 14))
            .Add("Run", true, [.. Enumerable.Range(0, 6).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                return (new GolemPose(6 + MathF.Round(4 * sin), MathF.Round(16 * sin), MathF.Round(14 * sin), Air: MathF.Round(2 * cos * cos, 1),
                    Step: MathF.Round(18 * sin)), 8);
            })])
            .Add("Damage", false, (new(-14, 30, -30, X: -3, Step: -6), 8), (new(-18, 40, -40, 0.3f, -4, Step: -8), 14), (new(-6), 8))
            .Add("Die", false, (new(-14, 30, -30, X: -3), 10), (new(8, -10, 10, 2.2f, 2, Step: 24), 14), (new(14, -16, 20, 3.4f, 3, Step: 34), 60))
            .Add("AttackStart", false, (new(-6, 30, -20, 0.5f), 10), (raised with { NearArm = 80 }, 10), (raised, 18), (raised with { Lean = -17 }, 8));
        if (ice) // runs head down until something stops it
            book.Add("Attack", false, [.. Enumerable.Range(0, 12).Select(i =>
            {
                // Each foot comes down, takes the weight and pushes off.
                var (sin, cos) = MathF.SinCos((i % 4 + 0.5f) * MathF.Tau / 4);
                return (new GolemPose(32 + MathF.Round(3 * sin), 74 + MathF.Round(12 * cos), 56 - MathF.Round(14 * cos), i % 2 * 0.5f, 4, (1 - i % 2) * 5,
                    MathF.Round(40 * cos), true), 5);
            })])
                .Add("Fall", false, (new(-30, 60, -70, -0.3f, -6, 4, -20), 8), (new(-40, 70, -80, 1.4f, -8, 0, -40), 8),
                    (new(-38, 66, -76, 1.8f, -8, 0, -40), 70), (new(-16, 30, -30, 1, -4, 0, -16), 16), (new(0), 10));
        else // one fist after the other, each on frame 31
            book.Add("Attack", false, (raised with { Step = -14 }, 12), (raised with { Lean = -18, Air = 4 }, 13),
                (raised with { Lean = -22, NearArm = 130, Air = 7 }, 6), (slam, 5),
                (slam with { Squash = 1.5f, Lean = 35 }, 8))
                .Add("AttackB", false, (new(-8, -10, -120, -0.2f, 0, 2, -16, true), 12), (new(-14, 0, -150, -0.4f, -2, 4, -18, true), 13),
                    (new(-18, 0, -160, -0.6f, -3, 7, -18, true), 6), (new(24, 10, -52, 1.3f, 7, 0, 22, true), 6),
                    (new(26, 12, -46, 1.6f, 7, 0, 22, true), 17), (new(6), 10));
    }
}
