namespace Engine;

/// <summary>A picture in a rectangle: stretched, with corners that keep their size, or filled up to a share.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public FillKind Fill { get; set; }

    /// <summary>How much is shown, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Lies in the middle of its rectangle, as large as fits, and isn't stretched to fill it.</summary>
    public bool KeepsShape { get; set; }

    public float Hue { get; set; }
    public float Saturation { get; set; } = 1;
    public float Brightness { get; set; } = 1;

    public void SetNativeSize()
    {
        if (Sprite != null) Rect.SizeDelta = new Vector2(Sprite.Width - 2, Sprite.Height - 2) * Canvas.UnitsAPixel;
    }

    public override void Draw(Painter painter)
    {
        var rect = Rect;
        Vector2 size = rect.Size, corner = new(-rect.Pivot.X * size.X, (1 - rect.Pivot.Y) * size.Y);
        var look = painter.Look();
        if (Hue != 0 || Saturation != 1 || Brightness != 1) look = look.With(Hue, Saturation, Brightness);
        var sprite = Sprite ?? White;

        if (Fill == FillKind.Clockwise && FillAmount < 1) DrawClock(painter, sprite, corner, size, look);
        else if (Fill != FillKind.None) DrawPart(painter, sprite, corner, size, look);
        else if (sprite.Slice != default)
        {
            const float unit = Canvas.UnitsAPixel;
            painter.Batch.DrawStretched(sprite, painter.Place.Move(corner.X, -corner.Y).Scale(unit, unit), size / unit, look);
        }
        else
        {
            Vector2 texels = new(sprite.Width - 2, sprite.Height - 2), room = size;
            if (KeepsShape) size = texels * MathF.Min(room.X / texels.X, room.Y / texels.Y);
            corner += (room - size) / 2 * new Vector2(1, -1);
            painter.Draw(sprite.Enlarged((int)MathF.Round(size.X / (texels.X * Canvas.UnitsAPixel))), corner, size, look);
        }
    }

    void DrawPart(Painter painter, Sprite sprite, Vector2 corner, Vector2 size, in Look look)
    {
        float share = Math.Clamp(FillAmount, 0, 1);
        Vector2 texels = new(sprite.Width - 2, sprite.Height - 2);
        var (from, part) = Fill switch
        {
            FillKind.FromLeft => (Vector2.Zero, new Vector2(share, 1)),
            FillKind.FromRight => (new Vector2(1 - share, 0), new Vector2(share, 1)),
            FillKind.FromTop => (Vector2.Zero, new Vector2(1, share)),
            _ => (new Vector2(0, 1 - share), new Vector2(1, share)),
        };
        painter.Draw(sprite, texels * from, texels * part, corner + size * from * new Vector2(1, -1), size * part, look);
    }

    /// <summary>A pie from twelve o'clock on, one triangle for each eighth that it touches.</summary>
    void DrawClock(Painter painter, Sprite sprite, Vector2 corner, Vector2 size, in Look look)
    {
        Vector2 texels = new(sprite.Width - 2, sprite.Height - 2);
        float end = Math.Clamp(FillAmount, 0, 1) * 8;
        for (int eighth = 0; eighth < end; eighth++)
        {
            Vector2 a = OnEdge(eighth), b = OnEdge(MathF.Min(eighth + 1, end)), middle = new(0.5f);
            var quad = painter.Batch.Add(sprite.Page, sprite.U + 1, sprite.V + 1, texels.X, texels.Y, look);
            Span<Vector2> shares = [middle, a, b, b];
            for (int i = 0; i < 4; i++)
            {
                quad[i].Place = painter.Place.Move(corner.X + shares[i].X * size.X, -corner.Y + shares[i].Y * size.Y).Origin;
                quad[i].SetTexel(sprite.Page, sprite.U + 1 + shares[i].X * texels.X, sprite.V + 1 + shares[i].Y * texels.Y);
            }
        }

        static Vector2 OnEdge(float eighths)
        {
            var (sin, cos) = MathF.SinCos(eighths * MathF.PI / 4);
            return new Vector2(0.5f) + new Vector2(sin, -cos) * (0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));
        }
    }

    /// <summary>An image without a sprite is a plain rectangle of its colour.</summary>
    static readonly Sprite White = MakeWhite();

    static Sprite MakeWhite()
    {
        var pixels = new byte[4 * 4 * 4];
        for (int y = 1; y < 3; y++) pixels.AsSpan((y * 4 + 1) * 4, 8).Fill(255);
        return new Sprite("white", new Texture("white", 4, 4, pixels), 0, 0, 4, 4, 0, 0);
    }
}
