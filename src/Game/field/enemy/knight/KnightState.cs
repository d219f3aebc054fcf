/*
 * Lists the knight's states; his leap takes three of them.
 */
namespace app;

public enum KnightState { Wait, Damage, Die, Run, AttackStart, Attack, AttackEnd, Dodge }
