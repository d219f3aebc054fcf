namespace app.gui;

/// <summary>
/// The button of all menus: a dark plate that lights up like a paper lantern when it is chosen. Pointing at it chooses it, so that there is
/// one light on the screen and never two.
/// </summary>
public class Plate : Button
{
    const float Swell = 0.04f, SwellFrames = 8;
    const float Slow = 1 / 160f; // of the window's width in a step
    const int SlowSteps = 4; // as many as a slow machine makes between two pictures: the way is seen in the first of them

    bool isPointedAt; // and not yet chosen by that
    bool isPointerMoved; // one that rests while a window opens or a list scrolls under it chooses nothing yet
    Vector2 pointerBefore;
    int slowSteps;

    /// <summary>Written dark while the plate is lit.</summary>
    public Label[] Labels { get; init; } = [];
    readonly Dictionary<Label, Vector4> usualColors = [];

    /// <summary>It shines, and what is written on it has to be dark.</summary>
    public bool IsLit => IsSelected && LooksUsable;

    /// <summary>Off while something else is held: the way to where it shall go then changes nothing.</summary>
    public bool IsChosenByPointing { get; set; } = true;

    public override bool OnPointer(in PointerEvent pointer)
    {
        if (pointer.Act is PointerAct.Enter or PointerAct.Exit or PointerAct.Down) // a press chooses by itself
            (isPointedAt, isPointerMoved, pointerBefore, slowSteps) = (pointer.Act is PointerAct.Enter, pointer.Moved != default, pointer.Position - pointer.Moved, 0);
        return base.OnPointer(pointer);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isPointedAt) chooseIfMeant();
        showLabels(); // it may have been switched off
    }

    protected override void OnShow()
    {
        isPointedAt = false;
        base.OnShow();
        showLabels();
    }

    /// <summary>A pointer that only crosses it, on the way from another to a button, is too fast for that.</summary>
    void chooseIfMeant()
    {
        var pointer = World.Devices.Touches[0].Position;
        bool isSlow = Vector2.Distance(pointer, pointerBefore) < World.Screen.Width * Slow;
        isPointerMoved |= !isSlow;
        if (!isPointerMoved) return;
        (pointerBefore, slowSteps) = (pointer, isSlow ? slowSteps + 1 : 0);
        if (slowSteps < SlowSteps) return;
        isPointedAt = false;
        bool isBehind = GUIScreen.top != Object.GetAbove<GUIScreen>(); // a question that has opened in this frame
        if (IsUsable && CanBeSelected && IsChosenByPointing && !isBehind) World.Interface.Select(Object);
    }

    protected override void ChangeSelected()
    {
        showLabels();
        if (IsSelected) Object.TweenPunchScale(new(Swell, Swell, 0), SwellFrames);
    }

    protected void showLabels()
    {
        bool isReady = LooksUsable, isLit = IsLit;
        foreach (var label in Labels)
        {
            if (!usualColors.TryGetValue(label, out var color)) usualColors[label] = color = label.Color;
            (label.Color, label.HasRim) = (isLit ? Inks.dark : isReady ? color : Inks.off, !isLit);
        }
    }
}
