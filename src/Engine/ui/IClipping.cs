namespace Engine;

/// <summary>What lies below its element is neither drawn nor hit outside of the element's rectangle.</summary>
interface IClipping
{
    /// <summary>How wide its border is, which stays free.</summary>
    float Border => 0;
}
