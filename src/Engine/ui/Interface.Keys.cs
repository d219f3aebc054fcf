namespace Engine;

public sealed partial class Interface
{
    const int FirstRepeat = 24, NextRepeat = 7; // steps until a held direction moves again
    const float Pushed = 0.5f, LetGo = 0.3f, StillAhead = 0.55f; // of the stick's way; the last one is the cosine of 57 degrees

    const float OtherRow = 100000, Outside = 10 * OtherRow; // further than anything in the same row, and in the same region

    readonly List<Control> controls = [];
    (SceneObject? From, SceneObject? To, Vector2 Way) lastStep;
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
        if (Selected != from) lastStep = (from, Selected, way); // one that leads nowhere forgets nothing
    }

    /// <summary>
    /// To the nearest control that way in the same region, or else to what stands straight beside, above or below the region. From a control outside of all
    /// regions to whatever is nearest. Whoever takes his last step back stands where he was.
    /// </summary>
    SceneObject FindNext(SceneObject from, Vector2 way)
    {
        var before = lastStep.To == from && lastStep.Way == -way ? lastStep.From : null;
        var (home, list, best, least) = (Region.Of(from), from.GetAbove<ScrollView>(), from, float.PositiveInfinity);
        foreach (var control in controls)
        {
            var (to, region) = (control.Object, Region.Of(control.Object));
            if (to == from || !IsInReach(control, list) || home?.LeadsTo(region, way) == false) continue;
            float far = home == null ? Distance(from, to, way)
                : home == region ? Distance(from, to, way, isStraight: way.X != 0)
                : Distance(home.Object, region?.Object ?? to, way, isStraight: true) + Outside;
            var off = Vector2.Abs(Place(to).Middle - Place(from).Middle);
            far += Vector2.Dot(off, Vector2.One - 0.9f * Vector2.Abs(way)) / 10; // of those equally far the one in the same row or column, and there the nearest
            if (to == before) far -= 2 * OtherRow; // nearer than all others there
            if (far < least) (best, least) = (to, far);
        }
        if (best == before || Region.Of(best) is not { } next || next == home) return best;
        var meant = home == null ? next.LastLit : home.About ?? next.Entry; // in another region, whatever lies nearer there
        return CanBeLit(meant) ? meant! : best;
    }

    /// <summary>What lies aside is further off, above all to the left and right, and infinitely far if the way has to be straight. So is what doesn't lie that way.</summary>
    static float Distance(SceneObject from, SceneObject to, Vector2 way, bool isStraight = false)
    {
        var ((start, size), (middle, other)) = (Place(from), Place(to));
        Vector2 off = middle - start, gap = Vector2.Abs(off) - (size + other) / 2, along = Vector2.Abs(way), across = Vector2.One - along;
        float ahead = Vector2.Dot(gap, along), aside = MathF.Max(0, Vector2.Dot(gap, across));
        if (Vector2.Dot(off, way) <= 0 || ahead < -Vector2.Dot(size, along) / 2) return float.PositiveInfinity;
        if (aside > 0 && (isStraight || ahead < -Vector2.Dot(other, along) / 4)) return float.PositiveInfinity;
        return ahead + 2.5f * aside + (aside > 0 && way.X != 0 ? OtherRow : 0);
    }

    /// <summary>It doesn't lie under a canvas that keeps them.</summary>
    bool HearsKeys(SceneObject element)
    {
        for (int i = 0; i < lowest; i++) if (element.IsInside(canvases[i].Object)) return false;
        return true;
    }

    static bool CanBeLit(SceneObject? element) => element.Exists() && element.Get<Control>() is { CanBeSelected: true, IsUsable: true };

    /// <summary>Rows that are scrolled out of view are reached from within their list only.</summary>
    static bool IsInReach(Control control, ScrollView? list)
    {
        if (!CanBeLit(control.Object)) return false;
        return control.Object.GetAbove<ScrollView>() is not { } own || own == list || own.Object.Get<Rect>()!.Contains(Place(control.Object).Middle);
    }

    static (Vector2 Middle, Vector2 Size) Place(SceneObject element)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        element.Get<Rect>()!.GetCorners(corners);
        return ((corners[0] + corners[2]) / 2, Vector2.Abs(corners[2] - corners[0]));
    }
}
