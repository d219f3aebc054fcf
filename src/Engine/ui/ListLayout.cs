namespace Engine;

/// <summary>
/// Lays its active children out in their order, from the upper left corner: in one row, one column, or rows of so many. It grows with them,
/// so that a scroll view knows how long it is.
/// </summary>
public sealed class ListLayout : Component
{
    /// <summary>1 is a column, more is a grid, 0 is a single row.</summary>
    public int Columns { get; set; } = 1;
    public Vector2 Spacing { get; set; }
    public float Margin { get; set; }

    /// <summary>The size of every cell; children keep their own where it is 0.</summary>
    public Vector2 Cell { get; set; }

    public void Arrange()
    {
        if (Object.Get<Rect>() is not { } rect) return;
        float x = Margin, y = Margin, rowHeight = 0, widest = 0;
        int column = 0;
        foreach (var child in Object.Children)
        {
            if (!child.Active || child.Get<Rect>() is not { } item || child.Get<OutsideOfLayout>() != null) continue;
            if (Columns > 0 && column == Columns)
            {
                (x, y, rowHeight, column) = (Margin, y + rowHeight + Spacing.Y, 0, 0);
            }
            item.AnchorMin = item.AnchorMax = new Vector2(0, 1);
            if (Cell != default) item.SizeDelta = Cell;
            var size = item.SizeDelta;
            item.AnchoredPosition = new Vector2(x + size.X * item.Pivot.X, -y - size.Y * (1 - item.Pivot.Y));
            x += size.X + Spacing.X;
            (rowHeight, widest) = (MathF.Max(rowHeight, size.Y), MathF.Max(widest, x - Spacing.X));
            column++;
        }
        var needed = new Vector2(widest + Margin, y + rowHeight + Margin);
        if (rect.AnchorMin.X == rect.AnchorMax.X) rect.SizeDelta = rect.SizeDelta with { X = needed.X };
        if (rect.AnchorMin.Y == rect.AnchorMax.Y) rect.SizeDelta = rect.SizeDelta with { Y = needed.Y };
    }
}
