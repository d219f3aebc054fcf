namespace app.gui;

/// <summary>
/// The floor as far as the hero has seen it, and what stands in its rooms; the map of the world is <see cref="GUIWorld"/>. He is always in the middle,
/// and the floor moves under him. It reads the floor itself, so there is nothing to keep up to date.
/// </summary>
public sealed class GUIWorldmap : Graphic
{
    /// <summary>Of a room on the map, and what that is in the field.</summary>
    const float CellSize = 16, AreaSize = DungeonGenerator.AREA_SIZE * SceneObjectUtil.CellSize;

    const float Present = 1.5f; // how bright the room is in which he stands
    const int SmallFloor = 2, Close = 2; // so few rooms are seen from nearer, or all that stands in them would lie in a heap

    /// <summary>By the open sides: which picture, and how far it is turned clockwise.</summary>
    static readonly (AreaShape Shape, float Turn)[] shapes =
    [
        (AreaShape.N, 0), (AreaShape.B, 90), (AreaShape.B, -90), (AreaShape.TB, -90), (AreaShape.B, 180), (AreaShape.RB, 180), (AreaShape.RB, -90),
        (AreaShape.RTB, -90), (AreaShape.B, 0), (AreaShape.RB, 90), (AreaShape.RB, 0), (AreaShape.RTB, 90), (AreaShape.TB, 0), (AreaShape.RTB, 180),
        (AreaShape.RTB, 0), (AreaShape.LRTB, 0),
    ];

    static readonly float[] zooms = [3, 2, 1.5f, 1, 0.75f]; // at 1280 x 720 they all end at whole pixels

    readonly Sprite[] mapBase = [.. InterfaceSprites.rooms.Select(Assets.Get)];
    readonly Sprite?[] markers = [null, .. InterfaceSprites.markers.Skip(1).Select(Assets.Get)];

    /// <summary>Pixels of the screen's grid for one of the map.</summary>
    public float Zoom { get; init; } = 1;

    public static (AreaShape Shape, float Turn) shapeOf(AreaDirection doors) => shapes[(int)doors];

    /// <summary>Where a place of the field lies on the map.</summary>
    public static Vector2 toMap(Vector3 place) => place.AsVector2() * (CellSize / AreaSize);

    public override void Draw(Painter painter)
    {
        if (GameManager.Instance is not { Dungeon: { } floor, primaryPlayer: { } hero }) return;
        float pixel = Grid.Pixel * Zoom;
        int near = floorZoom(floor);
        Vector2 centre = toMap(hero.position), room = Rect.Size / 2 / pixel / near + new Vector2(CellSize);
        float grid = Zoom % 1 == 0 ? near : pixel * near * painter.Scale; // between two pixels of the window each passage would have a dark line
        centre = new(MathF.Round(centre.X * grid) / grid, MathF.Round(centre.Y * grid) / grid);
        int detail = (int)(Zoom % 1 == 0 ? Zoom : Zoom * 2);
        var look = painter.Look();
        foreach (var area in floor.chunkList)
        {
            if (!area.isDiscovered || area.kind == AreaKind.Wall) continue;
            var (shape, turn) = shapeOf(area.linkMask);
            draw(mapBase[(int)shape].Enlarged(detail), near, new Vector2(area.areaX + 0.5f, area.areaY + 0.5f) * CellSize, turn,
                area.contains(hero.position) ? look.With(0, 1, Present) : look);
        }
        if (markers[(int)MapMarkerKind.PL] is { } mark) draw(mark.Enlarged(detail), 1, centre, 0, look);
        if (EnemyManager.Instance is not { } field) return;
        foreach (var thing in field.interactables)
            if (markers[(int)thing.spriteID] is { } sign && thing.isFound && thing.Object.IsActiveInScene) draw(sign.Enlarged(detail), 1, toMap(thing.position), 0, look);

        void draw(Sprite sprite, int times, Vector2 at, float turn, in Look look)
        {
            var off = at - centre;
            if (MathF.Abs(off.X) < room.X && MathF.Abs(off.Y) < room.Y) painter.Draw(sprite, off * pixel * near, pixel / detail * times, turn, look);
        }
    }

    /// <summary>The largest zoom at which all rooms that he has seen lie no further from him than this, in pixels of the screen's grid.</summary>
    public static float zoomToFit(Vector2 reach)
    {
        if (GameManager.Instance is not { Dungeon: { } floor, primaryPlayer: { } hero }) return 1;
        var furthest = Vector2.Zero;
        foreach (var area in floor.chunkList)
            if (area.isDiscovered && area.kind != AreaKind.Wall)
                furthest = Vector2.Max(furthest, Vector2.Abs(toMap(area.centre) - toMap(hero.position)) + new Vector2(CellSize / 2));
        furthest *= floorZoom(floor);
        return Array.Find(zooms, zoom => furthest.X * zoom <= reach.X && furthest.Y * zoom <= reach.Y) is > 0 and var fits ? fits : zooms[^1];
    }

    static int floorZoom(DungeonGenerator floor)
    {
        int count = 0;
        foreach (var area in floor.chunkList) if (area.kind != AreaKind.Wall) count++;
        return count <= SmallFloor ? Close : 1;
    }
}
