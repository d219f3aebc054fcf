/// <summary>
/// Clips as strips of frames on grass, put together from the sheet's figure. What its parts wear can be changed; a * in it stands for
/// everything that fits, which is then shown side by side at the clip's first frame, or at the one after an @. A # changes a part's order.
/// </summary>
public sealed class FilmStrip(ReadSheet sheet, (string Part, string Sprite)[] dress, int zoom)
{
    const int Width = 1560, Most = 14, Foot = 14;

    readonly RigPart[] parts = [new("", "", 0, 0), .. sheet.Facts.Rigs.FirstOrDefault()?.Parts ?? []];

    public SKBitmap Draw(string[] names)
    {
        // Room for the largest sprite, and for figures that bend, jump and reach out.
        bool loose = !sheet.Facts.Clips.Any(c => c.Tracks.Any(t => t.Part == ""));
        int reach = loose ? 37 : sheet.Facts.Sprites.Max(s => (int)MathF.Max(-s.Left, s.Left + s.Width)) + 2;
        int above = loose ? 66 : sheet.Facts.Sprites.Max(s => (int)-s.Top) + 2, below = loose ? 14 : 6;
        int wide = reach * 2 * zoom, high = (above + below) * zoom + Foot, across = Width / wide;
        var cells = new List<(Clip Clip, int Frame, string Star)>();
        foreach (string name in names is ["all"] ? sheet.Facts.Clips.Select(c => c.Name) : names)
        {
            var clip = sheet.Facts.Clips.First(c => c.Name == name.Split('@')[0]);
            var drawings = clip.Tracks.FirstOrDefault(t => t.Part == "")?.Keys.Where(k => k.Sprite != null).Select(k => k.Frame);
            int step = 1 + clip.Length / Most;
            int[] frames = name.Contains('@') ? [int.Parse(name.Split('@')[1])] : [.. drawings ?? Enumerable.Range(0, clip.Length / step + 1)
                .Select(i => i * step)];
            foreach (string star in Stars()) cells.AddRange(frames.Take(star == "" ? frames.Length : 1).Select(frame => (clip, frame, star)));
        }

        var picture = new SKBitmap(Width, (cells.Count + across - 1) / across * high);
        using var canvas = new SKCanvas(picture);
        using var font = new SKFont(SKTypeface.Default, 12);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = SKColor.Parse("#16123c").WithAlpha(90) };
        canvas.Clear(SKColor.Parse("#80ba50"));
        for (int i = 0; i < cells.Count; i++)
        {
            var (clip, frame, star) = cells[i];
            canvas.Save();
            canvas.Translate(i % across * wide, i / across * high);
            canvas.DrawText(star != "" ? star : frame == 0 ? $"{clip.Name} ({clip.Length})" : $"{frame}", 4, high - 3, font, text);
            canvas.Translate(reach * zoom, above * zoom);
            canvas.Scale(zoom);
            canvas.DrawOval(0, 0, 14, 5, shadow);
            DrawFigure(canvas, clip, frame, star);
            canvas.Restore();
        }
        return picture;
    }

    string[] Stars() => dress.FirstOrDefault(d => d.Sprite.Contains('*')).Sprite is { } wanted
        ? [.. sheet.Facts.Sprites.Select(s => Look.Star(s.Name, wanted.Split('#')[0])).OfType<string>()] : [""];

    void DrawFigure(SKCanvas canvas, Clip clip, float frame, string star)
    {
        var placed = new Dictionary<string, SKMatrix> { [""] = SKMatrix.Identity };
        var hidden = new HashSet<string>();
        var seen = new List<(int Order, SKMatrix Place, string Sprite, float Alpha)>();
        foreach (var part in parts)
        {
            var key = At(clip.Tracks.FirstOrDefault(t => t.Part == part.Name)?.Keys, frame);
            var place = SKMatrix.CreateTranslation(part.X + key.X, -part.Y - key.Y)
                .PreConcat(SKMatrix.CreateRotationDegrees(-key.Turn)).PreConcat(SKMatrix.CreateScale(key.ScaleX, key.ScaleY));
            if (part.Name != "") place = placed[part.Parent].PreConcat(place);
            placed[part.Name] = place;
            if (key.Hidden || hidden.Contains(part.Parent)) hidden.Add(part.Name);
            string[]? worn = dress.FirstOrDefault(d => d.Part == part.Name).Sprite?.Replace("*", star).Split('#');
            if ((worn?[0] ?? key.Sprite ?? part.Sprite) is { } sprite && !hidden.Contains(part.Name)) seen.Add((worn is [_, var order] ? int.Parse(order)
                : part.Order, place, sprite, key.Alpha));
        }
        foreach (var (_, place, sprite, alpha) in seen.OrderBy(s => s.Order))
        {
            canvas.Save();
            canvas.Concat(place);
            sheet.Draw(canvas, sprite, alpha);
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
        return a with { X = Mix(a.X, b.X), Y = Mix(a.Y, b.Y), Turn = Mix(a.Turn, b.Turn), ScaleX = Mix(a.ScaleX, b.ScaleX), ScaleY = Mix(a.ScaleY, b.ScaleY),
            Alpha = Mix(a.Alpha, b.Alpha) };
    }
}
