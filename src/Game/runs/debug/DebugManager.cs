namespace app.debug;

/// <summary>
/// Shows over the picture what is never seen in play: the bodies that can be hit, the attacks that are looking for them, the grids of places that
/// have one, and whatever somebody who hunts a bug draws from his code. Written runs switch it on with "shapes".
/// </summary>
public sealed class DebugManager : Overlay
{
    const int Corners = 16, Topmost = 200;
    const float Thickness = 2;

    static readonly Vector4 body = new(0.4f, 0.8f, 1, 0.9f), attack = new(1, 0.3f, 0.3f, 0.9f);

    /// <summary>By <see cref="GridColliderKind"/>.</summary>
    static readonly Vector4[] cells = [new(0, 0, 1, 0.3f), new(1, 0, 0, 0.3f), new(1, 1, 0, 0.3f)];

    readonly List<AStarController> grids = [];
    readonly List<(Vector3 from, Vector3 to, double end, Vector4 color)> lines = [];

    public static DebugManager? Instance { get; private set; }

    public DebugManager() => Order = Topmost;

    /// <summary>Each stays for so many seconds; 0 is one picture.</summary>
    public void drawLine(Vector3 from, Vector3 to, float time, Vector4 color) => lines.Add((from, to, World.Time + time, color));

    public void drawSphere(Vector3 place, float radius, float time, Vector4 color) => drawArc(place.AsVector2(), radius, 0, MathF.Tau, time, color);

    public void drawPoint(Vector3 place, float time, Vector4 color) => drawSphere(place, 1, time, color);

    public void drawRect(Vector2 middle, Vector2 size, Vector4 color, float time)
    {
        Vector2 low = middle - size / 2, high = middle + size / 2;
        Vector3[] corners = [new(low, 0), new(low.X, high.Y, 0), new(high, 0), new(high.X, low.Y, 0)];
        for (int i = 0; i < corners.Length; i++) drawLine(corners[i], corners[(i + 1) % corners.Length], time, color);
    }

    public void drawCapsule2D(in Capsule2D shape, Vector4 color, float time)
    {
        if (shape.isSphere || shape.p0 == shape.p1)
        {
            drawSphere(new(shape.p0, 0), shape.radius, time, color);
            return;
        }
        float along = MathF.Atan2(shape.p1.Y - shape.p0.Y, shape.p1.X - shape.p0.X), half = MathF.PI / 2;
        drawArc(shape.p0, shape.radius, along + half, MathF.PI, time, color);
        drawArc(shape.p1, shape.radius, along - half, MathF.PI, time, color);
        var side = new Vector2(-MathF.Sin(along), MathF.Cos(along)) * shape.radius;
        drawLine(new(shape.p0 + side, 0), new(shape.p1 + side, 0), time, color);
        drawLine(new(shape.p0 - side, 0), new(shape.p1 - side, 0), time, color);
    }

    void drawArc(Vector2 middle, float radius, float from, float angle, float time, Vector4 color)
    {
        var last = at(0);
        for (int i = 1; i <= Corners; i++)
        {
            var next = at(i);
            drawLine(last, next, time, color);
            last = next;
        }

        Vector3 at(int corner)
        {
            var (sin, cos) = MathF.SinCos(from + angle * corner / Corners);
            return new(middle + new Vector2(cos, sin) * radius, 0);
        }
    }

    public override void Draw(Batch batch, Screen screen)
    {
        if (World.Camera is not { } camera) return;
        grids.Clear();
        World.Scene?.GetAllBelow(grids);
        foreach (var grid in grids) if (grid.DebugDraw) drawGrid(grid);
        foreach (var controller in CollisionSystem.Instance?.controllers ?? []) drawShapes(controller);
        foreach (var (from, to, _, color) in lines)
        {
            Vector2 a = flip(camera.ToScreen(from)), b = flip(camera.ToScreen(to)), way = b - a;
            var across = new Vector2(-way.Y, way.X) / MathF.Max(way.Length(), 1) * Thickness;
            batch.Draw(Shapes.Dot, new(new((a + b) / 2, 0), new(way / Shapes.Dot.Width, 0), new(across / Shapes.Dot.Width, 0)), Look.Cover(color));
        }
        lines.RemoveAll(line => World.Time >= line.end);

        Vector2 flip(Vector2 pixel) => pixel with { Y = screen.Height - pixel.Y };

        void drawGrid(AStarController grid)
        {
            const float half = SceneObjectUtil.CellSize / 2;
            for (int x = 0; x < grid.colliders.Width; x++)
                for (int y = 0; y < grid.colliders.Height; y++)
                {
                    var middle = grid.getDest(x, y);
                    if (grid.getAttribute(middle) == TileAttribute.None) continue;
                    Vector2 at = flip(camera.ToScreen(middle)), right = flip(camera.ToScreen(middle + new Vector3(half, 0, 0))) - at,
                        down = flip(camera.ToScreen(middle - new Vector3(0, half, 0))) - at;
                    batch.Draw(Shapes.Dot, new(new(at, 0), new(right * 2 / Shapes.Dot.Width, 0), new(down * 2 / Shapes.Dot.Height, 0)),
                        Look.Cover(cells[(int)grid.colliders.Works[x].Works[y]]));
                }
        }
    }

    void drawShapes(CollisionContoller controller)
    {
        for (int i = 0; i < controller.getDamageCount(); i++) drawCapsule2D(controller.getDamageCapsule(i), body, 0);
        foreach (var record in controller.requestedAttacks) drawCapsule2D(controller.getAttackCapsule(record), attack, 0);
    }

    protected override void OnCreate() => Instance ??= this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
