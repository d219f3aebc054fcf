/// <summary>
/// Plays voices with computed clips on a mixer and checks the numbers that come out. No sound
/// device is involved: time passes only when a test calls Hear or Skip, so starts and ends can be
/// checked to the sample. What a voice plays comes out one Block after its moment, which is why the
/// tests ask for Mixer.Block more and cut it off or count past it.
/// </summary>
public class MixerTests
{
    readonly Mixer mixer = new();

    /// <summary>
    /// Left and right alternate, so i / 2 is the moment and i % 2 the side. The functions must stay
    /// within -1 and 1, or the cast to short overflows.
    /// </summary>
    static AudioClip Clip(int length, Func<int, double> left, Func<int, double>? right = null) =>
        new(Enumerable.Range(0, length * 2).Select(i => (short)(32767 * (i % 2 == 0 ? left : right ?? left)(i / 2))).ToArray());

    /// <summary>The left side of what is heard next.</summary>
    float[] Hear(int moments)
    {
        var buffer = new float[moments * 2];
        mixer.Mix(buffer);
        return [.. buffer.Where((_, i) => i % 2 == 0)];
    }

    [Theory]
    [InlineData(1000)]
    [InlineData(4096)]
    public void An_intro_hands_over_to_its_loop_without_a_lost_sample(int introLength)
    {
        // One long ramp, cut in two: any gap, overlap or click breaks the line.
        const int length = 12000;
        double Line(int i) => 0.9 * i / length;
        var intro = new Voice(mixer, mixer.Music) { Clip = Clip(introLength, Line) };
        var loop = new Voice(mixer, mixer.Music) { Clip = Clip(length - introLength, i => Line(i + introLength)), Loop = true };
        // 0.01 s are the 480 moments that are cut off below together with the Block.
        double start = mixer.Time + 0.01;
        intro.PlayAt(start);
        loop.PlayAt(start + intro.Clip.Seconds);

        float[] heard = Hear(480 + Mixer.Block + length + 10)[(480 + Mixer.Block)..];

        for (int i = 0; i < length; i++) Assert.Equal(Line(i), heard[i], 1e-4);
        // One sample past the line the loop has gone round and is back at its own first sample.
        Assert.Equal(Line(introLength), heard[length], 1e-4);
        Assert.False(intro.IsPlaying);
    }

    [Fact]
    public void Voices_that_start_late_stay_together()
    {
        var voice = new Voice(mixer, mixer.Effects) { Clip = Clip(2000, i => i / 2000.0) };
        mixer.Skip(1000);
        voice.PlayAt(500.0 / Mixer.Rate);
        // After the skip, the last sample heard belongs to moment 1000 + 24. The voice was due at
        // 500, so it must be 524 samples into its clip, as if it had begun on time.
        Assert.Equal((1024 - 500) / 2000.0, Hear(Mixer.Block + 25)[^1], 1e-3);
    }

    [Fact]
    public void Pitch_and_volume_set_after_the_start_hold_from_the_first_sample()
    {
        var voice = new Voice(mixer, mixer.Effects) { Clip = Clip(4800, i => Math.Sin(i * 0.05)) };
        voice.Play();
        (voice.Pitch, voice.Volume) = (1.5f, 0.5f);

        float[] heard = Hear(Mixer.Block + 3000)[Mixer.Block..];

        for (int i = 0; i < 3000; i++) Assert.Equal(0.5 * Math.Sin(i * 1.5 * 0.05), heard[i], 2e-3);
        // At pitch 1.5 the 4800 samples last 3200 moments; 3000 + 400 is past that.
        Hear(400);
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void Stopping_or_taking_over_a_voice_never_clicks()
    {
        var voice = new Voice(mixer, mixer.Effects) { Clip = Clip(48000, i => 0.8 * Math.Cos(i * 0.01)) };
        voice.Play();
        Hear(1000);
        voice.Clip = Clip(48000, i => 0.8 * Math.Sin(i * 0.01));
        voice.Play();
        var heard = Hear(1000).ToList();
        voice.Stop();
        heard.AddRange(Hear(1000));
        // The waves themselves change by at most 0.8 * 0.01 = 0.008 a sample, so 0.02 leaves room
        // for a quick fade but not for a hard cut.
        Assert.True(heard.Zip(heard.Skip(1), (a, b) => Math.Abs(b - a)).Max() < 0.02);
        Assert.Equal(0, heard[^1]);
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void The_sum_of_many_loud_voices_stays_below_full_scale_and_recovers()
    {
        mixer.Effects.Decibels = 8;
        var quiet = new Voice(mixer, mixer.Music) { Clip = Clip(4800, _ => 0.1), Loop = true };
        quiet.Play();
        for (int n = 1; n <= 20; n++) new Voice(mixer, mixer.Effects) { Clip = Clip(5000 + 100 * n, i => Math.Sin(i * i * 0.0001 * n)) }.Play();
        Assert.All(Hear(12000), s => Assert.InRange(s, -1, 1));
        // The longest loud clip has 7000 samples and is over by now. This further second lets the
        // level come back up before the quiet voice is measured.
        Hear(48000);
        Assert.Equal(0.1, Hear(1)[0], 1e-3);
    }

    [Fact]
    public void Mixing_allocates_nothing()
    {
        for (int n = 0; n < 24; n++) new Voice(mixer, mixer.Effects) { Clip = Clip(4800, i => 0.1), Loop = true, Pitch = 0.8f + n * 0.02f }.Play();
        var buffer = new float[2048];
        // The first call may still allocate what is set up once, so counting begins after it.
        mixer.Mix(buffer);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) mixer.Mix(buffer);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
