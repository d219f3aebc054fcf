namespace Engine;

/// <summary>The pictures that an area of a baked floor is made of.</summary>
public enum FloorPart
{
    /// <summary>What lies flat; opaque everywhere.</summary>
    Ground,
    /// <summary>Wall fronts, a row of pixels for each row of cells. They lean like upright sprites and stand on the lower edges of their cells.</summary>
    Fronts,
    /// <summary>Wall tops, clear where no wall is.</summary>
    Roof,
}
