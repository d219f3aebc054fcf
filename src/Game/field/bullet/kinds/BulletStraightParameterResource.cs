namespace app.bullet;

/// <summary>How one kind of straight bullet flies. Lengths are cells, times are frames.</summary>
public sealed record BulletStraightParameterResource
{
    public float Distance { get; init; } = 10;
    public float Speed { get; init; } = 0.1f;

    /// <summary>Turns the picture, in radians.</summary>
    public float RotationSpeed { get; init; }
    public StraightBulletFlags Flags { get; init; }

    public bool hasFlag(StraightBulletFlags mask) => (Flags & mask) == mask;
}
