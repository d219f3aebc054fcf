namespace app;

/// <summary>
/// Turns seeds into floors: a grid of areas, 16 x 16 cells each. To change a draw, or the order of draws, is to change the floors of
/// all players, so draws are made even where nobody needs them.
/// </summary>
[Runs(Phase.Managers)]
public sealed partial class DungeonGenerator : Component, IStage
{
    public const int AREA_SIZE = 16;

    readonly List<SceneObject> spawnedObjects = [];
    SeededRandom random = new(0);
    SpecialRooms specials = new();

    /// <summary>All areas are painted into it. What stands on the floor hangs below its object.</summary>
    public required Tilemap BaseMap { get; init; }
    public Tilemap baseMap => BaseMap;
    public SceneObject objectParent => BaseMap.Object;

    /// <summary>The drawn rooms.</summary>
    public required LevelDataReader rooms { get; init; }

    /// <summary>The region of the floor.</summary>
    public TilemapResource tilemap { get; private set; } = null!;
    public WMData stageData { get; private set; } = new();

    /// <summary>0 on the floor before the first.</summary>
    public int floor { get; private set; }
    public int level { get; private set; } = 1;

    /// <summary>By column + row * width.</summary>
    public DungeonArea[] chunkList { get; private set; } = [];
    public int width { get; private set; }
    public int height { get; private set; }
    public Vector3 startPosition { get; private set; }

    /// <summary>The floor is the one to get ready on.</summary>
    public bool isSetupArea { get; private set; }

    /// <summary>What the floor looks like; none before the first.</summary>
    public FloorPicture? picture { get; private set; }

    /// <summary>Deals out the rare rooms of a run.</summary>
    public void setup(int runSeed) => specials = new SpecialRooms(runSeed);

    /// <summary>Builds a floor from the first on.</summary>
    public void generate(TilemapResource resource, WMData node, int floor, int level, int seed)
    {
        begin(resource, node, floor, seed);
        (isSetupArea, this.level) = (false, level);
        BgmManager.Instance?.setBGM(resource.BGM);
        if (floor == node.Depth - 1) layEntrance(AreaKind.SetupBoss);
        else if (floor == node.Depth) layLastFloor();
        else layWalk();
        finish();
    }

    /// <summary>Builds the floor on which a run begins.</summary>
    public void setupRestLayer(TilemapResource resource, WMData node, int seed)
    {
        begin(resource, node, 0, seed);
        isSetupArea = true;
        layEntrance(AreaKind.Setup);
        finish();
    }

    void begin(TilemapResource resource, WMData node, int floor, int seed)
    {
        dropSpawned();
        TerrainManager.Instance?.unregister(BaseMap);
        BaseMap.clear();
        plants.Clear();
        (tilemap, stageData, this.floor, random) = (resource, node, floor, new SeededRandom(seed));
        if (resource.CustomEffectGrass is { } effect) GameManager.Instance?.initializeCustomEffect(effect);
    }

    void dropSpawned()
    {
        foreach (var thing in spawnedObjects) if (thing.Exists()) thing.Destroy();
        spawnedObjects.Clear();
        GameManager.Instance?.gameCamera?.AdditionalEffects.RemoveAll(static effect => !effect.Exists());
    }

    protected override void OnDestroy() => dropSpawned();

    void setSize(int width, int height)
    {
        (this.width, this.height) = (width, height);
        chunkList = new DungeonArea[width * height];
    }

    /// <summary>Makes the area at this place anew, of another kind and with another seed.</summary>
    void createArea(int x, int y, AreaKind kind, AreaCell? node = null, AreaDirection doors = AreaDirection.None) =>
        chunkList[x + y * width] = new DungeonArea(this, x, y, kind, random.Next(), floor - 1, level) { node = node, linkMask = doors };

    void paintAreas()
    {
        foreach (var area in chunkList) area.paint();
    }
}
