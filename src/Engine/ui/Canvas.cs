namespace Engine;

/// <summary>
/// The top of an interface: a rectangle as large as the window. It is 512 units wide and as high as the window makes it; a window that is wider
/// than 2 to 1 has more width instead, so 512 x 256 units have room in any. Places of what lies below are pixels of the window, counted from its
/// lower left corner. Canvases are drawn in their order, later ones on top.
/// </summary>
public sealed class Canvas : Overlay
{
    public const float Width = 512, LeastHeight = 256;

    /// <summary>Pictures are drawn for 640 pixels across.</summary>
    public const float UnitsAPixel = Width / 640;

    /// <summary>Window pixels a unit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>While it is shown, what lies below it hears of no keys and no pointers.</summary>
    public bool KeepsInput { get; set; }

    Rect rect = null!;
    readonly Painter painter = new();

    protected override void OnCreate()
    {
        rect = Object.Get<Rect>() ?? Object.Add(new Rect());
        Fit();
    }

    public override void Draw(Batch batch, Screen screen)
    {
        Fit();
        Glyphs.ReadAhead(Scale);
        painter.Begin(batch, this);
        Draw(Object, 1);
    }

    void Draw(SceneObject at, float alpha)
    {
        if (at.Get<CanvasGroup>() is { } group) alpha *= group.Alpha;
        if (alpha <= 0) return;
        foreach (var component in at.Components)
            if (component is Graphic { IsShown: true } graphic && painter.Enter(graphic, alpha)) graphic.Draw(painter);
        var clipping = at.Get<IClipping>();
        if (clipping != null) painter.PushClip(at.Get<Rect>()!, clipping.Border * Scale);
        bool hasRows = at.Get<ListLayout>() != null;
        foreach (var child in at.Children) if (child.Active && !(hasRows && painter.IsCutOff(child.Get<Rect>()))) Draw(child, alpha);
        if (clipping != null) painter.PopClip();
    }

    /// <summary>Follows the window's size.</summary>
    internal void Fit()
    {
        var (width, height) = (Math.Max(1, World.Screen.Width), Math.Max(1, World.Screen.Height));
        Scale = MathF.Min(width / Width, height / LeastHeight);
        rect.SizeDelta = new Vector2(width, height) / Scale;
        Object.LocalScale = new Vector3(Scale, Scale, 1);
        Object.LocalPosition = new Vector3(width / 2f, height / 2f, 0);
        ApplyLayout(Object);
    }

    static void ApplyLayout(SceneObject at)
    {
        at.Get<ListLayout>()?.Arrange();
        foreach (var child in at.Children)
        {
            if (!child.Active) continue;
            child.Get<Rect>()?.ApplyAnchors();
            ApplyLayout(child);
        }
    }
}
