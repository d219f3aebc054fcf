namespace app;

public enum FlowerState { Wait, Damage, Die, AttackStart, Attack, AttackB }
