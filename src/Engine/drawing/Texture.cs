using SkiaSharp;

namespace Engine;

/// <summary>
/// Pixels to draw from: RGBA with premultiplied alpha, at most <see cref="TexturePages.Side"/> a side. They come to the graphics card when
/// they are first drawn, and again when they were marked as changed since.
/// </summary>
public sealed class Texture(string name, int width, int height, byte[] pixels)
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = pixels;

    /// <summary>Where it lies on the graphics card, and the last picture that used it.</summary>
    internal TexturePages.Page? Page;
    internal ushort X, Y;
    internal long Drawn;
    internal bool HasChanged;

    /// <summary>It has new pixels.</summary>
    public void MarkChanged() => (HasChanged, Drawn) = (true, 0);

    public static Texture Read(string file)
    {
        using var codec = SKCodec.Create(file) ?? throw new InvalidDataException($"{Path.GetFileName(file)} is no picture.");
        var facts = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[facts.BytesSize];
        unsafe
        {
            fixed (byte* at = pixels)
                if (codec.GetPixels(facts, (nint)at) is not SKCodecResult.Success) throw new InvalidDataException($"{Path.GetFileName(file)} is damaged.");
        }
        return new Texture(Path.GetFileNameWithoutExtension(file), facts.Width, facts.Height, pixels);
    }
}
