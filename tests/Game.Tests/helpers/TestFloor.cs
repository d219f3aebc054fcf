/// <summary>A generator in a scene of its own, and a region of which only the ground is made.</summary>
static class TestFloor
{
    public static readonly TilemapResource region = bare();

    public static DungeonGenerator make()
    {
        var rooms = new LevelDataReader();
        rooms.load(File.OpenRead(Assets.PathOf(LevelDataReader.File)));
        var scene = new World().Spawn(() => new SceneObject("scene"));
        scene.Add<TerrainManager>();
        return scene.Add(new DungeonGenerator { BaseMap = new SceneObject("map", scene).Add<Tilemap>(), rooms = rooms });
    }

    public static void build(DungeonGenerator floor, WMData place, int number, int seed)
    {
        floor.setup(seed);
        if (number == 0) floor.setupRestLayer(region, place, seed);
        else floor.generate(region, place, number, 1, seed);
    }

    static TilemapResource bare()
    {
        var made = Regions.make(new WMData());
        return new()
        {
            region = made.region, paintings = made.paintings, GroundTiles = made.GroundTiles, PavementTiles = made.PavementTiles,
            WallTiles = made.WallTiles, Fall = made.Fall, FallCenter = made.FallCenter, Spike = made.Spike, Slip = made.Slip, Breakable = made.Breakable,
        };
    }
}
