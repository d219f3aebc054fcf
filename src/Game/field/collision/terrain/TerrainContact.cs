namespace app;

/// <summary>Where a circle touches the edge of a cell: how far that is from its start, and the way out.</summary>
public readonly record struct TerrainContact(float distance, Vector3 point, Vector3 normal, ColliderType type)
{
    public static readonly TerrainContact None = new(float.MaxValue, default, default, ColliderType.None);
}
