namespace app.manager;

/// <summary>Whether a fight is on.</summary>
public sealed partial class GameManager
{
    bool isFallen;

    /// <summary>Makes it a battle where there is no dungeon to decide about that.</summary>
    public bool isReqBattle { get; set; }

    /// <summary>The room is closed until its enemies are dead.</summary>
    public bool isBattle => Dungeon?.isBattle ?? isReqBattle;

    /// <summary>The fight at the end of the place.</summary>
    public bool isLastBattle => Dungeon is { isLastBattle: true };

    /// <summary>The boss of this place is beaten, perhaps since before the game was closed.</summary>
    public bool isWon { get; private set; }

    public bool isBossBattle => GameMode == GameMode.Boss && EnemyManager.Instance?.isAllEnemyDead() == false;

    /// <summary>Where nothing but materials is found.</summary>
    public bool isGemMine => stageData is { ID: PlaceId.GemMine };

    /// <summary>Saves a victory or a defeat in the frame in which it happens, so that closing the game undoes neither.</summary>
    public void recordOutcome()
    {
        if (isPreGameover && !isFallen) SystemManager.current.saveDefeat();
        isFallen = isPreGameover;
        if (GameMode != GameMode.Boss || isWon || isFallen || EnemyManager.Instance?.isWon() != true) return;
        isWon = true;
        recordRun();
        SystemManager.current.requestSave();
    }

    async Task clearField()
    {
        await Frames(2);
        EnemyManager.Instance?.sendAway();
        BgmManager.Instance?.IsHushed = false; // nobody is left who would begin the music
    }
}
