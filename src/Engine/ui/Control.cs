namespace Engine;

/// <summary>
/// An element that can be used: by a pointer, and by the keys while it is selected. Its picture shows its state by colour, and by a sprite
/// of its own where there is one.
/// </summary>
[Runs(Phase.Windows)]
public abstract class Control : Component, IPointerHandler
{
    int over, pressed; // a bit for each pointer
    bool selected;
    Vector4 shown = Vector4.One, before = Vector4.One, wanted = Vector4.One;
    float faded;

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

    /// <summary>
    /// One that will only count clicks in a moment shows that, and keeps the selection. A group that takes no input changes no looks: mostly it is
    /// a screen that comes or goes.
    /// </summary>
    protected virtual bool LooksUsable => Interactable && IsShown;

    public ControlState State => IsUsable ? Look : ControlState.Disabled;

    ControlState Look =>
        pressed != 0 ? ControlState.Pressed
        : selected ? ControlState.Selected
        : over != 0 ? ControlState.Highlighted
        : ControlState.Normal;

    ControlState ShownState => LooksUsable ? Look : ControlState.Disabled;

    public bool IsSelected => selected;

    /// <summary>Submit was pressed while it was selected.</summary>
    public virtual void Submit() { }

    /// <summary>Cancel was pressed while it was selected; true if it had a use for that.</summary>
    public virtual bool Cancel() => false;

    /// <summary>A direction was pressed while it was selected; true keeps the selection here.</summary>
    public virtual bool Move(Vector2 direction) => false;

    protected virtual void Press(in PointerEvent pointer) { }

    /// <summary>True if it follows the pointer; otherwise the list around it may.</summary>
    protected virtual bool Drag(in PointerEvent pointer) => false;
    protected virtual void Click(in PointerEvent pointer) { }
    protected virtual void ChangeSelected() { }

    public virtual bool OnPointer(in PointerEvent pointer)
    {
        int bit = 1 << pointer.Slot;
        switch (pointer.Act)
        {
            case PointerAct.Enter: over |= bit; return false;
            case PointerAct.Exit: over &= ~bit; return false;
            case PointerAct.Up: pressed &= ~bit; return false;
            case PointerAct.Down when IsUsable:
                pressed |= bit;
                if (CanBeSelected) World.Interface.Select(Object);
                Press(pointer);
                return true;
            case PointerAct.Drag when IsUsable: return Drag(pointer);
            case PointerAct.Click when IsUsable: Click(pointer); return true;
            default: return pointer.Act is PointerAct.Down or PointerAct.Click; // one that is switched off still covers what lies behind
        }
    }

    internal void SetSelected(bool now)
    {
        if (selected == now) return;
        selected = now;
        ShowSprite(); // with the words on it, which change at once
        ChangeSelected();
        SelectionChanged?.Invoke(now);
    }

    protected override void OnShow() => ShowState(true);

    protected override void OnUpdate() => ShowState(false);

    protected override void OnHide()
    {
        (over, pressed) = (0, 0);
        World.Interface.Deselect(Object);
    }

    void ShowState(bool atOnce)
    {
        if ((Target ??= Object.Get<Graphic>()) is not { } target) return;
        if (Colors.Of(ShownState) is var color && color != wanted) (before, wanted, faded) = (shown, color, 0);
        faded += World.Delta;
        shown = atOnce || faded >= Colors.FadeSeconds ? wanted : Vector4.Lerp(before, wanted, faded / Colors.FadeSeconds);
        target.StateColor = shown;
        ShowSprite();
    }

    protected void ShowSprite()
    {
        if (Sprites is not [var usual, ..] || (Target ??= Object.Get<Graphic>()) is not Image image) return;
        int state = (int)ShownState;
        image.Sprite = state < Sprites.Length && Sprites[state] is { } own ? own : usual;
    }
}
