/*
 * Names the flower's states; AttackStart is the warning before Attack.
 */
namespace app;

public enum FlowerState { Wait, Damage, Die, Run, AttackStart, Attack, AttackB }
