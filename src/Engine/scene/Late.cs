namespace Engine;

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
