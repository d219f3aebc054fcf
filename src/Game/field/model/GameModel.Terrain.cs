namespace app;

/// <summary>Keeps the model out of walls and pits.</summary>
public abstract partial class GameModel
{
    public float terrainProbeHeight { get; set; } = 10;
    public float terrainProbeRadius { get; set; } = 12;

    /// <summary>What holds the model in the next sweep alone; None stands for everything.</summary>
    public ColliderType pendingTerrainMask { get; set; }

    /// <summary>Stops at walls instead of sliding along them.</summary>
    public bool terrainNoSlide { get; set; }

    /// <summary>Something has held the model in the last sweep.</summary>
    public bool terrainHit { get; private set; }
    public Vector3 terrainHitNormal { get; private set; }

    /// <summary>What it was that held the model last.</summary>
    public ColliderType terrainHitSides { get; private set; }

    /// <summary>Corrects the way since the last sweep. Characters do it at the end of each frame.</summary>
    public void moveOnTerrain()
    {
        terrainHit = false;
        var mask = pendingTerrainMask == ColliderType.None ? ColliderType.Obstacle : pendingTerrainMask;
        pendingTerrainMask = ColliderType.None;
        var place = position;
        takePlace();
        if (float.IsNaN(oldPosition.X) || float.IsNaN(oldPosition.Y)) oldPosition = place;
        if (VectorMath.distanceSQ(place, oldPosition) < float.Epsilon || TerrainManager.Instance is not { initialized: true } terrain)
        {
            moveVec = place - oldPosition;
            oldPosition = place;
            return;
        }

        var probe = new Vector3(0, terrainProbeHeight, 0);
        if (terrain.adjust(oldPosition + probe, place + probe, terrainProbeRadius, mask, out var free, out var contact, terrainNoSlide))
        {
            position = place = free - probe;
            (terrainHit, terrainHitNormal, terrainHitSides) = (true, contact.normal, contact.type);
        }
        moveVec = place - oldPosition;
        oldPosition = place;
    }
}
