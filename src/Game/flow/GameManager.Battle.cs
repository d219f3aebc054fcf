namespace app.manager;

/// <summary>Whether a fight is on.</summary>
public sealed partial class GameManager
{
    /// <summary>Asks for battle where no dungeon decides about it.</summary>
    public bool isReqBattle { get; set; }

    /// <summary>The room is closed until its enemies are dead.</summary>
    public bool isBattle => Dungeon == null && isReqBattle;

    public bool isBossBattle => GameMode == GameMode.Boss && EnemyManager.Instance?.isAllEnemyDead() == false;
}
