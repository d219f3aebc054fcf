using System.Globalization;
using SkiaSharp;

namespace app;

/// <summary>
/// The paintings and colours of one region, read from its sheet ("region-grassland" ...). It never changes once read, so any thread may
/// use it.
/// </summary>
public sealed class RegionPaintings
{
    readonly Dictionary<string, string> values;

    public readonly Painting field, way, slip, poison, liquid, front, fringe, cliff, spikes, bridge, bridgeUp;
    /// <summary>Pieces of wall top: kind + 5 * dark, where dark 0 lies at the edge of a room and 2 far inside.</summary>
    public readonly Painting[] clumps, decorations;
    /// <summary>From deep shadow to highlight.</summary>
    public readonly uint[] turf, soil, shore;
    public readonly uint soilLine, stoneLine, abyss, haze, under, shadow;
    /// <summary>The dim light everywhere and the warm light from above, for the light map.</summary>
    public readonly uint ambient, sun;
    public readonly bool isPitFilled, isRoofLoose;

    /// <param name="pages">The pixels of each page of the sheet, as they stand in its files.</param>
    public RegionPaintings(SheetFile sheet, IReadOnlyList<SKPixmap> pages)
    {
        values = sheet.Values ?? throw new InvalidDataException($"The sheet {sheet.Name} has no colours.");
        var sprites = sheet.Sprites.ToDictionary(s => s.Name);

        Painting paint(string name)
        {
            var facts = sprites[name];
            var page = pages[facts.Page].GetPixelSpan<uint>();
            int width = facts.Width - 2, height = facts.Height - 2, across = pages[facts.Page].RowBytes / 4;
            var pixels = new uint[width * height];
            for (int y = 0; y < height; y++)
                page.Slice((facts.Y + 1 + y) * across + facts.X + 1, width).CopyTo(pixels.AsSpan(y * width));
            return new(pixels, width, height, (int)facts.Left + 1, (int)facts.Top + 1);
        }

        (field, way, slip, poison, liquid) = (paint("field"), paint("way"), paint("slip"), paint("poison"), paint("liquid"));
        (front, fringe, cliff) = (paint("front"), paint("fringe"), paint("cliff"));
        (spikes, bridge, bridgeUp) = (paint("spikes1"), paint("bridge"), paint("bridgeUp"));
        clumps = [.. Enumerable.Range(0, 15).Select(i => paint($"clump{i}"))];
        decorations = [.. sheet.Sprites.Where(s => s.Name.StartsWith("decoration", StringComparison.Ordinal)).Select(s => paint(s.Name))];

        (turf, soil, shore) = (colours("turf"), colours("soil"), colours("shore"));
        (soilLine, stoneLine, abyss, haze) = (colour("soilLine"), colour("stoneLine"), colour("abyss"), colour("haze"));
        (under, shadow, ambient, sun) = (colour("under"), colour("shadow"), colour("ambient"), colour("sun"));
        (isPitFilled, isRoofLoose) = (values["pit"] == "filled", values["roof"] == "loose");
    }

    /// <summary>Reads a region from the folder of its sheet.</summary>
    public static RegionPaintings read(string folder, string name)
    {
        using var file = File.OpenRead(Path.Combine(folder, name + ".json"));
        var sheet = SheetFile.Read(file);
        SKBitmap[] pages = [.. Enumerable.Range(0, sheet.Pages).Select(page => load(Path.Combine(folder, SheetFile.PageName(name, page))))];
        try { return new(sheet, [.. pages.Select(p => p.PeekPixels())]); }
        finally { foreach (var page in pages) page.Dispose(); }

        static SKBitmap load(string path)
        {
            using var codec = SKCodec.Create(path) ?? throw new InvalidDataException($"{path} is no picture.");
            return SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        }
    }

    uint[] colours(string key) => [.. values[key].Split(' ').Select(parse)];
    uint colour(string key) => parse(values[key]);

    static uint parse(string text)
    {
        uint rgb = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return 0xff000000 | (rgb & 0xff) << 16 | rgb & 0xff00 | rgb >> 16;
    }
}
