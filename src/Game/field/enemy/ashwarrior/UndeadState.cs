/*
 * Names the states that EnemyUndead builds and switches between.
 */
namespace app;

public enum UndeadState { Wait, Damage, Die, Run, AttackA, AttackB }
