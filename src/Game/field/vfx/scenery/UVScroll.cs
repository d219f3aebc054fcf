namespace app.vfx;

/// <summary>Drifts, in units a frame.</summary>
[Runs(Phase.Effects)]
public sealed class UVScroll : Component
{
    public Vector3 Speed { get; init; }

    protected override void OnUpdate() => Object.Position += Speed * DeltaTimeController.enemy;
}
