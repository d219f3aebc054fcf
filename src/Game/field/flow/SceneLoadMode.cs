namespace app;

/// <summary>What the loading scene does before the next scene comes.</summary>
public enum SceneLoadMode
{
    /// <summary>The stage is left, and its region and enemies go.</summary>
    Discard,
    /// <summary>Another stage, in another region.</summary>
    Load,
    /// <summary>Another stage in the same region.</summary>
    Stay,
    /// <summary>The progress is read again from its file.</summary>
    Initialize,
    /// <summary>A passing copy of the progress is played on.</summary>
    Tutorial,
}
