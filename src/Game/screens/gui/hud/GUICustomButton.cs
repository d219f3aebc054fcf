namespace app.gui;

/// <summary>
/// A button of play on the screen. It acts in the moment in which it is touched, as one of a pad would, never takes the selection, and repeats while
/// it is held.
/// </summary>
[Runs(Phase.Windows)]
public sealed class GUICustomButton : Control
{
    bool held;

    public GUICustomButton() => (CanBeSelected, Colors) = (false, Widgets.plain);

    /// <summary>Presses the button for the next frame.</summary>
    public required Action pressAction { get; init; }
    public bool Repeats { get; init; } = true;

    /// <summary>It was touched: once, however long it is held.</summary>
    public Action? onButtonDown { get; set; }

    /// <summary>The finger has gone.</summary>
    public Action? onButtonUp { get; set; }

    public void release() => held = false;

    public override bool OnPointer(in PointerEvent pointer)
    {
        if (pointer.Act is PointerAct.Down && IsUsable)
        {
            pressAction();
            onButtonDown?.Invoke();
            held = Repeats;
        }
        else if (pointer.Act is PointerAct.Up || pointer.Act is PointerAct.Exit && !isOn(pointer.Position)) release();
        if (pointer.Act is PointerAct.Up) onButtonUp?.Invoke();
        return pointer.Act is PointerAct.Down or PointerAct.Drag or PointerAct.Click;
    }

    /// <summary>The hand may have slipped onto the letter of its key, which belongs to it.</summary>
    bool isOn(Vector2 pixel) => World.Interface.HitTest(pixel)?.IsInside(Object) == true;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        held &= IsUsable;
        if (held) pressAction();
    }

    protected override void OnHide()
    {
        release();
        base.OnHide();
    }
}
