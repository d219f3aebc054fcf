namespace app.vfx;

/// <summary>Brings the picture into the light of the stage, and into that of its own while the hero holds the time of all others.</summary>
[Runs(Phase.Camera)]
public sealed class Filter : Component
{
    const float GlideFrames = 10;

    Vector3 color0Velocity, color1Velocity;

    /// <summary>The light of held time.</summary>
    public ColorDef DefaultLighting { get; init; } = new(new(0.30f, 0.34f, 0.62f), new(0.05f, 0.08f, 0.16f));

    /// <summary>Holds in this scene, whatever its stage says.</summary>
    public ColorDef? Lighting { get; init; }

    protected override void OnUpdate()
    {
        var game = GameManager.Instance;
        if ((Lighting ?? game?.currentColor) is not { } light) return;
        if (game is { isClockTime: true }) light = DefaultLighting;
        float rest = UltimateLight.otherLightShare(game?.primaryPlayer);
        var shown = World.Lighting;
        shown.Beams = light.Beams * rest;
        shown.Ambient = SmoothDamp.dampToward(shown.Ambient, light.ColorA * rest, ref color0Velocity, GlideFrames, DeltaTimeController.global);
        shown.Sun = SmoothDamp.dampToward(shown.Sun, light.ColorB * rest, ref color1Velocity, GlideFrames, DeltaTimeController.global);
    }
}
