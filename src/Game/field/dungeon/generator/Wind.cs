namespace app;

/// <summary>Blows for a while, rests, and comes from the other side.</summary>
sealed class Wind
{
    const float GustFrames = 210, PauseFrames = 480, Strength = 1.4f;

    float blowTime, pauseTime;
    bool isEastward;

    /// <summary>What it does to those who stand in it, in units a frame. The floor's first spray of particles goes with it.</summary>
    public Vector3 blow(SoundId announcement, List<SceneObject> sprays)
    {
        float frames = DeltaTimeController.global;
        var spray = sprays.Count > 0 && sprays[0].Exists() ? sprays[0].Get<ParticleSystem>() : null;
        if (pauseTime > 0)
        {
            spray?.Stop();
            pauseTime -= frames;
            if (pauseTime > 0) return default;
            (blowTime, isEastward) = (GustFrames, !isEastward);
            SEManager.Instance?.RequestSE(announcement);
            return default;
        }
        float force = MathF.Sin((1 - blowTime / GustFrames) * MathF.PI) * Strength;
        blowTime -= frames;
        if (blowTime <= 0) pauseTime = PauseFrames;
        spray?.Play();
        return new(isEastward ? force : -force, 0, 0);
    }
}
