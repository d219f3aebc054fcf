namespace app.manager;

/// <summary>From the start of the program to the first screen.</summary>
public sealed partial class SystemManager
{
    /// <summary>What the first places show is read while the player still looks at the title.</summary>
    static readonly SheetId[] neededSoon = [HeroSprites.sheet, RegionSprites.restingPlace, WorldMapSprites.map, WorldMapSprites.land];

    StreamingAssetLoader? loader;

    /// <summary>The game data is there.</summary>
    public bool isLoadCompleted { get; set; }
    public GameDataLoadResult state { get; private set; } = GameDataLoadResult.Error;

    /// <summary>Makes the one manager of a game whose records lie in a folder, and asks for the first scene.</summary>
    /// <param name="prepare">Comes before the records are read.</param>
    public static SystemManager Init(World world, string folder, IScenes scenes, Action<SystemManager>? prepare = null)
    {
        var keeper = new SceneObject("SystemManager") { IsPersistent = true };
        var system = keeper.Add(new SystemManager { saves = new SaveFolder(folder), scenes = scenes });
        prepare?.Invoke(system);
        system.loader = keeper.Add(new StreamingAssetLoader { onComplete = system.onStreamingLoaded, onFailed = system.onStreamingFailed });
        keeper.Add<GameTime>();
        keeper.Add<BackendController>();
        keeper.Add(new AdvertisementManager { Enabled = false });
        keeper.Active = true;
        world.Load(BootScene.build);
        system.loadConfing();
        system.loader.request(LevelDataReader.File, system.dungeon.load).startLoad();
        return system;
    }

    public void loadConfing()
    {
        if (saves?.configSave.load(configuration) != true) configuration.setDefault();
    }

    /// <summary>Reads the stored progress, or begins a new game where there is none. Nothing is saved yet.</summary>
    public void loadGameData()
    {
        GameData.current = new GameData();
        if (saves?.load(GameData.current) == true) state = GameDataLoadResult.Success;
        else if (saves is { gameDataSave.failed: true }) state = GameDataLoadResult.Error;
        else
        {
            GameData.current = makeNewGame();
            state = GameDataLoadResult.NewGame;
        }
        resetPlayersHP();
    }

    GameData makeNewGame()
    {
        var game = new GameData { language = (byte)DeviceLanguage.choose(World.Services.Device.Language), userId = Guid.NewGuid().ToString() };
        GameData.current = game; // the name is in its language
        var hero = game.inventory.hero;
        hero.name = TextTable.getSystem(SystemText.DefaultName);
        hero.setEquipment(EquipSlot.WeaponA, ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword));
        hero.setEquipment(EquipSlot.WeaponB, ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Bow));
        equipPlain(hero, EquipSlot.Armor, ItemSlot.Armor);
        equipPlain(hero, EquipSlot.Boots, ItemSlot.Boots);
        equipPlain(hero, EquipSlot.Helm, ItemSlot.Helm);
        hero.level = 1;
        game.inventory.foods.AddRange([FoodKind.Meat, FoodKind.Meat]); // for the first fires on his way
        return game;
    }

    static void equipPlain(CharacterData hero, EquipSlot slot, ItemSlot kind) =>
        hero.setEquipment(slot, ParameterMaster.makeArmor(1, ItemRarity.Common, kind, 0, 0, WeightClass.Normal));

    void onStreamingLoaded()
    {
        loadGameData();
        isLoadCompleted = true;
        Run(async () =>
        {
            await Frames(10);
            await World.Services.Game.SignIn();
            foreach (var sheet in neededSoon) _ = Assets.Hold(sheet);
        });
    }

    void onStreamingFailed(string file, Exception fault) => loadFatalError(ScenarioMessageId.Fatal_FileMissing, file);
}
