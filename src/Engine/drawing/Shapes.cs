namespace Engine;

/// <summary>Plain white pictures to colour: a dot one unit wide, and a soft disc for light and shadow. Both have their pivot in the middle.</summary>
public static class Shapes
{
    const int Radius = 128, DotSide = 8, Width = 2 * Radius + DotSide + 3;

    static readonly Texture Page = Paint();

    /// <summary>Radius 128 units: larger than it is drawn, so that no texel shows.</summary>
    public static readonly Sprite Disc = new("disc", Page, 0, 0, 2 * Radius, 2 * Radius, -Radius, -Radius);

    public static readonly Sprite Dot = new("dot", Page, 2 * Radius + 1, 0, DotSide + 2, DotSide + 2, -DotSide / 2 - 1, -DotSide / 2 - 1);

    static Texture Paint()
    {
        const int height = 2 * Radius;
        var pixels = new byte[Width * height * 4];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < 2 * Radius; x++)
            {
                float away = new Vector2(x + 0.5f - Radius, y + 0.5f - Radius).Length() / Radius;
                float light = away < 0.55f ? float.Lerp(1, 0.72f, away / 0.55f) : float.Lerp(0.72f, 0, MathF.Min(1, (away - 0.55f) / 0.45f));
                pixels.AsSpan((y * Width + x) * 4, 4).Fill((byte)(light * 255 + 0.5f));
            }
        for (int y = 1; y <= DotSide; y++) pixels.AsSpan((y * Width + 2 * Radius + 2) * 4, DotSide * 4).Fill(255);
        return new Texture("shapes", Width, height, pixels);
    }
}
