namespace app;

/// <summary>Stands on an effect or a thing in the scene and plays a sound: once, or again and again.</summary>
public sealed class SERequester : Component
{
    float intervalTimer, elapsed;

    public required SoundId Sound { get; init; }

    /// <summary>Frames from one sound to the next; 0 plays it once, at the start.</summary>
    public float Timing { get; init; }

    /// <summary>Frames after which it falls silent; 0 never.</summary>
    public float Duration { get; init; }

    /// <summary>Repeats only while this one plays.</summary>
    public ParticleSystem? LinkedParticle { get; init; }

    /// <summary>Softer the further away the hero is, and begins when he comes near.</summary>
    public bool Attenuation { get; init; }

    float volume => Attenuation ? GameModel.calcVolume(Object.Position) : SEManager.OwnVolume;

    protected override void OnStart()
    {
        if (Timing == 0) SEManager.Instance?.RequestSE(Sound, volume);
    }

    protected override void OnUpdate()
    {
        if (Timing <= 0 || LinkedParticle is { IsPlaying: false }) return;
        float frames = DeltaTimeController.global;
        if (Duration > 0 && (elapsed += frames) >= Duration) return;
        if ((intervalTimer -= frames) > 0) return;
        intervalTimer = volume == 0 ? 0 : intervalTimer + Timing;
        SEManager.Instance?.RequestSE(Sound, volume);
    }
}
