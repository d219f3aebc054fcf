using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// A floor with its walls, painted in areas of 16 x 16 cells while the game runs: what the camera sees and what it is about to see. Without a
/// window nothing is painted.
/// </summary>
public sealed class BakedFloor : Renderer, ISolid
{
    /// <summary>Units, which are also pixels.</summary>
    public const int Area = 512, Cell = 32;

    /// <summary>Of the wall tops above the floor.</summary>
    public const float RoofHeight = 12;

    const int Ahead = 200, Painters = 3;

    readonly List<FloorPiece> shown = [], spare = [];
    readonly HashSet<(int X, int Y)> painting = [], outdated = [];
    readonly ConcurrentQueue<FloorPiece> painted = [];
    FloorPiece? coming;
    int floor;
    (int Left, int Bottom, int Right, int Top) near;

    public BakedFloor() => Layer = SortingLayer.Wall;

    public required IFloorPainter Painter { get; init; }

    /// <summary>The first area and the one behind the last; outside, nothing is painted. To set it begins another floor.</summary>
    public (int Left, int Bottom, int Right, int Top) Areas
    {
        get;
        set
        {
            field = value;
            floor++;
            spare.AddRange(shown);
            shown.Clear();
            outdated.Clear();
        }
    }

    /// <summary>Whether all that the last picture wanted to show is there. True without a window.</summary>
    public bool IsReady { get; private set; } = true;

    /// <summary>After a change to its cells. The old picture stays until the new one is there.</summary>
    public void Repaint(int areaX, int areaY)
    {
        if (painting.Contains((areaX, areaY))) outdated.Add((areaX, areaY));
        else if (IsShownAt(areaX, areaY)) Paint(areaX, areaY);
    }

    public void DrawSolid(Batch batch, in View view)
    {
        Follow(view);
        Bring(batch);
        if (Color == Vector4.One) DrawFlat(batch, Look.Plain);
    }

    public override void Draw(Batch batch)
    {
        var look = Look.Cover(Color);
        if (Color != Vector4.One) DrawFlat(batch, look);
        foreach (var piece in shown)
            foreach (var patch in piece.Fronts)
            {
                // The lowest two rows reach below the wall's foot.
                var foot = CornerOf(piece, 0) + new Vector3(patch.X, -patch.Y - Cell, 0);
                Vector3 down = new(0, -0.8660254f, 0.5f);
                Lay(batch, piece, FloorPart.Fronts, patch, foot - down * (Cell - 2), down, look);
            }
        foreach (var piece in shown) Lay(batch, piece, FloorPart.Roof, piece.RoofEdge, look);
    }

    void DrawFlat(Batch batch, in Look look)
    {
        foreach (var piece in shown) Lay(batch, piece, FloorPart.Ground, piece.Ground, look);
        foreach (var piece in shown) Lay(batch, piece, FloorPart.Roof, piece.Roof, look);
    }

    Vector3 CornerOf(FloorPiece piece, float height) => Object.Position + new Vector3(piece.X * Area, (piece.Y + 1) * Area, -height);

    void Lay(Batch batch, FloorPiece piece, FloorPart part, List<FloorPiece.Patch> patches, in Look look)
    {
        var corner = CornerOf(piece, part == FloorPart.Roof ? RoofHeight : 0);
        foreach (var patch in patches) Lay(batch, piece, part, patch, corner + new Vector3(patch.X, -patch.Y, 0), -Vector3.UnitY, look);
    }

    static void Lay(Batch batch, FloorPiece piece, FloorPart part, FloorPiece.Patch patch, Vector3 corner, Vector3 down, in Look look) =>
        batch.Draw(piece.Pictures[(int)part], patch.X + 1, patch.Y + 1, patch.Width, patch.Height,
            corner, Vector3.UnitX * patch.Width, down * patch.Height, look);

