using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The one kind of WAV file that the game keeps: 16-bit stereo at 48 kHz, left and right in turn.</summary>
public static class WaveFile
{
    public const int Rate = 48000;
    internal const int HeadLength = 44;

    public static void Write(string path, ReadOnlySpan<short> samples)
    {
        Span<byte> head = stackalloc byte[HeadLength];
        Describe(head, samples.Length * 2);
        using var file = File.Create(path);
        file.Write(head);
        file.Write(MemoryMarshal.AsBytes(samples));
    }

    public static short[] Read(string path)
    {
        using var file = Open(path);
        short[] samples = GC.AllocateUninitializedArray<short>((int)(file.Length - HeadLength) / 2);
        file.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return samples;
    }

    /// <summary>The samples of a long file without loading it: the system reads them in as they are heard.</summary>
    public static ReadOnlyMemory<short> Map(string path)
    {
        using var file = Open(path);
        return new MappedSamples(file).Memory;
    }

    static FileStream Open(string path)
    {
        var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[HeadLength], expected = stackalloc byte[HeadLength];
        Describe(expected, (int)Math.Clamp(file.Length - HeadLength, 0, int.MaxValue));
        if (file.ReadAtLeast(head, HeadLength, false) == HeadLength && head.SequenceEqual(expected)) return file;
        file.Dispose();
        throw new InvalidDataException("it is cut short or is not 16-bit stereo at 48 kHz");
    }

    static void Describe(Span<byte> head, int bytes)
    {
        "RIFF    WAVEfmt "u8.CopyTo(head);
        Put(head[4..], 36 + bytes);
        Put(head[16..], 16);
        Put(head[20..], 1 | 2 << 16); // plain samples, two channels
        Put(head[24..], Rate);
        Put(head[28..], Rate * 4);
        Put(head[32..], 4 | 16 << 16); // bytes of a moment, bits of a sample
        "data"u8.CopyTo(head[36..]);
        Put(head[40..], bytes);

        static void Put(Span<byte> to, int number) => BinaryPrimitives.WriteInt32LittleEndian(to, number);
    }
}
