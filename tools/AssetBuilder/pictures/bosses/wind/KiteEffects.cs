using static Materials;

/// <summary>Wind, and what it carries: dust, letters, scraps. Times run from 0 to 1.</summary>
public static class KiteEffects
{
    const int Flight = 90, Fuse = 60;

    static readonly Ramp dust = Ramp.Of("#c89468"), letter = Linen;

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Value(Engine.Sheet.Lights, "sweep mailHit");
        sheet.FlipBook("sweep", 7, 3, false, Sweep, 30, 250);
        sheet.FlipBook("takeoff", 9, 3, false, time => Dust(time, false), 130, 150);
        sheet.FlipBook("slam", 11, 3, false, time => Dust(time, true), 210, 150);
        sheet.FlipBook("letters", 14, 3, false, Letters, 130, 200);
        sheet.FlipBook("rush", 6, 3, true, Rush, 210, 60);
        sheet.FlipBook("breeze", 16, 3, true, Breeze, 150, 90);
        sheet.FlipBook("mailHit", 9, 3, false, MailHit, 60, 60);

        for (int i = 0; i < 8; i++) sheet.Add($"mail_{i}", Mail(i / 6f, i - 5), 30, 30);
        sheet.Add(new Clip("mail", Flight + Fuse, false, [new("",
            [.. Enumerable.Range(0, (Flight + Fuse) / 6).Select(i => new Key(i * 6) { Sprite = $"mail_{(i < Flight / 6 ? i % 6 : 6 + i % 2)}" })])]));

        for (int i = 0; i < 9; i++) sheet.Add($"gale_{i}", Gust(i / 8f), 10, 70);
        sheet.Add(new Clip("gale", 31, false, [new("", [.. Enumerable.Range(0, 9).Select(i => new Key(i * 3) { Sprite = $"gale_{i}" })])]));

