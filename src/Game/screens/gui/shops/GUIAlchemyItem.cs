namespace app.gui;

/// <summary>A row of a list in which one says how many. All at once by a click, one by one by the arrows.</summary>
public sealed class GUIAlchemyItem : Component
{
    const float ArrowWidth = 22, CountWidth = 62;

    public Action<int>? onChanged { get; set; }

    public static SceneObject make(float width, float height)
    {
        var row = Widgets.listRow(width, height);
        row.Get<ListRow>()!.Count.Rect.AnchoredPosition -= new Vector2(ArrowWidth * Grid.Pixel, 0);
        var made = row.Add<GUIAlchemyItem>();
        made.addArrow(2, ArrowWidth + CountWidth, -1);
        made.addArrow(0, 2, 1);
        return row;
    }

    void addArrow(int look, float right, int step)
    {
        var area = new SceneObject("Arrow", Object);
        area.Add(Rect.At(new(1, 0.5f), -right * Grid.Pixel, 0, ArrowWidth * Grid.Pixel, 24 * Grid.Pixel));
        area.Add(new Image { Alpha = 0 });
        var sign = Widgets.picture(area, InterfaceSprites.arrows[look], Grid.middle(0, 0, 0, 0));
        (sign.CatchesPointer, sign.Object.Name) = (false, "Sign");
        sign.SetNativeSize();
        area.Add(new Button { CanBeSelected = false, Colors = Widgets.plain }).Clicked += () => onChanged?.Invoke(step);
    }
}
