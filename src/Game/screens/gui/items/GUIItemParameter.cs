namespace app.gui;

/// <summary>A line about a piece of gear: a sign, what it is, how much, and what would change. An effect's line can be clicked to read more.</summary>
public sealed class GUIItemParameter : PooledObject
{
    const float ChangeWidth = 40, Gap = 5;

    Action<GUIItemParameter>? onClicked;

    public required ButtonControl Button { get; init; }
    public required Image BackGround { get; init; }
    public required Image Icon { get; init; }
    public required Label TextL { get; init; }
    public required Label TextR { get; init; }
    public required Label Change { get; init; }

    public string textL => TextL.Text;
    public string textR => TextR.Text;
    public string detail { get; private set; } = "";

    /// <summary>The light has come to it, or gone.</summary>
    public Action<GUIItemParameter, bool>? onLit { get; set; }

    public void setParameter(Sprite icon, string label, string value)
    {
        Button.Enabled = BackGround.Enabled = false;
        fill(icon, label, value, -ChangeWidth);
        TextL.Color = Inks.quiet;
    }

    public void setParameter(Sprite icon, string label, string value, string detail, Action<GUIItemParameter> onClicked)
    {
        (this.detail, this.onClicked) = (detail, onClicked);
        fill(icon, label, value, -6);
        TextL.Color = Inks.cream;
        Button.Enabled = BackGround.Enabled = true;
    }

    /// <summary>Tells how much better or worse it gets.</summary>
    public void addPowerup(float change) => Comparison.show(Change, change);

    /// <summary>Takes its place, a share of its list's width; a long name is written smaller.</summary>
    public void place(float down, float height)
    {
        var rect = Object.Get<Rect>()!;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 1), Vector2.One, new(0.5f, 1));
        (rect.SizeDelta, rect.AnchoredPosition) = (new Vector2(-12, height) * Grid.Pixel, new(0, -down * Grid.Pixel));
        Widgets.shrinkToFit(TextL, rect.Size.X - TextL.Rect.AnchoredPosition.X + TextR.Rect.AnchoredPosition.X - TextR.Layout.Width - Gap);
    }

    protected override void OnCreate()
    {
        Button.onClicked = () => onClicked?.Invoke(this);
        Button.SelectionChanged += isLit => onLit?.Invoke(this, isLit);
    }

    void fill(Sprite icon, string label, string value, float valueEnd)
    {
        (Icon.Sprite, TextL.Text, TextR.Text, Change.Text) = (icon, label, value, "");
        TextR.Rect.AnchoredPosition = new(valueEnd * Grid.Pixel, 0);
    }
}
