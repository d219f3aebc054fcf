namespace app;

/// <summary>The base of what only the tower does.</summary>
public abstract class SentinelBossAction : CharacterAction
{
    protected EnemySentinelBoss boss => (EnemySentinelBoss)character!;
}
