namespace app;

public enum GoblinState { Wait, Damage, Die, Run, Attack, WaitShield, RunShield }
