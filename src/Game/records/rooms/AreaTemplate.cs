namespace app;

/// <summary>The inside of a room as it was drawn: what the ground is, and what stands on it. Rows go up.</summary>
public sealed class AreaTemplate(byte[] terrainCodes, byte[] objectCodes)
{
    public const int Side = 14, Cells = Side * Side;

    public EditTileKind terrainAt(int index) => codeAt(terrainCodes, index);
    public EditTileKind objectAt(int index) => codeAt(objectCodes, index);

    static EditTileKind codeAt(byte[] codes, int index)
    {
        if (index < codes.Length) return (EditTileKind)codes[index];
        Log.Warn("Tilemap", $"Invalid Index.{index}");
        return EditTileKind.Ground;
    }
}
