namespace app;

/// <summary>A spray of particles that goes back to its pool when the last one has gone, or with the object that it stays on.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class PooledEffect : PooledObject
{
    SceneObject? constrainTarget;
    Vector3 constrainPlace;
    bool started;

    public required ParticleSystem Particle { get; init; }

    /// <summary>Whose time it keeps; Global never slows it.</summary>
    public DeltaChannel DeltaType { get; init; }

    /// <summary>Is heard when it begins.</summary>
    public SoundId? SE { get; init; }

    public Vector4 color { set => Particle.StartColor = value; }

    /// <summary>Stays on a place of an object as long as that exists.</summary>
    public void setConstrain(SceneObject target, Vector3 place) => (constrainTarget, constrainPlace) = (target, place);

    public override void initialize()
    {
        base.initialize();
        (constrainTarget, started) = (null, false);
    }

    protected override void OnUpdate()
    {
        if (!started && SE is { } sound) SEManager.Instance?.RequestSE(sound);
        started = true;
        if (!Particle.IsAlive) dispose();
        if (DeltaType != DeltaChannel.Global) Particle.SimulationSpeed = DeltaTimeController.getPlayRate(DeltaType);
    }

    protected override void OnLateUpdate()
    {
        if (constrainTarget == null) return;
        if (constrainTarget.Exists()) Object.Position = Vector3.Transform(constrainPlace, constrainTarget.ToWorld);
        else dispose();
    }
}
