namespace Engine;

/// <summary>Draws in the units of one interface element, from its pivot, with y up.</summary>
public sealed class Painter
{
    readonly List<Batch.Clip?> clips = [];

    public Batch Batch { get; private set; } = null!;

    /// <summary>Window pixels a layout unit.</summary>
    public float Scale { get; private set; }
    public float WindowHeight { get; private set; }

    /// <summary>The element's own plane: a point of the window, and the steps of one unit right and down.</summary>
    public Place Place { get; private set; }
    Vector4 color;

    internal void Begin(Batch batch, Canvas canvas)
    {
        (Batch, Scale, WindowHeight) = (batch, canvas.Scale, canvas.World.Screen.Height);
        clips.Clear();
        clips.Add(null);
    }

    /// <returns>False if it is quite clear: a curtain that is open would still be drawn over the whole window.</returns>
    internal bool Enter(Graphic graphic, float alpha)
    {
        var m = graphic.Object.ToWorld;
        Place = new Place(new(m.M41, WindowHeight - m.M42, 0), new(m.M11, -m.M12, 0), new(-m.M21, m.M22, 0));
        color = graphic.Color * graphic.StateColor;
        color.W *= alpha;
        return color.W > 0;
    }

    public Look Look(Vector4? own = null) => Engine.Look.Cover(own is { } c ? c with { W = c.W * color.W } : color);

    /// <summary>A part of a sprite, in its own texels without the clear border, stretched over a rectangle.</summary>
    public void Draw(Sprite sprite, Vector2 texel, Vector2 texels, Vector2 corner, Vector2 size, in Look look)
    {
        if (size.X <= 0 || size.Y <= 0) return;
        var origin = Place.Move(corner.X, -corner.Y).Origin;
        Batch.Draw(sprite.Page, sprite.U + 1 + texel.X, sprite.V + 1 + texel.Y, texels.X, texels.Y, origin, Place.Right * size.X, Place.Down * size.Y, look);
    }

    /// <summary>The whole sprite over a rectangle whose upper left corner is given. Its clear border lies outside, so its edges are smooth.</summary>
    public void Draw(Sprite sprite, Vector2 corner, Vector2 size, in Look look)
    {
        Vector2 inner = new(sprite.Width - 2, sprite.Height - 2), texel = size / inner;
        Draw(sprite, -Vector2.One, inner + new Vector2(2), corner + new Vector2(-texel.X, texel.Y), size + texel * 2, look);
    }

    /// <summary>Whether a row of a list lies well outside of what is seen; what sticks out of it a little counts as well.</summary>
    internal bool IsCutOff(Rect? rect)
    {
        const float sticksOut = 12;
        if (rect == null || clips[^1] is not { } seen) return false;
        Span<Vector2> corners = stackalloc Vector2[4];
        rect.GetCorners(corners);
        float border = sticksOut * Scale, top = WindowHeight - corners[2].Y, foot = WindowHeight - corners[0].Y;
        return corners[2].X + border < seen.Left || corners[0].X - border > seen.Right || foot + border < seen.Top || top - border > seen.Bottom;
    }

    /// <summary>The sprite with its pivot at a place, with so many units a pixel, turned clockwise.</summary>
    public void Draw(Sprite sprite, Vector2 pivot, float pixel, float degrees, in Look look)
    {
        var place = Place.Move(pivot.X, -pivot.Y).Scale(pixel, pixel).Turn(degrees).Move(sprite.Left, sprite.Top);
        Batch.Draw(sprite.Page, sprite.U, sprite.V, sprite.Width, sprite.Height, place.Origin, place.Right * sprite.Width, place.Down * sprite.Height, look);
    }

    internal void PushClip(Rect rect, float border)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        rect.GetCorners(corners);
        Vector2 low = Vector2.Min(corners[0], corners[2]) + new Vector2(border), high = Vector2.Max(corners[0], corners[2]) - new Vector2(border);
        var clip = new Batch.Clip((int)low.X, (int)(WindowHeight - high.Y), (int)MathF.Ceiling(high.X), (int)MathF.Ceiling(WindowHeight - low.Y));
        if (clips[^1] is { } outer)
            clip = new(Math.Max(clip.Left, outer.Left), Math.Max(clip.Top, outer.Top), Math.Min(clip.Right, outer.Right), Math.Min(clip.Bottom, outer.Bottom));
        clips.Add(clip);
        Batch.SetClip(clip);
    }

    internal void PopClip()
    {
        clips.RemoveAt(clips.Count - 1);
        Batch.SetClip(clips[^1]);
    }
}
