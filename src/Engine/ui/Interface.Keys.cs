namespace Engine;

public sealed partial class Interface
{
    const int FirstRepeat = 24, NextRepeat = 7; // steps until a held direction moves again
    const float Pushed = 0.5f, LetGo = 0.3f, StillAhead = 0.55f; // of the stick's way; the last one is the cosine of 57 degrees

    const float OtherRow = 100000; // further than anything in the same one

    readonly List<Control> controls = [];
    (SceneObject From, SceneObject? To, Vector2 Way)? lastStep;
    Vector2 direction;
    int held;
    bool submitHeld, cancelHeld;

    /// <summary>Where the keys come from. The game puts its own in, which knows pauses and restrictions.</summary>
    public Func<InterfaceKeys>? Keys { get; set; }

    /// <summary>A list that has opened over everything else keeps the keys.</summary>
    internal DropDown? OpenList { get; set; }

    /// <summary>The selected control had a use for Cancel in this step, such as closing its list: nobody else should act on it.</summary>
    public bool TookCancel { get; private set; }

    void Steer(in InterfaceKeys keys)
    {
        // Whoever has pressed any key doesn't mean what lies under the mouse, nor what opens there.
        if (world.Devices is { LastUsed: DeviceKind.Keyboard or DeviceKind.Gamepad, IdleSteps: 1 }) RestMouse();
        var control = Selected is { } one && HearsKeys(one) ? one.Get<Control>() : null;
        bool isUsed = keys.Submit && control is { IsUsable: true };
        if (isUsed) control!.Submit();
        TookCancel = keys.Cancel && (OpenList ?? control)?.Cancel() == true;

        var wanted = WayOf(keys.Move);
        if (wanted != direction) (direction, held) = (wanted, 0);
        if (direction == default || IsTyping || isUsed) return; // it may have opened a question, and the light would leave that
        if (held == 0 || (held >= FirstRepeat && (held - FirstRepeat) % NextRepeat == 0))
        {
            MoveSelection(direction);
            if (Selected is { } chosen) chosen.GetAbove<ScrollView>()?.Reveal(chosen); // one that stays, too: the wheel may have moved its list
        }
        held++;
    }

    /// <summary>A stick that trembles at the edge of its way, or between two ways, keeps the one it has.</summary>
    Vector2 WayOf(Vector2 stick)
    {
        if (direction != default && Vector2.Dot(stick, direction) >= LetGo && Vector2.Dot(stick, direction) > stick.Length() * StillAhead) return direction;
        if (stick.Length() < Pushed) return default;
        return MathF.Abs(stick.X) > MathF.Abs(stick.Y) ? new Vector2(MathF.Sign(stick.X), 0) : new Vector2(0, MathF.Sign(stick.Y));
    }

    InterfaceKeys ReadKeys()
    {
        var devices = world.Devices;
        bool submit = devices.IsHeld(KeyCode.Enter) || devices.IsHeld(PadButton.South);
        bool cancel = devices.IsHeld(KeyCode.Escape) || devices.IsHeld(PadButton.East);
        var keys = new InterfaceKeys(devices.Move, submit && !submitHeld, cancel && !cancelHeld);
        (submitHeld, cancelHeld) = (submit, cancel);
        return keys;
    }

    /// <summary>
    /// To the nearest usable control that way. What lies aside counts as further off, and whatever stands in the same row comes first; what lies above is
    /// neither left nor right. Whoever takes his last step back stands where he was.
    /// </summary>
    void MoveSelection(Vector2 way)
    {
        RestMouse();
        controls.Clear();
        if (OpenList != null) OpenList.List.GetAllBelow(controls);
        else for (int i = canvases.Count - 1; i >= lowest; i--) canvases[i].Object.GetAllBelow(controls);
        if (Selected is not { } from || !HearsKeys(from))
        {
            if (controls.Find(static c => IsInReach(c, null)) is { } first) Select(first.Object);
            return;
        }
        if (from.Get<Control>()?.Move(way) != true) Select(FindNext(from, way));
        lastStep = (from, Selected, way);
    }

    SceneObject FindNext(SceneObject from, Vector2 way)
    {
        var before = lastStep is { } step && step.To == from && step.Way == -way ? step.From : null;
        var best = from;
        float least = float.MaxValue;
        var ((start, size), list) = (Place(from), from.GetAbove<ScrollView>());
        foreach (var control in controls)
        {
            if (control.Object == from || !IsInReach(control, list)) continue;
            var (middle, other) = Place(control.Object);
            Vector2 off = middle - start, gap = Vector2.Abs(off) - (size + other) / 2, along = Vector2.Abs(way), across = Vector2.One - along;
            float ahead = Vector2.Dot(gap, along), aside = MathF.Max(0, Vector2.Dot(gap, across));
            if (Vector2.Dot(off, way) <= 0 || ahead < -Vector2.Dot(size, along) / 2) continue;
            if (control.Object == before) return before; // unless the wheel has moved its list: then it may be a row at the other end
            if (aside > 0 && ahead < -Vector2.Dot(other, along) / 4) continue;
            float far = ahead + 2.5f * aside + 0.1f * Vector2.Dot(Vector2.Abs(off), across);
            if (aside > 0 && way.X != 0)
            {
                if (control.StandsApart) continue;
                far += OtherRow;
            }
            if (far < least) (best, least) = (control.Object, far);
        }
        return best;
    }

    /// <summary>It doesn't lie under a canvas that keeps them.</summary>
    bool HearsKeys(SceneObject element)
    {
        for (int i = 0; i < lowest; i++) if (element.IsInside(canvases[i].Object)) return false;
        return true;
    }

    /// <summary>Rows that are scrolled out of view are reached from within their list only.</summary>
    static bool IsInReach(Control control, ScrollView? list)
    {
        if (control is not { CanBeSelected: true, IsUsable: true }) return false;
        return control.Object.GetAbove<ScrollView>() is not { } own || own == list || own.Object.Get<Rect>()!.Contains(Place(control.Object).Middle);
    }

    static (Vector2 Middle, Vector2 Size) Place(SceneObject element)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        element.Get<Rect>()!.GetCorners(corners);
        return ((corners[0] + corners[2]) / 2, Vector2.Abs(corners[2] - corners[0]));
    }
}
