/// <summary>Pictures made point by point, for light, smoke and magic that have no outline.</summary>
public static class Glow
{
    /// <summary>Asks for the colour of every pixel; x and y count from the middle.</summary>
    public static SKBitmap Paint(int width, int height, Func<float, float, SKColor> at)
    {
        var pixels = new SKColor[width * height];
        for (int i = 0; i < pixels.Length; i++) pixels[i] = at(i % width + 0.5f - width / 2f, i / width + 0.5f - height / 2f);
        return new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul) { Pixels = pixels };
    }

    /// <summary>Most light is a field of heat: nothing up to 0, then the ramp's five tones in flat steps, white-hot from 0.8 on.</summary>
    public static SKBitmap Heat(int width, int height, Ramp ramp, Func<float, float, float> heat) =>
        Paint(width, height, (x, y) => Tone(ramp, heat(x, y)));

    public static SKColor Tone(Ramp ramp, float heat) => heat > 0 ? ramp.Tones[Math.Min(4, (int)(heat * 5))] : default;

    /// <summary>
    /// Balls of fire, smoke or cloud that melt into each other. Heat runs from above 1, white, down to 0, the darkest tone; below 0 a ball
    /// has cooled to smoke. What is worn away comes off in holes; what is rough cools unevenly.
    /// </summary>
    public static SKBitmap Balls(int size, Ramp hot, Ramp? smoke, float wear, IReadOnlyList<(float X, float Y, float R, float Heat)> balls,
        float rough = 0) => Paint(size, size, (x, y) =>
    {
        float best = 0, heat = 0;
        foreach (var (bx, by, r, h) in balls)
        {
            float dx = x - bx, dy = y - by, near = 1 - MathF.Sqrt(dx * dx + dy * dy) / r;
            if (near > best) (best, heat) = (near, h + near * 0.75f - (dx + dy) / r * 0.12f);
        }
        if (best <= 0 || best < wear * (Noise.At(x / 5, y / 5) + 1) / 2) return default;
        heat += rough * Noise.At(x / 7 + 40, y / 7);
        if (heat < 0.15f && smoke != null) return smoke.Tones[Math.Clamp((int)((heat + 0.75f) * 4), 0, 4)];
        return hot.Tones[Math.Clamp((int)(heat * 4), 0, 4)];
    });

    /// <summary>A ring that widens and thins out.</summary>
    public static SKColor Ring(Ramp ramp, float x, float y, float radius, float thick) => Tone(ramp, RingHeat(x, y, radius, thick));

    /// <summary>The same as heat: bright in the middle of its breadth.</summary>
    public static float RingHeat(float x, float y, float radius, float thick)
    {
        float off = (radius - MathF.Sqrt(x * x + y * y)) / thick;
        return off is < 0 or > 1 ? 0 : off < 0.25f ? 0.7f : off < 0.6f ? 1 : off < 0.8f ? 0.7f : 0.5f;
    }

    /// <summary>A spark that has flown: thin at its tail, hottest at its head. What lies further off than its half breadth stays cold.</summary>
    public static float Streak(float x, float y, float x0, float y0, float x1, float y1, float half)
    {
        Vector2 a = new(x0, y0), way = new Vector2(x1, y1) - a, p = new Vector2(x, y) - a;
        float t = Math.Clamp(Vector2.Dot(p, way) / MathF.Max(way.LengthSquared(), 0.01f), 0, 1),
            off = Vector2.Distance(p, way * t) / MathF.Max(0.3f, half * t);
        return off > 1 ? 0 : 1.1f - off * 0.7f;
    }

    /// <summary>Lays pictures of one size over each other.</summary>
    public static SKBitmap Over(SKBitmap below, params SKBitmap[] above)
    {
        using var canvas = new SKCanvas(below);
        foreach (var picture in above)
        {
            canvas.DrawBitmap(picture, (below.Width - picture.Width) / 2, (below.Height - picture.Height) / 2);
            picture.Dispose();
        }
        return below;
    }
}
