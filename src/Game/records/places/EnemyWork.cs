namespace app;

/// <summary>One of the enemies that a stage may send.</summary>
public sealed record EnemyWork(EnemyId Enemy = EnemyId.Goblin, EnemyLayer Layer = EnemyLayer.None, EnemyWorkFlags Flags = EnemyWorkFlags.None);
