namespace app;

/// <summary>Where in a dungeon an enemy is met.</summary>
public enum EnemyLayer { None, Sharrow, Deep }
