namespace app.manager;

/// <summary>Lives from the start of the game to its end and owns its records. A scene that is played alone runs on fresh ones.</summary>
public sealed partial class SystemManager : Singleton<SystemManager>
{
    static readonly SystemManager alone = new();

    /// <summary>The one that the scene runs on.</summary>
    public static SystemManager current => Instance ?? alone;

    public ConfigData configuration { get; init; } = defaultConfiguration();

    public static ConfigData config => current.configuration;

    /// <summary>How large the player wants to see damage: half to one and a half.</summary>
    public static float getDamageSize() => Math.Clamp((config.damageSize + 1) / 2, 0, 1) + 0.5f;

    /// <summary>Where its ways lead. A scene that is played alone leads nowhere.</summary>
    public IScenes? scenes { get; init; }

    /// <summary>Where the game is saved. A scene that is played alone saves nothing.</summary>
    public SaveFolder? saves
    {
        get;
        init
        {
            field = value;
            if (value != null) value.onFatal = () => World.Current.Tasks.Run(async () =>
            {
                await Task.Yield(); // it may have come up behind the game's back
                loadFatalError();
            });
        }
    }

    /// <summary>All drawn rooms.</summary>
    public LevelDataReader dungeon { get; } = new();

    /// <summary>The place of the world map that is being played; none outside of stages. Read it through <see cref="GameManager.stageData"/>.</summary>
    public WMData? stageData { get; set; }

    /// <summary>The floor of the present run; it begins on 0.</summary>
    public int layer { get; set; }

    /// <summary>The region of the present stage.</summary>
    public TilemapResource? tilemap { get; set; }

    /// <summary>A run that goes on where it was left. The scene that it begins in takes it.</summary>
    public SuspendData? suspendDataRead { get; set; }

    /// <summary>Another scene has been asked for.</summary>
    public bool isAwaitAreaChange { get; set; }

    /// <summary>Seconds until the player may write to us again, and how often he has.</summary>
    public float lastMessageTime { get; set; }
    public int lastMessageCount { get; set; }

    /// <summary>The picture's size when the game began, in pixels, for the log.</summary>
    public int originalWidth { get; private set; } = 640;
    public int originalHeight { get; private set; } = 480;

    /// <summary>Shows why the progress can't be read or written. Whatever was played behind that would be lost, so nothing follows.</summary>
    public void loadFatalError() => World.Current.LoadLast(scenes!.find("FatalError")!);

    void loadFatalError(ScenarioMessageId advice, string place)
    {
        FatalError.set(advice, place);
        loadFatalError();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        World.Ending += finishAtOnce;
    }

    protected override void OnStart()
    {
        (originalWidth, originalHeight) = (World.Screen.Width, World.Screen.Height);
        Log.Info("Picture", $"The game begins with {originalWidth} x {originalHeight} pixels.");
        Watch(() => TextTable.language, TextTable.setFonts);
        Watch(() => configuration.isFlag(ConfigFlag.FPS60), isSmooth => World.Screen.PicturesPerSecond = isSmooth ? 60 : 30);
        Watch(() => configuration.getValue(ConfigVolume.BGM), volume => World.Mixer.Music.Decibels = decibels(volume));
        Watch(() => configuration.getValue(ConfigVolume.SE), volume => World.Mixer.Effects.Decibels = decibels(volume));
    }

    protected override void OnUpdate() => countDown();

    protected override void OnDestroy()
    {
        World.Ending -= finishAtOnce;
        base.OnDestroy();
    }

    /// <summary>0 leaves all as it was mixed; upwards there is a little more, downwards soon silence.</summary>
    static float decibels(float volume) => Math.Clamp(volume * (volume < 0 ? 80 : 8), -80, 8);

    static ConfigData defaultConfiguration()
    {
        var made = new ConfigData();
        made.setDefault();
        return made;
    }
}
