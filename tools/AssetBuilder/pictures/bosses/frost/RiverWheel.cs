/*
 * Builds the pictures of one mill wheel at a given thaw step, either standing still or blurred by
 * speed. Draw stacks the parts from back to front on one Sketch: paddles, filling, spokes, rim,
 * whatever the step adds, and last the hub. The private helpers draw into that same Sketch, so a
 * transform or flatness that one leaves behind holds for the next; this is why they reset what
 * they change. Whirl doesn't draw the parts again, but averages the finished picture of Draw ring
 * by ring.
 */
using static Materials;

/// <summary>
/// A mill wheel that a river froze round, seen from the front and drawn on its hub, since the game spins it. It thaws in three steps; in the last
/// one, 3, it is a miller's wheel again.
/// </summary>
public sealed record RiverWheel(int Thaw)
{
    const int paddles = 10;

    public static readonly Ramp Ice = Ramp.Of("#8cc4ec", 1.1), Rime = Ramp.Of("#dcecfa", 0.75),
        Water = new("#0c2058", "#153c94", "#1f62c8", "#38a0f0", "#8ce8ff", "#f4ffff");
    static readonly Ramp frosted = Ramp.Of("#8890bc"), damp = Ramp.Of("#94685c"), wet = Ramp.Of("#74464c");

    readonly Ramp wood = Thaw switch { 0 => frosted, 1 => damp, 2 => wet, _ => Wood };

    /// <summary>So large is the picture of a wheel, from its middle.</summary>
    public static int Half(float radius) => (int)(radius * 1.4f) + 3;

    /// <summary>
    /// The garment number picks the piece of washing and also its place, 50 degrees further round
    /// for each number. At step 3 it changes nothing.
    /// </summary>
    public SKBitmap Draw(float r, int garment)
    {
        // Parts must stay within the 1.4 radii that Half allows: paddles reach 1.26 at most, tufts
        // of frost about 1.04 + 0.25 = 1.29. A radius of 38 gives 56, so a picture 112 wide.
        int half = Half(r);
        var s = new Sketch(half * 2, half * 2, originX: half, originY: half).Flat(0.25f);
        float reach = r * (Thaw switch { 0 => 1.08f, 2 => 1.26f, _ => 1.18f });
        for (int i = 0; i < paddles; i++)
        {
            // Each paddle is drawn as if it stood at the top and is then turned by 36 degrees more
            // than the last. Without the reset the turns would add up.
            s.ResetTransform().Turn(i * 360f / paddles, 0, 0);
            s.Layer().Facet(wood, 2, -5, -reach, 5, -reach, 4, -r * 0.7f, -4, -r * 0.7f).Facet(wood, 3, -5, -reach, 5, -reach, 5, -reach + 2, -5, -reach + 2)
                .Facet(wood, 1, 2, -reach + 2, 5, -reach, 4, -r * 0.7f, 2, -r * 0.7f);
            if (Thaw == 2) s.Layer(true).Strand(Water, 4.2f, 0.8f, 5, -reach + 3, 11, -reach + 5, 16, -reach + 13).Layer(true)
                .Ball(Rime, 6, -reach + 3, 3, 2.6f);
        }

        s.ResetTransform().Layer();
        Filling(s, r);
        // Garments are drawn for a radius of 38, where the rim begins 30.4 from the hub and they
        // end just short of it; r / 38 fits them to other wheels. While frozen in, they come
        // before spokes and rim, which therefore lie over them.
        if (Thaw < 2) Washing(s.Layer(true).Turn(garment * 50, 0, 0, r / 38, r / 38), garment);
        // The 18 degrees put each spoke midway between two paddles, which is also the middle of a
        // stave in Rim.
        for (int i = 0; i < 5; i++)
            s.ResetTransform().Turn(i * 72 + 18, 0, 0).Layer(Thaw == 0).Facet(wood, 2, -3, -r * 0.9f, 3, -r * 0.9f, 3, 0, -3, 0)
                .Facet(wood, 3, -3, -r * 0.9f, -1, -r * 0.9f, -1, 0, -3, 0);
        Rim(s.ResetTransform(), r);
        if (Thaw == 0) Frost(s, r);
        else if (Thaw == 1) Floes(s, r);
        else if (Thaw == 2) // it has come loose and flies along, held by a peg
            Washing(s.Layer().Turn(garment * 50, 0, 0, r / 38, r / 38).Move(0, -9).Turn(100, 0, -28), garment);
        // The hub comes last because it hides the place where the spokes meet.
        s.ResetTransform().Layer().Ball(wood, 0, 0, r * 0.24f, r * 0.24f).Layer().Ball(Thaw == 0 ? Ice : Steel, 0, 0, r * 0.13f, r * 0.13f);
        return s.Finish();
    }

