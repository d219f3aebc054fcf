/*
 * Numbers the beast's states; near and far attacks take separate chains.
 */
namespace app;

public enum BeastState { Wait, Damage, Die, Run, AttackAStart, AttackB, AttackCStart, AttackC, AttackC_Combo }
