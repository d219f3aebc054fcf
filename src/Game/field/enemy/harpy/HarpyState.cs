/*
 * Lists the states a harpy can be in, its attack split in two.
 */
namespace app;

public enum HarpyState { Wait, Damage, Die, Run, AttackStart, Attack }
