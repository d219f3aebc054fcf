namespace app;

/// <summary>Gives the scene its region's light.</summary>
sealed class Daylight : Component
{
    public required RegionPaintings region;

    protected override void OnCreate() => (World.Lighting.Ambient, World.Lighting.Sun) = (colour(region.ambient), colour(region.sun));

    static Vector3 colour(uint rgba) => new Vector3(rgba & 255, rgba >> 8 & 255, rgba >> 16 & 255) / 255;
}
