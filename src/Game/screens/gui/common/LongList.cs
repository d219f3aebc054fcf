namespace app.gui;

/// <summary>
/// A list or grid of any length. Only the rows in sight are there, and one more beyond each edge, so that the keys find the way on; each is taken
/// from a pool and filled when it comes into sight.
/// </summary>
public sealed class LongList : Component
{
    readonly List<(int Index, PooledObject Row)> shown = [];
    ObjectPool? pool;
    float seenFrom = -1;

    public required ScrollView View { get; init; }
    public required Template Row { get; init; }
    public required Action<PooledObject, int> Fill { get; init; }
    public int Columns { get; init; } = 1;

    /// <summary>Stands in place of the rows.</summary>
    public required Label Empty { get; init; }

    /// <summary>From the corner of one row to that of the next, and from the list's own corner to the first, in layout units.</summary>
    public required Vector2 Step { get; init; }
    public Vector2 Margin { get; init; }

    public int count { get; private set; }

    /// <summary>Shows so many rows and fills those in sight anew. The selection stays at its place in the list, whatever is shown there now.</summary>
    public void show(int rows)
    {
        int chosen = indexOf(AppInput.currentSelected);
        count = rows;
        Empty.Enabled = rows == 0;
        View.Content.SizeDelta = Margin * 2 + Step * new Vector2(Columns, lineOf(rows + Columns - 1));
        for (int i = shown.Count - 1; i >= 0; i--)
            if (shown[i].Index < count) Fill(shown[i].Row, shown[i].Index);
            else drop(i);
        arrange();
        if (chosen >= count && count > 0) AppInput.select(reveal(count - 1), true);
    }

    /// <summary>The row of a number, after scrolling to it.</summary>
    public SceneObject? reveal(int index)
    {
        if (index < 0 || index >= count) return null;
        float top = lineOf(index) * Step.Y, bottom = top + Step.Y + 2 * Margin.Y - View.Object.Get<Rect>()!.Size.Y;
        View.Offset = View.Offset with { Y = Math.Clamp(View.Offset.Y, Math.Min(bottom, top), top) };
        arrange();
        return find(index)?.Object;
    }

    /// <summary>The row that is now there for a number.</summary>
    public PooledObject? find(int index)
    {
        foreach (var (number, row) in shown) if (number == index) return row;
        return null;
    }

    /// <summary>The number of the row to which an element belongs; -1 if it isn't one of these.</summary>
    public int indexOf(SceneObject? element)
    {
        foreach (var (number, row) in shown) if (element?.IsInside(row.Object) == true) return number;
        return -1;
    }

    protected override void OnLateUpdate()
    {
        if (View.Offset.Y != seenFrom) arrange();
    }

    void arrange()
    {
        seenFrom = View.Offset.Y;
        int from = Math.Max(0, (lineOfHeight(seenFrom) - 1) * Columns);
        int to = Math.Min(count, (lineOfHeight(seenFrom + View.Object.Get<Rect>()!.Size.Y) + 2) * Columns);
        for (int i = shown.Count - 1; i >= 0; i--)
            if ((shown[i].Index < from || shown[i].Index >= to) && Region.Of(Object)!.LastLit?.IsInside(shown[i].Row.Object) != true) drop(i);
        for (int i = from; i < to; i++) if (find(i) == null) add(i);
    }

    void add(int index)
    {
        pool ??= new ObjectPool(Row, View.Content.Object);
        var row = pool.get<PooledObject>()!;
        shown.Add((index, row));
        var rect = row.Object.Get<Rect>()!;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0, 1);
        rect.AnchoredPosition = (Margin + Step * new Vector2(index % Columns, lineOf(index))) * new Vector2(1, -1);
        row.Object.LocalScale = Vector3.One;
        View.Foot = Step.Y - rect.Size.Y;
        Fill(row, index);
    }

    void drop(int i)
    {
        shown[i].Row.dispose();
        shown.RemoveAt(i);
    }

    int lineOf(int index) => index / Columns;
    int lineOfHeight(float height) => (int)MathF.Floor((height - Margin.Y) / Step.Y);
}
