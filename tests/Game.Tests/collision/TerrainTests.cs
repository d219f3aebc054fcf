public class TerrainTests
{
    readonly PlayScene scene = new();
    readonly TerrainManager terrain = TerrainManager.Instance!;

    public TerrainTests()
    {
        terrain.initialize(20, 10);
        for (int x = -10; x < 10; x++) terrain.blockade(new(x * 32 + 16, -16, 0));
    }

    [Theory]
    [InlineData(0, 20, 10, 10, 11.6814f, 13)]
    [InlineData(0, 13, 10, 11, 10.1973f, 13)]
    [InlineData(5, 20, 5, -60, 5, 13)] // through the wall in one step
    [InlineData(5, 10, 90, 90, 5, 12.1f)]
    [InlineData(0, 20, 10, 10, 10, 13, true)]
    [InlineData(0, 40, 10, 30, 10, 30)]
    public void A_wall_holds_a_circle_and_lets_it_slide(float x, float y, float toX, float toY, float freeX, float freeY, bool noSlide = false)
    {
        bool isHeld = terrain.adjust(new(x, y, 0), new(toX, toY, -7), 12, ColliderType.Obstacle, out var free, out var contact, noSlide);
        Assert.Equal((freeX, freeY) != (toX, toY), isHeld);
        Assert.Equal(freeX, free.X, 1e-3f);
        Assert.Equal(freeY, free.Y, 1e-3f);
        Assert.Equal(-7, free.Z);
        if (isHeld) Assert.Equal((Vector3.UnitY, ColliderType.Wall_UnBreakable), (contact.normal, contact.type));
    }

    [Fact]
    public void A_corner_refuses_the_move()
    {
        terrain.blockade(new(48, 16, 0));
        Assert.True(terrain.adjust(new(10, 20, 0), new(30, 5, 0), 12, ColliderType.Obstacle, out var free, out _));
        Assert.Equal(new(10, 20, 0), free);
    }

    [Fact]
    public void Wherever_a_path_meets_a_wall_it_ends_on_its_own_side()
    {
        var source = new SeededRandom(1);
        for (int i = 0; i < 5000; i++)
        {
            var from = new Vector3(RandomUtil.range(source, -200f, 200), RandomUtil.range(source, 12.01f, 60), 0);
            var to = new Vector3(RandomUtil.range(source, -200f, 200), RandomUtil.range(source, -60f, 60), 0);
            terrain.adjust(from, to, 12, ColliderType.Wall, out var free, out _);
            Assert.True(free.Y >= 12 && free.X is > -300 and < 300, $"{from} to {to} ends at {free}");
        }
    }

    [Fact]
    public void Seams_are_smooth_and_masks_choose()
    {
        Assert.True(terrain.closest(new(0, 5, 0), 8, ColliderType.Wall, out var seam));
        Assert.Equal((5, Vector3.UnitY), (seam.distance, seam.normal));
        Assert.False(terrain.closest(new(0, 8, 0), 8, ColliderType.Wall, out _)); // touching is not enough
        Assert.False(terrain.closest(new(0, 5, 0), 8, ColliderType.Fall, out _));
        Assert.True(terrain.contact(new(315, 100, 0), 8, ColliderType.Fall)); // outside, all is solid
        Assert.Equal(ColliderType.Wall, terrain.getColliderType(-1, 0));
    }

    [Fact]
    public void Of_two_walls_a_path_meets_the_one_nearer_to_its_start()
    {
        terrain.blockade(new(16, 112, 0));
        Assert.True(terrain.closest(new(16, 60, 0), new(16, -200, 0), 8, ColliderType.Wall, out var down));
        Assert.True(terrain.closest(new(16, 60, 0), new(16, 200, 0), 8, ColliderType.Wall, out var up));
        Assert.Equal((new Vector3(16, 0, 0), new Vector3(16, 96, 0)), (down.point, up.point));
    }

    sealed class Tiles : ITileLayer
    {
        public Vector3 position => new(32, 64, 0);
        public (int left, int bottom, int right, int top) cellBounds => (0, 0, 4, 1);
        public TileAttribute? getAttribute(int x, int y) => (x, y) switch
        {
            (0, 0) => TileAttribute.Fall,
            (1 or 2, 0) => TileAttribute.Breakable,
            (3, 0) => TileAttribute.Grass,
            _ => null,
        };
    }

    [Fact]
    public void Tiles_become_cells_within_a_ring_and_explosions_open_walls()
    {
        terrain.initialize(20, 10);
        terrain.register(new Tiles());
        var types = Enumerable.Range(10, 6).Select(x => terrain.getColliderType(x, 12));
        ColliderType[] expected =
        [
            ColliderType.Wall_UnBreakable, ColliderType.Fall, ColliderType.Wall_Breakable, ColliderType.Wall_Breakable, ColliderType.None,
            ColliderType.Wall_UnBreakable,
        ];
        Assert.Equal(expected, types);

        var broken = new List<Vector3>();
        terrain.breakWall(new(96, 80, 0), 20, broken);
        Assert.Equal([new(80, 80, 0), new(112, 80, 0)], broken);
        Assert.Equal(ColliderType.None, terrain.getColliderType(12, 12));
    }

    [Fact]
    public void Questions_are_answered_one_a_step_and_keep_their_first_wording()
    {
        var asker = scene.place(new ColliderRequester(), 0, 50);
        MoveCheckRequest first = new(asker, ColliderType.Wall), second = new(asker, ColliderType.Wall);
        first.request(new(0, 50, 0), new(0, -50, 0));
        first.request(new(0, 50, 0), new(0, 60, 0));
        second.request(new(0, 50, 0), new(0, -50, 0));
        scene.steps();
        Assert.Equal((true, MoveCheckState.Idle, MoveCheckState.Waiting), (first.result, first.state, second.state));
        scene.steps();
        Assert.True(second.result);
    }

    [Fact]
    public void A_model_is_swept_from_where_it_was_and_forgets_its_mask()
    {
        var model = scene.place(new ColliderRequester(), 0, 10);
        scene.steps();
        model.pendingTerrainMask = ColliderType.Fall;
        model.move(0, -5);
        model.moveOnTerrain();
        Assert.False(model.terrainHit);
        model.warp(new(0, 10, 0));
        model.move(10, -10);
        model.moveOnTerrain();
        Assert.Equal((true, ColliderType.Wall_UnBreakable), (model.terrainHit, model.terrainHitSides));
        Assert.Equal(3, model.position.Y, 1e-3f);
        Assert.Equal(11.6814f, model.position.X, 1e-3f);
    }

    [Fact]
    public void Who_appears_beside_a_wall_is_not_pushed_into_it()
    {
        Fighter? newcomer = null;
        var maker = scene.place(new Puppet(), 200, 100);
        maker.createState(Puppet.State.A).addEveryFrame(() => newcomer ??= scene.place(new Fighter(), 0, 3));
        maker.setState(Puppet.State.A);
        scene.place(new Fighter { Parameter = new() { DefaultWeight = 900 } }, 0, 13);
        scene.steps(3);
        newcomer!.Parameter = new() { DefaultWeight = -1 }; // nobody pushes him any more
        scene.steps(2);
        Assert.InRange(newcomer.position.Y, 2.9f, 4);
    }
}
