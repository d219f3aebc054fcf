namespace Engine;

/// <summary>The size of the window's picture in pixels. Without a window it is what the game is drawn for.</summary>
public sealed class Screen
{
    public int Width { get; set; } = 1280;
    public int Height { get; set; } = 720;
    public float Aspect => (float)Width / Height;
}
