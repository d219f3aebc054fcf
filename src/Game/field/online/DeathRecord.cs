namespace app;

/// <summary>
/// Where somebody's run has ended: the number of the place on the world map (seed), the floor (wx), the room (cx, cy) and the cell in it (px, py).
/// </summary>
public sealed record DeathRecord
{
    public string name { get; init; } = "";
    public int seed { get; init; }
    public int wx { get; init; }
    public int wy { get; init; }
    public int cx { get; init; }
    public int cy { get; init; }
    public int px { get; init; }
    public int py { get; init; }
}
