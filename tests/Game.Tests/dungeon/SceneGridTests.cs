public class SceneGridTests
{
    const float Cell = SceneObjectUtil.CellSize;
    readonly PlayScene scene = new();

    Tilemap map(params string[] rows)
    {
        var map = scene.add(new Tilemap());
        for (int row = 0; row < rows.Length; row++)
            for (int x = 0; x < rows[row].Length; x++)
                map.setTile(x, rows.Length - 1 - row, new CustomTile { Attribute = rows[row][x] == '#' ? TileAttribute.Wall : TileAttribute.Ground });
        return map;
    }

    static Vector3 at(int x, int y) => new((x + 0.5f) * Cell, (y + 0.5f) * Cell, 0);

    [Fact]
    public void It_finds_ways_around_walls_and_the_furthest_free_cell()
    {
        var grid = scene.add(new AStarController { BaseMap = map(".....", ".###.", ".....") });
        scene.steps();
        var way = new List<Vector3>();
        Assert.True(grid.find(at(2, 0), at(2, 2), way));
        Assert.Equal((6, at(2, 2)), (way.Count, way[^1]));
        Assert.False(grid.find(at(2, 0), at(2, 0), way));
        Assert.Equal([at(2, 0)], way);

        var found = Vector3.Zero;
        Assert.True(grid.findSafePos(at(1, 0), SafeDirection.Right | SafeDirection.Left | SafeDirection.Up, ref found, 9));
        Assert.Equal(at(4, 0), found);
        Assert.False(grid.findSafePos(at(2, 0), SafeDirection.Up, ref found, 9));
        Assert.Equal((0, 0), grid.getBaseTilePosition(new(-10, -10, 0)));
        Assert.Equal([1, 2, 4, 8, 0], new[] { grid.getDirectionBit(2, 0), grid.getDirectionBit(2, 2), grid.getDirectionBit(4, 1), grid.getDirectionBit(0, 1),
            grid.getDirectionBit(0, 0) });
    }

    [Fact]
    public void It_tells_how_each_cell_bars_the_way()
    {
        var ground = map(".#.");
        ground.setTile(2, 0, new CustomTile { Attribute = TileAttribute.Fall });
        var grid = scene.add(new AStarController { BaseMap = ground });
        scene.steps();
        GridColliderKind[] kinds = [GridColliderKind.None, GridColliderKind.Grid, GridColliderKind.Sprite];
        Assert.Equal(kinds, grid.colliders.Works.Select(static column => column.Works.Single()));
        Assert.Equal(kinds, Enumerable.Range(0, 3).Select(x => grid.getColliderType(at(x, 0))));
        Assert.Equal((GridColliderKind.None, GridColliderKind.Grid), (grid.getColliderType(at(3, 0)), grid.getColliderType2(at(3, 0)))); // beyond the map
    }

    [Theory]
    [InlineData(10, 5)] // the cell and its four neighbours
    [InlineData(40, 29)]
    public void A_round_blow_cuts_a_disc_of_grass(float radius, int cut)
    {
        var grass = scene.add(new Tilemap());
        for (int x = 0; x < 10; x++)
            for (int y = 0; y < 10; y++) grass.setTile(x, y, new CustomTile { GrassIndex = 0 });
        var grid = scene.add(new AStarController { BaseMap = map(".....", ".....", ".....", ".....", "....."), CharacterMap = grass });
        scene.steps();
        Assert.True(grid.reaping(new(new(88, 88), default, radius, true)));
        Assert.Equal(cut, Enumerable.Range(0, 100).Count(i => grass.getTile(i % 10, i / 10) == null));
        Assert.Equal((0, 0, 10, 10), grass.cellBounds);
    }

    [Fact]
    public void An_obstacle_blocks_its_cell_for_good()
    {
        TerrainManager.Instance!.initialize(10, 0);
        TerrainManager.Instance.register(map(".....", "....."));
        var stone = scene.add(new Obstacle(), at(2, 1));
        scene.steps();
        stone.Object.Destroy();
        scene.steps();
        Assert.Equal((ColliderType.Wall_UnBreakable, ColliderType.None),
            (TerrainManager.Instance.getColliderType(2, 1), TerrainManager.Instance.getColliderType(1, 1)));
    }

    [Fact]
    public void A_stage_is_stored_without_what_belongs_to_the_moment()
    {
        var stage = new StageData { x = -5, gradeA = StageGrade.High, biome = BiomeId.GlasslandBoss, bytesB = [1, 2], level = 9 };
        byte[] bytes = stage.toBytes();
        var read = SaveRecord.fromBytes<StageData>(bytes);
        Assert.Equal((-5, StageGrade.High, 2, 0, "[ID]0\n[LV]0\n[Biome]GlasslandBoss"), (read.x, read.gradeA, read.bytesB.Length, read.level, $"{read}"));
        Assert.Equal(1 + 12 + 2 + 2 + 4 + 4 + 1 + 4 + 4 + 2 + 4, bytes.Length);
    }

    [Fact]
    public void A_soul_heals_whoever_comes_within_a_cell_and_a_half()
    {
        scene.add(new EnemyManager());
        var hero = scene.addHero(0, 0);
        hero.initializeHP(110);
        hero.setHP(50);
        var soul = scene.place(new Soul { Body = new(), dying = new() { name = "Ada" } }, 48.1f, 0);
        scene.steps(3);
        Assert.Equal((true, 50), (soul.Exists(), hero.hp));
        hero.warp(new(0.1f, 0, 0));
        scene.steps();
        Assert.Equal((false, 55), (soul.Exists(), hero.hp));
    }
}
