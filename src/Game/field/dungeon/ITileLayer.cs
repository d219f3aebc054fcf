namespace app;

/// <summary>A layer of tiles as the terrain reads it.</summary>
public interface ITileLayer
{
    Vector3 position { get; }

    /// <summary>The used cells; the upper limits are left out.</summary>
    (int left, int bottom, int right, int top) cellBounds { get; }

    /// <summary>Null where no tile lies.</summary>
    TileAttribute? getAttribute(int x, int y);
}
