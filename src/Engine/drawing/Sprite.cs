namespace Engine;

/// <summary>
/// A part of a texture in texels, and where its upper left corner lies from the pivot: right and down, one unit a texel. Corners keep
/// their size when a sliced sprite is stretched.
/// </summary>
public sealed record Sprite(string Name, Texture Page, float U, float V, float Width, float Height, float Left, float Top)
{
    public (float Left, float Top, float Right, float Bottom) Slice { get; init; }

    /// <summary>What is shown for a picture that is missing: nobody overlooks it, nobody stumbles over it.</summary>
    public static readonly Sprite Missing = MakeMissing();

    static Sprite MakeMissing()
    {
        const int size = 16;
        var pixels = new byte[size * size * 4];
        for (int i = 0; i < size * size; i++)
        {
            bool magenta = (i / 4 + i / (size * 4)) % 2 == 0;
            (pixels[i * 4], pixels[i * 4 + 2], pixels[i * 4 + 3]) = (magenta ? (byte)255 : (byte)0, magenta ? (byte)255 : (byte)0, 255);
        }
        return new Sprite("missing", new Texture("missing", size, size, pixels), 0, 0, size, size, -size / 2, -size);
    }
}
