namespace Engine;

/// <summary>What lies below its element shows only inside of the element's rectangle.</summary>
public sealed class Clipping : Component, IClipping;
