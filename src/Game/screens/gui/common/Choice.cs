namespace app.gui;

/// <summary>One of a few words, changed by left and right, by Submit and by clicks. For more than about five a drop-down is better.</summary>
public sealed class Choice : Plate
{
    int index;

    public required Label Caption { get; init; }
    public required string[] Options { get; init; }

    /// <summary>The arrow before the words: a click there leads back, and one anywhere else on.</summary>
    public required Rect Back { get; init; }

    public event Action<int>? Changed;

    /// <summary>Wraps at both ends. Setting the present one raises no event.</summary>
    public int Index
    {
        get => index;
        set
        {
            value = (value + Options.Length) % Options.Length;
            if (value == index) return;
            SetQuietly(value);
            Changed?.Invoke(value);
        }
    }

    public void SetQuietly(int value) => Caption.Text = Options[index = value];

    public override void Submit()
    {
        base.Submit();
        Index++;
    }

    public override bool Move(Vector2 direction)
    {
        if (direction.X == 0) return false;
        Index += Math.Sign(direction.X);
        return true;
    }

    protected override void Click(in PointerEvent pointer)
    {
        if (Back.Contains(pointer.Position)) Index--;
        else Submit();
    }

    protected override void OnCreate() => SetQuietly(index);
}
