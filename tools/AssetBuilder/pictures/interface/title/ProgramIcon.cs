/// <summary>The lantern in the sizes in which Windows lists the program's file, all in one .ico. The build writes it into the published game.</summary>
public static class ProgramIcon
{
    const int Start = 6, Entry = 16, Header = 40;
    const string Pictures = "tools/AssetBuilder/pictures/";

    static readonly int[] sides = [16, 20, 24, 32, 40, 48, 64, 96, 128, 256];

    public static readonly AssetPart Part = new("icon", [Pictures + "kit", Pictures + "effects", Pictures + "interface/title"], (_, folder) =>
    {
        using var icon = Logo.Icon();
        using var file = new BinaryWriter(File.Create(Path.Combine(folder, "Lanternfall.ico")));
        file.Write([0, 0, 1, 0, (byte)sides.Length, 0]);
        int at = Start + Entry * sides.Length;
        foreach (int side in sides)
        {
            int size = Header + 4 * side * side + MaskSize(side);
            file.Write([(byte)side, (byte)side, 0, 0, 1, 0, 32, 0]); // 0 stands for 256
            file.Write(size);
            file.Write(at);
            at += size;
        }
        foreach (int side in sides)
        {
            int[] header = [Header, side, 2 * side, 1 | 32 << 16, 0, 0, 0, 0, 0, 0];
            foreach (int value in header) file.Write(value);
            var pixels = Resize(icon, side);
            for (int y = side - 1; y >= 0; y--)
                for (int x = 0; x < side; x++) file.Write((uint)pixels[y * side + x]);
            file.Write(new byte[MaskSize(side)]);
        }
    });

    /// <summary>Below the pixels lies a mask, one bit for each, in rows of whole 32 bits. It stays empty: the pixels have an alpha of their own.</summary>
    static int MaskSize(int side) => (side + 31) / 32 * 4 * side;

    /// <summary>Each pixel is the mean of what it covers: enlarged first, sharp as it is, and then halved three times.</summary>
    static SKColor[] Resize(SKBitmap icon, int side)
    {
        using var large = new SKBitmap(8 * side, 8 * side, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(large);
        using var image = SKImage.FromBitmap(icon);
        canvas.DrawImage(image, large.Info.Rect, new SKSamplingOptions(SKFilterMode.Nearest));
        using var small = large.Resize(new SKSizeI(side, side), new SKSamplingOptions(SKFilterMode.Nearest, SKMipmapMode.Nearest));
        return small.Pixels;
    }
}
