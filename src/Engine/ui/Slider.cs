namespace Engine;

/// <summary>A value between two ends, pulled by a pointer or pushed by the keys. It is kept between them before anybody is told.</summary>
public sealed class Slider : Control
{
    float value;

    public float Least { get; set; }
    public float Most { get; set; } = 1;

    /// <summary>Its fill shows the value.</summary>
    public Image? Bar { get; set; }

    /// <summary>Lies at the value; its anchors are moved.</summary>
    public Rect? Knob { get; set; }

    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            if (SetQuietly(value)) Changed?.Invoke(this.value);
        }
    }

    public float Share => Most > Least ? (value - Least) / (Most - Least) : 0;

    public bool SetQuietly(float wanted)
    {
        wanted = Math.Clamp(wanted, Least, Most);
        bool isNew = wanted != value;
        value = wanted;
        ShowValue(); // its range may be another one now
        return isNew;
    }

    public override bool Move(Vector2 direction)
    {
        if (direction.X == 0) return false;
        Value += direction.X * (Most - Least) / 20;
        return true;
    }

    protected override void Press(in PointerEvent pointer) => Follow(pointer);

    protected override bool Drag(in PointerEvent pointer)
    {
        Follow(pointer);
        return true;
    }

    void Follow(in PointerEvent pointer)
    {
        var rect = Object.Get<Rect>()!;
        Value = Least + (Most - Least) * Math.Clamp(rect.ToLocal(pointer.Position).X / rect.Size.X + rect.Pivot.X, 0, 1);
    }

    protected override void OnCreate()
    {
        value = Math.Clamp(value, Least, Most);
        ShowValue();
    }

    void ShowValue()
    {
        if (Bar != null) Bar.FillAmount = Share;
        if (Knob != null) (Knob.AnchorMin, Knob.AnchorMax) = (new(Share, 0.5f), new(Share, 0.5f));
    }
}
