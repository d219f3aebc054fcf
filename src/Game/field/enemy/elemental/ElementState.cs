/*
 * Names the states by which EnemyElement waits, fights and heals.
 */
namespace app;

public enum ElementState { Wait, Damage, Die, Run, Attack, AttackB, Dodge }
