using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// A random source that gives the same sequence from the same seed in every build: saved seeds bring back their floors and items.
/// The generator is SplitMix64; changing it would change the worlds of all players.
/// </summary>
public sealed class SeededRandom(int seed)
{
    /// <summary>All there is to it: a source with the same state goes on in the same way.</summary>
    public ulong State { get; set; } = StateOf(seed);

    /// <summary>A source that differs in every run.</summary>
    public SeededRandom() : this(0) => State = BitConverter.ToUInt64(RandomNumberGenerator.GetBytes(8));

    public void Reseed(int seed) => State = StateOf(seed);

    /// <summary>An integer from 0 to int.MaxValue.</summary>
    public int Next() => (int)(NextBits() >> 33);

    /// <summary>An integer from min to max - 1, or min when both are equal.</summary>
    public int Next(int min, int max)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(min, max);
        ulong width = (ulong)((long)max - min);
        return (int)(min + (long)((NextBits() >> 32) * width >> 32));
    }

    /// <summary>A number from 0 to just below 1.</summary>
    public double NextDouble() => (NextBits() >> 11) * (1.0 / (1UL << 53));

    static ulong StateOf(int seed) => (uint)seed;

    ulong NextBits()
    {
        ulong z = State += 0x9E3779B97F4A7C15;
        z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9;
        z = (z ^ z >> 27) * 0x94D049BB133111EB;
        return z ^ z >> 31;
    }
}
