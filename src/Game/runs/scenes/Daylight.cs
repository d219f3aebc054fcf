namespace app;

/// <summary>Gives the scene its region's light.</summary>
sealed class Daylight : Component
{
    public required RegionPaintings region { get; init; }

    protected override void OnCreate() => (World.Lighting.Ambient, World.Lighting.Sun) = (region.light.ColorA, region.light.ColorB);
}
