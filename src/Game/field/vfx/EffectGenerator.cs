namespace app.vfx;

/// <summary>Runs all particles below its object in the time of a channel, and ends with the last of them.</summary>
[Runs(Phase.Effects)]
public sealed class EffectGenerator : Component
{
    readonly List<ParticleSystem> particles = [];

    public DeltaChannel deltaType { get; set; } = DeltaChannel.Enemy;
    public float deltaTime => DeltaTimeController.getDeltaTime(deltaType);

    /// <summary>Who wears the effects, and on which part. They go with it, and run out when he falls.</summary>
    public Character? parent { get; set; }
    public SceneObject? transformRoot { get; set; }

    public void StopAll()
    {
        foreach (var particle in particles) particle.Stop();
    }

    protected override void OnStart() => Object.GetAllBelow(particles);

    protected override void OnUpdate()
    {
        if (transformRoot.Exists()) Object.Position = transformRoot.Position;
        if (parent is { isDead: true }) StopAll();
        bool isAlive = false;
        foreach (var particle in particles)
        {
            particle.SimulationSpeed = DeltaTimeController.getPlayRate(deltaType);
            isAlive |= particle.IsAlive;
        }
        if (!isAlive) Object.Destroy();
    }
}
