namespace app;

/// <summary>Chance. The shared source decides all that need not come out the same again; floors and items bring sources of their own.</summary>
public static class RandomUtil
{
    /// <summary>Another one in every run; a run with a given seed reseeds it.</summary>
    public static readonly SeededRandom shared = new();

    /// <summary>For what is only seen, such as blinking eyes: one picture more or less of them moves no fight.</summary>
    public static readonly SeededRandom looks = new();

    /// <summary>Both sources: all goes and looks as it did with this seed before.</summary>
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
