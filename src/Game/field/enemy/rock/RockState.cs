namespace app;

public enum RockState { Wait, Damage, Die, Run, Attack }
