namespace app;

/// <summary>What a hand of the hill does; it is told to.</summary>
public enum GolemHandState { Wait, Attack, Punch, Rock, Damage, AttackRock, Die, Punch_1 }
