namespace Engine;

/// <summary>Plain white pictures to colour: a dot one unit wide, and a soft disc for light and shadow. Both have their pivot in the middle.</summary>
public static class Shapes
{
    const int Radius = 128, DotSide = 8, Width = 2 * Radius + DotSide + 3;

    static readonly Texture Page = Paint();

    /// <summary>Radius 128 units: larger than it is drawn, so that no texel shows.</summary>
    public static readonly Sprite Disc = new("disc", Page, 0, 0, 2 * Radius, 2 * Radius, -Radius, -Radius);

    public static readonly Sprite Dot = new("dot", Page, 2 * Radius + 1, 0, DotSide + 2, DotSide + 2, -DotSide / 2 - 1, -DotSide / 2 - 1);

    /// <summary>A dot so many units wide and high.</summary>
    public static void DrawDot(this Batch batch, in Place place, float width, float height, in Look look) =>
        batch.Draw(Dot, place.Scale(width / DotSide, height / DotSide), look);

    /// <summary>A rectangle with sharp edges, from its upper left corner.</summary>
    public static void DrawBox(this Batch batch, in Place place, float width, float height, in Look look) =>
        batch.Draw(Page, Dot.U + 3, Dot.V + 3, 2, 2, place.Origin, place.Right * width, place.Down * height, look);

    /// <summary>A straight line of even width.</summary>
    public static void DrawLine(this Batch batch, in Place place, Vector2 from, Vector2 to, float width, in Look look)
    {
        Vector2 along = to - from, across = new Vector2(-along.Y, along.X) * (width / MathF.Max(0.0001f, along.Length()));
        Vector3 World(Vector2 step, in Place on) => on.Right * step.X + on.Down * step.Y;
        batch.Draw(Page, Dot.U + 3, Dot.V + 3, 2, 2, place.Origin + World(from - across / 2, place), World(along, place), World(across, place), look);
    }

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
