using static Materials;

/// <summary>
/// A chandelier that has lost its ceiling. First it still wears the dust sheet under which somebody left it, then it shines, then its glass breaks and its
/// chain drags behind it. Drawn from the floor below its lowest drop; the candles on its hoop are things of their own.
/// </summary>
public sealed record Chandelier(int Wear)
{
    public const int X = 150, Y = 276, HoopY = -92, HoopWide = 94, HoopDeep = 27;

    static readonly Ramp glass = Ramp.Of("#a8d0f0", 1.2), rose = Ramp.Of("#f0a8d0", 1.1), violet = Ramp.Of("#a888f0", 1.1), cloth = Ramp.Of("#d8ccc4", 0.8),
        iron = Ramp.Of("#6c5878"), lit = Ramp.Of("#ffe4ac", 0.8), dull = Ramp.Of("#b8b0c8", 0.8), deep = Ramp.Of("#40284c", 0.7);

    readonly Ramp metal = Wear switch { 0 => Ramp.Of("#b8904c"), 1 => Gold, _ => Ramp.Of("#a8705c") };
    readonly Ramp globe = Wear switch { 0 => dull, 1 => lit, _ => Ramp.Of("#fff0e4", 0.9) };

    static Sketch Begin() => new Sketch(300, 288, originX: X, originY: Y).Flat(0.1f);

    /// <summary>A cut drop: a light side, a dark side and a glint.</summary>
    static void Drop(Sketch s, Ramp cut, float x, float y, float half, float high)
    {
        s.Layer().Facet(cut, 2, x, y, x + half, y + high * 0.55f, x, y + high, x - half, y + high * 0.55f)
            .Facet(cut, 4, x, y, x - half, y + high * 0.55f, x - half * 0.2f, y + high * 0.5f)
            .Facet(cut, 1, x + half * 0.2f, y + high * 0.55f, x + half, y + high * 0.55f, x, y + high);
        if (half > 4) s.Facet(cut, 3, x - half, y + high * 0.55f, x - half * 0.2f, y + high * 0.5f, x, y + high);
    }

    public static Ramp Cut(int i) => (i % 3) switch { 0 => glass, 1 => rose, _ => violet };

    /// <summary>Rows of drops below the globe, the longest in the middle. Broken, they stand out like thorns.</summary>
    public SKBitmap Beard()
    {
        var s = Begin();
        foreach (var (count, y, wide, size) in new[] { (7, -88f, 42f, 21f), (5, -74f, 29f, 24f), (3, -58f, 15f, 25f) })
            for (int i = 0; i < count; i++)
            {
                float share = count == 1 ? 0 : i * 2f / (count - 1) - 1, x = share * wide, sink = (1 - share * share) * 8;
                if (Wear == 2 && (i * 3 + count) % 4 == 0) continue; // lost
                if (Wear == 2) s.ResetTransform().Turn(-share * 46, x, y + sink);
                Drop(s, Cut(i + count), x, y + sink, size * 0.3f, size * (Wear == 2 ? 1.35f : 1));
                s.ResetTransform();
            }
        s.Layer().Ball(metal, 0, -44, 6, 4);
        Drop(s, rose, 0, -42, 8, 30);
        return s.Finish();
    }

