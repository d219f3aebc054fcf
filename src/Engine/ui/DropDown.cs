namespace Engine;

/// <summary>
/// One of several options. Its list opens below it, or above it where there is more room, over everything else, and scrolls if it must. It closes
/// with a choice, with Cancel, with a press beside it, or when the selection leaves it.
/// </summary>
public sealed class DropDown : Control
{
    const float Edge = 4; // stays free between the list and the window's edge

    int index;

    /// <summary>Shows the present option.</summary>
    public required Label Caption { get; init; }

    /// <summary>Shown while it is open, with a border of its own around the rows.</summary>
    public required SceneObject List { get; init; }

    /// <summary>Holds the rows, if not the list itself; a scroll view around it lets it be longer than the window.</summary>
    public SceneObject Rows { get => field ?? List; init; }

    /// <summary>Makes the row of an option: a button with a label.</summary>
    public required Func<string, SceneObject> Row { get; init; }

    /// <summary>Of the list, above and below the rows together.</summary>
    public float Border { get; init; }

    public event Action<int>? Changed;

    public IReadOnlyList<string> Options { get; private set; } = [];

    public bool IsOpen => List.Active;

    public int Index
    {
        get => index;
        set
        {
            if (value == index || value < 0 || value >= Options.Count) return;
            SetQuietly(value);
            Changed?.Invoke(value);
        }
    }

    public void SetOptions(IReadOnlyList<string> options)
    {
        Options = options;
        SetQuietly(Math.Clamp(index, 0, Math.Max(0, options.Count - 1)));
    }

    public void SetQuietly(int value)
    {
        index = value;
        Caption.Text = value < Options.Count ? Options[value] : "";
    }

    public override void Submit()
    {
        if (IsOpen) Close();
        else Open();
    }

    public override bool Cancel()
    {
        if (!IsOpen) return false;
        Close();
        World.Interface.Select(Object);
        return true;
    }

    protected override void Click(in PointerEvent pointer) => Submit();

    protected override void OnCreate() => List.Active = false;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsOpen && (World.Interface.Selected is not { } selected || (selected != Object && !selected.IsInside(List)))) Close();
        if (IsOpen) Place(); // the window may have another size now
    }

    protected override void OnHide()
    {
        Close();
        base.OnHide();
    }

    void Open()
    {
        List.SetParent(Object.GetAbove<Canvas>()!.Object);
        var chosen = Object;
        for (int i = 0; i < Options.Count; i++)
        {
            int option = i;
            var row = Row(Options[i]);
            row.SetParent(Rows, false);
            row.Active = true;
            row.Get<Button>()!.Clicked += () =>
            {
                Cancel();
                Index = option;
            };
            if (i == index) chosen = row;
        }
        List.Active = true;
        Place();
        World.Interface.OpenList = this;
        World.Interface.Select(chosen);
        Rows.GetAbove<ScrollView>()?.Reveal(chosen);
    }

    void Place()
    {
        Rows.Get<ListLayout>()?.Arrange();
        Span<Vector2> corners = stackalloc Vector2[4];
        Object.Get<Rect>()!.GetCorners(corners);
        var (rect, scale) = (List.Get<Rect>()!, Object.GetAbove<Canvas>()!.Scale);
        float needed = Rows.Get<Rect>()!.Size.Y + Border, below = corners[0].Y / scale - Edge, above = (World.Screen.Height - corners[1].Y) / scale - Edge;
        bool isBelow = needed <= below || below >= above;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.Zero, new(0, isBelow ? 1 : 0));
        rect.SizeDelta = rect.SizeDelta with { Y = MathF.Min(needed, isBelow ? below : above) };
        rect.AnchoredPosition = corners[isBelow ? 0 : 1] / scale;
    }

    void Close()
    {
        if (!IsOpen) return;
        World.Interface.OpenList = null;
        List.Active = false;
        foreach (var row in Rows.Children) row.Destroy();
        if (!this.Exists()) List.Destroy();
        List.SetParent(Object, false);
    }
}
