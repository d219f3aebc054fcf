namespace app;

/// <summary>What lies on a cell of a stage. One tile serves all its cells and never changes.</summary>
public class CustomTile
{
    public TileAttribute Attribute { get; init; } = TileAttribute.Ground;

    /// <summary>The kind of grass that grows here and can be cut; -1 is none.</summary>
    public int GrassIndex { get; init; } = -1;

    /// <summary>The sound of the ground; -1 is none.</summary>
    public int SEID { get; init; } = -1;

    /// <summary>A mark for those who draw stages.</summary>
    public bool Lighting { get; init; }

    /// <summary>What the baked floor shows. Without it a cell goes on showing what it did.</summary>
    public FloorKind? Floor { get; init; }

    public bool isTrap => Attribute is TileAttribute.Spike or TileAttribute.Slip or TileAttribute.Poison;
    public bool isWall => Attribute is TileAttribute.Wall or TileAttribute.Breakable;
    public bool isReapable => GrassIndex >= 0;
    public bool isWalkable => !isWall && Attribute is not (TileAttribute.Fall or TileAttribute.NoFall);

    /// <summary>A wall fills its cell; pits and water end where their picture does.</summary>
    public GridColliderKind collider => isWalkable ? GridColliderKind.None : isWall ? GridColliderKind.Grid : GridColliderKind.Sprite;

    public bool isNormalGround => isNormalGroundAttribute(Attribute);

    public static bool isNormalGroundAttribute(TileAttribute attribute) =>
        attribute is TileAttribute.Ground or TileAttribute.Brick or TileAttribute.Grass or TileAttribute.Snow;
}
