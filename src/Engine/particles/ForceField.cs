namespace Engine;

/// <summary>Pushes the particles of the systems that name it: units a second, every second.</summary>
public sealed class ForceField : Component
{
    public float DirectionX { get; set; }
    public float DirectionY { get; set; }
}
