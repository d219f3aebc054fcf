using System.IO.Compression;

namespace Sounds;

/// <summary>A small canvas that saves itself as PNG: the eyes of those who can't listen.</summary>
public sealed class Picture(int width, int height)
{
    // Letters of 3 x 5 dots, an octal digit for each row.
    const string Signs = "0123456789abcdefghijklmnopqrstuvwxyz-#./+";
    static readonly string[] Font = ("75557 26227 71747 71717 55711 74717 74757 71122 75757 75717 " +
        "25755 65656 34443 65556 74647 74644 34553 55755 72227 11152 55655 44447 57755 65555 " +
        "25552 65644 25563 65655 34216 72222 55557 55552 55775 55255 55222 71247 " +
        "00700 57575 00002 11244 02720").Split(' ');
    readonly byte[] dots = new byte[width * height * 3];
    public int Width => width;
    public int Height => height;

    public void Box(int x, int y, int w, int h, uint color, double share = 1)
    {
        for (int j = Math.Max(0, y); j < Math.Min(height, y + h); j++)
            for (int i = Math.Max(0, x); i < Math.Min(width, x + w); i++)
                for (int c = 0; c < 3; c++)
                {
                    ref byte dot = ref dots[(j * width + i) * 3 + c];
                    dot = (byte)(dot + ((byte)(color >> 16 - 8 * c) - dot) * Math.Clamp(share, 0, 1));
                }
    }

    public void Text(int x, int y, string text, uint color, int size = 2)
    {
        foreach (char c in text.ToLowerInvariant())
        {
            for (int i = 0, sign = Signs.IndexOf(c); sign >= 0 && i < 15; i++)
                if ((Font[sign][i / 3] - '0' & 4 >> i % 3) != 0) Box(x + i % 3 * size, y + i / 3 * size, size, size, color);
            x += 4 * size;
        }
    }

    public void Save(string path)
    {
        using var file = File.Create(path);
        file.Write([0x89, 0x50, 0x4E, 0x47, 13, 10, 26, 10]);
        Part("IHDR", [.. Big(width), .. Big(height), 8, 2, 0, 0, 0]);
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, true))
            for (int y = 0; y < height; y++) { zip.WriteByte(0); zip.Write(dots, y * width * 3, width * 3); }
        Part("IDAT", packed.ToArray());
        Part("IEND", []);

        static byte[] Big(int n) => [(byte)(n >> 24), (byte)(n >> 16), (byte)(n >> 8), (byte)n];
        void Part(string name, byte[] data)
        {
            byte[] body = [.. System.Text.Encoding.ASCII.GetBytes(name), .. data];
            uint sum = ~0u;
            foreach (byte b in body) { sum ^= b; for (int k = 0; k < 8; k++) sum = (sum >> 1) ^ (0xEDB88320u & (0 - (sum & 1))); }
            file.Write(Big(data.Length)); file.Write(body); file.Write(Big((int)~sum));
        }
    }
}
