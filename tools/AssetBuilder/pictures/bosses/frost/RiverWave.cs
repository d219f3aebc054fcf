/// <summary>
/// What the river was doing when it froze: a crest over each wheel, and over the first one a great wave with a face in it. Everything is drawn from the
/// wheel's hub, looking to the right, and stays upright while the wheel turns.
/// </summary>
public sealed record RiverWave(int Thaw)
{
    public const int X = 130, Y = 160;

    static readonly Ramp ice = RiverWheel.Ice, rime = RiverWheel.Rime, water = RiverWheel.Water, melting = Ramp.Of("#5498e0", 1.1),
        skin = Ramp.Of("#fae8e0", 0.8), deep = Ramp.Of("#24347c", 0.7);

    /// <summary>The wave's back and its hollow, point by point from the foot to the tip.</summary>
    static readonly Vector2[] back = [new(-34, 44), new(-76, 4), new(-88, -48), new(-66, -102), new(-16, -134), new(36, -130), new(70, -102), new(78, -70)],
        hollow = [new(20, 40), new(-6, 14), new(-26, -22), new(-24, -56), new(2, -82), new(32, -90), new(56, -86), new(76, -68)];

    readonly Ramp wave = Thaw switch { 0 => ice, 1 => melting, _ => water };

    static Sketch Begin() => new Sketch(260, 250, originX: X, originY: Y).Flat(0.1f);

    /// <summary>The river rears up over a wheel and leans forward. Its lip is icicles, then foam, then claws.</summary>
    public SKBitmap Crest(float size)
    {
        var s = Begin().Turn(0, 0, 0, size, size);
        s.Layer().Blob(wave, Band(0, 1)).Inside();
        foreach (var (from, to, lift) in new[] { (0.14f, 0.26f, 1), (0.36f, 0.54f, -1), (0.62f, 0.68f, 1), (0.78f, 0.95f, -1) })
            s.Lighten(lift).Blob(wave, Band(from, to)).Lighten(0);
        int claws = size > 0.8f ? 9 : 6;
        for (int i = 0; i < claws; i++)
        {
            float t = 2.2f + i * 4.8f / (claws - 1), r = (10 - MathF.Abs(i - claws * 0.6f)) * (size > 0.8f ? 1 : 1.2f);
            var at = Along(hollow, t);
            if (Thaw == 0) s.Layer().Strand(ice, r * 0.5f, 0.5f, at.X, at.Y, at.X + 1, at.Y + r * 1.6f, at.X, at.Y + r * (2 + i % 2 * 0.9f))
                .Stroke(2, at.X - 1, at.Y, at.X - 1, at.Y + r * 2);
            else if (t > 2.8f)
            {
                float reach = 9 + Thaw * 4 + i % 2 * 3;
                s.Layer().Strand(rime, r * 0.45f, 0.7f, at.X, at.Y, at.X + reach * 0.8f, at.Y + reach * 0.25f, at.X + reach, at.Y + reach)
                    .Layer().Strand(rime, r * 0.35f, 0.7f, at.X - 2, at.Y, at.X + reach * 0.2f, at.Y + reach * 0.6f, at.X + reach * 0.2f, at.Y + reach * 1.3f);
            }
        }
        s.Layer(true);
        for (int i = 0; i < claws * 3; i++)
        {
            float t = 1.7f + i * 5.3f / (claws * 3 - 1), r = 4.5f + i * 7 % 5 * 1.3f + Thaw;
            var at = Along(hollow, t) + new Vector2(i * 5 % 3 - 1, i * 3 % 4 - 3);
            s.Tuft(rime, at.X, at.Y, r, r * 0.85f, 6, 0.12f, i);
        }
        // spray over the tip
        if (Thaw == 2)
            foreach (var (x, y, r) in new[] { (88f, -92f, 4f), (96f, -76f, 2.5f), (62f, -122f, 3.5f), (78f, -116f, 2.5f), (20f, -143f, 3f) })
                s.Layer().Ball(rime, x, y, r, r);
        return s.Finish();
    }

    static float[] Band(float from, float to)
    {
        var line = new List<float>();
        for (float t = 0; t <= 7; t += 0.5f) Add(t, from);
        for (float t = 7; t >= 0; t -= 0.5f) Add(t, to);
        return [.. line];
        void Add(float t, float share) { var p = Vector2.Lerp(Along(back, t), Along(hollow, t), share); line.Add(p.X); line.Add(p.Y); }
    }

