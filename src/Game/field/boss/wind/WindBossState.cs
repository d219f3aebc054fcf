/*
 * Names the kite's states; EnemyWindBoss uses the values as ids for states and think table.
 */
namespace app;

/// <summary>What the kite does.</summary>
public enum WindBossState
{
    Wait, Damage, Die, Run, AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C, AttackA_Rev, AttackA, AttackAEnd, AttackFall, AttackTail, AttackBullet,
    AttackBulletEnd, AttackE, AttackF, Rouse,
}
