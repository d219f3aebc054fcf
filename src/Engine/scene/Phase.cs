namespace Engine;

/// <summary>When a component's update runs within a step. See <see cref="World.Step"/>: the order is a contract.</summary>
public enum Phase
{
    /// <summary>The time channels: everybody after them reads this step's delta.</summary>
    Time,
    Touch,
    Input,
    Managers,
    /// <summary>Message windows, which may take the input away from all who come after them.</summary>
    Windows,
    /// <summary>Collision controllers drop the last step's shapes before any model asks for new ones.</summary>
    Collision,
    Models,
    Effects,
    Camera,
    /// <summary>After tweens, awaited tasks and streams.</summary>
    Animators,
}

/// <summary>When a component's late update runs, after all updates.</summary>
public enum Late
{
    Models,
    /// <summary>Hit tests, with the places that the models have settled on.</summary>
    Collision,
    /// <summary>Pushing bodies apart.</summary>
    Press,
    /// <summary>One queued terrain check a step.</summary>
    Terrain,
    /// <summary>Whatever follows something: shadows, icons, parallax.</summary>
    Follow,
    Particles,
}

/// <summary>Stands on a component class, also for those that derive from it. Without it: <see cref="Phase.Models"/> and <see cref="Late.Models"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunsAttribute(Phase update, Late late = Late.Follow) : Attribute
{
    public Phase Update { get; } = update;
    public Late Late { get; } = late;
}
