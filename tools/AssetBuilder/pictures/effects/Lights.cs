/// <summary>Soft discs: shadows, glows and what the light map is made of.</summary>
public static class Lights
{
    /// <summary>A disc that fades out towards its rim.</summary>
    public static SKBitmap Disc(int size, string colour, float strength)
    {
        var picture = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var ink = SKColor.Parse(colour);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float u = (x + 0.5f) * 2 / size - 1, v = (y + 0.5f) * 2 / size - 1, near = Math.Clamp(1 - u * u - v * v, 0, 1);
                picture.SetPixel(x, y, ink.WithAlpha((byte)(255 * strength * near * (2 - near) * near)));
            }
        return picture;
    }
}
