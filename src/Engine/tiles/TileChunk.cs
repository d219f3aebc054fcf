namespace Engine;

/// <summary>16 x 16 cells of a tilemap, with the quads of those that stand still.</summary>
sealed class TileChunk(int x, int y)
{
    public const int Side = 16;

    public readonly int X = x, Y = y;
    public readonly Tile?[] Tiles = new Tile?[Side * Side];
    public int Used;

    readonly List<(int Cell, TileAnimation Animation)> moving = [];
    readonly HashSet<Texture> textures = [];
    Corner[] quads = [];
    int count;
    long placings;
    (Matrix4x4, Vector4) drawnAs;
    bool outdated = true;

    public void Set(int cell, Tile? tile)
    {
        if (Tiles[cell] != null) moving.RemoveAll(m => m.Cell == cell);
        Used += (tile == null ? 0 : 1) - (Tiles[cell] == null ? 0 : 1);
        Tiles[cell] = tile;
        if (tile?.GetAnimation() is { Frames.Length: > 0 } animation) moving.Add((cell, animation));
        outdated = true;
    }

    public void Draw(Batch batch, in Matrix4x4 toWorld, float cellSize, Vector4 colour, double time)
    {
        long now = 0;
        foreach (var texture in textures)
        {
            batch.Bring(texture);
            now += texture.Placings;
        }
        if (outdated || now != placings || drawnAs != (toWorld, colour)) Build(batch, toWorld, cellSize, colour);
        else batch.Add(quads.AsSpan(0, count * 4));
        foreach (var (cell, animation) in moving)
        {
            int frame = (int)((time - animation.StartTime) * animation.Speed % animation.Frames.Length);
            DrawCell(batch, animation.Frames[Math.Max(0, frame)], cell, new Place(toWorld), cellSize, Tiles[cell]!.Color * colour);
        }
    }

    void Build(Batch batch, in Matrix4x4 toWorld, float cellSize, Vector4 colour)
    {
        textures.Clear();
        int first = batch.Count;
        var plane = new Place(toWorld);
        for (int cell = 0; cell < Tiles.Length; cell++)
        {
            if (Tiles[cell] is not { Sprite: { } sprite } tile || moving.Exists(m => m.Cell == cell)) continue;
            DrawCell(batch, sprite, cell, plane, cellSize, tile.Color * colour);
            textures.Add(sprite.Page);
        }
        count = batch.Count - first;
        if (quads.Length < count * 4) quads = new Corner[count * 4];
        batch.Corners[(first * 4)..].CopyTo(quads);
        (outdated, drawnAs, placings) = (false, (toWorld, colour), 0);
        foreach (var texture in textures) placings += texture.Placings;
    }

    void DrawCell(Batch batch, Sprite sprite, int cell, in Place plane, float cellSize, Vector4 colour) =>
        batch.Draw(sprite, plane.Move((X * Side + cell % Side + 0.5f) * cellSize, -(Y * Side + cell / Side + 0.5f) * cellSize), Look.Cover(colour));
}
