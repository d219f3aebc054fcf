namespace app.manager;

/// <summary>How a scene begins: its party, its seed and its ground.</summary>
public sealed partial class GameManager
{
    const int GridSize = 128, ShopSeconds = 600;

    public Template? PlayerPrefab { get; init; }
    public Vector3 StartPosition { get; init; }

    /// <summary>The floors of a dungeon, or the ground of a stage that was made by hand.</summary>
    public DungeonGenerator? Dungeon { get; init; }
    public DefaultStage? CustomStage { get; private set; }
    public void setCustomStage(DefaultStage stage) => CustomStage = stage;
    public IStage? stage => (IStage?)Dungeon ?? CustomStage;

    /// <summary>The weapon shop's wares, where no place of the world map is played.</summary>
    public List<ItemData> shopList { get; } = [];

    /// <summary>The place that is being played, for all who ask. The system keeps it from scene to scene.</summary>
    public static WMData? stageData => SystemManager.current.stageData;

    public int stageLevel => stageData is not { } node ? 1 : node.Level < 0 ? getWorldLevel() : node.Level;
    public int stageLevel_Layer => stageLevel + SystemManager.current.layer / 2;

    /// <summary>Of the first floor that was entered. It deals out the run's rare rooms, so a suspended run keeps it beside the floor's own.</summary>
    public int runSeed { get; private set; }

    /// <summary>Of the present floor.</summary>
    public int dungeonSeed { get; private set; }
    public SeededRandom dungeonRandom { get; private set; } = new();

    /// <summary>The highest level of the places where the player has been.</summary>
    public static int getWorldLevel()
    {
        int level = 1;
        var progress = GameData.current;
        foreach (var (id, node) in ResourceLoader.worldmapDictionary)
            if (progress.isCleared(id) || progress.isVisited(id)) level = Math.Max(level, node.Level);
        return level;
    }

    protected override void OnStart()
    {
        if (PlayerPrefab != null) spawnPlayers(PlayerPrefab);
        var system = SystemManager.current;
        var suspended = system.suspendDataRead;
        system.suspendDataRead = null;
        dungeonSeed = suspended?.seed ?? RandomUtil.shared.Next();
        dungeonRandom = new SeededRandom(dungeonSeed);
        runSeed = suspended?.runSeed ?? dungeonSeed;
        if (stageData is null or { isUniq: true }) fillShop(); // camps have shops, too
        if (GameMode == GameMode.Sanctuary)
        {
            Run(meetOthers);
            Run(() => tellFinds(system.broughtHome));
        }
        if (Dungeon != null) enterDungeon(Dungeon);
        if (CustomStage != null)
        {
            TerrainManager.Instance?.initialize(GridSize, GridSize / 2);
            TerrainManager.Instance?.register(CustomStage.tile);
        }
        if (GameMode == GameMode.Boss)
        {
            system.layer = Math.Max(system.layer, 1); // he waits behind his entrance
            primaryPlayer?.moveDirection = Player.Up; // towards the boss, who may be too far off to be aimed at
        }
        isWon = suspended is { isWon: true };
        if (isWon) Run(clearField);
        reqSaveSuspend();
    }

    /// <summary>Other wares every ten minutes.</summary>
    public void fillShop()
    {
        int seed = (int)((GameTime.Instance?.currentTime ?? 0) / ShopSeconds);
        ParameterMaster.makeVillageItems(getWorldLevel(), seed, shopList);
    }

    void enterDungeon(DungeonGenerator dungeon)
    {
        var system = SystemManager.current;
        if (stageData is not { } node || system.tilemap is not { } region)
        {
            Log.Error("Tilemap", "A dungeon begins without a place on the world map.");
            return;
        }
        currentColor = region.getLighting(node.VariationID);
        dungeon.setup(runSeed);
        if (system.layer == 0) dungeon.setupRestLayer(region, node, dungeonSeed);
        else dungeon.generate(region, node, system.layer, floorLevel(node), dungeonSeed);
        addStageSprite(new ColorController(dungeon.picture!.renderer));
        dungeon.setPlayerPosition();
        logFloor(node);
        Run(() => findSouls(dungeon));
    }

    /// <summary>The gem mine is never harder than the hero.</summary>
    int floorLevel(WMData node) => node.Biome == BiomeId.Gem && primaryPlayer is { } hero ? Math.Min(hero.level, stageLevel) : stageLevel;

    void spawnPlayers(Template template)
    {
        var inventory = GameData.current.inventory;
        var hero = spawnPlayer(template, 0, inventory.hero);
        if (hero.isDead) hero.fillHP();
        if (inventory.companion is { } companion) spawnCompanion(template, companion); // a beaten one still needs help
    }
}
