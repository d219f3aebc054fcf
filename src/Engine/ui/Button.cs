using R3;

namespace Engine;

/// <summary>Clicked by a pointer, or by Submit while it is selected.</summary>
public class Button : Control
{
    readonly Subject<Unit> clicks = new();

    /// <summary>Ends with the button.</summary>
    public Observable<Unit> Clicks => clicks;

    public event Action? Clicked;

    public override void Submit()
    {
        Clicked?.Invoke();
        clicks.OnNext(Unit.Default);
    }

    protected override void Click(in PointerEvent pointer) => Submit();

    protected override void OnDestroy() => clicks.Dispose();
}
