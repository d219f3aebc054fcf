namespace Engine;

/// <summary>
/// A part of a texture in texels, and where its upper left corner lies from the pivot: right and down, one unit a texel. The outermost
/// texels are clear, because edges fade over them. Corners keep their size when a sliced sprite is stretched.
/// </summary>
public sealed record Sprite(string Name, Texture Page, float U, float V, float Width, float Height, float Left, float Top)
{
    const int LargestEnlarged = 80;

    Sprite? wrapped;
    Sprite?[]? enlarged; // by how many times: one picture may show it in several sizes

    public (float Left, float Top, float Right, float Bottom) Slice { get; init; }

    /// <summary>It shows fire, sparks or magic, which the light of a place neither darkens nor colours.</summary>
    public bool IsLight { get; init; }

    /// <summary>What is shown for a picture that is missing: nobody overlooks it, nobody stumbles over it.</summary>
    public static readonly Sprite Missing = MakeMissing();

    /// <summary>
    /// The same without its clear edge and the ends to both sides that it names, on a texture where it meets itself on every side, so that
    /// repetitions show no seam.
    /// </summary>
    internal Sprite Wrapped => wrapped ??= Wrap();

    /// <summary>For a place where each of its pixels would cover so many: drawn finer, unless it is large or sliced.</summary>
    public Sprite Enlarged(int times)
    {
        if (times is < 2 or > Enlarging.Most || Width > LargestEnlarged || Height > LargestEnlarged || Slice != default) return this;
        enlarged ??= new Sprite?[Enlarging.Most + 1];
        return enlarged[times] ??= Enlarging.Enlarge(this, times);
    }

    Sprite Wrap()
    {
        int left = (int)Slice.Left, width = (int)(Width - 2 - Slice.Right) - left, height = (int)Height - 2, across = width + 2;
        var pixels = new byte[across * (height + 2) * 4];
        for (int y = 0; y < height + 2; y++)
            for (int x = 0; x < across; x++)
            {
                int fromX = (int)U + 1 + left + (x + width - 1) % width, fromY = (int)V + 1 + (y + height - 1) % height;
                Page.Pixels.AsSpan((fromY * Page.Width + fromX) * 4, 4).CopyTo(pixels.AsSpan((y * across + x) * 4));
            }
        return new Sprite(Name, new Texture($"{Name} repeated", across, height + 2, pixels), 1, 1, width, height, 0, 0) { IsLight = IsLight };
    }

    static Sprite MakeMissing()
    {
        const int inner = 16, size = inner + 2;
        var pixels = new byte[size * size * 4];
        for (int y = 0; y < inner; y++)
            for (int x = 0; x < inner; x++)
            {
                byte magenta = (x / 4 + y / 4) % 2 == 0 ? (byte)255 : (byte)0;
                int at = ((y + 1) * size + x + 1) * 4;
                (pixels[at], pixels[at + 2], pixels[at + 3]) = (magenta, magenta, 255);
            }
        return new Sprite("missing", new Texture("missing", size, size, pixels), 0, 0, size, size, -size / 2, 1 - size);
    }
}