        for (int i = 0; i < 4; i++) sheet.Add($"gust{i}", Drifting(i), 30, 10);
        sheet.Add("shadow", Shadow(), 135, 65);
    }

    /// <summary>The way of the iron: from above the kite down to the ground ahead of it. The pivot is where the tail begins.</summary>
    static SKBitmap Sweep(float time) => Glow.Heat(310, 260, Effects.Air, (px, py) =>
    {
        float x = px + 155 - 30, y = 130 + py - 250, r = MathF.Sqrt(x * x + y * y), a = MathF.Atan2(-y, x) / (MathF.PI * 0.62f);
        if (a is < 0 or > 1) return 0;
        // Broad shortly before its head, thin where it came from; it tears from behind.
        float broad = (46 * (1 - a) + 4) * (1 - time) * MathF.Min(1, MathF.Pow(a * 5, 0.7f)), off = (236 + 24 * (1 - a) - r) / MathF.Max(1, broad);
        if (off is < 0 or > 1 || a > 1.15f - time * 1.2f || Noise.At(a * 14, r / 9) < time * 2 - 1.4f) return 0;
        return (off < 0.3f ? 1 : off < 0.6f ? 0.75f : 0.45f) * (1.1f - time * 0.5f);
    });

    /// <summary>What a street of bed sheets blows up when it leaves the ground, or hits it.</summary>
    static SKBitmap Dust(float time, bool isHeavy)
    {
        int wide = isHeavy ? 420 : 260, high = 230, x = wide / 2, y = 150;
        float go = 1 - (1 - time) * (1 - time), reach = isHeavy ? 166 : 104, from = isHeavy ? 112 : 34;
        var s = new Sketch(wide, high).Flat(0.3f);
        for (int i = 0; i < 30; i++)
        {
            // Unequal in size, place and speed: the far ones first, the near ones last and largest.
            float odd = MathF.Sin(i * 2.4f), a = MathF.PI * (0.5f + i / 29f), side = i % 2 == 0 ? 1 : -1, near = -MathF.Sin(a);
            float far = (from + (reach - from) * go * (0.82f + odd * 0.2f)),
                r = (13 + near * 4 + odd * 6) * (isHeavy ? 1.25f : 1) * (1 - MathF.Pow(time, 1.6f + odd * 0.5f)) * MathF.Min(1, 0.6f + time * 3);
            if (r > 1.5f) s.Layer(true).Tuft(dust, x + side * MathF.Cos(a) * far * -1,
                y - 12 + near * far * (isHeavy ? 0.38f : 0.24f) - r * 0.4f - time * (14 + odd * 12), r, r * 0.8f, 5 + i % 3, 0.18f, i);
        }
        var wind = Glow.Paint(wide, high, (px, py) =>
        {
            py = (py - (y - 12 - high / 2f)) * 2.5f;
            if (time < 0.5f && Glow.Ring(Effects.Air, px, py, from + 16 + (reach - from + 40) * 0.9f * go, 26 * (1 - time * 2)) is { Alpha: > 0 } ring) return ring;
            return default;
        });
        return Glow.Over(wind, s.Finish(false));
    }

    /// <summary>Letters that come off. They turn over as they fall.</summary>
    static SKBitmap Letters(float time)
    {
        const int wide = 260, high = 230;
        var s = new Sketch(wide, high).Flat(0.3f);
        for (int i = 0; i < 15; i++)
        {
            float late = i % 5 * 0.05f, t = Math.Clamp((time - late) / (1 - late), 0, 1), side = (i - 7) / 7f;
            float rise = (110 + i * 7 % 5 * 16) * t * (1 - t * 0.86f) * 1.7f, turn = MathF.Cos(time * 13 + i), size = (1 - t * t * t) * 9;
            if (size < 2 || time < late) continue;
            Sheet(s.ResetTransform().Move(wide / 2 + side * (14 + 100 * t) + MathF.Sin(t * 7 + i) * 8, 196 - rise), i, size, turn, i * 37 + time * 200);
        }
        return s.Finish();
    }

    static void Sheet(Sketch s, int kind, float size, float turn, float lean)
    {
        float half = size * (0.25f + 0.75f * MathF.Abs(turn));
        s.Turn(lean, 0, 0).Layer()
            .Shape(kind % 3 == 0 ? Kite.PinkPaper : kind % 3 == 1 ? letter : Kite.BluePaper, -size, -half * 0.7f, size, -half * 0.7f, size, half * 0.7f, -size, half * 0.7f);
        if (half > size * 0.6f) s.Stroke(-2, -size * 0.6f, -half * 0.3f, size * 0.6f, -half * 0.3f)
            .Stroke(-2, -size * 0.6f, half * 0.2f, size * 0.3f, half * 0.2f);
    }

    /// <summary>Behind the dart, which flies to the right.</summary>
    static SKBitmap Rush(float time) => Glow.Heat(240, 120, Effects.Air, (px, py) =>
    {
        float heat = 0;
        for (int i = 0; i < 9; i++)
        {
            float t = (i * 0.37f + time) % 1, y = (i - 4) * 12.5f, long_ = 90 - MathF.Abs(i - 4) * 9, head = 96 - t * 150 - MathF.Abs(i - 4) * 12;
            heat = MathF.Max(heat, Glow.Streak(px, py, head - long_, y, head, y, 3.4f) * (1.05f - t * 0.55f));
        }
        return heat;
    });

    /// <summary>Air that never rests round the kite: two loops that chase each other, and a scrap of paper in each.</summary>
    static SKBitmap Breeze(float time)
    {
        var air = Glow.Heat(300, 130, Effects.Air, (px, py) =>
        {
            float r = MathF.Sqrt(px * px + py * py * 7), a = MathF.Atan2(py * 2.6f, px) / MathF.Tau, heat = 0;
            for (int i = 0; i < 2; i++)
            {
                float behind = (time - a + i * 0.5f + 2) % 1, off = MathF.Abs(r - 132 + i * 18) / (4.2f * (1 - behind * 2.6f));
                if (behind < 0.38f && off < 1) heat = MathF.Max(heat, (0.75f - behind * 1.5f) * (1.1f - off * 0.4f));
            }
            return heat;
        });
        var s = new Sketch(300, 130).Flat(0.3f);
        for (int i = 0; i < 2; i++)
        {
            var (sin, cos) = MathF.SinCos((time + i * 0.5f + 0.03f) * MathF.Tau);
            Sheet(s.ResetTransform().Move(150 + cos * 130, 65 + sin * 50), i, 6, MathF.Cos(time * MathF.Tau * 2 + i), time * 360);
        }
        return Glow.Over(air, s.Finish());
    }

    static SKBitmap Gust(float time) => Glow.Heat(190, 140, Effects.Air, (px, py) =>
    {
        float heat = 0;
        for (int i = -2; i <= 2; i++)
        {
            float head = -70 + 160 * MathF.Sqrt(time) - MathF.Abs(i) * 14, y = i * (8 + 17 * time), long_ = 66 * (1 - time * 0.6f);
            heat = MathF.Max(heat, Glow.Streak(px, py, head - long_, y * 0.7f, head, y, 5.4f * (1 - time)) * (1.1f - time * 0.7f));
        }
        return heat;
    });

    /// <summary>What blows across the whole picture: streaks of air, and now and then somebody's mail.</summary>
    static SKBitmap Drifting(int kind)
    {
        if (kind < 2) return Glow.Heat(60, 20, Effects.Air, (px, py) => Glow.Streak(px, py, -28 + kind * 14, 0, 28, kind * 2, 2.2f) * 0.85f);
        var s = new Sketch(60, 20).Flat(0.3f);
        Sheet(s.Move(30, 10), kind, 8, kind == 2 ? 1 : 0.5f, kind * 50);
        return s.Finish();
    }

    /// <summary>A letter on the wind. Its seal is dark; in the end it burns, and burns brighter.</summary>
    static SKBitmap Mail(float time, int heat)
    {
        float roll = heat > 0 ? 0 : MathF.Sin(time * MathF.Tau), high = 11 - 3 * MathF.Abs(roll), hot = MathF.Max(0, heat);
        var s = new Sketch(60, 60).Flat(0.2f).Turn(roll * 14, 30, 30);
        s.Layer().Shape(letter, 14, 30 - high, 46, 30 - high, 46, 30 + high, 14, 30 + high).Stroke(-2, 14, 30 - high, 30, 33, 46, 30 - high)
            .Stroke(-1, 14, 30 + high, 26, 31).Stroke(-1, 46, 30 + high, 34, 31);
        s.Layer(true).Ball(hot > 0 ? Effects.Flame : Crimson, 30, 32, 4.6f + hot * 1.4f, 4.4f + hot * 1.4f);
        if (hot < 1) return s.Finish();
        var light = Glow.Paint(60, 60, (px, py) => Glow.Ring(Effects.Flame, px, py, 19 + hot * 3, 5));
        return Glow.Over(light, s.Finish());
    }

    /// <summary>It bursts as wide as it hurts, and scraps of it fly.</summary>
    static SKBitmap MailHit(float time)
    {
        var s = new Sketch(120, 120).Flat(0.3f);
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = (12 + i % 3 * 8) * (0.5f + MathF.Sqrt(time) * 1.2f), r = 8 * (1 - time * 0.85f);
            s.Layer().Facet(i % 2 == 0 ? letter : Effects.Flame, 4 - i % 3, 60 + cos * far - r, 60 + sin * far, 60 + cos * far, 60 + sin * far - r * 0.7f,
                60 + cos * far + r, 60 + sin * far + r * 0.5f);
        }
        var flash = Glow.Paint(120, 120, (px, py) => Glow.Ring(Effects.Flame, px, py, 16 + 38 * MathF.Sqrt(time), 22 * (1 - time)));
        return Glow.Over(flash, s.Finish());
    }

    /// <summary>Lies on the floor. It is the kite's own outline, soft.</summary>
    static SKBitmap Shadow() => Glow.Paint(270, 130, (px, py) =>
        SKColor.Parse("#16123c").WithAlpha((byte)(150 * Math.Clamp((1 - MathF.Abs(px) / 130 - MathF.Abs(py) / 60) * 5, 0, 1))));
}
