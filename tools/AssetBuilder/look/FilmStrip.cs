/// <summary>
/// Clips as strips of frames on grass, put together from the sheet's figure. What its parts wear can be changed; a * in it stands for
/// everything that fits, which is then shown side by side at the clip's first frame, or at the one after an @. A # changes a part's order, and PART=
/// takes it off. =NAME takes the figure of that name instead of the sheet's first.
/// </summary>
public sealed class FilmStrip(ReadSheet sheet, (string Part, string Sprite)[] dress, int zoom)
{
    const int Width = 1560, Most = 14, Foot = 14;

    readonly RigPart[] parts = [new("", "", 0, 0), .. (sheet.Facts.Rigs.FirstOrDefault(r => dress.Any(d => d == ("", r.Name)))
        ?? sheet.Facts.Rigs.FirstOrDefault())?.Parts ?? []];

    public SKBitmap Draw(string[] names)
    {
        if (names is ["all"]) names = [.. sheet.Facts.Clips.Select(c => c.Name)];
        if (names.Length == 0) throw new ArgumentException($"{sheet.Facts.Name} has no movements, only single pictures.");
        var (reach, above, below) = Measure(names);
        int wide = reach * 2 * zoom, high = (above + below) * zoom + Foot, across = Width / wide;
        var cells = names.SelectMany(Cells).ToList();
        var picture = new SKBitmap(Width, (cells.Count + across - 1) / across * high);
        using var canvas = new SKCanvas(picture);
        using var font = new SKFont(SKTypeface.Default, 12);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = Look.Shadow };
        canvas.Clear(Look.Grass);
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

    /// <summary>Room for the largest sprite that is shown, or for figures that bend, jump and reach out: to either side, above the foot and below it.</summary>
    (int Reach, int Above, int Below) Measure(string[] names)
    {
        var shown = sheet.Facts.Clips.Where(c => names.Contains(c.Name)).SelectMany(c => c.Tracks).Where(t => t.Part == "")
            .SelectMany(t => t.Keys).Select(k => k.Sprite).ToHashSet();
        var sprites = sheet.Facts.Sprites.Where(s => shown.Contains(s.Name)).ToArray();
        if (sprites.Length == 0)
            return (Math.Max(43, Reach(s => MathF.Max(-s.Left, s.Left + s.Width), (x, _) => MathF.Abs(x))), Math.Max(82, Reach(s => -s.Top, (_, y) => y)),
                Math.Max(14, Reach(s => s.Top + s.Height, (_, y) => -y)));
        return (sprites.Max(s => (int)MathF.Max(-s.Left, s.Left + s.Width)) + 2, sprites.Max(s => (int)-s.Top) + 2 + Rise(),
            Math.Max(6, sprites.Max(s => (int)(s.Top + s.Height)) + 2));
    }

    /// <summary>The moments of a clip that are shown: each drawing, or else some frames apart; of things to choose from only the first one.</summary>
    IEnumerable<(Clip Clip, int Frame, string Star)> Cells(string name)
    {
        string[] said = name.Split('@');
        var clip = sheet.ClipOf(said[0]);
        var drawings = clip.Tracks.FirstOrDefault(t => t.Part == "")?.Keys.Where(k => k.Sprite != null).Select(k => k.Frame);
        int step = 1 + clip.Length / Most;
        int[] frames = said.Length > 1 ? [int.Parse(said[1])] : [.. drawings ?? Enumerable.Range(0, clip.Length / step + 1).Select(i => i * step)];
        return Stars().SelectMany(star => frames.Take(star == "" ? frames.Length : 1).Select(frame => (clip, frame, star)));
    }

    int Rise() => (int)sheet.Facts.Clips.SelectMany(c => c.Tracks).Where(t => t.Part == "").SelectMany(t => t.Keys).Max(k => k.Y);

    /// <summary>How far the figure's own sprites reach from its foot while it stands still, and a little more for its movements.</summary>
    int Reach(Func<SpriteFacts, float> size, Func<float, float, float> place)
    {
        float most = 0;
        foreach (var part in parts)
        {
            var (x, y) = (part.X, part.Y);
            for (var at = part; at.Parent != ""; (x, y) = (x + at.X, y + at.Y)) at = parts.First(p => p.Name == at.Parent);
            if (sheet.Facts.Sprites.FirstOrDefault(s => s.Name == part.Sprite) is { } sprite) most = Math.Max(most, place(x, y) + size(sprite));
        }
        return (int)(most * 1.06f);
    }

    string[] Stars() => dress.FirstOrDefault(d => d.Sprite.Contains('*')).Sprite is { } wanted
        ? [.. sheet.Facts.Sprites.Select(s => Look.MatchStar(s.Name, wanted.Split('#')[0])).OfType<string>()] : [""];

    /// <summary>One moment of a clip, with the figure's feet at the canvas' origin.</summary>
    public void DrawFigure(SKCanvas canvas, Clip clip, float frame, string star = "")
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
            string[]? worn = dress.FirstOrDefault(d => d.Part != "" && d.Part == part.Name).Sprite?.Replace("*", star).Split('#');
            int order = worn is [_, var other] ? int.Parse(other) : part.Order;
            if ((worn?[0] ?? key.Sprite ?? part.Sprite) is { Length: > 0 } sprite && !hidden.Contains(part.Name)) seen.Add((order, place, sprite, key.Alpha));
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
        float way = a == b ? 0 : Animator.Progress(a.Ease, (frame - a.Frame) / (b.Frame - a.Frame));
        float Mix(float p, float q) => p + (q - p) * way;
        return a with
        {
            X = Mix(a.X, b.X),
            Y = Mix(a.Y, b.Y),
            Turn = Mix(a.Turn, b.Turn),
            ScaleX = Mix(a.ScaleX, b.ScaleX),
            ScaleY = Mix(a.ScaleY, b.ScaleY),
            Alpha = Mix(a.Alpha, b.Alpha)
        };
    }
}
