namespace app;

/// <summary>Darkens the stage while its state runs.</summary>
public sealed class StageDarkAction : ModelAction
{
    static readonly Vector4 dusk = new(0.5f, 0.5f, 0.5f, 1);

    public StageDarkAction() => isBackground = true;

    public override void update() => GameManager.Instance?.setStageDark(dusk, 1);
}
