using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// A floor with its walls, painted in areas of 16 x 16 cells while the game runs: what the camera sees and what it is about to see. Without a
/// window nothing is painted.
/// </summary>
public sealed partial class BakedFloor : Renderer, ISolid
{
    /// <summary>Units, which are also pixels.</summary>
    public const int Area = 512, Cell = 32;

    /// <summary>Of the wall tops above the floor.</summary>
    public const float RoofHeight = 12;

    /// <summary>Downwards on what leans like an upright sprite.</summary>
    public static readonly Vector3 Upright = new(0, -0.8660254f, 0.5f);

    const int Ahead = 200, Painters = 3;

    /// <summary>Their pictures are large, so every floor takes those that another one has done with.</summary>
    static readonly ConcurrentBag<FloorPiece> spare = [];

    readonly List<FloorPiece> shown = [];
    readonly HashSet<(int X, int Y)> painting = [], outdated = [];
    readonly BlockingCollection<FloorPiece> painted = [];
    FloorPiece? uploading;
    int floor;
    Vector3 eye;
    (float Left, float Bottom, float Right, float Top) seen;
    (int Left, int Bottom, int Right, int Top) near;

    public BakedFloor() => Layer = SortingLayer.Wall;

    public required IFloorPainter Painter { get; init; }

    /// <summary>Shows wherever the ground is clear. It repeats, and passes slower than the ground.</summary>
    public Sprite? Below { get; set; }

    /// <summary>The first area and the one behind the last; outside, nothing is painted. To set it begins another floor.</summary>
    public (int Left, int Bottom, int Right, int Top) Areas
    {
        get;
        set
        {
            field = value;
            floor++;
            LetGo();
            outdated.Clear();
        }
    }

    /// <summary>Whether all that the last picture wanted to show is there. True without a window.</summary>
    public bool IsReady { get; private set; } = true;

    internal bool IsPainting => painting.Count > 0;

    protected override void OnCreate() => Object.Add(new FlatRenderer(this));

    protected override void OnDestroy() => LetGo();

    void LetGo()
    {
        foreach (var piece in shown) spare.Add(piece);
        shown.Clear();
    }

    /// <summary>After a change to its cells. The old picture stays until the new one is there.</summary>
    public void Repaint(int areaX, int areaY)
    {
        if (painting.Contains((areaX, areaY))) outdated.Add((areaX, areaY));
        else if (IsShownAt(areaX, areaY)) Paint(areaX, areaY);
    }

    public void DrawSolid(Batch batch, in View view)
    {
        eye = view.Eye;
        UploadNext(batch); // before it is asked what is missing, or the last piece would be waited for twice
        for (Follow(view); !IsReady; Follow(view)) // after a jump: nobody is to see a floor with holes in it
        {
            uploading ??= painted.Take();
            UploadNext(batch);
        }
        if (Color == Vector4.One) DrawFlat(batch, Look.Plain);
    }

    /// <summary>Lets go of what lies far behind and has painted what comes near, the nearest first.</summary>
    void Follow(in View view)
    {
        Vector3 low = view.OnGround(new(-1, 1)), high = view.OnGround(new(1, 1)), bottom = view.OnGround(new(0, -1)), own = Object.Position;
        int Number(float at) => (int)MathF.Floor(at / Area);
        seen = (low.X - own.X, bottom.Y - own.Y, high.X - own.X, high.Y - own.Y);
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
        if (!spare.TryTake(out var piece)) piece = new FloorPiece();
        (piece.X, piece.Y, piece.Floor, piece.Uploaded) = (x, y, floor, 0);
        painting.Add((x, y));
        Task.Run(() =>
        {
            try { piece.Paint(Painter); }
            catch (Exception fault) { Log.Error("Floor", $"The area {piece.X}, {piece.Y} can't be painted.", fault); }
            painted.Add(piece);
        });
    }

    /// <summary>Each picture of the game takes one of a new piece's along to the graphics card, so that none comes late; at the start, all of them.</summary>
    void UploadNext(Batch batch)
    {
        if (uploading == null && !painted.TryTake(out uploading)) return;
        if (uploading.Floor != floor)
        {
            painting.Remove((uploading.X, uploading.Y));
            spare.Add(uploading);
            uploading = null;
            return;
        }
        do
        {
            var next = uploading.Pictures[uploading.Uploaded++];
            next.MarkChanged();
            batch.Upload(next);
        } while (!IsReady && uploading.Uploaded < uploading.Pictures.Length);
        if (uploading.Uploaded < uploading.Pictures.Length) return;

        var (x, y) = (uploading.X, uploading.Y);
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            if (shown[i].X != x || shown[i].Y != y) continue;
            spare.Add(shown[i]);
            shown.RemoveAt(i);
        }
        shown.Add(uploading);
        uploading = null;
        painting.Remove((x, y));
        if (outdated.Remove((x, y))) Paint(x, y);
    }
}
