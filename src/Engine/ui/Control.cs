namespace Engine;

/// <summary>
/// An element that can be used: by a pointer, and by the keys while it is selected. Its picture shows its state by colour, and by a sprite
/// of its own where there is one.
/// </summary>
[Runs(Phase.Windows)]
public abstract class Control : Component, IPointerHandler
{
    bool over, pressed, selected;
    Vector4 shown = Vector4.One;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether keys and clicks select it.</summary>
    public bool CanBeSelected { get; set; } = true;

    public ControlColors Colors { get; set; } = new();

    /// <summary>The picture that shows the state; the graphic on the same object, if none is named.</summary>
    public Graphic? Target { get; set; }

    /// <summary>Pictures by state, in the order of <see cref="ControlState"/>; missing ones show the first.</summary>
    public Sprite?[]? Sprites { get; set; }

    /// <summary>Was selected or left, by whatever means.</summary>
    public event Action<bool>? SelectionChanged;

    /// <summary>Switched on itself and by all groups above it.</summary>
    public bool IsUsable => Interactable && IsShown && CanvasGroup.Allows(Object);

    public ControlState State =>
        !IsUsable ? ControlState.Disabled : pressed ? ControlState.Pressed : over ? ControlState.Highlighted : selected ? ControlState.Selected : ControlState.Normal;

    public bool IsSelected => selected;

    /// <summary>Submit was pressed while it was selected.</summary>
    public virtual void Submit() { }

    /// <summary>Cancel was pressed while it was selected; true if it had a use for that.</summary>
    public virtual bool Cancel() => false;

    /// <summary>A direction was pressed while it was selected; true keeps the selection here.</summary>
    public virtual bool Move(Vector2 direction) => false;

    protected virtual void Press(in PointerEvent pointer) { }
    protected virtual void Drag(in PointerEvent pointer) { }
    protected virtual void Click(in PointerEvent pointer) { }
    protected virtual void ChangeSelected() { }

    public virtual bool OnPointer(in PointerEvent pointer)
    {
        if (pointer.Act == PointerAct.Enter) over = true;
        if (pointer.Act == PointerAct.Exit) over = false;
        if (pointer.Act == PointerAct.Up) pressed = false;
        if (!IsUsable) return pointer.Act is PointerAct.Down or PointerAct.Click;
        switch (pointer.Act)
        {
            case PointerAct.Down:
                pressed = true;
                if (CanBeSelected) World.Interface.Select(Object);
                Press(pointer);
                return true;
            case PointerAct.Drag: Drag(pointer); return false;
            case PointerAct.Click: Click(pointer); return true;
            default: return false;
        }
    }

    internal void TellSelected(bool now)
    {
        selected = now;
        ChangeSelected();
        SelectionChanged?.Invoke(now);
    }

    protected override void OnShow() => Show(1);

    protected override void OnUpdate() => Show(Colors.FadeSeconds > 0 ? World.Delta / Colors.FadeSeconds : 1);

    protected override void OnHide()
    {
        (over, pressed) = (false, false);
        if (World.Interface.Selected == Object) World.Interface.Select(null);
    }

    void Show(float share)
    {
        if ((Target ??= Object.Get<Graphic>()) is not { } target) return;
        var state = State;
        var wanted = Colors.Of(state);
        var way = wanted - shown;
        shown = share >= 1 || way.LengthSquared() < 0.0001f ? wanted : shown + way * share;
        target.StateColor = shown;
        if (Sprites is [var usual, ..] && target is Image image) image.Sprite = (int)state < Sprites.Length && Sprites[(int)state] is { } own ? own : usual;
    }
}
