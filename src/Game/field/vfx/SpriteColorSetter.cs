namespace app.vfx;

/// <summary>Turns the colours of its object's picture.</summary>
public sealed class SpriteColorSetter : Component
{
    /// <summary>A share of the colour circle: 0 and 1 leave the picture as it was drawn.</summary>
    public float hue
    {
        get;
        set
        {
            field = value;
            if (Object.Get<SpriteRenderer>() is { } sprite) sprite.Hue = value;
        }
    }
}
