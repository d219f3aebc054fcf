/// <summary>What the moth sheds: drops of light, clouds of dust, and small moths where she vanishes. Times run from 0 to 1.</summary>
public static class MothEffects
{
    static readonly Ramp dust = new("#3c1c54", "#5c3480", "#8450b0", "#b47cd8", "#e0b4f0", "#fbe8ff"), small = Ramp.Of("#c8a8d0");

    public static void AddTo(SheetMaker sheet)
    {
        // Points to the right, and is turned to where it flies.
        sheet.Value(Sheet.Lights, "drop vanish dawn");
        sheet.FlipBook("drop", 4, 4, true, Drop, 34, 12);
        sheet.FlipBook("cloud", 8, 8, true, Cloud, 44, 50);
        // Flock centres the swarm on x 100 and on y 62 above the height it is given, so the
        // closing 100 and 150 must change along with its arguments.
        sheet.FlipBook("vanish", 10, 3, false, t => Flock(t, 15, 78, 34, 150), 100, 150);
        sheet.FlipBook("dawn", 24, 5, false, t => Flock(t, 28, 70, 110, 200), 100, 200);
    }

    /// <summary>Hot wax from her lantern.</summary>
    static SKBitmap Drop(float time) => Glow.Heat(52, 24, Effects.Flame, (x, y) =>
    {
        // Max(0, -x) keeps the front still and lets only the tail wag, by up to 1.5 at x -25. One
        // whole sine wave per run closes the loop.
        float sway = MathF.Sin(time * MathF.Tau + x * 0.2f) * MathF.Max(0, -x) * 0.06f,
            head = 1.25f - MathF.Sqrt(MathF.Pow((x - 13) / 1.2f, 2) + y * y) / 8.5f;
        return MathF.Max(head, Glow.Streak(x, y - sway, -25, 0, 12, 0, 6.4f) - 0.12f);
    });

    static SKBitmap Cloud(float time)
    {
        var balls = new List<(float X, float Y, float R, float Heat)>();
        for (int i = 0; i < 9; i++)
        {
            // Steps of 2.4 radians, about 137 degrees, keep the balls from lining up while they
            // wind outwards from 4 to 24.8.
            float angle = i * 2.4f, far = 4 + i * 2.6f, swell = MathF.Sin(time * MathF.Tau + i * 1.7f);
            balls.Add((MathF.Cos(angle) * far, MathF.Sin(angle) * far * 0.7f + swell * 2, 17 - i * 0.8f + swell * 2, 0.06f + i % 3 * 0.09f - MathF.Sin(angle) * 0.16f));
        }
        return Glow.Balls(88, dust, null, 0.14f, balls, 0.16f);
    }

    /// <summary>Small moths that fly apart and up, each with its own flutter.</summary>
    static SKBitmap Flock(float time, int count, float wide, float rise, int height)
    {
        var s = new Sketch(200, height + 6).Flat(0.2f);
        // Fast at first, then slowing: at time 0.5 three quarters of the way is done.
        float go = 1 - (1 - time) * (1 - time);
        for (int i = 0; i < count; i++)
        {
            // Full size, 3.6 to 6, holds until time 0.55; then all shrink towards nothing, and
            // those below 1 are skipped.
            float size = (3.6f + i * 5 % 4 * 0.8f) * MathF.Min(1, (1 - time) * 2.2f), angle = i * 2.4f;
            if (size < 1) continue;
            float x = 100 + MathF.Cos(angle) * (14 + wide * go * (0.4f + i % 5 * 0.15f)) + MathF.Sin(time * 12 + i) * 3;
            // Each moth climbs its own share of the rise, 0.4 to 1: with 34 that is 13.6 to 34
            // pixels.
            float y = height - 62 + MathF.Sin(angle) * (16 + wide * 0.4f * go) - rise * go * (0.4f + i * 3 % 7 * 0.1f),
                open = 0.35f + 0.65f * MathF.Abs(MathF.Sin(time * 26 + i * 1.3f));
            var wing = i % 4 == 0 ? Effects.Holy : i % 2 == 0 ? small : dust;
            s.Layer().Ball(wing, x - size * open, y - size * 0.3f, size * open, size, -24)
                .Ball(wing, x + size * open, y - size * 0.3f, size * open, size, 24);
        }
        return s.Finish(false);
    }
}
