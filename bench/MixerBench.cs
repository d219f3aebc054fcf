/// <summary>What sound costs: music and 24 sounds at once, half of them at another pitch.</summary>
public static class MixerBench
{
    public static void Run()
    {
        const int seconds = 20;
        var mixer = new Mixer();
        var noise = new short[Mixer.Rate * 2];
        // The cast keeps the low 16 bits, so the product wraps round into noise: 5 * 7919 = 39595
        // becomes -25941.
        for (int i = 0; i < noise.Length; i++) noise[i] = (short)(i * 7919);
        for (int i = 0; i < 25; i++)
            new Voice(mixer, mixer.Effects) { Clip = new AudioClip(noise), Loop = true, Volume = 0.1f, Pitch = i % 2 == 0 ? 1 : 0.8f + 0.02f * i }.Play();
        // Holds 512 moments of two channels, which is why Rate / 512 blocks below make one second.
        var buffer = new float[1024];
        Mix(2000);
        double time = Watch.Time(() => Mix(seconds * Mixer.Rate / 512)) / seconds;
        // A second has 1000 ms, so a tenth of the milliseconds is the percentage: 5 ms are 0.5 %.
        Console.WriteLine($"mixer: 24 sounds and music take {time:0.0} ms for a second of sound ({time / 10:0.00} % of one core)");

        void Mix(int blocks)
        {
            for (int i = 0; i < blocks; i++) mixer.Mix(buffer);
        }
    }
}
