namespace app.manager;

/// <summary>Whether a fight is on.</summary>
public sealed partial class GameManager
{
    public const int GemMine = 27;

    /// <summary>Asks for battle where no dungeon decides about it.</summary>
    public bool isReqBattle { get; set; }

    /// <summary>The room is closed until its enemies are dead.</summary>
    public bool isBattle => Dungeon?.isBattle ?? isReqBattle;

    /// <summary>The fight at the end of the place.</summary>
    public bool isLastBattle => Dungeon is { isLastBattle: true };

    public bool isBossBattle => GameMode == GameMode.Boss && EnemyManager.Instance?.isAllEnemyDead() == false;

    /// <summary>Where nothing but materials is found.</summary>
    public bool isGemMine => stageData is { ID: GemMine };
}
