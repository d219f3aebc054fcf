namespace app;

/// <summary>What a cell of the floor is to those who move on it; also the mask of the kinds that hold somebody.</summary>
[Flags]
public enum ColliderType
{
    None = 0,
    Wall_UnBreakable = 1,
    Wall_Breakable = 2,
    /// <summary>Every wall, and whatever lies outside the floor.</summary>
    Wall = Wall_UnBreakable | Wall_Breakable,
    Fall = 4,
    NoFall = 8,
    Obstacle = Wall | Fall | NoFall,
}
