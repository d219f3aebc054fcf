/*
 * Lists the states that EnemyGoblinM registers and moves between.
 */
namespace app;

public enum GoblinMState { Wait, Damage, Die, Run, Attack }
