namespace app;

/// <summary>How fast time runs for this model alone.</summary>
public abstract partial class GameModel
{
    float localTimeScaleDuration;
    int localTimeScalePriority = -1;

    public DeltaChannel timeChannel { get; set; } = DeltaChannel.Enemy;
    public float localTimeScale { get; private set; } = 1;

    /// <summary>The frames that pass for this model in this step.</summary>
    public float deltaTime => DeltaTimeController.getDeltaTime(timeChannel) * localTimeScale;

    /// <summary>Slows or hastens this model for so many Global frames, unless something more important does.</summary>
    public void setDelta(float scale, float duration, int priority)
    {
        if (priority < localTimeScalePriority) return;
        (localTimeScale, localTimeScaleDuration, localTimeScalePriority) = (scale, duration, priority);
    }

    void updateTimeScale()
    {
        if (localTimeScaleDuration <= 0) return;
        localTimeScaleDuration -= DeltaTimeController.global;
        if (localTimeScaleDuration <= 0) (localTimeScale, localTimeScalePriority) = (1, -1);
    }

    void resetTime() => (localTimeScale, localTimeScaleDuration, localTimeScalePriority) = (1, 0, -1);
}
