namespace app;

/// <summary>What a crane does. It falls once with each form of the tower, and only gets up from the first fall.</summary>
public enum SentinelArmState { Loop, AttackSmash, AttackSphere, AttackBeamStart, AttackBeamLoop, AttackBeamEnd, Wakeup, Damage, Die, Die2 }
