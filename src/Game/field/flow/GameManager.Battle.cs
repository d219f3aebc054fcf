namespace app.manager;

/// <summary>Whether a fight is on.</summary>
public sealed partial class GameManager
{
    /// <summary>Asks for battle where no dungeon decides about it.</summary>
    public bool isReqBattle { get; set; }

    /// <summary>The room is closed until its enemies are dead.</summary>
    public bool isBattle => Dungeon?.isBattle ?? isReqBattle;

    /// <summary>The fight at the end of the place.</summary>
    public bool isLastBattle => Dungeon is { isLastBattle: true };

    /// <summary>The boss of this place has fallen, perhaps before the game was closed.</summary>
    public bool isWon { get; private set; }

    public bool isBossBattle => GameMode == GameMode.Boss && EnemyManager.Instance?.isAllEnemyDead() == false;

    /// <summary>Where nothing but materials is found.</summary>
    public bool isGemMine => stageData is { ID: PlaceId.GemMine };

    /// <summary>Nobody has to beat a boss twice because he closed the game behind him.</summary>
    void noteVictory()
    {
        if (GameMode != GameMode.Boss || isWon || isPreGameover || EnemyManager.Instance?.isAllEnemyDead() != true) return;
        isWon = true;
        SystemManager.current.requestSave();
        reqSaveSuspend();
    }

    async Task clearField()
    {
        await Frames(2);
        EnemyManager.Instance?.sendAway();
    }
}
