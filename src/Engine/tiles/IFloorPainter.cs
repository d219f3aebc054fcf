namespace Engine;

/// <summary>Paints a floor area by area. It is called on other threads, several at a time.</summary>
public interface IFloorPainter
{
    /// <summary>Fills <see cref="BakedFloor.Area"/> x <see cref="BakedFloor.Area"/> pixels, from the area's upper left corner on, red lowest.</summary>
    void Paint(FloorPart part, int areaX, int areaY, Span<uint> pixels);
}
