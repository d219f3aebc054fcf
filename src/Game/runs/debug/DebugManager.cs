namespace app.debug;

/// <summary>
/// Shows over the picture what is never seen in play: the bodies that can be hit, the attacks that are looking for them, the grids of places that
/// have one, what walls do to those who walk into them, and whatever you draw from your own code to find a bug. Written runs switch it on with "shapes".
/// </summary>
public sealed partial class DebugManager : Overlay, IDebugView
{
    const int Topmost = 200;
    const float Thickness = 2;

    static readonly Vector4 body = new(0.4f, 0.8f, 1, 0.9f), attack = new(1, 0.3f, 0.3f, 0.9f);

    /// <summary>By <see cref="GridColliderKind"/>.</summary>
    static readonly Vector4[] cells = [new(0, 0, 1, 0.3f), new(1, 0, 0, 0.3f), new(1, 1, 0, 0.3f)];

    readonly List<AStarController> grids = [];
    readonly List<(DebugDrawItem item, double end)> drawItems = [];

    public static DebugManager? Instance { get; private set; }

    /// <summary>There is one from the first time that somebody asks for it.</summary>
    public static DebugManager take() => Instance ?? new SceneObject("DebugManager") { IsPersistent = true, Active = true }.Add<DebugManager>();

    /// <summary>Without it only the switches work.</summary>
    public bool showsShapes { get; set; }

    public DebugManager() => Order = Topmost;

    void add(DebugDrawItem item)
    {
        if (showsShapes) drawItems.Add((item, World.Time + item.time));
    }

    public void drawLine(Vector3 from, Vector3 to, float time, Vector4 color) => add(new DebugDrawLine(time, from, to, color));
    public void drawSphere(Vector3 place, float radius, float time, Vector4 color) => add(new DebugDrawSphere(time, place, radius, color));
    public void drawPoint(Vector3 place, float time, Vector4 color) => add(new DebugDrawPoint(time, place, color));
    public void drawRect(Vector2 middle, Vector2 size, Vector4 color, float time) => add(new DebugDrawRect(time, color, middle, size));
    public void drawCapsule2D(in Capsule2D shape, Vector4 color, float time) => add(new DebugDrawCapsule(time, color, shape));

    public override void Draw(Batch batch, Screen screen)
    {
        if (!showsShapes || World.Camera is not { } camera) return;
        grids.Clear();
        World.Scene?.GetAllBelow(grids);
        foreach (var grid in grids) if (grid.DebugDraw) drawGrid(grid);
        foreach (var controller in CollisionSystem.Instance?.controllers ?? []) drawShapes(controller);
        foreach (var (item, _) in drawItems)
            item.draw((from, to) =>
            {
                Vector2 a = flip(camera.ToScreen(from)), b = flip(camera.ToScreen(to)), way = b - a;
                var across = new Vector2(-way.Y, way.X) / MathF.Max(way.Length(), 1) * Thickness;
                batch.Draw(Shapes.Dot, new(new((a + b) / 2, 0), new(way / Shapes.Dot.Width, 0), new(across / Shapes.Dot.Width, 0)), Look.Cover(item.color));
            });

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

    protected override void OnCreate()
    {
        Instance ??= this;
        IDebugView.Instance = Instance;
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        (Instance, IDebugView.Instance) = (null, null);
    }
}
