namespace Sounds;

/// <summary>Two channels of samples at 48 kHz.</summary>
public sealed class Clip(int length)
{
    public const int Rate = AudioFile.Rate;
    public float[] Left = new float[length], Right = new float[length];
    public int Length => Left.Length;

    /// <summary>The highest sample in dB.</summary>
    public double Peak => 20 * Math.Log10(Math.Max(Left.Max(MathF.Abs), Right.Max(MathF.Abs)) + 1e-9);

    public void Reach(int length)
    {
        if (length <= Length) return;
        Array.Resize(ref Left, Math.Max(length, Length * 2));
        Array.Resize(ref Right, Left.Length);
    }

    public void Clear()
    {
        Array.Clear(Left);
        Array.Clear(Right);
    }

    public void Scale(double gain)
    {
        for (int i = 0; i < Length; i++)
        {
            Left[i] *= (float)gain;
            Right[i] *= (float)gain;
        }
    }

    /// <summary>Mixes a clip in, further left (-1) or right (1), some samples late.</summary>
    public void Add(Clip other, double gain, double side = 0, int late = 0)
    {
        var (right, left) = Math.SinCos((side + 1) * Math.PI / 4);
        float l = (float)(left * gain * Math.Sqrt(2)), r = (float)(right * gain * Math.Sqrt(2));
        for (int i = Math.Min(other.Length, Length - late) - 1; i >= 0; i--)
        {
            Left[i + late] += other.Left[i] * l;
            Right[i + late] += other.Right[i] * r;
        }
    }

    /// <summary>The pieces from start to end, one after the other.</summary>
    public Clip Cut(params (int Start, int End)[] pieces)
    {
        var cut = new Clip(pieces.Sum(p => p.End - p.Start));
        int at = 0;
        foreach (var (start, end) in pieces)
        {
            Left.AsSpan(start, end - start).CopyTo(cut.Left.AsSpan(at));
            Right.AsSpan(start, end - start).CopyTo(cut.Right.AsSpan(at));
            at += end - start;
        }
        return cut;
    }

    public void Save(string path) => WaveFile.Write(path, Samples());

    /// <summary>Left and right in turn.</summary>
    public short[] Samples()
    {
        var samples = new short[Length * 2];
        for (int i = 0; i < Length; i++)
        {
            samples[2 * i] = (short)MathF.Round(Math.Clamp(Left[i], -1, 1) * 32767);
            samples[2 * i + 1] = (short)MathF.Round(Math.Clamp(Right[i], -1, 1) * 32767);
        }
        return samples;
    }
}
