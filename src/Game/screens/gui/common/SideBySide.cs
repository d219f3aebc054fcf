namespace app.gui;

/// <summary>Keeps its children side by side, however wide each is now: from the edge at which they hang, left or right.</summary>
public sealed class SideBySide : Component
{
    public required float Gap { get; init; }

    public static SceneObject add(SceneObject parent, Rect rect, float gap)
    {
        var row = new SceneObject("Row", parent);
        row.Add(rect);
        row.Add(new SideBySide { Gap = gap * Grid.Pixel });
        return row;
    }

    protected override void OnLateUpdate()
    {
        float taken = 0;
        foreach (var child in Object.Children)
        {
            var rect = child.Get<Rect>()!;
            rect.AnchoredPosition = rect.AnchoredPosition with { X = rect.Pivot.X > 0 ? -taken : taken };
            taken += rect.SizeDelta.X + Gap;
        }
    }
}
