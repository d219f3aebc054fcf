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

/// <summary>Paints a floor area by area. It is called on other threads, several at a time.</summary>
public interface IFloorPainter
{
    /// <summary>Fills <see cref="BakedFloor.Area"/> x <see cref="BakedFloor.Area"/> pixels, from the area's upper left corner on, red lowest.</summary>
    void Paint(FloorPart part, int areaX, int areaY, Span<uint> pixels);
}
