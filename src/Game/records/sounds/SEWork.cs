namespace app;

public sealed record SEWork(SoundId Resource)
{
    /// <summary>Frames in which further requests of the same clip are refused. The default refuses those of the same frame.</summary>
    public float Time { get; init; } = 0.05f;

    public SEPriorityKind SEPriority { get; init; } = SEPriorityKind.Low;
    public float Pitch { get; init; } = 1;
    public float Volume { get; init; } = 1;

    /// <summary>Up to a tenth higher or lower each time, for what is heard over and over.</summary>
    public bool RandomPitch { get; init; }
}
