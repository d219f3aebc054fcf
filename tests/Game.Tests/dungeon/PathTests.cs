public class PathTests
{
    /// <summary>Rows from above: '#' wall, 'o' pit, '^' spikes, 'X' obstacle, 'S' start, 'G' goal; a small g is a goal in a wall.</summary>
    [Theory]
    [InlineData("S../^.#/G..", PathCellKind.Obstacle, "1,2 1,1 1,0 0,0")] // around the spikes
    [InlineData("S../^.#/G..", PathCellKind.Wall, "0,1 0,0")]
    [InlineData("S^G", PathCellKind.Obstacle, "1,0 2,0")] // over them where no way leads around
    [InlineData(".^S/.^./.G^", PathCellKind.Obstacle, "1,2 0,2 0,1 0,0 1,0")] // of two equal cells the one nearer to the start comes first
    [InlineData("SoG", PathCellKind.Wall, "1,0 2,0")]
    [InlineData("SoG", PathCellKind.Obstacle, null)]
    [InlineData("SXG", PathCellKind.Fall, null)]
    [InlineData("S.g", PathCellKind.Obstacle, "1,0 2,0")]
    public void A_way_is_found(string map, PathCellKind avoided, string? expected)
    {
        var (grid, start, goal) = draw(map);
        var way = new List<(int x, int y, PathCellKind kind)>();

        Assert.Equal(expected != null, grid.search(way, start.x, start.y, goal.x, goal.y, avoided));
        Assert.Equal(expected ?? "", string.Join(' ', way.Select(step => $"{step.x},{step.y}")));
    }

    [Fact]
    public void Nobody_goes_where_he_stands_or_off_the_grid()
    {
        var grid = new AStarSearch(3, 3, PathCellKind.None);
        List<(int, int, PathCellKind)> way = [(9, 9, PathCellKind.None)];

        Assert.False(grid.search(way, -1, 0, 2, 2, PathCellKind.None));
        Assert.Equal([(9, 9, PathCellKind.None)], way);
        Assert.False(grid.search(way, 1, 1, 1, 1, PathCellKind.None));
        Assert.Equal([(1, 1, PathCellKind.None)], way);
    }

    [Fact]
    public void Ways_are_shortest_and_cost_no_memory()
    {
        var grid = new AStarSearch(16, 16, PathCellKind.None);
        for (int y = 0; y < 15; y++) grid.setCell(8, y, PathCellKind.Wall);
        var way = new List<(int, int, PathCellKind)>(64);
        Assert.True(grid.search(way, 0, 0, 15, 0, PathCellKind.Obstacle));
        Assert.Equal(45, way.Count);

        long before = GC.GetAllocatedBytesForCurrentThread();
        grid.search(way, 15, 0, 0, 0, PathCellKind.Obstacle);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    static (AStarSearch grid, (int x, int y) start, (int x, int y) goal) draw(string map)
    {
        string[] rows = [.. map.Split('/').Reverse()];
        var grid = new AStarSearch(rows[0].Length, rows.Length, PathCellKind.None);
        (int, int) start = default, goal = default;
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
            {
                char sign = rows[y][x];
                if (sign == 'S') start = (x, y);
                if (sign is 'G' or 'g') goal = (x, y);
                grid.setCell(x, y, sign switch
                {
                    '#' or 'g' => PathCellKind.Wall,
                    'o' => PathCellKind.Fall,
                    '^' => PathCellKind.Spike,
                    'X' => PathCellKind.Obstacle,
                    _ => PathCellKind.None,
                });
            }
        return (grid, start, goal);
    }
}
