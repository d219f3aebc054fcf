using System.Runtime.InteropServices;

namespace Sounds;

/// <summary>Plain samples that every sound editor opens.</summary>
static class WaveFile
{
    public static void Write(string path, ReadOnlySpan<short> samples)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(36 + samples.Length * 2);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write(1 | 2 << 16); // plain samples, two channels
        file.Write(Clip.Rate);
        file.Write(Clip.Rate * 4);
        file.Write(4 | 16 << 16); // bytes of a moment, bits of a sample
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        file.Write(MemoryMarshal.AsBytes(samples));
    }
}
