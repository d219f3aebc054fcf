namespace app;

/// <summary>A cell of a path grid. What it is stays; the rest belongs to one search.</summary>
struct PathNode
{
    public PathCellKind kind;

    /// <summary>The last search that has reached it.</summary>
    public int run;

    /// <summary>Other nodes by index, -1 for none. The open ones hang in a tree.</summary>
    public int parent, left, right;

    /// <summary>Steps from the start, and these with the way that is left and the fear of spikes.</summary>
    public int cost, total;
}
