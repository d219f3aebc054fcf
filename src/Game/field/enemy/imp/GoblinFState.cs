/*
 * Lists the states that EnemyGoblinF registers and moves between.
 */
namespace app;

public enum GoblinFState { Wait, Damage, Die, Run, Attack, Dodge }
