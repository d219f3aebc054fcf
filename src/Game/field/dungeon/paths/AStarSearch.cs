namespace app;

/// <summary>
/// Finds ways over a grid of cells, four neighbours each, without allocating. A cell keeps the way on which it was reached first. Spikes are
/// walked around where a way is known before their turn comes; no mask ever closes them. The goal is reached whatever it is.
/// </summary>
public sealed class AStarSearch
{
    const int LongestWay = 1024, SpikePenalty = 100, Nothing = -1;

    /// <summary>Room for any way across a room, so that a chase allocates nothing.</summary>
    public const int UsualWay = 64;

    readonly PathNode[] nodes;
    int run, openRoot, goalX, goalY;
    PathCellKind blockMask;

    public AStarSearch(int width, int height, PathCellKind kind)
    {
        (this.width, this.height) = (width, height);
        nodes = new PathNode[width * height];
        Array.Fill(nodes, new PathNode { kind = kind });
    }

    public int width { get; }
    public int height { get; }

    public void setCell(int x, int y, PathCellKind kind) => nodes[x + y * width].kind = kind;
    public PathCellKind getCell(int x, int y) => nodes[x + y * width].kind;
    public bool isInside(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height;

    /// <summary>
    /// Fills the list from the first step after the start to the goal. A start or goal outside the grid leaves the list as it was; who
    /// already stands on the goal finds no way, and the list holds that cell.
    /// </summary>
    public bool search(List<(int x, int y, PathCellKind kind)> result, int startX, int startY, int goalX, int goalY, PathCellKind blockMask)
    {
        if (!isInside(startX, startY) || !isInside(goalX, goalY)) return false;
        result.Clear();
        if (startX == goalX && startY == goalY)
        {
            result.Add((startX, startY, getCell(startX, startY)));
            return false;
        }
        (this.goalX, this.goalY, this.blockMask, openRoot) = (goalX, goalY, blockMask, Nothing);
        run++;
        int current = startX + startY * width;
        resetNode(current, Nothing, 0);
        while (current != Nothing)
        {
            int x = current % width, y = current / width;
            if (reach(x, y - 1, current) || reach(x + 1, y, current) || reach(x, y + 1, current) || reach(x - 1, y, current))
                return collectWay(result, startX, startY);
            current = takeBest();
        }
        return false;
    }

    /// <summary>Opens a neighbour; true when it is the goal.</summary>
    bool reach(int x, int y, int from)
    {
        int index = x + y * width;
        if (x == goalX && y == goalY)
        {
            resetNode(index, from, 0);
            return true;
        }
        if (!isInside(x, y) || nodes[index].run == run) return false;
        var kind = nodes[index].kind;
        bool isFeared = kind == PathCellKind.Spike && (blockMask & PathCellKind.Spike) != 0;
        if (!isFeared && (kind & blockMask) != 0) return false;
        int cost = nodes[from].cost + 1;
        resetNode(index, from, cost);
        nodes[index].total = cost + Math.Abs(x - goalX) + Math.Abs(y - goalY) + (isFeared ? SpikePenalty : 0);
        open(index);
        return false;
    }

    void resetNode(int index, int parent, int cost)
    {
        ref var node = ref nodes[index];
        (node.run, node.parent, node.left, node.right, node.cost) = (run, parent, Nothing, Nothing, cost);
    }

    /// <summary>Of equal nodes the one nearer to the start lies further left, and then the younger one.</summary>
    void open(int index)
    {
        ref int place = ref openRoot;
        while (place != Nothing)
        {
            ref var other = ref nodes[place];
            bool isWorse = nodes[index].total > other.total || nodes[index].total == other.total && nodes[index].cost > other.cost;
            place = ref isWorse ? ref other.right : ref other.left;
        }
        place = index;
    }

    int takeBest()
    {
        if (openRoot == Nothing) return Nothing;
        ref int place = ref openRoot;
        while (nodes[place].left != Nothing) place = ref nodes[place].left;
        int best = place;
        place = nodes[best].right;
        return best;
    }

    bool collectWay(List<(int x, int y, PathCellKind kind)> result, int startX, int startY)
    {
        int followed = 0;
        for (int at = goalX + goalY * width; at != Nothing; at = nodes[at].parent)
        {
            if (++followed > LongestWay)
            {
                DebugLog.logError($"recursives{startX};{startY};{goalX};{goalY}");
                return false;
            }
            if (nodes[at].parent != Nothing) result.Add((at % width, at / width, nodes[at].kind));
        }
        result.Reverse();
        return true;
    }
}
