namespace Engine;

/// <summary>The size of the window's picture in pixels, and what the game asks of it. Without a window it is what the game is drawn for.</summary>
public sealed class Screen
{
    public int Width { get; set; } = 1280;
    public int Height { get; set; } = 720;
    public float Aspect => (float)Width / Height;

    /// <summary>The width at which the world is drawn before it is enlarged to the window; 0 for the window's own. The interface stays sharp.</summary>
    public int PictureWidth { get; set; }

    /// <summary>60, or 30: then only every second step is drawn.</summary>
    public int PicturesPerSecond { get; set; } = 60;
}
