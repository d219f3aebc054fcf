namespace app;

[Flags]
public enum EnemyWorkFlags { None = 0, HasShield = 1 }
