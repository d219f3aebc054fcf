/*
 * Enlarges pixel art by comparing whole 32-bit colours, alpha included, and only ever copying one
 * of them. Sprite.Enlarged calls Enlarge once for each factor and keeps the result. Enlarge lifts
 * the sprite's texels off its page without their clear edge, has Paint scale them, and puts a
 * fresh edge around the result. Paint gives each pixel a block of the target, which Twice or
 * Thrice fills from its neighbours.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Draws pixels larger without larger steps: where two neighbours of a pixel agree and their opposites don't, an edge runs between them, and the corner
/// that it cuts off takes their colour. No colour is new, so the picture stays a drawn one.
/// </summary>
public static class Enlarging
{
    /// <summary>
    /// Sprite.Enlarged sizes its cache by this, and Paint takes exactly this factor as two
    /// doublings, so raising it alone would send 4 to Thrice.
    /// </summary>
    public const int Most = 4;

    /// <summary>By 2, 3 or 4. The target has so many times the rows and columns.</summary>
    public static void Paint(ReadOnlySpan<uint> from, int width, int height, Span<uint> to, int times)
    {
        if (times == Most)
        {
            var half = new uint[width * height * 4];
            Paint(from, width, height, half, 2);
            Paint(half, width * 2, height * 2, to, 2);
            return;
        }
        for (int y = 0; y < height; y++)
        {
            var row = from.Slice(y * width, width);
            // Outside the picture the border pixel stands in for its missing neighbour, here and
            // for the columns below.
            var above = y > 0 ? from.Slice((y - 1) * width, width) : row;
            var below = y < height - 1 ? from.Slice((y + 1) * width, width) : row;
            for (int x = 0; x < width; x++)
            {
                int left = Math.Max(0, x - 1), right = Math.Min(width - 1, x + 1);
                var block = to[(y * times * width * times + x * times)..];
                if (times == 2) Twice(block, width * 2, row[x], above[x], row[left], row[right], below[x]);
                else Thrice(block, width * 3, above[left], above[x], above[right], row[left], row[x], row[right], below[left], below[x], below[right]);
            }
        }
    }

    static void Twice(Span<uint> block, int across, uint own, uint up, uint left, uint right, uint down)
    {
        // Equal opposites mean a flat area or a thin line, which stays whole. With left and up A,
        // right and down B, the upper left corner becomes A and the lower right B.
        bool isEdge = up != down && left != right;
        block[0] = isEdge && left == up ? left : own;
        block[1] = isEdge && up == right ? right : own;
        block[across] = isEdge && left == down ? left : own;
        block[across + 1] = isEdge && down == right ? right : own;
    }

    static void Thrice(Span<uint> block, int across, uint upLeft, uint up, uint upRight, uint left, uint own, uint right, uint downLeft, uint down, uint downRight)
    {
        bool isEdge = up != down && left != right;
        bool a = isEdge && left == up, b = isEdge && up == right, c = isEdge && left == down, d = isEdge && down == right;
        block[0] = a ? left : own;
        // A side's middle follows a cut corner only if the pixel differs from the diagonal
        // neighbour at the side's other end; if they match, its colour runs on that way.
        block[1] = a && own != upRight || b && own != upLeft ? up : own;
        block[2] = b ? right : own;
        block[across] = a && own != downLeft || c && own != upLeft ? left : own;
        block[across + 1] = own;
        block[across + 2] = b && own != downRight || d && own != upRight ? right : own;
        block[2 * across] = c ? left : own;
        block[2 * across + 1] = c && own != downRight || d && own != downLeft ? down : own;
        block[2 * across + 2] = d ? right : own;
    }

    /// <summary>A sprite on a texture of its own, so many times as large.</summary>
    internal static Sprite Enlarge(Sprite sprite, int times)
    {
        int width = (int)sprite.Width - 2, height = (int)sprite.Height - 2, across = width * times + 2;
        uint[] inner = new uint[width * height], larger = new uint[inner.Length * times * times];
        var page = MemoryMarshal.Cast<byte, uint>(sprite.Page.Pixels);
        for (int y = 0; y < height; y++)
            page.Slice(((int)sprite.V + 1 + y) * sprite.Page.Width + (int)sprite.U + 1, width).CopyTo(inner.AsSpan(y * width));
        Paint(inner, width, height, larger, times);
        // New bytes are zero, so the texels around the copied rows stay clear.
        var pixels = new byte[across * (height * times + 2) * 4];
        var rows = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());
        for (int y = 0; y < height * times; y++) larger.AsSpan(y * width * times, width * times).CopyTo(rows[((y + 1) * across + 1)..]);
        var texture = new Texture($"{sprite.Name} enlarged", across, height * times + 2, pixels);
        // The edge stays one texel wide, so only the offset inside it is scaled: Left -9 at 2
        // times gives -8 * 2 - 1 = -17.
        return new Sprite(sprite.Name, texture, 0, 0, across, texture.Height, (sprite.Left + 1) * times - 1, (sprite.Top + 1) * times - 1)
        {
            IsLight = sprite.IsLight,
        };
    }
}
