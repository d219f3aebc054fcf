namespace app;

/// <summary>Work on single pixels: four bytes, red lowest.</summary>
static class Pixel
{
    /// <summary>The way from a to b; share runs from 0 to 256.</summary>
    public static uint mix(uint a, uint b, int share)
    {
        uint s = (uint)share, t = 256 - s;
        return ((a & 0xff00ff) * t + (b & 0xff00ff) * s >> 8 & 0xff00ff) | ((a >> 8 & 0xff00ff) * t + (b >> 8 & 0xff00ff) * s & 0xff00ff00);
    }

    public static Vector4 toColor(uint rgba) => new Vector4(rgba & 255, rgba >> 8 & 255, rgba >> 16 & 255, 255) / 255;

    /// <summary>Lays a painting over an area with its pivot at (x, y). Its pixels are solid or clear.</summary>
    public static void lay(this Painting painting, Span<uint> area, int x, int y)
    {
        (x, y) = (x + painting.left, y + painting.top);
        int left = Math.Max(0, -x), right = Math.Min(painting.width, FloorBaker.Area - x);
        if (left >= right) return;
        for (int row = Math.Max(0, -y); row < painting.height && row + y < FloorBaker.Area; row++)
        {
            var from = painting.pixels.AsSpan(row * painting.width + left, right - left);
            var to = area.Slice((row + y) * FloorBaker.Area + x + left, right - left);
            for (int i = 0; i < from.Length; i++)
                if (from[i] >= 0x80000000) to[i] = from[i];
        }
    }
}
