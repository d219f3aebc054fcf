using Concentus;
using Concentus.Enums;

namespace Engine;

/// <summary>
/// Stereo sound in a sixteenth of its size. What is heard before and after it is written along at its edges, so that the codec knows it there,
/// too: a loop has no seam, to the sample.
/// </summary>
public static class AudioFile
{
    public const int Rate = 48000;
    const uint Mark = 0x3141464C; // "LFA1"
    const int Packet = Rate / 50, Before = 4 * Packet, BitsASecond = 96_000, LargestPacket = 1275;

    static AudioFile() => OpusCodecFactory.AttemptToUseNativeLibrary = false; // the same bytes on every machine

    /// <summary>Writes stereo samples, given what is heard just before and just after them.</summary>
    public static void Write(string path, ReadOnlySpan<short> samples, ReadOnlySpan<short> before, ReadOnlySpan<short> after)
    {
        var encoder = OpusCodecFactory.CreateEncoder(Rate, 2, OpusApplication.OPUS_APPLICATION_AUDIO);
        (encoder.Bitrate, encoder.Complexity, encoder.UseVBR) = (BitsASecond, 10, true);
        int moments = samples.Length / 2, delay = encoder.Lookahead, packets = (Before + moments + delay + Packet - 1) / Packet;

        short[] all = new short[packets * Packet * 2];
        var lead = before[Math.Max(0, before.Length - Before * 2)..];
        lead.CopyTo(all.AsSpan(Before * 2 - lead.Length));
        samples.CopyTo(all.AsSpan(Before * 2));
        var tail = all.AsSpan((Before + moments) * 2);
        after[..Math.Min(after.Length, tail.Length)].CopyTo(tail);

        using var file = new BinaryWriter(File.Create(path));
        file.Write(Mark);
        file.Write(moments);
        file.Write(Before + delay);
        file.Write(packets);
        Span<byte> packet = new byte[LargestPacket];
        for (int i = 0; i < packets; i++)
        {
            int length = encoder.Encode(all.AsSpan(i * Packet * 2, Packet * 2), Packet, packet, packet.Length);
            file.Write((ushort)length);
            file.Write(packet[..length]);
        }
    }

    /// <summary>Can be played at once: its beginning is there when this returns. The rest is read when that is heard, and much faster.</summary>
    public static AudioClip Read(string path)
    {
        var file = new BinaryReader(new MemoryStream(File.ReadAllBytes(path)));
        if (file.BaseStream.Length < 16 || file.ReadUInt32() != Mark) throw new InvalidDataException("it is cut short or is no sound of this game");
        var (moments, skipped, packets) = (file.ReadInt32(), file.ReadInt32(), file.ReadInt32());
        if (moments < 0 || skipped < 0 || packets != (skipped + moments + Packet - 1) / Packet || packets > file.BaseStream.Length / 2)
            throw new InvalidDataException("its head is damaged");
        short[] samples = new short[moments * 2];
        var decoder = OpusCodecFactory.CreateDecoder(Rate, 2);
        short[] sounds = new short[Packet * 2];
        byte[] packet = new byte[LargestPacket];
        int atOnce = Math.Min(packets, (skipped + Rate / 4) / Packet + 1);
        Decode(0, atOnce);
        return new AudioClip(samples, atOnce < packets ? () => Task.Run(ReadRest) : null);

        void ReadRest()
        {
            try { Decode(atOnce, packets); }
            catch (Exception fault) { Log.Error("Sound", $"{path} breaks off: {fault.Message}"); }
        }

        void Decode(int from, int to)
        {
            for (int i = from; i < to; i++)
            {
                int length = file.ReadUInt16();
                if (length > LargestPacket || file.Read(packet, 0, length) < length) throw new InvalidDataException("it is cut short");
                decoder.Decode(packet.AsSpan(0, length), sounds, Packet);
                int at = i * Packet - skipped, first = Math.Max(0, -at), count = Math.Min(Packet, moments - at) - first;
                if (count > 0) sounds.AsSpan(first * 2, count * 2).CopyTo(samples.AsSpan((at + first) * 2));
            }
        }
    }
}