    /// <summary>Lets go of what lies far behind and has painted what comes near, the nearest first.</summary>
    void Follow(in View view)
    {
        Vector3 low = view.OnGround(new(-1, 1)), high = view.OnGround(new(1, 1)), bottom = view.OnGround(new(0, -1)), own = Object.Position;
        int Number(float at) => (int)MathF.Floor(at / Area);
        var seen = (Left: low.X - own.X, Bottom: bottom.Y - own.Y, Right: high.X - own.X, Top: high.Y - own.Y);
        near = (Math.Max(Areas.Left, Number(seen.Left - Ahead)), Math.Max(Areas.Bottom, Number(seen.Bottom - Ahead)),
            Math.Min(Areas.Right, Number(seen.Right + Ahead) + 1), Math.Min(Areas.Top, Number(seen.Top + Ahead) + 1));

        for (int i = shown.Count - 1; i >= 0; i--)
        {
            if (IsNear(shown[i])) continue;
            spare.Add(shown[i]);
            shown.RemoveAt(i);
        }

        IsReady = true;
        for (int y = Math.Max(Areas.Bottom, Number(seen.Bottom)); y < Areas.Top && y * Area < seen.Top; y++)
            for (int x = Math.Max(Areas.Left, Number(seen.Left)); x < Areas.Right && x * Area < seen.Right; x++) IsReady &= IsShownAt(x, y);
        while (painting.Count < Painters && FindMissing((seen.Left + seen.Right) / 2, (seen.Bottom + seen.Top) / 2) is var (x, y)) Paint(x, y);
    }

    bool IsNear(FloorPiece piece) => piece.X >= near.Left && piece.X < near.Right && piece.Y >= near.Bottom && piece.Y < near.Top;

    bool IsShownAt(int x, int y)
    {
        foreach (var piece in shown) if (piece.X == x && piece.Y == y) return true;
        return false;
    }

    (int X, int Y)? FindMissing(float middleX, float middleY)
    {
        (int X, int Y)? found = null;
        float nearest = float.MaxValue;
        for (int y = near.Bottom; y < near.Top; y++)
            for (int x = near.Left; x < near.Right; x++)
            {
                float away = Vector2.DistanceSquared(new(middleX, middleY), new Vector2(x + 0.5f, y + 0.5f) * Area);
                if (away < nearest && !painting.Contains((x, y)) && !IsShownAt(x, y)) (found, nearest) = ((x, y), away);
            }
        return found;
    }

    void Paint(int x, int y)
    {
        var piece = spare.Count > 0 ? spare[^1] : new FloorPiece();
        spare.Remove(piece);
        (piece.X, piece.Y, piece.Floor, piece.Brought) = (x, y, floor, 0);
        painting.Add((x, y));
        Task.Run(() =>
        {
            try { piece.Paint(Painter); }
            catch (Exception fault) { Log.Error("Floor", $"The area {piece.X}, {piece.Y} can't be painted.", fault); }
            painted.Enqueue(piece);
        });
    }

    /// <summary>Each picture of the game takes one of a new piece's along to the graphics card, so that none comes late; at the start, all of them.</summary>
    void Bring(Batch batch)
    {
        if (coming == null && !painted.TryDequeue(out coming)) return;
        if (coming.Floor != floor)
        {
            painting.Remove((coming.X, coming.Y));
            spare.Add(coming);
            coming = null;
            return;
        }
        do
        {
            var next = coming.Pictures[coming.Brought++];
            next.MarkChanged(0, next.Height);
            batch.Bring(next);
        } while (!IsReady && coming.Brought < coming.Pictures.Length);
        if (coming.Brought < coming.Pictures.Length) return;

        var (x, y) = (coming.X, coming.Y);
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            if (shown[i].X != x || shown[i].Y != y) continue;
            spare.Add(shown[i]);
            shown.RemoveAt(i);
        }
        shown.Add(coming);
        coming = null;
        painting.Remove((x, y));
        if (outdated.Remove((x, y))) Paint(x, y);
    }
}
