using static Materials;

/// <summary>A heap of boulders around a crystal heart: ice or gem by its ramps.</summary>
public sealed record Golem(Ramp Rock, Ramp Heart, Ramp? Second = null)
{
    const int width = 224, height = 150, feetX = 112, feetY = 134;

    SKBitmap Draw(GolemPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY).Flat(0.15f);
        Sketch Whole() => s.Still().Move(p.X, -p.Air).Turn(0, 0, 0, 1 + p.Squash * 0.08f, 1 - p.Squash * 0.12f);
        Sketch Upper() => Whole().Turn(p.Lean, 0, -20);
        void Boulder(float x, float y, float rx, float ry, float turn = 0) => s.Layer().Turn(turn, x, y)
            .Shape(Rock, x - rx, y - ry * 0.3f, x - rx * 0.55f, y - ry, x + rx * 0.5f, y - ry * 0.95f, x + rx, y - ry * 0.2f, x + rx * 0.8f, y + ry * 0.7f,
            x + rx * 0.1f, y + ry, x - rx * 0.75f, y + ry * 0.75f)
            .Inside().Lift(1).Shape(Rock, x - rx * 0.8f, y - ry * 0.4f, x - rx * 0.45f, y - ry * 0.9f, x + rx * 0.35f, y - ry * 0.8f, x + rx * 0.1f,
            y - ry * 0.1f, x - rx * 0.5f, y + ry * 0.1f).Lift(0).Turn(-turn, x, y);

        Upper().Turn(p.Far, 26, -50); Boulder(29, -48, 10, 10); Boulder(35, -29, 12, 13, 8);
        Upper();
        s.Layer().Blade(Heart, -14, -62, -30, -88, 5).Layer().Blade(Second ?? Heart, 2, -66, 0, -94, 5.5f).Layer().Blade(Heart, 16, -62, 32, -84, 4.5f);
        Whole().Turn(-p.Step, 13, -20); Boulder(13, -13, 11, 14);
        Whole().Turn(p.Step, -12, -20); Boulder(-12, -12, 12, 14, -6);
        Upper(); Boulder(1, -46, 29, 25);
        s.Layer(true).Shape(p.Lit ? Effects.Holy : Heart, 4, -50, 11, -46, 12, -38, 5, -32, -1, -39, -2, -46).Stamp(Heart, 2, -46, ".44\n444\n44.");
        Upper().Turn(-p.Lean * 0.5f, 9, -60); Boulder(9, -66, 14, 12, 4);
        s.Stamp(Heart, 6, -68, p.Lit ? "##.......##.\n####...####.\n#4444#4444#.\n.##44#.44##." : "#######.#####\n#444##..#44##\n.#44#....#4#.");
        Upper().Turn(p.Near, -26, -58); Boulder(-32, -42, 9, 10, 10); Boulder(-36, -22, 14, 14, -8); Boulder(-26, -58, 14, 12, -12);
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
            .Add("AttackStart", false, (new(-6, 30, -20, 0.5f), 10), (raised with { Near = 80 }, 10), (raised, 18), (raised with { Lean = -17 }, 8));
        if (ice) // runs head down until something stops it
            book.Add("Attack", false, [.. Enumerable.Range(0, 10).Select(i =>
                (new GolemPose(30 + i % 2 * 3, 70 + i % 2 * 12, 60 - i % 2 * 12, 0.2f, 4, i % 2 * 2, i % 2 == 0 ? 24 : -24, true), 6))])
                .Add("Fall", false, (new(-30, 60, -70, -0.3f, -6, 4, -20), 8), (new(-40, 70, -80, 1.4f, -8, 0, -40), 8),
                (new(-38, 66, -76, 1.8f, -8, 0, -40), 70), (new(-16, 30, -30, 1, -4, 0, -16), 16), (new(0), 10));
        else // one fist after the other, each on frame 31
            book.Add("Attack", false, (raised with { Step = -14 }, 12), (raised with { Lean = -18, Air = 4 }, 16), (slam, 6),
                (slam with { Squash = 1.5f, Lean = 35 }, 10))
                .Add("AttackB", false, (new(-8, -10, -120, -0.2f, 0, 2, -16, true), 12), (new(-14, 0, -150, -0.4f, -2, 4, -18, true), 16),
                (new(24, 10, -52, 1.3f, 7, 0, 22, true), 6), (new(26, 12, -46, 1.6f, 7, 0, 22, true), 20), (new(6), 10));
    }
}