    /// <summary>The same at full speed: the eye no longer sees spokes, but rings, each of the colour that its parts have together, and two glints.</summary>
    public SKBitmap Whirl(float r, int garment)
    {
        const int parts = 90;
        using var still = Draw(r, garment);
        var (pixels, half) = (still.Pixels, Half(r));
        var rings = new SKColor[half];
        for (int far = 0; far < half; far++)
        {
            var sum = Vector4.Zero;
            for (int i = 0; i < parts; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / parts);
                // As far stays below half, the row and column run from 1 to 2 * half - 1 and never
                // leave the picture.
                var c = pixels[(int)(half + sin * far) * half * 2 + (int)(half + cos * far)];
                sum += new Vector4(c.Red, c.Green, c.Blue, 255) * c.Alpha / 255;
            }
            // Colours were summed by their alpha, so clear pixels don't darken the mean. With 45
            // opaque samples of red 200 and 45 clear ones, the sum is 9000 and W is 11475, which
            // gives 200 again. The 1 prevents a division by zero on an empty ring.
            var mixed = sum / MathF.Max(sum.W, 1) * 255;
            float share = sum.W / parts / 255;
            // The covered share of a ring becomes one of three alphas: a ring half covered gets
            // 130, one under a quarter vanishes.
            rings[far] = new((byte)mixed.X, (byte)mixed.Y, (byte)mixed.Z, (byte)(share < 0.25f ? 0 : share < 0.65f ? 130 : 255));
        }
        // The outermost visible ring becomes the outline. At least one ring must be visible, since
        // FindLastIndex would otherwise give -1.
        rings[Array.FindLastIndex(rings, ring => ring.Alpha > 0)] = wood.Line.WithAlpha(190);
        return Glow.Paint(half * 2, half * 2, (x, y) =>
        {
            // The angle counts twice per round, hence two glints, and far / r bends them into
            // spirals, by 54 degrees at the rim. Adding 2 keeps the value positive, which the
            // remainder below needs.
            float far = MathF.Sqrt(x * x + y * y), turn = MathF.Atan2(y, x) / MathF.Tau * 2 + far / r * 0.3f + 2;
            // The corners of the square lie beyond the last ring and have no entry in rings.
            if (far >= half) return default;
            var c = rings[(int)far];
            int light = turn % 1 < 0.22f && far > r * 0.26f ? 18 : 0;
            return new((byte)Math.Min(255, c.Red + light), (byte)Math.Min(255, c.Green + light), (byte)Math.Min(255, c.Blue + light), c.Alpha);
        });
    }

    /// <summary>What is between the spokes: ice with the light in it, ice that breaks up, or a river in a hurry.</summary>
    void Filling(Sketch s, float r)
    {
        if (Thaw == 3) return;
        s.Ball(Thaw == 0 ? Ice : Water, 0, 0, r * 0.86f, r * 0.86f).Inside();
        if (Thaw == 0)
            s.Facet(Ice, 4, -r, r * 0.1f, r * 0.1f, -r, r * 0.3f, -r, -r, r * 0.3f).Facet(Ice, 4, -r, r * 0.5f, r * 0.5f, -r, r * 0.58f, -r, -r, r * 0.58f);
        else
            for (int i = 0; i < 3 + Thaw * 2; i++)
            {
                // Steps of 2.4 radians scatter the streaks, five at step 1 and seven at step 2,
                // over three distances of 0.3, 0.48 and 0.66 radii.
                float turn = i * 2.4f, far = r * (0.3f + i % 3 * 0.18f);
                var line = new float[10];
                for (int k = 0; k < 5; k++) (line[2 * k], line[2 * k + 1]) = (MathF.Cos(turn + k * 0.28f) * far, MathF.Sin(turn + k * 0.28f) * far);
                s.Lighten(Thaw).Strand(Water, 1.6f + Thaw * 0.3f, 0.4f, line).Lighten(0);
            }
    }

    /// <summary>The miller's washing went round with it, and froze with it.</summary>
    static void Washing(Sketch s, int garment)
    {
        // The remainder chooses the shape, but the colours below are chosen by the number itself:
        // 6 gives long johns in the colour of 3.
        switch (garment % 6)
        {
            case 0 or 3: // long johns
                var wool = garment == 0 ? Crimson : Ramp.Of("#e8b04c");
                s.Shape(wool, -9, -28, 9, -28, 12, -2, 4, -2, 0, -14, -4, -2, -12, -2).Stroke(-1, 0, -28, 0, -15).Stroke(1, -8, -25, 8, -25);
                break;
            case 1 or 4: // a shirt
                var cloth = garment == 1 ? Linen : Ramp.Of("#6cb48c");
                s.Shape(cloth, -8, -28, -3, -29, 0, -26, 3, -29, 8, -28, 18, -19, 13, -14, 8, -18, 8, -3, -8, -3, -8, -18, -13, -14, -18, -19)
                    .Stroke(-1, 0, -25, 0, -4);
                break;
            default: // a sock with stripes
                s.Shape(Linen, -5, -29, 5, -29, 5, -12, 14, -8, 13, -2, -3, -3, -5, -10).Inside();
                foreach (int y in new[] { -27, -21, -15, -9 }) s.Facet(Crimson, 2, -9, y, 16, y, 16, y + 3, -9, y + 3);
                break;
        }
        // Callers set turn and scale just before the call; they end here, so that they don't
        // distort the next part.
        s.ResetTransform();
    }

    /// <summary>A ring of staves.</summary>
    void Rim(Sketch s, float r)
    {
        for (int i = 0; i < paddles; i++)
        {
            // Starting half a stave early centres stave i on i * 36 degrees, so the joints fall
            // where the paddles are.
            float from = (i - 0.5f) * MathF.Tau / paddles, wide = MathF.Tau / paddles;
            var line = new List<float>();
            for (int k = 0; k <= 4; k++) Point(from + wide * k / 4, r);
            for (int k = 4; k >= 0; k--) Point(from + wide * k / 4, r * 0.8f);
            s.Layer(i > 0).Facet(wood, 2, [.. line]);
            // The list is used again for the lit outer edge. The stave above was passed as a
            // spread of its own, so clearing does it no harm.
            line.Clear();
            for (int k = 0; k <= 4; k++) Point(from + wide * k / 4, r);
            for (int k = 4; k >= 0; k--) Point(from + wide * k / 4, r * 0.94f);
            s.Inside().Facet(wood, 3, [.. line]);
            s.Stroke(-2, MathF.Cos(from) * r * 0.82f, MathF.Sin(from) * r * 0.82f, MathF.Cos(from) * r, MathF.Sin(from) * r);

            void Point(float angle, float far) { line.Add(MathF.Cos(angle) * far); line.Add(MathF.Sin(angle) * far); }
        }
    }

    /// <summary>All of it under one coat, so that the wheel is nearly a ball.</summary>
    static void Frost(Sketch s, float r)
    {
        s.Layer(true).Flat(0.45f);
        for (int i = 0; i < 23; i++)
        {
            // Since 5 and 23 share no divisor, the tufts fill all 23 places once, but neighbours
            // in drawing order are 78 degrees apart, which mixes sizes and overlaps.
            float angle = i * 5 * MathF.Tau / 23, far = r * (0.94f + i % 3 * 0.05f), size = r * (0.15f + i * 5 % 4 * 0.032f);
            s.Tuft(Rime, MathF.Cos(angle) * far, MathF.Sin(angle) * far, size, size, 5, 0.07f, i);
        }
        // Back to the flatness that Draw began with, for the hub still to come.
        s.Flat(0.25f);
    }

    /// <summary>What hasn't let go yet.</summary>
    static void Floes(Sketch s, float r)
    {
        foreach (var (turn, far, size) in new[] { (0.4f, 0.5f, 0.26f), (1.3f, 0.98f, 0.2f), (2.5f, 0.55f, 0.3f), (3.4f, 0.96f, 0.24f),
            (4.6f, 0.52f, 0.22f), (5.6f, 0.98f, 0.17f) })
        {
            // The turn is in radians, the other two are shares of the radius: floes near 0.5 swim
            // in the water, those near 0.97 cling to the rim.
            float x = MathF.Cos(turn) * r * far, y = MathF.Sin(turn) * r * far, k = r * size;
            s.ResetTransform().Turn(turn * 80, x, y).Layer()
                .Facet(Ice, 3, x - k, y - k * 0.3f, x - k * 0.2f, y - k, x + k, y - k * 0.5f, x + k * 0.8f, y + k * 0.6f, x - k * 0.4f, y + k)
                .Facet(Rime, 3, x - k, y - k * 0.3f, x - k * 0.2f, y - k, x + k, y - k * 0.5f, x, y - k * 0.1f);
        }
        s.ResetTransform();
    }
}
