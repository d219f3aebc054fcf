namespace app;

/// <summary>The gallery's room as those who walk in it feel it.</summary>
sealed class RoomGround : Component, ITileLayer
{
    public required List<Vector3> solid { get; init; }

    public Vector3 position => default;
    public (int left, int bottom, int right, int top) cellBounds => (0, 0, GalleryRoom.width, GalleryRoom.height);

    public TileAttribute? getAttribute(int x, int y) => GalleryRoom.kindAt(x, y) switch
    {
        FloorKind.Wall => TileAttribute.Wall,
        FloorKind.Pit => TileAttribute.Fall,
        FloorKind.Way => TileAttribute.Ground,
        _ => TileAttribute.Grass,
    };

    protected override void OnCreate()
    {
        var terrain = TerrainManager.Instance!;
        terrain.initialize(GalleryRoom.width + 2, 1);
        terrain.register(this);
        foreach (var place in solid) terrain.blockade(place);
    }
}
