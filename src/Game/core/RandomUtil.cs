namespace app;

/// <summary>Random numbers. The shared source is for whatever need not be reproduced; floors and items have seeded sources of their own.</summary>
public static class RandomUtil
{
    /// <summary>Seeded at random, unless the game was started with a seed.</summary>
    public static readonly SeededRandom shared = new();

    /// <summary>For what is only seen, such as blinking eyes, so that drawing one more or less doesn't change the course of a fight.</summary>
    public static readonly SeededRandom looks = new();

    /// <summary>Seeds both sources, which makes a run repeatable.</summary>
    public static void reseed(int seed)
    {
        shared.Reseed(seed);
        looks.Reseed(seed);
    }

    public static bool chance(SeededRandom source, float p) => source.NextDouble() <= p;

    /// <summary>The index that is drawn by weights that add up to 1; 0 where they add up to less and none was reached.</summary>
    public static int pickWeighted(SeededRandom source, ReadOnlySpan<float> weights)
    {
        float drawn = (float)source.NextDouble(), sum = 0;
        for (int i = 0; i < weights.Length; i++)
        {
            sum += weights[i];
            if (drawn <= sum && weights[i] > 0) return i;
        }
        return 0;
    }

    public static float range(SeededRandom source, float min, float max) => min + (max - min) * (float)source.NextDouble();

    /// <summary>The upper limit is left out.</summary>
    public static int range(SeededRandom source, int min, int max) => source.Next(min, max);
}
