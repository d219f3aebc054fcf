using Kind = app.EditTileKind;

namespace Rooms;

/// <summary>
/// Shows drawn rooms side by side: AssetBuilder rooms FILE.png [PART ...], called in the project's root, draws those whose path below assets/rooms
/// begins with one of the parts, such as cave or common/enemy. Red fights near, pink from afar, purple flies; yellow is a chest, brown a box.
/// Around each lie the cells of its wall, with red marks where the area can have doors.
/// </summary>
public static class RoomSheet
{
    const int Across = 10, Cell = 11, Gap = 12, Label = 14, Side = (Room.Side + 2) * Cell;

    static readonly Dictionary<string, string> regions = new() // ground, wall and pit
    {
        ["snow"] = "#dee8f0 #5a6e8c #142850", ["cave"] = "#8c7d73 #3c343a #120e18", ["volcano"] = "#78605c #3a262a #e65a14",
        ["wasteland"] = "#d6b078 #82543a #281e34", ["mystic-forest"] = "#608c82 #223a4a #161e50", ["ruin"] = "#96aa78 #686860 #182232",
        ["fort"] = "#a0a0ac #46465c #182846", ["battlefield"] = "#968068 #483a3e #1a121a", ["gem-mine"] = "#807696 #382e4e #100a22",
    };

    static readonly Dictionary<Kind, string> grounds = new()
    {
        [Kind.Pavement] = "#cdbe96", [Kind.Breakable] = "#b0783c", [Kind.Slip] = "#8cd2f0", [Kind.Poison] = "#7850be", [Kind.Spike] = "#c83c3c",
        [Kind.TrapR] = "#141414", [Kind.TrapL] = "#141414", [Kind.TrapU] = "#141414", [Kind.TrapD] = "#141414",
    };

    static readonly Dictionary<Kind, string> things = new()
    {
        [Kind.Enemy] = "#c8141e", [Kind.EnemyLongRange] = "#e028c0", [Kind.EnemyFlyer] = "#783ce6", [Kind.TBox] = "#fad228", [Kind.Item] = "#82522a",
        [Kind.Lighting] = "#fffabe", [Kind.Explosion] = "#000000",
    };

    public static void Save(string file, string[] parts)
    {
        var problems = new List<string>();
        var rooms = Directory.EnumerateFiles(RoomAssets.Source, "*.txt", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(RoomAssets.Source, path))
            .Where(path => parts.Length == 0 || parts.Any(part => path.StartsWith(part, StringComparison.Ordinal))).Order(StringComparer.Ordinal)
            .SelectMany(path => RoomFile.Read(File.ReadAllLines(Path.Combine(RoomAssets.Source, path)), path, problems).Select(room => (path, room))).ToList();
        foreach (string problem in problems) Console.Error.WriteLine(problem);

        using var picture = new SKBitmap(Across * (Side + Gap) + Gap, (rooms.Count + Across - 1) / Across * (Side + Gap + Label) + Gap);
        using var canvas = new SKCanvas(picture);
        using var font = new SKFont(SKTypeface.Default, 11);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Clear(SKColor.Parse("#18181e"));
        foreach (var (i, (path, room)) in rooms.Index())
        {
            canvas.Save();
            canvas.Translate(Gap + i % Across * (Side + Gap), Gap + Label + i / Across * (Side + Gap + Label));
            paint.Color = SKColors.White;
            canvas.DrawText(room.Name, 0, -4, font, paint);
            Draw(canvas, paint, room, regions.GetValueOrDefault(Path.GetDirectoryName(path)!, "#82b95f #305c3a #1a2842").Split(' '));
            DrawGuide(canvas, paint);
            canvas.Restore();
        }
        Look.Write(picture, file);
    }

    static void Draw(SKCanvas canvas, SKPaint paint, Room room, string[] region)
    {
        for (int x = 0; x < Room.Side; x++)
            for (int y = 0; y < Room.Side; y++)
            {
                var (ground, thing) = (room.GroundAt(x, y), (Kind)room.Things[y * Room.Side + x]);
                var cell = SKRect.Create((x + 1) * Cell, (Room.Side - y) * Cell, Cell, Cell);
                paint.Color = SKColor.Parse(ground switch { Kind.Ground => region[0], Kind.Wall => region[1], Kind.Fall => region[2], _ => grounds[ground] });
                canvas.DrawRect(cell, paint);
                if (!things.TryGetValue(thing, out string? color)) continue;
                paint.Color = SKColor.Parse(color);
                if (thing is Kind.TBox or Kind.Item) canvas.DrawRect(SKRect.Inflate(cell, -2, -2), paint);
                else canvas.DrawCircle(cell.MidX, cell.MidY, Cell * 0.42f, paint);
            }
    }

    /// <summary>The cells of the area, and the two in the middle of each side.</summary>
    static void DrawGuide(SKCanvas canvas, SKPaint paint)
    {
        paint.Color = SKColors.White.WithAlpha(60);
        for (int i = 0; i <= Side; i += Cell)
        {
            canvas.DrawLine(i, 0, i, Side, paint);
            canvas.DrawLine(0, i, Side, i, paint);
        }
        const float half = Cell / 2f, far = Side - half;
        paint.Color = SKColors.Red;
        foreach (float middle in (ReadOnlySpan<float>)[Side / 2 - half, Side / 2 + half])
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(half, middle), (far, middle), (middle, half), (middle, far)])
                canvas.DrawCircle(x, y, half, paint);
    }
}
