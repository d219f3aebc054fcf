namespace app;

/// <summary>A room on the walk that lays out a floor, counted from the first one.</summary>
public sealed class AreaCell(int x, int y, int depth)
{
    public const int Sides = 4;

    public readonly int x = x, y = y;

    /// <summary>Steps from the first room.</summary>
    public int depth = depth;

    /// <summary>The neighbours behind the doors: left, right, above, below.</summary>
    public AreaCell?[] links { get; } = new AreaCell?[Sides];

    public static int opposite(int side) => side ^ 1;
    public static (int x, int y) step(int side) => side switch { 0 => (-1, 0), 1 => (1, 0), 2 => (0, 1), _ => (0, -1) };

    public int linkCount => links.Count(link => link != null);

    public AreaDirection doors
    {
        get
        {
            var doors = AreaDirection.None;
            for (int side = 0; side < Sides; side++) if (links[side] != null) doors |= (AreaDirection)(1 << side);
            return doors;
        }
    }

    public void link(int side, AreaCell other) => (links[side], other.links[opposite(side)]) = (other, this);
}
