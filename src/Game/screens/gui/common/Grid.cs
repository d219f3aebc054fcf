namespace app.gui;

/// <summary>
/// Rectangles of an interface in the pixels that its pictures are drawn in: 640 across, y downwards from the named corner. What is laid out
/// with it lies on whole pixels, so no edge is ever half as thick as its neighbour.
/// </summary>
public static class Grid
{
    public const float Pixel = Canvas.UnitsAPixel;

    public static Rect topLeft(float x, float y, float width, float height) => at(new(0, 1), x, -y, width, height);
    public static Rect topRight(float x, float y, float width, float height) => at(Vector2.One, -x, -y, width, height);
    public static Rect bottomLeft(float x, float y, float width, float height) => at(Vector2.Zero, x, y, width, height);
    public static Rect bottomRight(float x, float y, float width, float height) => at(new(1, 0), -x, y, width, height);
    public static Rect top(float x, float y, float width, float height) => at(new(0.5f, 1), x, -y, width, height);
    public static Rect bottom(float x, float y, float width, float height) => at(new(0.5f, 0), x, y, width, height);
    public static Rect middle(float x, float y, float width, float height) => at(new(0.5f), x, -y, width, height);
    public static Rect fill(float margin = 0) => Rect.Fill(margin * Pixel);

    static Rect at(Vector2 corner, float x, float y, float width, float height) => Rect.At(corner, x * Pixel, y * Pixel, width * Pixel, height * Pixel);
}
