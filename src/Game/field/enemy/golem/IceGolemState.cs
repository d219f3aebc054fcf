/*
 * Numbers the golem's states; IsCharging decides which are created.
 */
namespace app;

public enum IceGolemState { Wait, Damage, Die, Run, AttackStart, Attack, Fall, AttackStart_EX, AttackA, AttackB }
