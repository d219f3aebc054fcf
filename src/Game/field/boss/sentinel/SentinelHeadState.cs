namespace app;

/// <summary>What the eye does: a star of shots, lasers, and bombs that follow.</summary>
public enum SentinelHeadState { Wait, Damage, Die, Run, Setup, AttackA, AttackB, AttackC }
