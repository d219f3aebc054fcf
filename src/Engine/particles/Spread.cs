namespace Engine;

/// <summary>From a lowest to a highest value; each particle draws its own.</summary>
public readonly record struct Spread(float Low, float High)
{
    public static implicit operator Spread(float only) => new(only, only);
    public static implicit operator Spread((float Low, float High) both) => new(both.Low, both.High);
}
