namespace Engine;

/// <summary>The keys that steer the interface in one step. Submit and Cancel are true in the step in which they go down.</summary>
public readonly record struct InterfaceKeys(Vector2 Move, bool Submit, bool Cancel);

/// <summary>
/// Everything on the canvases of a world: what lies under a pointer, the one selected control, and the keys that move the selection. It can
/// be used by mouse alone, by keyboard alone and by gamepad alone.
/// </summary>
public sealed class Interface(World world)
{
    const int FirstRepeat = 24, NextRepeat = 7; // steps until a held direction moves again

    struct Pointer { public SceneObject? Over, Pressed; public Vector2 Position; public bool Down; }

    readonly Pointer[] pointers = new Pointer[Devices.Slots];
    readonly List<Control> controls = [];
    SceneObject? selected;
    Vector2 direction;
    int held;
    bool submitHeld, cancelHeld;

    /// <summary>From the lowest to the topmost.</summary>
    readonly List<Canvas> canvases = [];

    /// <summary>Where the keys come from. The game puts its own in, which knows pauses and restrictions.</summary>
    public Func<InterfaceKeys>? Keys { get; set; }

    /// <summary>Cancel was pressed and the selected control had no use for it.</summary>
    public event Action? Cancelled;

    /// <summary>The selected element, or none; one that was destroyed or hidden is none.</summary>
    public SceneObject? Selected => selected.Exists() && selected.IsActiveInScene ? selected : null;

    /// <summary>A text field is being edited: letters are text and no actions.</summary>
    public bool IsTyping => Selected?.Get<TextField>() is { IsEditing: true };

    public void Select(SceneObject? element)
    {
        if (selected == element) return;
        var before = selected;
        selected = element;
        if (before.Exists()) before.Get<Control>()?.TellSelected(false);
        if (element.Exists()) element.Get<Control>()?.TellSelected(true);
    }

    /// <summary>Whether a pointer here would meet the interface and not the world behind it.</summary>
    public bool IsOver(Vector2 pixel) => HitTest(pixel) != null;

    /// <summary>The topmost element under a point.</summary>
    public SceneObject? HitTest(Vector2 pixel)
    {
        for (int i = canvases.Count - 1; i >= 0; i--) if (Hit(canvases[i].Object, pixel) is { } hit) return hit;
        return null;
    }

    /// <summary>All elements under a point, the topmost first.</summary>
    public void HitTest(Vector2 pixel, List<SceneObject> found)
    {
        for (int i = canvases.Count - 1; i >= 0; i--) Hit(canvases[i].Object, pixel, found);
    }

    internal void Step()
    {
        canvases.Clear();
        foreach (var overlay in world.Overlays) if (overlay is Canvas canvas) canvases.Add(canvas);
        if (canvases.Count == 0) return;
        foreach (var canvas in canvases) canvas.Fit();
        var touches = world.Devices.Touches;
        for (int slot = 0; slot < touches.Length; slot++) Follow(slot, touches[slot]);
        if (world.Devices.Wheel != default)
            Tell(HitTest(world.Devices.Mouse), new PointerEvent(PointerAct.Wheel, 0, world.Devices.Mouse, world.Devices.Wheel));
        Steer(Keys?.Invoke() ?? ReadKeys());
    }

    void Follow(int slot, in TouchSlot touch)
    {
        ref var pointer = ref pointers[slot];
        if (slot > 0 && !touch.IsPressed && !pointer.Down) return;
        var moved = touch.Position - pointer.Position;
        pointer.Position = touch.Position;
        var over = HitTest(touch.Position);
        if (over != pointer.Over)
        {
            Tell(pointer.Over, new(PointerAct.Exit, slot, touch.Position, moved));
            Tell(over, new(PointerAct.Enter, slot, touch.Position, moved));
            pointer.Over = over;
        }

        if (touch.IsPressed && !pointer.Down)
        {
            pointer.Down = true;
            pointer.Pressed = over;
            if (over?.GetAbove<Control>() is not { CanBeSelected: true }) Select(null);
            Tell(over, new(PointerAct.Down, slot, touch.Position, default));
        }
        else if (touch.IsPressed && moved != default) Tell(pointer.Pressed, new(PointerAct.Drag, slot, touch.Position, moved));
        else if (!touch.IsPressed && pointer.Down)
        {
            pointer.Down = false;
            var pressed = pointer.Pressed;
            pointer.Pressed = null;
            Tell(pressed, new(PointerAct.Up, slot, touch.Position, default));
            if (pressed.Exists() && over.Exists() && pressed.GetAbove<IPointerHandler>() == over.GetAbove<IPointerHandler>())
                Tell(pressed, new(PointerAct.Click, slot, touch.Position, default));
        }
    }

