/// <summary>What both kinds of stages answer to those who play on them.</summary>
public class StageTests
{
    const float Cell = SceneObjectUtil.CellSize;
    readonly List<(Vector3 position, PathCellKind kind)> way = [];

    [Fact]
    public void A_floor_knows_its_rooms()
    {
        var floor = TestFloor.make();
        TestFloor.build(floor, new WMData { Depth = 3 }, 3, 1);
        DungeonArea start = floor.areaAt(1, 1)!, battle = floor.areaAt(1, 2)!, goal = floor.areaAt(1, 3)!;
        var doorway = start.toWorld(7, 15);

        Assert.True(floor.isNeighbor(start.centre, battle.centre));
        Assert.True(floor.isNeighbor(start.centre, floor.areaAt(2, 2)!.centre));
        Assert.False(floor.isNeighbor(start.centre, goal.centre));
        Assert.False(floor.isNeighbor(start.centre, doorway)); // it belongs to no room
        Assert.Equal((start, null), (floor.areaOf(doorway), floor.getChunk(doorway)));
        Assert.Equal(start, floor.getChunk(goal.centre, AreaKind.Start));
        Assert.Equal((Vector3.Zero, false), (floor.getGoalPosition(), floor.isFoundGoal));

        floor.setAstarStatus(doorway, PathCellKind.Wall);
        Assert.Equal(PathCellKind.None, start.paths.getCell(7, 15));
        Assert.False(floor.search(start.centre, battle.centre, way, PathCellKind.Obstacle)); // ways end at the door
    }

    /// <summary>Around the middle of the world: '#' wall, 'o' pit, '%' rubble, '^' spikes.</summary>
    [Fact]
    public void A_drawn_stage_is_walked_by_its_tiles()
    {
        string[] rows = ["..#..", ".^...", "##%o#", "....."];
        var scene = new World().Spawn(() => new SceneObject("scene"));
        var tiles = new SceneObject("map", scene).Add<Tilemap>();
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                tiles.setTile(x - 2, 1 - y, new CustomTile
                {
                    Attribute = rows[y][x] switch
                    {
                        '#' => TileAttribute.Wall,
                        'o' => TileAttribute.Fall,
                        '%' => TileAttribute.Breakable,
                        '^' => TileAttribute.Spike,
                        _ => TileAttribute.Ground,
                    },
                });
        var stage = scene.Add(new DefaultStage { Tile = tiles, picture = new FloorPicture(tiles.Object) });
        scene.World.Step();
        Vector3 left = tiles.toWorld(-2, 1), right = tiles.toWorld(2, 1), below = tiles.toWorld(0, -2);

        Assert.True(stage.search(left, right, way, PathCellKind.Obstacle));
        Assert.Equal([(-1, 1), (-1, 0), (0, 0), (1, 0), (1, 1), (2, 1)], way.Select(step => tiles.toCell(step.position))); // over the spikes
        Assert.False(stage.search(left, below, way, PathCellKind.Obstacle)); // neither through the rubble nor over the pit
        Assert.Equal(6, way.Count);
        stage.setAstarStatus(tiles.toWorld(0, -1), PathCellKind.None);
        Assert.True(stage.search(left, below, way, PathCellKind.Obstacle));

        Assert.True(stage.isWall(tiles.toWorld(-2, -1)));
        Assert.False(stage.isWall(new(9 * Cell, 0, 0)));
        Assert.True(stage.isNeighbor(default, new(479, -383, 0)));
        Assert.False(stage.isNeighbor(default, new(480, 0, 0)));
    }
}
