namespace app.vfx;

/// <summary>Sends its object back to its pool, or out of the scene, when the last of its particles has gone.</summary>
[Runs(Phase.Effects)]
public sealed class AutoDisposer : Component
{
    public required ParticleSystem[] TargetParticles { get; init; }

    protected override void OnUpdate()
    {
        foreach (var particle in TargetParticles) if (particle.IsAlive) return;
        if (Object.Get<PooledObject>()?.dispose() != true) Object.Destroy();
    }
}
