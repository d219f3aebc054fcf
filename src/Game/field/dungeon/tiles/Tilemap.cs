namespace app;

/// <summary>
/// The cells of a stage, x right and y up. Its floor is baked elsewhere; it draws only what moves. The used cells are known exactly, since
/// floors are drawn by lot within them.
/// </summary>
public sealed class Tilemap : Renderer, ITileLayer
{
    const int Cell = (int)SceneObjectUtil.CellSize, Spare = 32;

    readonly Dictionary<(int x, int y), float> speeds = [];
    CustomTile?[] cells = [];
    int originX, originY, width, height;

    public Tilemap() => (Layer, Order) = (SortingLayer.Wall, 1);

    public Vector3 position => Object.Position;

    /// <summary>The upper limits are left out; all are 0 while no cell is set.</summary>
    public (int left, int bottom, int right, int top) cellBounds { get; private set; }

    public CustomTile? getTile(int x, int y) =>
        (uint)(x - originX) < (uint)width && (uint)(y - originY) < (uint)height ? cells[x - originX + (y - originY) * width] : null;

    public CustomTile? getTile(Vector3 place)
    {
        var (x, y) = toCell(place);
        return getTile(x, y);
    }

    public TileAttribute? getAttribute(int x, int y) => getTile(x, y)?.Attribute;

    public void setTile(int x, int y, CustomTile tile)
    {
        var (left, bottom, right, top) = cellBounds;
        cellBounds = left == right ? (x, y, x + 1, y + 1) : (Math.Min(left, x), Math.Min(bottom, y), Math.Max(right, x + 1), Math.Max(top, y + 1));
        if ((uint)(x - originX) >= (uint)width || (uint)(y - originY) >= (uint)height) grow();
        cells[x - originX + (y - originY) * width] = tile;
        if (tile is AnimatedTile { m_AnimatedSprites.Length: > 0 } moving) speeds[(x, y)] = moving.drawSpeed();
        else if (speeds.Count > 0) speeds.Remove((x, y));
    }

    /// <summary>Leaves the cell empty within the bounds that were used.</summary>
    public void removeTile(int x, int y)
    {
        if (getTile(x, y) == null) return;
        cells[x - originX + (y - originY) * width] = null;
        speeds.Remove((x, y));
    }

    public void clear()
    {
        Array.Clear(cells);
        speeds.Clear();
        cellBounds = default;
    }

    public (int x, int y) toCell(Vector3 place) => ((int)MathF.Floor((place.X - position.X) / Cell), (int)MathF.Floor((place.Y - position.Y) / Cell));

    /// <summary>The middle of a cell.</summary>
    public Vector3 toWorld(int x, int y) => position + new Vector3(x * Cell + Cell / 2, y * Cell + Cell / 2, 0);

    public override void Draw(Batch batch)
    {
        var look = Look.Cover(Color);
        foreach (var ((x, y), speed) in speeds)
        {
            var middle = toWorld(x, y);
            if (!batch.View.Sees(middle, Cell) || ((AnimatedTile)getTile(x, y)!).spriteAt(World.Time, speed) is not { } sprite) continue;
            batch.Draw(sprite, new Place(middle, Vector3.UnitX, -Vector3.UnitY), look);
        }
    }

    void grow()
    {
        var (left, bottom, right, top) = cellBounds;
        (left, bottom) = (Math.Min(left, originX) - Spare, Math.Min(bottom, originY) - Spare);
        (right, top) = (Math.Max(right, originX + width) + Spare, Math.Max(top, originY + height) + Spare);
        var larger = new CustomTile?[(right - left) * (top - bottom)];
        for (int row = 0; row < height; row++) Array.Copy(cells, row * width, larger, originX - left + (originY + row - bottom) * (right - left), width);
        (cells, originX, originY, width, height) = (larger, left, bottom, right - left, top - bottom);
    }
}
