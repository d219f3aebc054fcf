namespace app;

/// <summary>The pixels of one sprite, four bytes each (red first), without its clear border. Left and top count from its pivot.</summary>
public sealed record Painting(uint[] pixels, int width, int height, int left, int top)
{
    /// <summary>The pixel at a place of the world; the painting repeats there. Its sides are powers of two.</summary>
    public uint wrapped(int x, int y) => pixels[(y & (height - 1)) * width + (x & (width - 1))];

    /// <summary>The same for a strip, which repeats only from side to side.</summary>
    public uint wrappedAcross(int x, int row) => pixels[row * width + (x & (width - 1))];
}
