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
