using System.Globalization;
using System.Runtime.InteropServices;

namespace app;

/// <summary>The paintings and colours of one region, taken from its sheet. They never change, so any thread may use them.</summary>
public sealed class RegionPaintings
{
    const int ClumpKinds = 5;

    // What a sheet lacks is as loud as a missing sprite. The sheet has told the log.
    const string MissingColors = "#ff00ff #ff00ff #ff00ff #ff00ff #ff00ff";
    static readonly Painting missing = new([.. Enumerable.Repeat(0xffff00ff, 32 * 32)], 32, 32, 0, 0);

    readonly Sheet sheet;
    readonly Painting[] clumps;

    public readonly Painting field, way, slip, poison, liquid, front, fringe, cliff, spikes, bridge, bridgeUp;
    public readonly Painting[] decorations, islets;
    /// <summary>From deep shadow to highlight.</summary>
    public readonly uint[] turf, soil, stone, shore;
    public readonly uint soilLine, stoneLine, abyss, haze, mist, under, shadow;
    /// <summary>The dim light everywhere and the warm light from above, for the light map.</summary>
    public readonly ColorDef light;
    public readonly bool isPitFilled, isRoofLoose;

    public RegionPaintings(Sheet sheet)
    {
        this.sheet = sheet;
        (field, way, slip, poison, liquid) = (paint("field"), paint("way"), paint("slip"), paint("poison"), paint("liquid"));
        (front, fringe, cliff) = (paint("front"), paint("fringe"), paint("cliff"));
        (spikes, bridge, bridgeUp) = (paint("spikes"), paint("bridge"), paint("bridgeUp"));
        clumps = [.. Enumerable.Range(0, ClumpKinds * 2).Select(i => paint($"clump{i}"))];
        decorations = [.. Enumerable.Range(0, int.MaxValue).Select(i => $"decoration{i}").TakeWhile(sheet.Has).Select(paint)];
        islets = [.. Enumerable.Range(0, int.MaxValue).Select(i => $"islet{i}").TakeWhile(sheet.Has).Select(paint)];
        (turf, soil, stone, shore) = (colors("turf"), colors("soil"), colors("stone"), colors("shore"));
        (soilLine, stoneLine, abyss, haze) = (color("soilLine"), color("stoneLine"), color("abyss"), color("haze"));
        (mist, under, shadow, light) = (color("mist"), color("under"), color("shadow"), new(channels(color("ambient")), channels(color("sun"))));
        (isPitFilled, isRoofLoose) = (value("pit") == "filled", value("roof") == "loose");
    }

    /// <summary>A piece of wall top, of any kind.</summary>
    public Painting clump(int any, bool isShady) => clumps[any % ClumpKinds + (isShady ? ClumpKinds : 0)];

    Painting paint(string name)
    {
        var sprite = sheet.Find(name);
        if (sprite == Sprite.Missing) return missing;
        var page = MemoryMarshal.Cast<byte, uint>(sprite.Page.Pixels);
        int width = (int)sprite.Width - 2, height = (int)sprite.Height - 2;
        var pixels = new uint[width * height];
        for (int y = 0; y < height; y++)
            page.Slice(((int)sprite.V + 1 + y) * sprite.Page.Width + (int)sprite.U + 1, width).CopyTo(pixels.AsSpan(y * width));
        return new(pixels, width, height, (int)sprite.Left + 1, (int)sprite.Top + 1);
    }

    uint[] colors(string key) => [.. value(key).Split(' ').Select(parse)];
    uint color(string key) => parse(value(key));

    string value(string key) => sheet.Values.GetValueOrDefault(key, MissingColors);

    static Vector3 channels(uint rgba) => new Vector3(rgba & 255, rgba >> 8 & 255, rgba >> 16 & 255) / 255;

    static uint parse(string text)
    {
        uint rgb = uint.Parse(text.AsSpan(1, 6), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return 0xff000000 | (rgb & 0xff) << 16 | rgb & 0xff00 | rgb >> 16;
    }
}
