namespace Engine;

/// <summary>
/// A grid of tiles in the x/y plane of its object, without limits. What stands still is drawn from quads that are made once, and only what is
/// in view.
/// </summary>
public sealed class Tilemap : Renderer
{
    readonly Dictionary<(int, int), TileChunk> chunks = [];
    (int Left, int Bottom, int Right, int Top) bounds;
    bool isLoose;

    public Tilemap() => Layer = SortingLayer.Floor;

    public float CellSize { get; init; } = 32;

    /// <summary>The used cells, as tight as can be; right and top are the first behind them. All 0 when the map is empty.</summary>
    public (int Left, int Bottom, int Right, int Top) Bounds
    {
        get
        {
            if (isLoose) Measure();
            return bounds;
        }
    }

    public Tile? this[int x, int y]
    {
        get => chunks.TryGetValue((x >> 4, y >> 4), out var chunk) ? chunk.Tiles[CellIn(x, y)] : null;
        set
        {
            if (!chunks.TryGetValue((x >> 4, y >> 4), out var chunk))
            {
                if (value == null) return;
                chunks[(x >> 4, y >> 4)] = chunk = new TileChunk(x >> 4, y >> 4);
            }
            chunk.Set(CellIn(x, y), value);
            if (value == null || isLoose) isLoose = true;
            else if (bounds == default) bounds = (x, y, x + 1, y + 1);
            else bounds = (Math.Min(bounds.Left, x), Math.Min(bounds.Bottom, y), Math.Max(bounds.Right, x + 1), Math.Max(bounds.Top, y + 1));
        }
    }

    public void Clear()
    {
        chunks.Clear();
        (bounds, isLoose) = (default, false);
    }

    /// <summary>The cell that a point of the world lies in.</summary>
    public (int X, int Y) CellAt(Vector3 point)
    {
        var at = (point - Object.Position) / CellSize;
        return ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
    }

    /// <summary>The middle of a cell in the world.</summary>
    public Vector3 MiddleOf(int x, int y) => Object.Position + new Vector3(x + 0.5f, y + 0.5f, 0) * CellSize;

    public override void Draw(Batch batch)
    {
        var toWorld = Object.ToWorld;
        float side = CellSize * TileChunk.Side;
        foreach (var chunk in chunks.Values)
            if (chunk.Used > 0 && batch.View.Sees(Vector3.Transform(new Vector3(chunk.X + 0.5f, chunk.Y + 0.5f, 0) * side, toWorld), side))
                chunk.Draw(batch, toWorld, CellSize, Color, World.Time);
    }

    static int CellIn(int x, int y) => (y & 15) * TileChunk.Side + (x & 15);

    void Measure()
    {
        (bounds, isLoose) = (default, false);
        int left = int.MaxValue, bottom = int.MaxValue, right = int.MinValue, top = int.MinValue;
        foreach (var chunk in chunks.Values)
            for (int i = 0; i < chunk.Tiles.Length && chunk.Used > 0; i++)
            {
                if (chunk.Tiles[i] == null) continue;
                int x = chunk.X * TileChunk.Side + i % TileChunk.Side, y = chunk.Y * TileChunk.Side + i / TileChunk.Side;
                (left, bottom, right, top) = (Math.Min(left, x), Math.Min(bottom, y), Math.Max(right, x + 1), Math.Max(top, y + 1));
            }
        if (left < right) bounds = (left, bottom, right, top);
    }
}
