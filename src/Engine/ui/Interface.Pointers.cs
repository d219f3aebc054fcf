namespace Engine;

public sealed partial class Interface
{
    const float Tremble = 1 / 100f; // of the window's width
    internal const int DoubleClick = 24; // steps from one press to the next

    struct Pointer
    {
        public SceneObject? Over, Pressed, LitBefore;
        public Canvas? Window; // in which it was pressed
        public Vector2 Position, PressedAt, RestsAt;
        public long PressedIn;

        /// <summary>A lifted finger is nowhere, and a mouse that rests doesn't compete with the keys, not even under a hand that trembles.</summary>
        public bool Hovers;
        public bool Down, Drags;
    }

    readonly Pointer[] pointers = new Pointer[Devices.Slots];
    long changed = -1;

    /// <summary>It leaves the selection to the keys until it is moved by more than a hand trembles.</summary>
    public bool IsMouseAtRest => !pointers[0].Hovers;

    /// <summary>Whether a pointer here would meet the interface and not the world behind it.</summary>
    public bool IsOver(Vector2 pixel) => IsKept || HitTest(pixel) != null;

    /// <summary>The topmost element under a point.</summary>
    public SceneObject? HitTest(Vector2 pixel)
    {
        for (int i = canvases.Count - 1; i >= lowest; i--) if (Hit(canvases[i].Object, pixel) is { } hit) return hit;
        return null;
    }

    void Follow(int slot, in TouchSlot touch)
    {
        ref var pointer = ref pointers[slot];
        var moved = touch.Position - pointer.Position;
        pointer.Position = touch.Position;
        pointer.Hovers |= touch.IsPressed || moved != default && Vector2.Distance(pointer.Position, pointer.RestsAt) > world.Screen.Width * Tremble;
        if (!pointer.Hovers && pointer.Over == null) return;

        var over = pointer.Hovers ? HitTest(touch.Position) : null;
        if (over != pointer.Over)
        {
            BubbleUp(pointer.Over, new(PointerAct.Exit, slot, touch.Position, moved));
            BubbleUp(over, new(PointerAct.Enter, slot, touch.Position, moved));
            pointer.Over = over;
        }
        if (touch.IsPressed && !pointer.Down && IsSecondHalf(pointer, over)) (pointer.Down, pointer.Drags, pointer.Pressed) = (true, false, null);
        else if (touch.IsPressed && !pointer.Down)
        {
            (pointer.Down, pointer.Drags, pointer.Pressed, pointer.PressedAt, pointer.LitBefore) = (true, false, over, touch.Position, Selected);
            (pointer.PressedIn, pointer.Window) = (world.Steps, over?.GetAbove<Canvas>());
            if (over?.GetAbove<Control>() == null)
            {
                if (OpenList is not { } open) Select(null);
                else if (over?.IsInside(open.List) != true) open.Cancel(); // or the screen would light its option again, and keep it open
            }
            BubbleUp(over, new(PointerAct.Down, slot, touch.Position, default));
        }
        else if (touch.IsPressed && moved != default) Drag(ref pointer, slot, moved);
        else if (!touch.IsPressed && pointer.Down)
        {
            if (pointer.Drags && !touch.IsLost) Drag(ref pointer, slot, moved); // the last bit of its way
            Release(ref pointer, slot);
        }
    }

    /// <summary>The last click has changed what the next one there would mean.</summary>
    public void IgnoreSecondClick() => changed = world.Steps;

    /// <summary>Of a double click whose first half has opened another window there, or closed its own: it isn't meant for what lies there now.</summary>
    bool IsSecondHalf(in Pointer pointer, SceneObject? over) =>
        world.Steps - pointer.PressedIn < DoubleClick && Vector2.Distance(pointer.Position, pointer.PressedAt) <= world.Screen.Width * Tremble
        && (changed >= pointer.PressedIn || pointer.Window != null && pointer.Window != over?.GetAbove<Canvas>());

    /// <summary>One that is pressed still has to click.</summary>
    void RestMouse()
    {
        if (!pointers[0].Down) (pointers[0].Hovers, pointers[0].RestsAt) = (false, pointers[0].Position);
    }

    /// <summary>
    /// A press may tremble a little, that of a finger more. If a list around the pressed element takes the drag, the element is let go and not clicked.
    /// </summary>
    void Drag(ref Pointer pointer, int slot, Vector2 moved)
    {
        float still = world.Devices.LastUsed == DeviceKind.Touch ? Tremble : 1 / 256f;
        pointer.Drags |= Vector2.Distance(pointer.Position, pointer.PressedAt) > world.Screen.Width * still;
        if (!pointer.Drags) return;
        var taker = BubbleUp(pointer.Pressed, new(PointerAct.Drag, slot, pointer.Position, moved));
        if (taker == null || taker == pointer.Pressed?.GetAbove<IPointerHandler>()) return;
        BubbleUp(pointer.Pressed, new(PointerAct.Up, slot, pointer.Position, default));
        ReturnLight(pointer.Pressed, pointer.LitBefore);
        pointer.Pressed = taker.Object;
    }

    /// <summary>A thing of a list that was pressed and isn't clicked gives the light back: a button beside the list may still mean another one.</summary>
    void ReturnLight(SceneObject? pressed, SceneObject? before)
    {
        if (before is { IsActiveInScene: true } && Selected is { } lit && pressed?.IsInside(lit) == true && lit.GetAbove<ScrollView>() != null) Select(before);
    }

    void Release(ref Pointer pointer, int slot)
    {
        var (pressed, over) = (pointer.Pressed, pointer.Over);
        (pointer.Down, pointer.Pressed) = (false, null);
        pointer.Hovers = slot == 0 && world.Devices.LastUsed != DeviceKind.Touch;
        BubbleUp(pressed, new(PointerAct.Up, slot, pointer.Position, default));
        if (!pressed.Exists() || !over.Exists() || pressed.GetAbove<IPointerHandler>() != over.GetAbove<IPointerHandler>())
        {
            ReturnLight(pressed, pointer.LitBefore);
            return;
        }
        if (pointer.Drags && pressed.GetAbove<IPointerHandler>() is ScrollView) return; // a pulled list or its bar clicks nothing that lies behind
        BubbleUp(pressed, new(PointerAct.Click, slot, pointer.Position, default));
        FindCanvases(); // a second finger in the same step meets what the first has opened
    }

    void TurnWheel()
    {
        var (place, notches) = (world.Devices.Mouse, world.Devices.Wheel);
        if (notches != default) BubbleUp(HitTest(place), new(PointerAct.Wheel, 0, place, notches));
    }

    /// <summary>The element hears it first, then what lies around it, until one takes it: that one is given back.</summary>
    static Component? BubbleUp(SceneObject? element, in PointerEvent pointer)
    {
        for (var at = element; at.Exists(); at = at.Parent)
            for (int i = 0; i < at.Components.Count; i++)
                if (at.Components[i] is { IsShown: true } component and IPointerHandler handler && handler.OnPointer(pointer)) return component;
        return null;
    }

    static SceneObject? Hit(SceneObject at, Vector2 pixel)
    {
        if (!at.Active || at.Get<CanvasGroup>() is { CatchesPointer: false }) return null;
        if (at.Get<IClipping>() != null && !at.Get<Rect>()!.Contains(pixel)) return null;
        for (int i = at.Children.Count - 1; i >= 0; i--) if (Hit(at.Children[i], pixel) is { } hit) return hit;
        return at.Get<Graphic>() is { IsShown: true, CatchesPointer: true } && at.Get<Rect>()!.Contains(pixel) ? at : null;
    }
}
