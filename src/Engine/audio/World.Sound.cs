namespace Engine;

public sealed partial class World
{
    /// <summary>Everything that can be heard.</summary>
    public Mixer Mixer { get; } = new();
}
