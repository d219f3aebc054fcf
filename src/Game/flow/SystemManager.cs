namespace app.manager;

/// <summary>Lives from the start of the game to its end and owns its records. A scene that is played alone runs on fresh ones.</summary>
public sealed class SystemManager : Singleton<SystemManager>
{
    static readonly SystemManager alone = new();

    public ConfigData configuration { get; init; } = defaultConfiguration();

    public static ConfigData config => (Instance ?? alone).configuration;
    public static GameData gameData => GameData.current;

    /// <summary>Where the game is saved. A scene that is played alone saves nothing.</summary>
    public SaveFolder? saves { get; init; }

    /// <summary>The region of the present stage.</summary>
    public TilemapResource? tilemapResource { get; set; }

    /// <summary>The game data is there.</summary>
    public bool isReady { get; set; }

    /// <summary>Another scene has been asked for.</summary>
    public bool isAwaitAreaChange { get; set; }

    public int originalWidth { get; set; } = 640;
    public int originalHeight { get; set; } = 480;

    /// <summary>How many levels the stages are above their own.</summary>
    public int levelOffset { get; set; }

    public void requestSave() => saves?.gameData.save(gameData);

    protected override void OnStart() => Watch(() => TextTable.language, TextTable.setFonts);

    static ConfigData defaultConfiguration()
    {
        var made = new ConfigData();
        made.setDefault();
        return made;
    }
}
