/// <summary>Every sprite of a sheet, enlarged and named, with a cross at its pivot.</summary>
public static class ContactSheet
{
    const int Across = 1560, Gap = 14, Label = 16;

    public static SKBitmap Draw(ReadSheet sheet, string[] wanted, int zoom)
    {
        using var font = new SKFont(SKTypeface.Default, 12);
        var places = new List<(SpriteFacts Sprite, int X, int Y)>();
        int x = Gap, y = Gap, high = 0;
        foreach (var sprite in sheet.Facts.Sprites.Where(s => wanted.Length == 0 || wanted.Any(w => Look.MatchStar(s.Name, w) != null)))
        {
            int wide = Math.Max(sprite.Width * zoom, (int)font.MeasureText(sprite.Name)) + Gap;
            if (x + wide > Across) (x, y, high) = (Gap, y + high, 0);
            places.Add((sprite, x, y));
            x += wide;
            high = Math.Max(high, sprite.Height * zoom + Label + Gap);
        }

        var picture = new SKBitmap(Across, y + high);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColor.Parse("#3c4264"));
        using SKPaint text = new() { Color = SKColor.Parse("#d0d8f0"), IsAntialias = true }, cross = new() { Color = SKColor.Parse("#ff60c0") };
        foreach (var (sprite, left, top) in places)
        {
            canvas.DrawText(sprite.Name, left, top + sprite.Height * zoom + Label - 4, font, text);
            canvas.Save();
            canvas.Translate(left - sprite.Left * zoom, top - sprite.Top * zoom);
            canvas.Scale(zoom);
            sheet.Draw(canvas, sprite.Name);
            canvas.DrawRect(-1, -0.125f, 2, 0.25f, cross);
            canvas.DrawRect(-0.125f, -1, 0.25f, 2, cross);
            canvas.Restore();
        }
        return picture;
    }
}
