namespace Engine;

/// <summary>What lies below its element is neither drawn nor hit outside of the element's rectangle.</summary>
interface IClipping;
