namespace Engine;

/// <summary>
/// Sprays small pictures. It starts when its object is activated; play and stop reach the systems below it as well. Nothing is made inside
/// a call, so colour and rotation can be set after it.
/// </summary>
[Runs(Phase.Effects, Late.Particles)]
public sealed partial class ParticleSystem : Renderer
{
    /// <summary>So many frames at a time make up for what has passed.</summary>
    const float Stride = 4;

    Particle[] particles = [];
    int count;
    float elapsed, dueParticles, missed;
    uint chance;

    /// <summary>Those set later keep the pictures and the largest number of the first.</summary>
    public required ParticleSettings Settings { get; set; }

    public bool StartsByItself { get; init; } = true;

    /// <summary>A factor on its time; 0 holds everything still.</summary>
    public float SimulationSpeed { get; set; } = 1;

    /// <summary>Given to particles when they are made.</summary>
    public Vector4 StartColor { get; set; } = Vector4.One;

    /// <summary>In radians, counter-clockwise.</summary>
    public float StartRotation { get; set; }

    /// <summary>A factor for what stays behind, which does not take the size of its object.</summary>
    public float StartSize { get; set; } = 1;

    public ForceField? Field { get; set; }

    /// <summary>Whether more particles are to come.</summary>
    public bool IsEmitting { get; private set; }

    /// <summary>Whether any are left or to come, also while it is paused.</summary>
    public bool IsAlive => IsEmitting || count > 0;

    /// <summary>Alive and not paused.</summary>
    public bool IsPlaying => IsAlive && !IsPaused;

    public bool IsPaused { get; private set; }

    /// <summary>Begins to spray, or goes on after a pause. One that sprays already is left alone.</summary>
    public void Play() => ForEachBelow(Object, static system =>
    {
        if (!system.Object.IsActiveInScene) return;
        if (!system.IsPaused && !system.IsEmitting) (system.IsEmitting, system.elapsed, system.dueParticles) = (true, 0, 0);
        system.IsPaused = false;
    });

    /// <summary>No more are made; those that live run out, if the settings don't say otherwise.</summary>
    public void Stop() => ForEachBelow(Object, static system =>
    {
        system.IsEmitting = system.IsPaused = false;
        if (system.Settings.EndsAtOnce) system.count = 0;
    });

    /// <summary>Holds everything still until it is played again.</summary>
    public void Pause() => ForEachBelow(Object, static system => system.IsPaused = system.IsAlive);

    /// <summary>Lets go on what was paused, and starts nothing.</summary>
    public void Resume() => ForEachBelow(Object, static system => system.IsPaused = false);

    protected override void OnCreate()
    {
        particles = new Particle[Settings.Most];
        chance = (uint)Age * 2654435761 | 1;
        FindSprites();
    }

    protected override void OnShow()
    {
        base.OnShow();
        if (StartsByItself && !IsAlive) (IsEmitting, elapsed, dueParticles, missed) = (true, 0, 0, Settings.Passed);
    }

    protected override void OnHide()
    {
        if (!Object.IsActiveInScene) (count, IsEmitting, IsPaused) = (0, false, false);
    }

    protected override void OnLateUpdate()
    {
        float frames = World.DeltaFrames * SimulationSpeed;
        if (!IsPlaying || frames <= 0) return;
        for (; missed > 0; missed -= Stride) Pass(Stride);
        Pass(frames);
    }

    void Pass(float frames)
    {
        Move(frames);
        if (IsEmitting) Emit(frames);
    }

    void Emit(float frames)
    {
        float before = elapsed;
        elapsed += frames;
        foreach (var (frame, number) in Settings.Bursts)
            if (frame >= before && frame < elapsed) Make(number);
        dueParticles += Settings.Rate * MathF.Min(frames, Settings.Duration - before);
        Make((int)dueParticles);
        dueParticles -= (int)dueParticles;
        if (elapsed < Settings.Duration) return;
        IsEmitting = Settings.Loops;
        elapsed = 0;
    }

    static void ForEachBelow(SceneObject from, Action<ParticleSystem> what)
    {
        foreach (var component in from.Components) if (component is ParticleSystem system) what(system);
        foreach (var child in from.Children) ForEachBelow(child, what);
    }
}
