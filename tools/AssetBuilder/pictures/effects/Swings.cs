/// <summary>
/// What a weapon leaves in the air, white with a cool rim, to be tinted. The first picture is the strongest: the air is cut when the blow is seen.
/// Then the tail runs after the head, and the inner side frays. Time runs from 0 to 1; everything points right.
/// </summary>
public static class Swings
{
    /// <summary>
    /// A crescent's picture and the circle that it is a piece of: its middle is the fighter, its rim the way of the weapon's point.
    /// </summary>
    public const int Size = 152, Far = 72;

    /// <summary>The sword: a slim crescent in front of the fighter, drawn from above, with hairs of wind along it.</summary>
    public static SKBitmap Slash(float time) => Crescent(time, -128, 96, 31, 0.35f);

    /// <summary>The axe: half as long, twice as thick, and the air breaks into lumps where the head has gone through.</summary>
    public static SKBitmap Chop(float time) => Glow.Over(Crescent(time, -88, 84, 46, 1), Glow.Heat(Size, Size, Effects.Air, (x, y) =>
    {
        float heat = 0;
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(0.1f + i * 0.16f);
            float far = Far - 7 + i * 5 % 4 * 4 * MathF.Sqrt(time), size = (7 - i % 3 * 2) * MathF.Min(1 - time, time * 6);
            if (MathF.Abs(x - far * cos) + MathF.Abs(y - far * sin) * 0.8f < size) heat = i % 2 == 0 ? 1 : 0.7f;
        }
        return heat;
    }));

    static SKBitmap Crescent(float time, float from, float to, float thick, float torn)
    {
        const float radius = Far;
        float gone = MathF.Max(0, time * 1.2f - 0.12f), tail = from + (to - from) * gone * gone * (3 - 2 * gone) * 0.97f,
            head = to - 28 * MathF.Max(0, 1 - time * 5);
        return Glow.Heat(Size, Size, Effects.Air, (x, y) =>
        {
            float r = MathF.Sqrt(x * x + y * y), angle = MathF.Atan2(y, x) * 180 / MathF.PI, along = (angle - tail) / (head - tail);
            if (along is < 0 or > 1) return 0;
            // Thickest shortly before the head.
            float width = thick * (1 - 0.6f * time) * MathF.Pow(along, 0.9f) * MathF.Min(1, MathF.Pow((1 - along) * 3.4f, 0.7f)),
                depth = (radius - r) / MathF.Max(width, 0.6f);
            if (depth is < 0 or > 1) return 0;
            float fray = Noise.At(r * 0.36f, angle * 0.02f + 9) * 0.5f + 0.5f, lumps = Noise.At(r * 0.16f, angle * 0.08f) * 0.5f + 0.5f;
            if (depth > 0.3f && depth > 1.15f - float.Lerp(fray, lumps, torn) * (0.35f + 1.1f * time)) return 0;
            return depth < 0.1f ? 0.5f : depth < 0.46f - 0.25f * time ? 1 : depth < 0.6f ? 0.7f : depth < 0.8f ? 0.5f : 0.25f;
        });
    }

    /// <summary>Before a fist: air pressed into a wall that bulges forward as far as he hits, and lines of haste between them.</summary>
    public static SKBitmap Punch(float time) => Glow.Heat(72, 64, Effects.Air, (x, y) =>
    {
        float go = 1 - (1 - time) * (1 - time), slim = 1 - MathF.Abs(y) / (18 + 12 * go), bow = 20 + 10 * go - y * y / 42,
            off = (bow - x) / MathF.Max(0.6f, 10 * slim * (1 - time)); // his fist ends where it begins
        if (slim > 0 && off is >= 0 and <= 1) return off < 0.14f ? 0.5f : off < 0.6f ? 1 : off < 0.8f ? 0.7f : 0.3f;
        float heat = 0;
        for (int i = -2; i <= 2; i++)
        {
            float end = bow - 10 - 4 * MathF.Abs(i), start = MathF.Max(10, -24 + 6 * (i * i % 3) + 52 * time);
            if (start < end) heat = MathF.Max(heat, Glow.Streak(x, y, start, i * 6.5f, end, i * 7.5f, 2.4f * (1 - time) * (3 - MathF.Abs(i) * 0.6f) / 3));
        }
        return heat * 0.8f;
    });

    /// <summary>All round the fighter, seen from above: two blades of wind that chase each other, paler where they pass behind him.</summary>
    public static SKBitmap Round(float time) => Glow.Heat(124, 84, Effects.Air, (x, y) =>
    {
        float v = y * 1.5f, r = MathF.Sqrt(x * x + v * v), turn = (MathF.Atan2(v, x) / MathF.Tau + 3 - time * 1.1f) % 1, along = turn * 2 % 1;
        float radius = 44 + 17 * MathF.Sqrt(time), width = 22 * (1 - time * 0.85f) * MathF.Pow(along, 0.8f) * MathF.Min(1, (1 - along) * 6)
            * (0.8f + 0.2f * Math.Clamp(y / 16, -1, 1));
        float depth = (radius - r) / MathF.Max(0.5f, width);
        if (depth is < 0 or > 1 || along < time * time || (depth > 0.5f && Noise.At(r * 0.5f, turn * 9, down: 9) > 0.9f - time)) return 0;
        return (depth < 0.12f ? 0.5f : depth < 0.5f ? 1 : depth < 0.75f ? 0.7f : 0.3f) - (y < 0 ? 0.2f : 0);
    });

    /// <summary>A thrust: a needle that has been and gone, and the ring of air that it pierced.</summary>
    public static SKBitmap Thrust(float time) => Glow.Heat(104, 36, Effects.Air, (x, y) =>
    {
        float head = 30 + 21 * MathF.Min(1, time * 4), tail = -52 + 98 * time * time, along = (x - tail) / (head - tail);
        float ring = MathF.Sqrt((x - 16) * (x - 16) * 9 + y * y) - 15 * MathF.Sqrt(time), needle = 0;
        if (along is > 0 and < 1)
        {
            float half = 9 * (1 - time) * MathF.Pow(along, 1.3f) * MathF.Min(1, (1 - along) * 3.5f), off = MathF.Abs(y) / MathF.Max(0.5f, half);
            needle = off > 1 ? 0 : off < 0.5f ? 1 : off < 0.8f ? 0.7f : 0.4f;
        }
        return MathF.Max(needle, time is > 0.1f and < 0.8f && MathF.Abs(ring) < 5 * (1 - time) ? 0.6f : 0);
    });

    /// <summary>
    /// The way that a flail's ball has just come: a piece of its circle, to be turned with it. The ball is on the pivot, the middle of its circle
    /// to the left, and it flies downwards.
    /// </summary>
    public static SKBitmap Tail(float time, float radius) => Glow.Heat(80, 100, Effects.Air, (x, y) =>
    {
        // The pivot lies 68 right of and 92 below the corner.
        float dx = x + 40 - 68 + radius, dy = y + 50 - 92, r = MathF.Sqrt(dx * dx + dy * dy), turn = -MathF.Atan2(dy, dx), along = 1 - turn / 1.05f;
        if (along is < 0 or > 1) return 0;
        float half = 8 * MathF.Pow(along, 1.2f), off = (r - radius) / MathF.Max(0.5f, half),
            hair = MathF.Sin(r * 1.7f + time * MathF.Tau) * (1.2f - along);
        return MathF.Abs(off) > 1 || hair > 0.55f ? 0 : 0.9f * along + 0.15f - MathF.Abs(off) * 0.3f;
    });
}
