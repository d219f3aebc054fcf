namespace app;

/// <summary>What stands in a cell of the path grid, and what a path must avoid.</summary>
[Flags]
public enum PathCellKind { None = 0, Wall = 1, Fall = 2, Spike = 4, Obstacle = Wall | Fall | Spike }
