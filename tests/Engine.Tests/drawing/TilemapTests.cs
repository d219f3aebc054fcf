/// <summary>
/// Checks that a Tilemap's bounds follow its tiles as they are set, removed and cleared, and that
/// places map to cells and back.
/// </summary>
public class TilemapTests
{
    [Fact]
    public void Bounds_lie_tight_around_the_tiles_also_after_some_have_gone()
    {
        _ = new World();
        var map = new SceneObject("map") { Position = new(-16, 64, 0) }.Add(new Tilemap());
        var tile = new Tile();
        Assert.Equal((0, 0, 0, 0), map.Bounds);
        map[-3, 40] = tile;
        map[5, 2] = tile;
        // The upper bounds are exclusive: the highest tiles, at x 5 and y 40, give 6 and 41.
        Assert.Equal((-3, 2, 6, 41), map.Bounds);
        Assert.Same(tile, map[-3, 40]);
        Assert.Null(map[-4, 40]);

        map[-3, 40] = null;
        Assert.Equal((5, 2, 6, 3), map.Bounds);
        map.Clear();
        map[1, 1] = tile;
        Assert.Equal((1, 1, 2, 2), map.Bounds);

        Assert.Equal((0, 0), map.CellAt(new(-16, 64, 0)));
        // The offset from the map is (-1, -64.1); cells round down, so x becomes -1, not 0.
        Assert.Equal((-1, -3), map.CellAt(new(-17, -0.1f, 0)));
        Assert.Equal((2, -5), map.CellAt(map.MiddleOf(2, -5)));
    }
}