    static Vector2 Along(Vector2[] line, float t)
    {
        int i = Math.Clamp((int)t, 0, line.Length - 2);
        Vector2 a = line[Math.Max(0, i - 1)], b = line[i], c = line[i + 1], d = line[Math.Min(line.Length - 1, i + 2)];
        float u = t - i;
        return 0.5f * (2 * b + (c - a) * u + (2 * a - 5 * b + 4 * c - d) * u * u + (3 * b - a - 3 * c + d) * u * u * u);
    }

    /// <summary>A mask of ice. First she sleeps with her eyes open, then she weeps, then she calls.</summary>
    public SKBitmap Face()
    {
        var s = Begin().Turn(0, 0, 0, 1.08f, 1.08f);
        s.Layer().Ball(deep, 2, 2, 34, 34);
        s.Layer().Blob(skin, -26, -8, -20, -26, 2, -32, 24, -27, 31, -8, 29, 10, 18, 25, 4, 30, -12, 25, -24, 11);
        s.Inside().Lighten(-1).Blob(skin, 16, 26, 30, 12, 34, -8, 36, 20, 20, 36, -10, 34, -4, 28).Lighten(0);
        // two locks that part over the forehead
        s.Layer().Strand(wave, 9, 1.5f, 6, -32, -14, -28, -27, -14, -31, 4, -25, 17).Stroke(1, 0, -35, -18, -30, -30, -12)
            .Layer().Strand(wave, 9, 1.5f, 4, -32, 22, -28, 34, -14, 37, 4, 31, 17).Stroke(1, 10, -35, 28, -28, 38, -10);
        for (int i = 0; i < 5; i++) s.Layer(true).Tuft(rime, -12 + i * 8, -33 - (2 - Math.Abs(i - 2)) * 2, 6.5f, 5, 6, 0.12f, i);
        foreach (int side in new[] { -1, 1 })
        {
            float x = 4 + side * 12.5f, high = Thaw == 0 ? 6 : 9;
            s.Layer(true).Ball(deep, x, -1, 8, high).Layer(true).Ball(Effects.Frost, x, 0, 5.6f, high - 2.4f).Inside()
                .Patch(Effects.Frost, 4, x - 3, -3, x + 1, -5, x + 3, -2, x, 1);
            if (Thaw == 0) s.Layer(true).Lighten(-1).Facet(skin, 2, x - 9, -9, x + 9, -9, x + 9, -2, x - 9, -2).Lighten(0)
                .Facet(deep, 1, x - 8, -2, x + 8, -2, x + 8, 0, x - 8, 0);
            float tilt = Thaw switch { 0 => 0, 1 => -3.5f, _ => 4 } * side;
            s.Layer(true).Limb(deep, x - 7, -14 - tilt, 1.8f, x + 7, -14 + tilt, 1.8f);
        }
        if (Thaw == 0) s.Layer(true).Ball(deep, 4, 16, 3.4f, 1.4f);
        else if (Thaw == 1) s.Layer(true).Strand(deep, 1.4f, 1.4f, -1, 19, 4, 16, 9, 19);
        else s.Layer(true).Ball(deep, 4, 18, 7, 6.5f).Inside().Patch(Effects.Frost, 2, -1, 22, 4, 19, 9, 22, 4, 26);
        if (Thaw > 0)
            foreach (int side in new[] { -1, 1 })
                s.Layer(true).Strand(Effects.Frost, 1.8f + Thaw * 0.6f, 2 + Thaw, 4 + side * 13, 8, 4 + side * 17, 17, 4 + side * 15, 26 + Thaw * 4);
        return s.Finish();
    }

    /// <summary>Shut eyes, in place of open ones.</summary>
    public SKBitmap Lids()
    {
        var s = Begin().Turn(0, 0, 0, 1.08f, 1.08f);
        foreach (int side in new[] { -1, 1 })
        {
            float x = 4 + side * 12.5f;
            s.Layer(true).LightAsOne(3, -1, 31, 34).Ball(skin, x, -1, 9, 10).Layer(true).Strand(deep, 1.3f, 1.3f, x - 7, 1, x, 5, x + 7, 1);
        }
        return s.Finish(false);
    }

    /// <summary>The call with which she sends her wheels.</summary>
    public SKBitmap Call()
    {
        var s = Begin().Turn(0, 0, 0, 1.08f, 1.08f);
        s.Layer().Ball(deep, 4, 18, 8.5f, 8.5f).Inside().Patch(Effects.Frost, 3, -2, 23, 4, 17, 10, 23, 4, 28)
            .Patch(Effects.Frost, 4, 1, 24, 4, 20, 7, 24, 4, 27);
        return s.Finish(false);
    }
}
