namespace Engine;

/// <summary>On or off. Writing another value tells so, writing the same one doesn't.</summary>
public sealed class Toggle : Control
{
    bool on;

    /// <summary>Shown while it is on.</summary>
    public SceneObject? Mark { get; set; }

    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => on;
        set
        {
            if (on == value) return;
            SetQuietly(value);
            Changed?.Invoke(value);
        }
    }

    public void SetQuietly(bool value)
    {
        on = value;
        if (Mark != null) Mark.Active = value;
    }

    public override void Submit() => IsOn = !IsOn;

    protected override void Click(in PointerEvent pointer) => Submit();

    protected override void OnCreate() => SetQuietly(on);
}
