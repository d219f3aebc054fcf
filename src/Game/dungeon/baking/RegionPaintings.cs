using System.Globalization;
using System.Runtime.InteropServices;

namespace app;

/// <summary>The paintings and colours of one region, taken from its sheet. They never change, so any thread may use them.</summary>
public sealed class RegionPaintings
{
    readonly Sheet sheet;

    public readonly Painting field, way, slip, poison, liquid, front, fringe, cliff, spikes, bridge, bridgeUp;
    /// <summary>Pieces of wall top: kind + 5 * dark, where dark 0 lies at the edge of a room and 2 far inside.</summary>
    public readonly Painting[] clumps, decorations;
    /// <summary>From deep shadow to highlight.</summary>
    public readonly uint[] turf, soil, shore;
    public readonly uint soilLine, stoneLine, abyss, haze, under, shadow;
    /// <summary>The dim light everywhere and the warm light from above, for the light map.</summary>
    public readonly ColorDef light;
    public readonly bool isPitFilled, isRoofLoose;

    public RegionPaintings(Sheet sheet)
    {
        this.sheet = sheet;
        (field, way, slip, poison, liquid) = (paint("field"), paint("way"), paint("slip"), paint("poison"), paint("liquid"));
        (front, fringe, cliff) = (paint("front"), paint("fringe"), paint("cliff"));
        (spikes, bridge, bridgeUp) = (paint("spikes1"), paint("bridge"), paint("bridgeUp"));
        (clumps, decorations) = (series("clump"), series("decoration"));
        (turf, soil, shore) = (colors("turf"), colors("soil"), colors("shore"));
        (soilLine, stoneLine, abyss, haze) = (color("soilLine"), color("stoneLine"), color("abyss"), color("haze"));
        (under, shadow, light) = (color("under"), color("shadow"), new(channels(color("ambient")), channels(color("sun"))));
        (isPitFilled, isRoofLoose) = (sheet.Values["pit"] == "filled", sheet.Values["roof"] == "loose");
    }

    Painting[] series(string name) => [.. Enumerable.Range(0, int.MaxValue).Select(i => $"{name}{i}").TakeWhile(sheet.Has).Select(paint)];

    Painting paint(string name)
    {
        var sprite = sheet.Find(name);
        var page = MemoryMarshal.Cast<byte, uint>(sprite.Page.Pixels);
        int width = (int)sprite.Width - 2, height = (int)sprite.Height - 2;
        var pixels = new uint[width * height];
        for (int y = 0; y < height; y++)
            page.Slice(((int)sprite.V + 1 + y) * sprite.Page.Width + (int)sprite.U + 1, width).CopyTo(pixels.AsSpan(y * width));
        return new(pixels, width, height, (int)sprite.Left + 1, (int)sprite.Top + 1);
    }

    uint[] colors(string key) => [.. sheet.Values[key].Split(' ').Select(parse)];
    uint color(string key) => parse(sheet.Values[key]);

    static Vector3 channels(uint rgba) => new Vector3(rgba & 255, rgba >> 8 & 255, rgba >> 16 & 255) / 255;

    static uint parse(string text)
    {
        uint rgb = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return 0xff000000 | (rgb & 0xff) << 16 | rgb & 0xff00 | rgb >> 16;
    }
}
