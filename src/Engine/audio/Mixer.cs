namespace Engine;

/// <summary>
/// Sums all voices. The sound card's thread takes the sum with <see cref="Mix"/>; the game's thread starts and stops voices meanwhile.
/// As long as nobody listens, the world's steps let its time pass, so that sounds end and music goes on in the same way.
/// </summary>
public sealed class Mixer
{
    public const int Rate = AudioFile.Rate;
    /// <summary>Moments that are mixed at a time. The sum comes one block late, because the limiter looks ahead.</summary>
    public const int Block = 128;

    readonly Lock gate = new();
    readonly List<Voice> voices = new(64);
    readonly Limiter limiter = new();
    float[] ready = new float[Block * 2], next = new float[Block * 2];
    int taken = Block * 2;
    long clock;

    /// <summary>Set by the code that plays the sum.</summary>
    public bool IsHeard { get; set; }

    public AudioGroup Music { get; } = new();
    public AudioGroup Effects { get; } = new();

    /// <summary>The audio clock in seconds: when a voice that is started now will begin, exact to the sample.</summary>
    public double Time => Interlocked.Read(ref clock) / (double)Rate;

    /// <summary>Fills a buffer with left and right in turn, from -1 to 1. Allocates nothing.</summary>
    public void Mix(Span<float> buffer)
    {
        while (buffer.Length > 0)
        {
            if (taken == ready.Length) MixBlock();
            int count = Math.Min(buffer.Length, ready.Length - taken);
            ready.AsSpan(taken, count).CopyTo(buffer);
            taken += count;
            buffer = buffer[count..];
        }
    }

    internal void Step(float seconds)
    {
        if (!IsHeard) Skip((int)MathF.Round(seconds * Rate));
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Skip(int moments)
    {
        Span<float> unheard = stackalloc float[Block * 2];
        for (; moments > 0; moments -= Block) Mix(unheard[..(2 * Math.Min(moments, Block))]);
    }

    void MixBlock()
    {
        (ready, next) = (next, ready);
        Array.Clear(next);
        lock (gate)
        {
            for (int i = voices.Count - 1; i >= 0; i--)
                if (!voices[i].AddTo(next, clock))
                {
                    voices[i] = voices[^1];
                    voices.RemoveAt(voices.Count - 1);
                }
            clock += Block;
        }
        limiter.Hold(ready, next);
        taken = 0;
    }

    internal void Start(Voice voice, long? at)
    {
        lock (gate)
        {
            voice.Begin(at ?? clock);
            if (!voices.Contains(voice)) voices.Add(voice);
        }
    }

    internal void Stop(Voice voice, double fadeSeconds)
    {
        lock (gate) voice.End(fadeSeconds);
    }
}
