/*
 * Numbers a knight's states from Wait, 0, to Escape, 6.
 */
namespace app;

public enum MysticKnightState { Wait, Damage, Die, Run, Attack, AttackC, Escape }
