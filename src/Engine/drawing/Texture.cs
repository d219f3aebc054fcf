using SkiaSharp;

namespace Engine;

/// <summary>
/// A page of pixels: RGBA with premultiplied alpha. The window brings it to the graphics card when it is first drawn, and again whatever
/// was marked as changed since.
/// </summary>
public sealed class Texture(string name, int width, int height, byte[] pixels)
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = pixels;

    /// <summary>The rows that the graphics card doesn't know yet: from the first up to, not including, the end.</summary>
    public (int First, int End) Changed { get; private set; } = (0, height);

    /// <summary>The graphics card's number for it; belongs to the window.</summary>
    public uint Handle { get; set; }

    public void MarkChanged(int first, int end) =>
        Changed = Changed.First == Changed.End ? (first, end) : (Math.Min(first, Changed.First), Math.Max(end, Changed.End));

    public void MarkUploaded() => Changed = default;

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
