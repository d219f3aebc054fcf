namespace app.vfx;

/// <summary>A row of digits that are coloured as one.</summary>
public sealed class Number : PooledObject
{
    /// <summary>From the first place to the ones.</summary>
    public required SpriteRenderer[] Numbers { get; init; }

    /// <summary>The ten digits.</summary>
    public Sprite[] Sprites { get; init; } = [];

    public int digitCount => Numbers.Length;

    /// <summary>The first number that is too long for the row.</summary>
    public int limit => (int)Math.Pow(10, digitCount);

    public void setColor(Vector4 color)
    {
        foreach (var digit in Numbers) digit.Color = color;
    }
}
