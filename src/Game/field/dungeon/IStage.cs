namespace app;

/// <summary>What every playable map knows of its ground. Places are world positions; their depth doesn't count.</summary>
public interface IStage
{
    Vector3 startPosition { get; }

    /// <summary>Fills the list with a way around whatever the limit names. Without one the list stays as it was.</summary>
    bool search(Vector3 start, Vector3 goal, List<(Vector3 position, PathCellKind kind)> path, PathCellKind limit);

    /// <summary>Whether somebody at one place may know of the other. No stage is divided.</summary>
    bool isSameArea(Vector3 a, Vector3 b) => true;

    bool isWall(Vector3 position);

    /// <summary>None where there is no tile.</summary>
    TileAttribute getTileAttribute(Vector3 position);

    CustomTile? getTile(Vector3 position);

    /// <summary>Nothing asks for it. Cells of a generated floor share their numbers with others.</summary>
    int getTileID(Vector3 position);

    void setAstarStatus(Vector3 position, PathCellKind kind);
    bool isNeighbor(Vector3 a, Vector3 b);

    /// <summary>The region of a generated floor. A stage made by hand has none.</summary>
    TilemapResource? tilemap { get; }
}
