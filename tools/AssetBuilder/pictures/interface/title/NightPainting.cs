/// <summary>
/// A large painting by night. Things are put in with their colours of day and lit afterwards, by a dim sky and by every lantern, in flat steps
/// like all other pictures. What shines by itself is put in as it is. Its left edge may lie left of where one counts from.
/// </summary>
public sealed class NightPainting(int width, int height, Vector3 sky, int left = 0)
{
    const int Steps = 5;

    readonly Vector3[] paint = new Vector3[width * height], light = new Vector3[width * height];
    readonly bool[] shines = new bool[width * height];

    public void Set(int x, int y, SKColor color, bool shining = false)
    {
        x -= left;
        if (x < 0 || y < 0 || x >= width || y >= height || color.Alpha == 0) return;
        int at = y * width + x;
        paint[at] = Vector3.Lerp(paint[at], new Vector3(color.Red, color.Green, color.Blue) / 255, color.Alpha / 255f);
        shines[at] = shining;
    }

    public void Fill(int x, int y, int wide, int high, SKColor color, bool shining = false)
    {
        for (int j = 0; j < high; j++) for (int i = 0; i < wide; i++) Set(x + i, y + j, color, shining);
    }

    /// <summary>Puts a sprite in, its upper left corner at a point; dust lets far things sink into the colour of the air.</summary>
    public void Put(SKBitmap sprite, int x, int y, SKColor air = default, bool shining = false)
    {
        for (int j = 0; j < sprite.Height; j++)
            for (int i = 0; i < sprite.Width; i++)
            {
                var color = sprite.GetPixel(i, j);
                if (color.Alpha > 0) Set(x + i, y + j, Ramp.Mix(color, air.WithAlpha(color.Alpha), air.Alpha / 255.0), shining);
            }
    }

    /// <summary>A pool of light that falls on what was put in, now or later.</summary>
    public void Shine(float x, float y, float radius, Vector3 color)
    {
        x -= left;
        for (int j = (int)(y - radius); j <= y + radius; j++)
            for (int i = (int)(x - radius); i <= x + radius; i++)
            {
                if (i < 0 || j < 0 || i >= width || j >= height) continue;
                float near = 1 - new Vector2(i - x, (j - y) * 1.15f).Length() / radius;
                if (near <= 0) continue;
                float step = MathF.Floor(near * near * Steps + ((i + j) % 2 == 0 ? 0.62f : 0.38f)) / Steps;
                light[j * width + i] += color * step;
            }
    }

    /// <summary>Rings of warm air round a lantern, in flat steps. They lie on the sky and on whatever else shines; the rest has its light from the pool.</summary>
    public void Halo(float x, float y, SKColor color, params int[] radii)
    {
        x -= left;
        foreach (int radius in radii)
            for (int j = Math.Max(0, (int)y - radius); j <= Math.Min(height - 1, y + radius); j++)
                for (int i = Math.Max(0, (int)x - radius); i <= Math.Min(width - 1, x + radius); i++)
                    if (shines[j * width + i] && (i - x) * (i - x) + (j - y) * (j - y) < radius * radius)
                        paint[j * width + i] = Vector3.Lerp(paint[j * width + i], new Vector3(color.Red, color.Green, color.Blue) / 255, color.Alpha / 255f);
    }

    /// <summary>Water from this line down shows what stands above it, upside down and drawn apart by small waves.</summary>
    public SKBitmap Finish(int shore, SKColor deep)
    {
        var pixels = new SKColor[paint.Length];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                if (y >= shore)
                {
                    int below = y - shore, wave = (int)MathF.Round(Noise.At((x + left) * 0.03f, y * 0.55f) * (1 + below * 0.09f));
                    int from = Math.Clamp(shore - 1 - (int)(below * 1.35f), 0, height - 1), across = Math.Clamp(x + wave, 0, width - 1);
                    var seen = Ramp.Mix(pixels[from * width + across], deep, Math.Min(0.78, 0.36 + below * 0.0045));
                    pixels[y * width + x] = below < 2 ? Ramp.Mix(seen, SKColors.Black, 0.4) : seen;
                    if (!shines[y * width + x] && paint[y * width + x] == default) continue;
                }
                int at = y * width + x;
                var lit = shines[at] ? paint[at] : paint[at] * (sky + light[at]);
                lit = Vector3.Clamp(lit, Vector3.Zero, Vector3.One) * 255;
                pixels[at] = new SKColor((byte)lit.X, (byte)lit.Y, (byte)lit.Z);
            }
        return new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul) { Pixels = pixels };
    }
}
