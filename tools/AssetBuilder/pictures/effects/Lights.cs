/// <summary>Soft discs: shadows, glows and what the light map is made of.</summary>
public static class Lights
{
    /// <summary>A disc that fades out towards its rim.</summary>
    public static SKBitmap Disc(int size, string color, float strength)
    {
        var ink = SKColor.Parse(color);
        return Glow.Paint(size, size, (x, y) =>
        {
            float near = Math.Clamp(1 - (x * x + y * y) * 4 / (size * size), 0, 1);
            return ink.WithAlpha((byte)(255 * strength * near * (2 - near) * near));
        });
    }
}
