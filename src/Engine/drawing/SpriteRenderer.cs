namespace Engine;

/// <summary>Draws a sprite in the x/y plane of its object, its pivot on the object's origin.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>A colour laid over the whole picture, and how much of it: 0 to 1.</summary>
    public Vector4 Flash { get; set; }

    /// <summary>Turns red into the colour at this share of the colour circle.</summary>
    public float Hue { get; set; }
    public float Saturation { get; set; } = 1;
    public float Brightness { get; set; } = 1;

    /// <summary>How far the upper edge swings in the wind, in units.</summary>
    public float Sway { get; set; }

    /// <summary>Adds its light to what lies behind.</summary>
    public bool Shines { get; set; }

    /// <summary>What the animator's clip makes of the alpha, beside the game's own colour.</summary>
    internal float ClipAlpha = 1;
}
