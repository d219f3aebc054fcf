namespace app;

/// <summary>What the chandelier does. It goes round all the while.</summary>
public enum GemBossState { Wait, Damage, Die, Run, AttackA, AttackB, Rouse }
