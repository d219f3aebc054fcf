namespace Sounds;

/// <summary>Chance that falls the same way in every build.</summary>
public sealed class Dice(uint seed)
{
    uint state = seed * 2654435761 + 0x9E3779B9 | 1;

    public double Next()
    {
        state ^= state << 13; state ^= state >> 17; state ^= state << 5;
        return state / 4294967296.0;
    }

    public double Swing() => Next() * 2 - 1;
}
