namespace Engine;

/// <summary>
/// A window on a content that is larger than itself: dragged, turned by the wheel, or moved so that the selected element is seen. What lies
/// outside is neither drawn nor hit.
/// </summary>
public sealed class ScrollView : Component, IPointerHandler, IClipping
{
    const float WheelUnits = 30;

    bool pullsBar;
    float grip; // from the bar's upper end to the pointer, as a share of its way

    /// <summary>The rectangle that moves; hung into the upper left corner.</summary>
    public required Rect Content { get; init; }

    /// <summary>Shows the place and the share of what is seen, and can be pulled.</summary>
    public Rect? Bar { get; set; }

    /// <summary>So much below each element belongs to it, such as its price.</summary>
    public float Foot { get; set; }

    /// <summary>How far it has been scrolled, right and down.</summary>
    public Vector2 Offset
    {
        get => Content.AnchoredPosition * new Vector2(-1, 1);
        set => Content.AnchoredPosition = Vector2.Clamp(value, Vector2.Zero, Most) * new Vector2(-1, 1);
    }

    Vector2 Most => Vector2.Max(Vector2.Zero, Content.Size - View.Size);

    Rect View => Object.Get<Rect>()!;

    /// <summary>Scrolls just so far that all of this is seen.</summary>
    public void Reveal(SceneObject element)
    {
        Span<Vector2> item = stackalloc Vector2[4], view = stackalloc Vector2[4];
        element.Get<Rect>()!.GetCorners(item);
        View.GetCorners(view);
        float scale = (view[2].X - view[0].X) / View.Size.X;
        if (scale <= 0) return;
        float right = MathF.Max(0, item[2].X - view[2].X), left = MathF.Max(0, view[0].X - item[0].X);
        float down = MathF.Max(0, view[0].Y - item[0].Y + Foot * scale), up = MathF.Max(0, item[2].Y - view[2].Y);
        Offset += new Vector2(right - left, down - up) / scale;
    }

    public bool OnPointer(in PointerEvent pointer)
    {
        float scale = Object.GetAbove<Canvas>()?.Scale ?? 1;
        switch (pointer.Act)
        {
            case PointerAct.Down when IsOnBar(pointer.Position):
                bool isBeside = !Bar!.Contains(pointer.Position); // it comes to the pointer
                grip = isBeside ? View.Size.Y / Content.Size.Y / 2 : PlaceOnBar(pointer.Position) - Offset.Y / Content.Size.Y;
                pullsBar = true;
                PullBar(pointer.Position);
                return true;
            case PointerAct.Up: pullsBar = false; return false; // the next press may be a row's, which keeps it to itself
            case PointerAct.Click: return IsOnBar(pointer.Position); // or it would mean what lies behind the list
            case PointerAct.Drag when pullsBar: PullBar(pointer.Position); return true;
            case PointerAct.Drag when Most == default: return false; // a hand that slips still clicks a row where nothing can be pulled
            case PointerAct.Drag: Offset += pointer.Moved * new Vector2(-1, 1) / scale; return true;
            case PointerAct.Wheel: Offset += pointer.Moved * new Vector2(1, -1) * WheelUnits; return true;
            default: return false;
        }
    }

    bool IsOnBar(Vector2 pixel) => Bar is { Object.Active: true } && Bar.ToLocal(pixel).X / Bar.Size.X + Bar.Pivot.X is >= 0 and < 1;

    /// <summary>How far down the bar's way this is, as a share of it.</summary>
    float PlaceOnBar(Vector2 pixel)
    {
        var way = Bar!.Object.Parent!.Get<Rect>()!;
        return 1 - way.ToLocal(pixel).Y / way.Size.Y - way.Pivot.Y;
    }

    void PullBar(Vector2 pixel) => Offset = Offset with { Y = (PlaceOnBar(pixel) - grip) * Content.Size.Y };

    protected override void OnLateUpdate()
    {
        Offset = Offset; // the content may have shrunk
        if (Bar == null) return;
        float share = MathF.Min(1, View.Size.Y / MathF.Max(1, Content.Size.Y)), from = Offset.Y / MathF.Max(1, Content.Size.Y);
        (Bar.AnchorMin, Bar.AnchorMax) = (new(0, 1 - from - share), new(1, 1 - from));
        Bar.Object.Active = share < 1;
    }
}
