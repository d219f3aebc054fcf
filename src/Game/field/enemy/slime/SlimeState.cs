/*
 * Lists the states that EnemySlime registers and moves between.
 */
namespace app;

public enum SlimeState { Wait, Damage, Die, Run, AttackStart, Attack }
