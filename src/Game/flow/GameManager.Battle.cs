namespace app.manager;

/// <summary>Whether a boss is still to be beaten.</summary>
public sealed partial class GameManager
{
    public bool isBossBattle => GameMode == GameMode.Boss && EnemyManager.Instance?.isAllEnemyDead() == false;
}
