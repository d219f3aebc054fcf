namespace app.vfx;

/// <summary>How the world comes into the window.</summary>
public sealed partial class GameCamera
{
    const float Wide = 16 / 9f, Narrow = 4 / 3f, NarrowView = 1.2f;
    const int LowResolution = 800;

    /// <summary>The share of a wide window's picture that this one shows to each side.</summary>
    float shownSide = 1;

    /// <summary>Shows while the hero holds the time of all others.</summary>
    public ParticleSystem? VfxClocktime { get; set; }

    /// <summary>The weather: it stands still meanwhile.</summary>
    public List<ParticleSystem> AdditionalEffects { get; init; } = [];

    /// <summary>From the lower to the upper edge of a wide window, in degrees.</summary>
    public float FOV { get; set; } = 45;

    /// <summary>Fades to another colour behind the world.</summary>
    public void changeColor(Vector4 color, float time) => Run(async () =>
    {
        var before = cachedCamera.Background;
        for (float timer = DeltaTimeController.global; timer < time; timer += DeltaTimeController.global)
        {
            cachedCamera.Background = Vector4.Lerp(before, color, timer / time);
            await NextFrame();
        }
        cachedCamera.Background = color;
    });

    void setClockEffects(bool on)
    {
        if (on) VfxClocktime?.Play();
        else VfxClocktime?.Stop();
        foreach (var effect in AdditionalEffects)
            if (on) effect.Pause();
            else effect.Play();
    }

    /// <summary>A narrow window sees more above and below, so that it does not see too little beside. A minimised one changes nothing.</summary>
    void refreshAspect(float aspect)
    {
        if (!float.IsNormal(aspect)) return;
        float share = Math.Clamp((aspect - Wide) / (Narrow - Wide), 0, 1);
        cachedCamera.FieldOfView = FOV * float.Lerp(1, NarrowView, share);
        shownSide = Math.Min(reach(cachedCamera.FieldOfView, aspect) / reach(FOV, Wide), 1);

        static float reach(float view, float aspect) => MathF.Tan(MathUtil.toRadians(view) / 2) * aspect;
    }

    void onConfigFlagChanged(ConfigData config, ConfigFlag flag)
    {
        if (flag == ConfigFlag.LowRes) World.Screen.PictureWidth = config.isFlag(flag) ? LowResolution : 0;
    }
}
