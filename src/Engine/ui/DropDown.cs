namespace Engine;

/// <summary>
/// One of several options. Its list opens below it, over everything else, and closes with a choice, with Cancel, or when the selection leaves
/// it.
/// </summary>
public sealed class DropDown : Control
{
    int index;
    Vector2 place;

    /// <summary>Shows the present option.</summary>
    public required Label Caption { get; init; }

    /// <summary>Holds the rows while it is open.</summary>
    public required SceneObject List { get; init; }

    /// <summary>Makes the row of an option: a button with a label.</summary>
    public required Func<string, SceneObject> Row { get; init; }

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
    }

    protected override void OnHide()
    {
        Close();
        base.OnHide();
    }

    void Open()
    {
        var rect = List.Get<Rect>()!;
        place = rect.AnchoredPosition;
        List.SetParent(Object.GetAbove<Canvas>()!.Object);
        var chosen = Object;
        for (int i = 0; i < Options.Count; i++)
        {
            int option = i;
            var row = Row(Options[i]);
            row.SetParent(List, false);
            row.Active = true;
            row.Get<Button>()!.Clicked += () =>
            {
                Cancel();
                Index = option;
            };
            if (i == index) chosen = row;
        }
        List.Active = true;
        World.Interface.OpenList = this;
        World.Interface.Select(chosen);
    }

    void Close()
    {
        if (!IsOpen) return;
        World.Interface.OpenList = null;
        List.Active = false;
        foreach (var row in List.Children) row.Destroy();
        if (!this.Exists()) List.Destroy();
        List.SetParent(Object, false);
        List.Get<Rect>()!.AnchoredPosition = place;
    }
}
