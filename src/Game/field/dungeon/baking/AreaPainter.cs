namespace app;

/// <summary>Paints the areas that the engine's floor asks for.</summary>
public sealed class AreaPainter(FloorBaker baker) : IFloorPainter
{
    public void Paint(FloorPart part, int areaX, int areaY, Span<uint> pixels)
    {
        switch (part)
        {
            case FloorPart.Ground: baker.paintGround(areaX, areaY, pixels); break;
            case FloorPart.Fronts: baker.paintFronts(areaX, areaY, pixels); break;
            case FloorPart.Roof: baker.paintRoof(areaX, areaY, pixels); break;
        }
    }
}
