namespace app;

/// <summary>A wheel of the mill that the river has let go of. It rolls home over the ice, and turns there for good.</summary>
[Runs(Phase.Effects)]
public sealed class FreedWheel : Component
{
    const float Rest = 70, Between = 9, WayFrames = 76, RollTurn = 5, MillTurn = 0.8f; // degrees a frame

    Vector3 from;
    float time, angle;

    /// <summary>Where it belongs, and when it goes there.</summary>
    public required Vector3 hub { get; init; }
    public int order { get; init; }

    readonly bool isHome = EnemyManager.Instance is { isRestoring: true };

    protected override void OnStart()
    {
        from = Object.Position;
        time = isHome ? WayFrames : -Rest - order * Between;
    }

    protected override void OnUpdate()
    {
        float frames = DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        time += frames;
        if (time <= 0) return;
        float share = Math.Min(time / WayFrames, 1);
        angle = (angle + frames * float.Lerp(RollTurn, MillTurn, share)) % 360;
        Object.Position = Vector3.Lerp(from, hub, MathUtil.ease(share, EaseMode.EaseInOut));
        Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, angle));
    }
}
