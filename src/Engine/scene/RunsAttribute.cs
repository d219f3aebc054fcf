namespace Engine;

/// <summary>Stands on a component class, also for those that derive from it. Without it: <see cref="Phase.Models"/> and <see cref="Late.Models"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunsAttribute(Phase update, Late late = Late.Follow) : Attribute
{
    public Phase Update { get; } = update;
    public Late Late { get; } = late;
}
