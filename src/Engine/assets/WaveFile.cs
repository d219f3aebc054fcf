using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The one kind of WAV file that the game keeps: 16-bit stereo at 48 kHz, left and right in turn.</summary>
public static class WaveFile
{
    public const int Rate = 48000;
    const int HeadLength = 44;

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
        using var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[HeadLength], expected = stackalloc byte[HeadLength];
        file.ReadExactly(head);
        int bytes = (int)Math.Min(file.Length - HeadLength, int.MaxValue);
        Describe(expected, bytes);
        if (!head.SequenceEqual(expected)) throw new InvalidDataException($"{path} is cut short or is not 16-bit stereo at 48 kHz.");
        short[] samples = GC.AllocateUninitializedArray<short>(bytes / 2);
        file.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return samples;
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
