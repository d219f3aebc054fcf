/// <summary>Clips as strips of frames on grass, put together from the sheet's figure. What its parts wear can be changed.</summary>
public sealed class FilmStrip(ReadSheet sheet, Dictionary<string, string> dress)
{
    const int Zoom = 3, Width = 1560, Most = 14, Foot = 14;

    readonly RigPart[] parts = sheet.Facts.Rigs.FirstOrDefault()?.Parts ?? [new("", "", 0, 0)];

    public SKBitmap Draw(string[] names)
    {
        var clips = names is ["all"] ? sheet.Facts.Clips : [.. names.Select(n => sheet.Facts.Clips.First(c => c.Name == n))];
        // Room for the largest sprite, and for figures that bend, jump and reach out.
        int reach = parts.Length > 1 ? 37 : sheet.Facts.Sprites.Max(s => (int)MathF.Max(-s.Left, s.Left + s.Width)) + 2;
        int above = parts.Length > 1 ? 62 : sheet.Facts.Sprites.Max(s => (int)-s.Top) + 2, below = parts.Length > 1 ? 14 : 6;
        int wide = reach * 2 * Zoom, high = (above + below) * Zoom + Foot, across = Width / wide;
        var cells = new List<(Clip Clip, int Frame)?>();
        foreach (var clip in clips)
        {
            for (int frame = 0, step = 1 + clip.Length / Most; frame <= clip.Length; frame += step) cells.Add((clip, frame));
            while (cells.Count % across > 0) cells.Add(null);
        }

        var picture = new SKBitmap(Width, cells.Count / across * high);
        using var canvas = new SKCanvas(picture);
        using var font = new SKFont(SKTypeface.Default, 12);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = SKColor.Parse("#16123c").WithAlpha(90) };
        canvas.Clear(SKColor.Parse("#80ba50"));
        for (int i = 0; i < cells.Count; i++)
        {
            if (cells[i] is not var (clip, frame)) continue;
            canvas.Save();
            canvas.Translate(i % across * wide, i / across * high);
            canvas.DrawText(frame == 0 ? $"{clip.Name} ({clip.Length})" : $"{frame}", 4, high - 3, font, text);
            canvas.Translate(reach * Zoom, above * Zoom);
            canvas.Scale(Zoom);
            canvas.DrawOval(0, 0, 14, 5, shadow);
            DrawFigure(canvas, clip, frame);
            canvas.Restore();
        }
        return picture;
    }

    void DrawFigure(SKCanvas canvas, Clip clip, float frame)
    {
        var placed = new Dictionary<string, SKMatrix> { [""] = SKMatrix.Identity };
        var seen = new List<(int Order, SKMatrix Place, string Sprite)>();
        foreach (var part in parts)
        {
            var key = At(clip.Tracks.FirstOrDefault(t => t.Part == part.Name)?.Keys, frame);
            var place = SKMatrix.CreateTranslation(part.X + key.X, -part.Y - key.Y)
                .PreConcat(SKMatrix.CreateRotationDegrees(-key.Turn)).PreConcat(SKMatrix.CreateScale(key.ScaleX, key.ScaleY));
            if (part.Name != "") place = placed[part.Parent].PreConcat(place);
            placed[part.Name] = place;
            if ((dress.GetValueOrDefault(part.Name) ?? key.Sprite ?? part.Sprite) is { } sprite && !key.Hidden) seen.Add((part.Order, place, sprite));
        }
        foreach (var (_, place, sprite) in seen.OrderBy(s => s.Order))
        {
            canvas.Save();
            canvas.Concat(place);
            sheet.Draw(canvas, sprite);
            canvas.Restore();
        }
    }

    static Key At(Key[]? keys, float frame)
    {
        if (keys == null) return new(0);
        int i = Array.FindLastIndex(keys, k => k.Frame <= frame);
        Key a = keys[i], b = keys[Math.Min(i + 1, keys.Length - 1)];
        float t = a == b ? 0 : (frame - a.Frame) / (b.Frame - a.Frame);
        t = a.Ease switch
        {
            Ease.Smooth => t * t * (3 - 2 * t),
            Ease.Hold => 0,
            Ease.In => t * t,
            Ease.Out => t * (2 - t),
            _ => t,
        };
        float Mix(float p, float q) => p + (q - p) * t;
        return a with { X = Mix(a.X, b.X), Y = Mix(a.Y, b.Y), Turn = Mix(a.Turn, b.Turn), ScaleX = Mix(a.ScaleX, b.ScaleX), ScaleY = Mix(a.ScaleY, b.ScaleY) };
    }
}
