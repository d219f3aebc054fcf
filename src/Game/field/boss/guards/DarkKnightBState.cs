namespace app;

/// <summary>What Dolu does: three cuts in a row, one ring of light or two, and the door that falls shut.</summary>
public enum DarkKnightBState { Wait, Damage, Die, Run, AttackA, AttackAEnd, AttackB, AttackBEnd, AttackC, AttackC_B, AttackD, AttackE, Dash, Rouse }
