namespace app.gui;

/// <summary>A button of play while it is laid out: OK takes hold of it, the directions then push it, and OK or Cancel lets it go.</summary>
public sealed class PadIcon : Control
{
    public PadIcon() => Colors = Widgets.plain;

    public required Action onHeld { get; init; }
    public bool isHeld { get; private set; }

    public override void Submit()
    {
        isHeld = !isHeld;
        SEManager.Instance?.RequestSE(SE.click);
        if (isHeld) onHeld();
    }

    public override bool Cancel()
    {
        bool wasHeld = isHeld;
        isHeld = false;
        if (wasHeld) SEManager.Instance?.RequestSE(SE.clickBack);
        return wasHeld;
    }

    public override bool Move(Vector2 direction) => isHeld;

    protected override void ChangeSelected() => isHeld = false;
}
