namespace app;

/// <summary>Glides to a place in so many frames: to the target's middle, or so far from the model's own middle toward it.</summary>
public sealed class ApproachAction(float duration) : ModelAction
{
    float timer;
    Vector3 startPosition;

    /// <summary>In units; below 0 all the way.</summary>
    public float distance { get; init; } = -1;

    /// <summary>Goes where the model aims.</summary>
    public bool useTargetPosition { get; init; }

    /// <summary>Starts or ends gently; evenly without.</summary>
    public EaseMode? easeMode { get; init; }

    /// <summary>Where it will arrive. One that keeps it goes where it was told from the first.</summary>
    public Vector3 destination { get; set; }
    public bool keepDestination { get; init; }

    public override void start()
    {
        base.start();
        (timer, startPosition) = (0, model.position);
        if (keepDestination && !useTargetPosition) return;
        destination = useTargetPosition ? model.targetPosition
            : distance < 0 ? model.targetCOG : model.cog + VectorMath.unit(MathUtil.angle(model.targetCOG - model.cog)) * distance;
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= duration;
        float share = isFinished ? 1 : timer / duration;
        model.position = Vector3.Lerp(startPosition, destination, easeMode is { } mode ? MathUtil.ease(share, mode) : share);
    }
}
