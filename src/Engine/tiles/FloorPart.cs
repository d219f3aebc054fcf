namespace Engine;

/// <summary>The pictures that an area of a baked floor is made of.</summary>
public enum FloorPart
{
    /// <summary>What lies flat: opaque, or clear in whole squares of 16 pixels where one looks down on what lies below the floor.</summary>
    Ground,
    /// <summary>Wall fronts, a row of pixels for each row of cells. They lean like upright sprites and stand on the lower edges of their cells.
    /// Their first row is clear; what fills it is a cliff and hangs from the upper edge.</summary>
    Fronts,
    /// <summary>Wall tops, clear where no wall is.</summary>
    Roof,
}
