namespace app;

/// <summary>What bars the way on a grid, cell by cell.</summary>
public sealed class AStarResource
{
    public int XMin { get; init; }
    public int YMin { get; init; }
    public int Width { get; init; }
    public int Height { get; init; }

    /// <summary>The columns from left to right.</summary>
    public List<Container> Works { get; } = [];

    /// <summary>One column, from its lowest cell on.</summary>
    public sealed class Container
    {
        public List<GridColliderKind> Works { get; } = [];
    }
}