    static void Tell(SceneObject? element, in PointerEvent pointer)
    {
        for (var at = element; at.Exists(); at = at.Parent)
            foreach (var component in at.Components)
                if (component is IPointerHandler handler && component.IsShown && handler.OnPointer(pointer)) return;
    }

    void Steer(in InterfaceKeys keys)
    {
        bool submit = keys.Submit, cancel = keys.Cancel;
        if (Selected?.Get<Control>() is { } control)
        {
            if (submit && control.IsUsable) control.Submit();
            if (cancel && control.Cancel()) cancel = false;
        }
        if (cancel) Cancelled?.Invoke();

        var wanted = MathF.Abs(keys.Move.X) > MathF.Abs(keys.Move.Y) ? new Vector2(MathF.Sign(keys.Move.X), 0) : new Vector2(0, MathF.Sign(keys.Move.Y));
        if (keys.Move.LengthSquared() < 0.25f) wanted = default;
        if (wanted != direction) (direction, held) = (wanted, 0);
        if (direction == default || IsTyping) return;
        if (held == 0 || (held >= FirstRepeat && (held - FirstRepeat) % NextRepeat == 0)) MoveSelection(direction);
        held++;
    }

    InterfaceKeys ReadKeys()
    {
        var devices = world.Devices;
        bool submit = devices.IsHeld(KeyCode.Enter) || devices.IsHeld(PadButton.South), cancel = devices.IsHeld(KeyCode.Escape) || devices.IsHeld(PadButton.East);
        var keys = new InterfaceKeys(devices.Move, submit && !submitHeld, cancel && !cancelHeld);
        (submitHeld, cancelHeld) = (submit, cancel);
        return keys;
    }

    /// <summary>To the nearest usable control that way; what lies aside counts as further off.</summary>
    void MoveSelection(Vector2 way)
    {
        controls.Clear();
        foreach (var canvas in canvases) canvas.Object.GetAllBelow(controls);
        controls.RemoveAll(static c => !c.CanBeSelected || !c.IsUsable);
        if (Selected is not { } from)
        {
            if (controls.Count > 0) Select(controls[0].Object);
            return;
        }
        if (from.Get<Control>() is { } present && present.Move(way)) return;

        SceneObject? best = null;
        float least = float.MaxValue;
        var start = Middle(from);
        foreach (var control in controls)
        {
            if (control.Object == from) continue;
            var off = Middle(control.Object) - start;
            float ahead = Vector2.Dot(off, way), aside = MathF.Abs(off.X * way.Y) + MathF.Abs(off.Y * way.X);
            if (ahead <= 1 || aside > ahead * 4) continue;
            float far = ahead + aside * 2;
            if (far < least) (best, least) = (control.Object, far);
        }
        if (best == null) return;
        Select(best);
        best.GetAbove<ScrollView>()?.Reveal(best);
    }

    static Vector2 Middle(SceneObject element)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        element.Get<Rect>()!.GetCorners(corners);
        return (corners[0] + corners[2]) / 2;
    }

    SceneObject? Hit(SceneObject at, Vector2 pixel, List<SceneObject>? all = null)
    {
        if (!at.Active || at.Get<CanvasGroup>() is { CatchesPointer: false }) return null;
        if (at.Get<ScrollView>() is { } view && !view.Object.Get<Rect>()!.Contains(pixel)) return null;
        for (int i = at.Children.Count - 1; i >= 0; i--) if (Hit(at.Children[i], pixel, all) is { } hit) return hit;
        if (at.Get<Graphic>() is not { IsShown: true, CatchesPointer: true } || !at.Get<Rect>()!.Contains(pixel)) return null;
        if (all == null) return at;
        all.Add(at);
        return null;
    }
}
