namespace app;

/// <summary>The base of what only the hill does.</summary>
public abstract class GolemAction : BossAction
{
    protected EnemyGolemBoss golemBoss => (EnemyGolemBoss)enemy!;
}
