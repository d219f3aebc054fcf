namespace Engine;

/// <summary>
/// The rectangle of an interface element, in layout units with y up. Anchors are shares of the parent's rectangle; the pivot is a share of
/// this one and lies on the object's own place. Moving the object moves the rectangle.
/// </summary>
public sealed class Rect : Component
{
    Vector2 anchored;
    Vector2? placed;
    Rect? settledIn;

    public Vector2 AnchorMin { get; set; } = new(0.5f);
    public Vector2 AnchorMax { get; set; } = new(0.5f);
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>What the size has beyond the space between the anchors.</summary>
    public Vector2 SizeDelta { get; set; }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get { ApplyAnchors(); return anchored; }
        set { ApplyAnchors(); anchored = value; ApplyAnchors(); }
    }

    public Vector2 Size
    {
        get
        {
            var parent = ParentRect;
            return parent == null ? SizeDelta : parent.Size * (AnchorMax - AnchorMin) + SizeDelta;
        }
    }

    Rect? ParentRect => Object.Parent?.Get<Rect>();

    /// <summary>Fills the parent, but for a margin.</summary>
    public static Rect Fill(float margin = 0) => new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeDelta = new(-2 * margin) };

    /// <summary>So large, with its pivot at the same share of the parent: (0, 1) hangs it into the upper left corner.</summary>
    public static Rect At(Vector2 corner, float x, float y, float width, float height) =>
        new() { AnchorMin = corner, AnchorMax = corner, Pivot = corner, SizeDelta = new(width, height), anchored = new(x, y) };

    /// <summary>The corners in pixels from the window's lower left one: bottom left, top left, top right, bottom right.</summary>
    public void GetCorners(Span<Vector2> corners)
    {
        ApplyAllAnchors();
        var (from, to) = (-Pivot * Size, (Vector2.One - Pivot) * Size);
        var toWorld = Object.ToWorld;
        corners[0] = Vector2.Transform(from, toWorld);
        corners[1] = Vector2.Transform(new Vector2(from.X, to.Y), toWorld);
        corners[2] = Vector2.Transform(to, toWorld);
        corners[3] = Vector2.Transform(new Vector2(to.X, from.Y), toWorld);
    }

    /// <summary>A point of the window in this rectangle's own units, from its pivot.</summary>
    public Vector2 ToLocal(Vector2 pixel)
    {
        ApplyAllAnchors();
        return Matrix4x4.Invert(Object.ToWorld, out var back) ? Vector2.Transform(pixel, back) : new Vector2(float.MaxValue);
    }

    public bool Contains(Vector2 pixel)
    {
        Vector2 at = ToLocal(pixel) + Pivot * Size, size = Size;
        return at.X >= 0 && at.Y >= 0 && at.X < size.X && at.Y < size.Y;
    }

    protected override void OnCreate() => ApplyAnchors();

    /// <summary>Brings the object to where its anchors have gone, or takes over where somebody has moved it.</summary>
    internal void ApplyAnchors()
    {
        if (Object == null || ParentRect is not { } parent) return;
        var reference = parent.Size * (AnchorMin + (AnchorMax - AnchorMin) * Pivot - parent.Pivot);
        var here = Object.LocalPosition.AsVector2();
        if (placed is { } last && here != last) anchored = parent == settledIn ? anchored + here - last : here - reference;
        Object.LocalPosition = new Vector3(reference + anchored, Object.LocalPosition.Z);
        (placed, settledIn) = (reference + anchored, parent);
    }

    void ApplyAllAnchors()
    {
        ParentRect?.ApplyAllAnchors();
        ApplyAnchors();
    }
}
