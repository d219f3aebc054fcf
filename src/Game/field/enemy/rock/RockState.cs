/*
 * Lists the states that EnemyRock registers and moves between.
 */
namespace app;

public enum RockState { Wait, Damage, Die, Run, AttackA, AttackB, Dodge }
