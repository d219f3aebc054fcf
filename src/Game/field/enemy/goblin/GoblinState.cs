/*
 * Numbers the goblin states; the shield variants replace Wait and Run.
 */
namespace app;

public enum GoblinState { Wait, Damage, Die, Run, AttackWait, Attack, Dodge, WaitShield, RunShield, AttackShield }
