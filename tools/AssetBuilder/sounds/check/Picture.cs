namespace Sounds;

/// <summary>What the charts are drawn on, by several threads at once.</summary>
public sealed class Picture(int width, int height)
{
    // Letters of 3 x 5 dots, an octal digit for each row.
    const string Signs = "0123456789abcdefghijklmnopqrstuvwxyz-#./+";
    static readonly string[] Font = ("75557 26227 71747 71717 55711 74717 74757 71122 75757 75717 " +
        "25755 65656 34443 65556 74647 74644 34553 55755 72227 11152 55655 44447 57755 65555 " +
        "25552 65644 25563 65655 34216 72222 55557 55552 55775 55255 55222 71247 " +
        "00700 57575 00002 11244 02720").Split(' ');

    readonly SKColor[] dots = [.. Enumerable.Repeat(SKColors.Black, width * height)];

    public void Box(int x, int y, int w, int h, uint color, double share = 1)
    {
        var ink = new SKColor(0xFF000000 | color);
        share = Math.Clamp(share, 0, 1);
        for (int j = Math.Max(0, y); j < Math.Min(height, y + h); j++)
            for (int i = Math.Max(0, x); i < Math.Min(width, x + w); i++) dots[j * width + i] = Ramp.Mix(dots[j * width + i], ink, share);
    }

    public void Text(int x, int y, string text, uint color)
    {
        const int size = 2; // of a dot
        foreach (char c in text.ToLowerInvariant())
        {
            for (int i = 0, sign = Signs.IndexOf(c); sign >= 0 && i < 15; i++)
                if ((Font[sign][i / 3] - '0' & 4 >> i % 3) != 0) Box(x + i % 3 * size, y + i / 3 * size, size, size, color);
            x += 4 * size;
        }
    }

    public void Save(string path)
    {
        using var picture = new SKBitmap(width, height) { Pixels = dots };
        Look.Write(picture, path);
    }
}
