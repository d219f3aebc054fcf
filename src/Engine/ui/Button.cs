namespace Engine;

/// <summary>Clicked by a pointer, or by Submit while it is selected.</summary>
public class Button : Control
{
    public event Action? Clicked;

    public override void Submit() => Clicked?.Invoke();

    protected override void Click(in PointerEvent pointer) => Submit();
}
