/// <summary>
/// Creatures side by side, as they stand in one moment of a clip: drawn, as outlines alone, and at a third of their size. Whoever is not known in all
/// three rows needs another build. A creature is named SHEET, SHEET:CLIP or SHEET:CLIP@FRAME; without a clip it waits.
/// </summary>
public static class LineUp
{
    const int Across = 1560, Label = 14, Gap = 6;

    // The paper on which each is drawn, and where on it he stands.
    const int Width = 260, Height = 200, Middle = 130, Foot = 176;

    public static SKBitmap Draw(string[] names, int zoom, Func<string, ReadSheet> read)
    {
        var shown = names.Select(name =>
        {
            string[] parts = name.Split(':', '@');
            var sheet = read(parts[0]);
            var clip = sheet.ClipOf(parts.Length > 1 ? parts[1] : "Wait");
            var (picture, seen) = Pose(sheet, clip, parts.Length > 2 ? int.Parse(parts[2]) : 0);
            return (Name: parts.Length > 1 ? name[(parts[0].Length + 1)..] : name, Picture: picture, Seen: seen);
        }).ToArray();

        // Rows of neighbours, each with room for its highest.
        var rows = new List<List<int>> { new() };
        int x = Gap;
        for (int i = 0; i < shown.Length; i++)
        {
            int wide = shown[i].Seen.Width * zoom + Gap;
            if (x + wide > Across) { rows.Add([]); x = Gap; }
            rows[^1].Add(i);
            x += wide;
        }
        int High(List<int> row) => row.Max(i => HeightOf(shown[i].Seen));
        using var font = new SKFont(SKTypeface.Default, 11);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = Look.Shadow },
            dark = new() { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#20183c"), SKBlendMode.SrcIn) };
        var all = new SKBitmap(Across, rows.Sum(row => High(row) * zoom * 2 + High(row) + Label + Gap));
        using var canvas = new SKCanvas(all);
        canvas.Clear(Look.Grass);
        int top = 0;
        foreach (var row in rows)
        {
            int high = High(row);
            x = Gap;
            foreach (int i in row)
            {
                var (name, picture, seen) = shown[i];
                float foot = x + (Middle - seen.Left) * zoom, line = top + (high - 8) * zoom;
                canvas.DrawOval(foot, line, 14 * zoom, 5 * zoom, shadow);
                DrawAt(canvas, picture, foot, line, zoom);
                canvas.DrawText(name, x, top + high * zoom + Label - 4, font, text);
                DrawAt(canvas, picture, foot, line + Label + high * zoom, zoom, dark);
                canvas.Save();
                canvas.Translate(x + seen.Width * zoom / 2f, top + high * zoom * 2 + Label + high - 8);
                canvas.Scale(zoom / 3f);
                using var small = SKImage.FromBitmap(picture);
                canvas.DrawImage(small, -(seen.Left + seen.Right) / 2f, -Foot, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                canvas.Restore();
                x += seen.Width * zoom + Gap;
            }
            top += high * zoom * 2 + high + Label + Gap;
        }
        return all;
    }

    /// <summary>One clip in each row, SHEET:CLIP, drawing by drawing, with the frame on which each appears; ! marks the one of a strike.</summary>
    public static SKBitmap Strips(string[] names, int zoom, Func<string, ReadSheet> read)
    {
        var rows = names.Select(name =>
        {
            string[] parts = name.Split(':', '!');
            var sheet = read(parts[0]);
            var clip = sheet.ClipOf(parts.Length > 1 ? parts[1] : "");
            var drawings = clip.Tracks.FirstOrDefault(t => t.Part == "")
                ?? throw new ArgumentException($"{parts[0]} is put together from parts: look {parts[0]} FILE.png {clip.Name} shows it.");
            var cells = drawings.Keys.Where(k => k.Sprite != null)
                .Select(k => (k.Frame, Pose: Pose(sheet, clip, k.Frame))).ToArray();
            return (Name: $"{parts[0]} {clip.Name} ({clip.Length})", Strike: parts.Length > 2 ? int.Parse(parts[2]) : -1, Cells: cells,
                High: cells.Max(c => HeightOf(c.Pose.Seen)));
        }).ToArray();
        using var font = new SKFont(SKTypeface.Default, 11);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = Look.Shadow },
            strike = new() { Color = SKColor.Parse("#a0d468") };
        var all = new SKBitmap(rows.Max(r => r.Cells.Sum(c => c.Pose.Seen.Width * zoom + Gap)) + Gap, rows.Sum(r => r.High * zoom + Label * 2));
        using var canvas = new SKCanvas(all);
        canvas.Clear(Look.Grass);
        int top = 0;
        foreach (var row in rows)
        {
            canvas.DrawText(row.Name, Gap, top + Label - 3, font, text);
            top += Label;
            int x = Gap;
            foreach (var (frame, (picture, seen)) in row.Cells)
            {
                float foot = x + (Middle - seen.Left) * zoom, line = top + (row.High - 8) * zoom;
                if (frame == row.Strike) canvas.DrawRect(x, top, seen.Width * zoom, row.High * zoom, strike);
                canvas.DrawOval(foot, line, 14 * zoom, 5 * zoom, shadow);
                DrawAt(canvas, picture, foot, line, zoom);
                canvas.DrawText($"{frame}", x, top + row.High * zoom + Label - 4, font, text);
                x += seen.Width * zoom + Gap;
            }
            top += row.High * zoom + Label;
        }
        return all;
    }

    static (SKBitmap Picture, SKRectI Seen) Pose(ReadSheet sheet, Clip clip, int frame)
    {
        var picture = new SKBitmap(Width, Height);
        using var canvas = new SKCanvas(picture);
        canvas.Translate(Middle, Foot);
        new FilmStrip(sheet, [], 1).DrawFigure(canvas, WithoutShield(clip), frame);
        return (picture, SheetMaker.Trim(picture));
    }

    // A shield is only carried in the clips that are named after it.
    static Clip WithoutShield(Clip clip) => clip.Name.Contains("Shield") ? clip
        : clip with { Tracks = [.. clip.Tracks.Where(t => t.Part != "Shield"), new("Shield", [new(0) { Hidden = true }])] };

    /// <summary>The height of a row that has room for him, with a little air.</summary>
    static int HeightOf(SKRectI seen) => Foot - seen.Top + 10;

    static void DrawAt(SKCanvas canvas, SKBitmap picture, float foot, float line, int zoom, SKPaint? paint = null)
    {
        using var image = SKImage.FromBitmap(picture);
        canvas.DrawImage(image, SKRect.Create(foot - Middle * zoom, line - Foot * zoom, Width * zoom, Height * zoom),
            new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }
}
