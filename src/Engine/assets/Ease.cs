namespace Engine;

public enum Ease
{
    /// <summary>Slow, fast, slow.</summary>
    Smooth,
    Linear,
    /// <summary>Stays, then jumps.</summary>
    Hold,
    /// <summary>Starts slowly, arrives fast: into a blow.</summary>
    In,
    /// <summary>Starts fast, arrives slowly: out of a blow.</summary>
    Out,
}
