namespace app;

/// <summary>Its wind, the air round it, and the light that it casts.</summary>
public sealed partial class EnemyWindBoss
{
    const float WindGrowth = 0.01f, ShadowGrowth = 0.05f;

    /// <summary>They fade with it.</summary>
    public required SpriteRenderer[] Lighting { get; init; }

    /// <summary>Lies on the ground below it, if there is any.</summary>
    public required SpriteRenderer GroundShadow { get; init; }

    /// <summary>What one sees of its wind, before the camera.</summary>
    public required ParticleSettings ParticlePrefab { get; init; }

    ParticleSystem? windEffect;
    bool continuousEffectsOn, windRequested;
    float windStrength, shadowFade;

    protected override void OnStart()
    {
        base.OnStart();
        if (GameManager.Instance?.gameCamera is not { } camera) return;
        windEffect = new SceneObject("Gale", camera.Object) { LocalPosition = new(0, 0, camera.Offset.Length() - 60) }
            .Add(new ParticleSystem { Settings = ParticlePrefab, Layer = SortingLayer.Effect, StartsByItself = false });
    }

    void blow()
    {
        windStrength = Math.Clamp(windStrength + (windRequested ? WindGrowth : -WindGrowth) * deltaTime, 0, 1);
        if (windEffect is { } wind && wind.IsEmitting != windRequested)
            if (windRequested) wind.Play();
            else wind.Stop();
        windRequested = false;
        GameManager.Instance?.windVector = new(windStrength, 0, 0);
    }

    /// <summary>The air round it, which rests while it lies on the ground.</summary>
    void playBreeze()
    {
        if (continuousEffectsOn == isEffectFinished(Breeze))
            for (int i = Breeze; i <= LastBreeze; i++)
                if (continuousEffectsOn) requestEffect(i);
                else stopEffect(i);
        SubObject[0].Active = continuousEffectsOn;
        continuousEffectsOn = true;
    }

    void calmAir() => continuousEffectsOn = false;

    void castLight()
    {
        var ground = stage?.getTileAttribute(position) ?? TileAttribute.None;
        bool isGround = ground is not (TileAttribute.None or TileAttribute.Wall or TileAttribute.Fall or TileAttribute.NoFall);
        shadowFade = Math.Clamp(shadowFade + (isGround ? ShadowGrowth : -ShadowGrowth) * deltaTime, 0, 1);
        GroundShadow.Alpha = alpha * shadowFade;
        foreach (var light in Lighting) light.Alpha = alpha;
    }

    /// <summary>No wind is left behind, whichever way it goes.</summary>
    public override bool dispose()
    {
        GameManager.Instance?.windVector = default;
        windEffect?.Stop();
        return base.dispose();
    }
}
