namespace app.gui;

/// <summary>
/// The button of all menus: a dark plate that lights up like a paper lantern when it is chosen. Pointing at it chooses it, so that there is
/// one light on the screen and never two.
/// </summary>
public class Plate : Button
{
    const float Swell = 0.04f, SwellFrames = 8;

    /// <summary>Written dark while the plate is lit.</summary>
    public Label[] Labels { get; init; } = [];
    readonly Dictionary<Label, Vector4> usualColors = [];

    /// <summary>Off while something else is held: the way to where it shall go then changes nothing.</summary>
    public bool IsChosenByPointing { get; set; } = true;

    public override bool OnPointer(in PointerEvent pointer)
    {
        if (pointer is { Act: PointerAct.Enter } && pointer.Moved != default && IsUsable && CanBeSelected && IsChosenByPointing)
            World.Interface.Select(Object);
        return base.OnPointer(pointer);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        showLabels(); // it may have been switched off
    }

    protected override void OnShow()
    {
        base.OnShow();
        showLabels();
    }

    protected override void ChangeSelected()
    {
        showLabels();
        if (IsSelected) Object.TweenPunchScale(new(Swell, Swell, 0), SwellFrames);
    }

    protected void showLabels()
    {
        bool isReady = LooksUsable, isLit = IsSelected && isReady;
        foreach (var label in Labels)
        {
            if (!usualColors.TryGetValue(label, out var color)) usualColors[label] = color = label.Color;
            (label.Color, label.HasRim) = (isLit ? Inks.dark : isReady ? color : Inks.off, !isLit);
        }
    }
}
