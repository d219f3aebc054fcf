/// <summary>
/// Creatures side by side, as they stand in one moment of a clip: drawn, as outlines alone, and at a third of their size. Whoever is not known in all
/// three rows needs another build. A creature is named SHEET, SHEET:CLIP or SHEET:CLIP@FRAME; without a clip it waits.
/// </summary>
public static class LineUp
{
    const int Across = 1560, Label = 14, Gap = 6;

    public static SKBitmap Draw(string[] names, int zoom, Func<string, ReadSheet> read)
    {
        var shown = names.Select(name =>
        {
            string[] parts = name.Split(':', '@');
            var sheet = read(parts[0]);
            var clip = sheet.Facts.Clips.First(c => c.Name == (parts.Length > 1 ? parts[1] : "Wait"));
            int frame = parts.Length > 2 ? int.Parse(parts[2]) : 0;
            var picture = new SKBitmap(260, 200);
            using var canvas = new SKCanvas(picture);
            canvas.Translate(130, 176);
            new FilmStrip(sheet, [], 1).DrawFigure(canvas, Bare(clip), frame);
            return (Name: parts.Length > 1 ? name[(parts[0].Length + 1)..] : name, Picture: picture, Seen: Bounds(picture));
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
        int High(List<int> row) => row.Max(i => 176 - shown[i].Seen.Top) + 10;
        using var font = new SKFont(SKTypeface.Default, 11);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = SKColor.Parse("#16123c").WithAlpha(90) },
            dark = new() { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#20183c"), SKBlendMode.SrcIn) };
        var sheetOf = new SKBitmap(Across, rows.Sum(row => High(row) * zoom * 2 + High(row) + Label + Gap));
        using var all = new SKCanvas(sheetOf);
        all.Clear(SKColor.Parse("#80ba50"));
        int top = 0;
        foreach (var row in rows)
        {
            int high = High(row);
            x = Gap;
            foreach (int i in row)
            {
                var (name, picture, seen) = shown[i];
                float foot = x + (130 - seen.Left) * zoom, line = top + (high - 8) * zoom;
                all.DrawOval(foot, line, 14 * zoom, 5 * zoom, shadow);
                Put(picture, foot, line, zoom, null);
                all.DrawText(name, x, top + high * zoom + Label - 4, font, text);
                Put(picture, foot, line + Label + high * zoom, zoom, dark);
                all.Save();
                all.Translate(x + seen.Width * zoom / 2f, top + high * zoom * 2 + Label + high - 8);
                all.Scale(zoom / 3f);
                using var small = SKImage.FromBitmap(picture);
                all.DrawImage(small, -(seen.Left + seen.Right) / 2f, -176, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                all.Restore();
                x += seen.Width * zoom + Gap;
            }
            top += high * zoom * 2 + high + Label + Gap;
        }
        return sheetOf;

        void Put(SKBitmap picture, float foot, float line, int scale, SKPaint? paint)
        {
            using var image = SKImage.FromBitmap(picture);
            all.DrawImage(image, SKRect.Create(foot - 130 * scale, line - 176 * scale, 260 * scale, 200 * scale),
                new SKSamplingOptions(SKFilterMode.Nearest),
                paint);
        }
    }

    /// <summary>One clip in each row, SHEET:CLIP, drawing by drawing, with the frame on which each appears; ! marks the one of a strike.</summary>
    public static SKBitmap Strips(string[] names, int zoom, Func<string, ReadSheet> read)
    {
        var rows = names.Select(name =>
        {
            string[] parts = name.Split(':', '!');
            var sheet = read(parts[0]);
            var clip = sheet.Facts.Clips.First(c => c.Name == parts[1]);
            var cells = clip.Tracks.First(t => t.Part == "").Keys.Where(k => k.Sprite != null).Select(k =>
            {
                var picture = new SKBitmap(260, 200);
                using var canvas = new SKCanvas(picture);
                canvas.Translate(130, 176);
                new FilmStrip(sheet, [], 1).DrawFigure(canvas, Bare(clip), k.Frame);
                return (k.Frame, Picture: picture, Seen: Bounds(picture));
            }).ToArray();
            return (Name: $"{parts[0]} {clip.Name} ({clip.Length})", Strike: parts.Length > 2 ? int.Parse(parts[2]) : -1, Cells: cells,
                High: cells.Max(c => 176 - c.Seen.Top) + 10);
        }).ToArray();
        using var font = new SKFont(SKTypeface.Default, 11);
        using SKPaint text = new() { Color = SKColors.White, IsAntialias = true }, shadow = new() { Color = SKColor.Parse("#16123c").WithAlpha(90) },
            strike = new() { Color = SKColor.Parse("#a0d468") };
        var all = new SKBitmap(rows.Max(r => r.Cells.Sum(c => c.Seen.Width * zoom + Gap)) + Gap, rows.Sum(r => r.High * zoom + Label * 2));
        using var canvas = new SKCanvas(all);
        canvas.Clear(SKColor.Parse("#80ba50"));
        int top = 0;
        foreach (var row in rows)
        {
            canvas.DrawText(row.Name, Gap, top + Label - 3, font, text);
            top += Label;
            int x = Gap;
            foreach (var (frame, picture, seen) in row.Cells)
            {
                float foot = x + (130 - seen.Left) * zoom, line = top + (row.High - 8) * zoom;
                if (frame == row.Strike) canvas.DrawRect(x, top, seen.Width * zoom, row.High * zoom, strike);
                canvas.DrawOval(foot, line, 14 * zoom, 5 * zoom, shadow);
                using var image = SKImage.FromBitmap(picture);
                canvas.DrawImage(image, SKRect.Create(foot - 130 * zoom, line - 176 * zoom, 260 * zoom, 200 * zoom),
                    new SKSamplingOptions(SKFilterMode.Nearest));
                canvas.DrawText($"{frame}", x, top + row.High * zoom + Label - 4, font, text);
                x += seen.Width * zoom + Gap;
            }
            top += row.High * zoom + Label;
        }
        return all;
    }

    // A shield is only carried in the clips that are named after it.
    static Clip Bare(Clip clip) => clip.Name.Contains("Shield") ? clip
        : clip with { Tracks = [.. clip.Tracks.Where(t => t.Part != "Shield"), new("Shield", [new(0) { Hidden = true }])] };

    static SKRectI Bounds(SKBitmap picture)
    {
        int left = 260, top = 200, right = 0, bottom = 0;
        var pixels = picture.Pixels;
        for (int i = 0; i < pixels.Length; i++)
            if (pixels[i].Alpha > 0)
                (left, top, right, bottom) = (Math.Min(left, i % 260), Math.Min(top, i / 260), Math.Max(right, i % 260 + 1),
                Math.Max(bottom, i / 260 + 1));
        return new(left, top, right, bottom);
    }
}
