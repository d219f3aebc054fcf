using app;

namespace Rooms;

/// <summary>A drawn room as the game reads it: rows from below, what the ground is and what stands on it.</summary>
public sealed record Room(string Name, byte[] Ground, byte[] Things)
{
    public const int Side = AreaTemplate.Side;

    public EditTileKind GroundAt(int x, int y) => (EditTileKind)Ground[y * Side + x];

    public void Write(BinaryWriter file)
    {
        file.Write(Ground);
        file.Write(Things);
    }
}