    /// <summary>Bowl, globe and crown, and the strings of glass between crown and hoop.</summary>
    public SKBitmap Core()
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 })
            for (int row = 0; row < 2; row++)
            {
                if (Wear == 2 && side + row == 1) continue; // torn
                float reach = row == 0 ? 64 : 46, foot = row == 0 ? -90 : -98;
                for (int i = 1; i < 11; i++)
                {
                    float t = i / 11f, x = side * (14 + (reach - 14) * t),
                        y = -162 + (foot + 162) * (t * t * 0.35f + t * 0.65f) + MathF.Sin(t * MathF.PI) * 20;
                    s.Layer(i % 2 > 0).Ball(Cut(i + row), x, y, i % 2 == 0 ? 4 : 2.6f, i % 2 == 0 ? 4.4f : 2.6f);
                }
            }
        // arms that the hoop hung on; it has come loose and goes its own way
        foreach (int side in new[] { -1, 1 })
            s.Layer().Strand(metal, 3.6f, 2.4f, side * 12, -84, side * 34, -73, side * 58, -78, side * 66, -92, side * 58, -98, side * 53, -92);
        s.Layer().Shape(metal, -34, -100, 34, -100, 26, -86, 10, -78, -10, -78, -26, -86).Inside().Facet(metal, 4, -33, -100, 33, -100, 32, -98, -32, -98);
        s.Layer().Ball(globe, 0, -126, 37, 34);
        if (Wear == 0) s.Stroke(-1, -30, -142, -10, -152, 16, -152).Stroke(-1, 34, -126, 28, -110, 14, -98);
        if (Wear == 2)
            s.Crack(Effects.Holy, 2.2f, 14, -160, 8, -150, 16, -144, 10, -139).Crack(Effects.Holy, 2.2f, 36, -122, 27, -118, 29, -110, 20, -104)
                .Crack(Effects.Holy, 1.8f, -34, -116, -27, -110, -28, -102);
        // crown
        s.Layer().Shape(metal, -20, -154, 20, -154, 26, -168, 14, -163, 9, -176, 0, -164, -9, -176, -14, -163, -26, -168).Inside()
            .Facet(metal, 4, -20, -158, 20, -158, 20, -155, -20, -155);
        foreach (int x in new[] { -25, -9, 9, 25 }) s.Layer().Ball(Cut(x + 30), x, Math.Abs(x) > 10 ? -170 : -178, 3.4f, 3.4f);
        s.Layer().Ball(metal, 0, -171, 6, 7);
        return s.Finish();
    }

    /// <summary>It looks up, where a ceiling should be. The pupils move by themselves.</summary>
    public SKBitmap Eyes(bool glad = false)
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 })
        {
            s.Layer().Ball(Linen, side * 14, -128, 10, 11 + Wear);
            float tilt = side * (glad ? 2.5f : Wear == 2 ? 5 : Wear == 1 ? -3 : 3); // sad, cross, desperate
            s.Layer(true).Limb(deep, side * 14 - 8, -145 - tilt, 1.8f, side * 14 + 8, -145 + tilt, 1.8f);
        }
        if (Wear == 0) s.Layer(true).Ball(deep, 0, -107, 4, 2);
        else if (Wear == 1) s.Layer(true).Strand(deep, 1.6f, 1.6f, -7, -109, 0, -105, 7, -109);
        else s.Layer(true).Blob(deep, -10, -104, -6, -111, 0, -108, 6, -111, 10, -104, 0, -101);
        foreach (int side in new[] { -1, 1 }) s.Layer(true).Lighten(1).Ball(Crimson, side * 26, -115, 4, 2.4f).Lighten(0);
        return s.Finish();
    }

    public SKBitmap Pupils()
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 })
            s.Layer(true).Ball(deep, side * 14, -128, 6, 6.6f).Inside()
            .Patch(Wear == 2 ? Effects.Shade : Gold, 3, side * 14 - 3, -125, side * 14, -123, side * 14 + 3, -125, side * 14, -122)
            .Stamp(Linen, side * 14 - 4, -132, "44\n44");
        return s.Finish(false);
    }

    public SKBitmap Lids()
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 }) s.Layer(true).LightAsOne(0, -126, 37, 34).Ball(globe, side * 14, -128, 11, 12 + Wear)
            .Layer(true).Strand(deep, 1.5f, 1.5f, side * 14 - 8, -126, side * 14, -121, side * 14 + 8, -126);
        return s.Finish(false);
    }

    /// <summary>It gropes upwards with an open hook. At last it has given up, and drags over the floor.</summary>
    public SKBitmap Chain()
    {
        var s = Begin();
        float[] way = Wear switch
        {
            0 => [0, -176, 3, -190, -2, -204, 4, -218],
            1 => [0, -176, -4, -194, 6, -212, 0, -232],
            _ => [0, -176, -22, -190, -48, -170, -66, -120, -78, -60, -96, -12, -118, -4, -142, -8],
        };
        var links = new List<Vector2>();
        for (int i = 0; i + 3 < way.Length; i += 2)
        {
            Vector2 a = new(way[i], way[i + 1]), b = new(way[i + 2], way[i + 3]);
            int steps = Math.Max(1, (int)MathF.Round(Vector2.Distance(a, b) / 8));
            for (int k = 0; k < steps; k++) links.Add(Vector2.Lerp(a, b, k / (float)steps));
        }
        Links(s, links);
        var (x, y) = (way[^2], way[^1]);
        if (Wear < 2) s.ResetTransform().Layer().Strand(metal, 2.6f, 1.8f, x, y, x + 1, y - 6, x - 9, y - 11, x - 12, y - 20, x - 4, y - 27, x + 6, y - 24);
        return s.Finish();
    }

    /// <summary>What it hangs on in the end, drawn from the crown up to where no picture reaches.</summary>
    public static SKBitmap Hung()
    {
        var s = new Sketch(20, 420, originX: 10, originY: 410);
        Links(s, [.. Enumerable.Range(0, 50).Select(i => new Vector2(0, -6 - i * 8))]);
        return s.Finish();
    }

    static void Links(Sketch s, List<Vector2> links)
    {
        for (int i = 0; i < links.Count; i++)
        {
            var next = links[Math.Min(i + 1, links.Count - 1)] - links[Math.Max(0, i - 1)];
            s.ResetTransform().Turn(MathF.Atan2(next.Y, next.X) * 180 / MathF.PI, links[i].X, links[i].Y).Layer();
            if (i % 2 == 0) s.Ball(iron, links[i].X, links[i].Y, 6, 4).Inside().Lighten(-3).Ball(iron, links[i].X, links[i].Y, 3, 1.3f).Lighten(0);
            else s.Limb(iron, links[i].X - 4, links[i].Y, 1.8f, links[i].X + 4, links[i].Y, 1.8f);
        }
    }

    /// <summary>The sheet that somebody threw over it before leaving.</summary>
    public SKBitmap Sheet()
    {
        var s = Begin();
        s.Layer().Shape(cloth, -10, -186, 10, -187, 30, -172, 44, -146, 62, -112, 86, -88, 98, -60, 84, -66, 72, -54, 62, -74, 48, -92, 40, -118, 30,
            -148, 0, -157, -28, -150, -42, -118, -50, -90, -64, -70, -74, -50, -84, -62, -100, -56, -88, -86, -64, -112, -44, -146, -30, -172).Flat(0.25f);
        foreach (var fold in new[] { new float[] { 6, -180, 26, -160, 44, -126, 68, -92, 84, -68 },
            [-8, -180, -28, -156, -46, -122, -66, -90, -82, -66], [16, -176, 34, -148, 52, -108, 70, -72] })
            s.Stroke(-1, fold).Stroke(1, [.. fold.Select((v, i) => i % 2 == 0 ? v - 2 : v)]);
        s.Layer(true).Facet(Crimson, 2, 50, -104, 60, -98, 55, -89, 46, -95).Facet(Crimson, 3, 50, -104, 60, -98, 59, -96, 49, -102); // patched
        return s.Finish();
    }

    /// <summary>One half of the hoop, the far or the near one, with the glass that hangs from it.</summary>
    public SKBitmap Hoop(bool near)
    {
        var s = Begin();
        int from = near ? 0 : 18, until = near ? 18 : 36;
        Vector2 At(float step) => new(MathF.Cos(step * MathF.Tau / 36) * HoopWide, HoopY + MathF.Sin(step * MathF.Tau / 36) * HoopDeep);
        for (int i = from + 1; i < until; i += 2)
        {
            if (Wear == 2 && i % 5 == 0) continue;
            var p = At(i);
            if (near) Drop(s, Cut(i / 2), p.X, p.Y + 3, 4, i % 4 == 1 ? 17 : 12);
        }
        s.Layer();
        for (int i = from; i < until; i++) { var (a, b) = (At(i), At(i + 1)); s.Limb(metal, a.X, a.Y, near ? 5 : 4, b.X, b.Y, near ? 5 : 4); }
        for (int i = from; i <= until; i += 3) { var p = At(i); s.Layer(true).Ball(metal, p.X, p.Y, near ? 6 : 4.5f, near ? 6 : 4.5f); }
        if (Wear == 2) for (int i = from + 1; i < until; i += 4)
        {
            var p = At(i);
            float lean = (p.X / HoopWide) * 12;
            s.Layer().Facet(iron, 2, p.X - 4, p.Y - 2, p.X + lean, p.Y - 20, p.X + 4, p.Y - 2)
                .Facet(iron, 4, p.X - 4, p.Y - 2, p.X + lean, p.Y - 20, p.X, p.Y - 2);
        }
        return s.Finish();
    }

    /// <summary>A candle in its cup, drawn on the hoop; its flame is to stand 34 above.</summary>
    public SKBitmap Candle()
    {
        var s = new Sketch(32, 48, originX: 16, originY: 40).Flat(0.1f);
        s.Layer().Facet(Linen, 2, -5, -28, 5, -28, 5, -5, -5, -5).Facet(Linen, 4, -5, -28, -2, -28, -2, -5, -5, -5)
            .Facet(Linen, 1, 3, -28, 5, -28, 5, -5, 3, -5)
            .Layer(true).Strand(Linen, 2, 1.6f, -4, -27, -5, -20, -5, -14 + Wear * 3).Layer(true).Ball(Linen, 0, -28, 5, 2).Stamp(deep, -1, -32, "#\n#\n#");
        s.Layer().Shape(metal, -9, -8, 9, -8, 5, 1, -5, 1).Inside().Facet(metal, 4, -9, -8, 9, -8, 9, -7, -9, -7);
        return s.Finish();
    }
}
