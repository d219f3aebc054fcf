/*
 * Names the states that EnemyVolcanoBoss builds and strings together in its think table.
 */
namespace app;

/// <summary>What the stoker does.</summary>
public enum VolcanoBossState
{
    Wait, Damage, Die, Run, AttackSmash, AttackReflectBullet, AttackHomingBulletLv1, AttackHomingBulletLv2, AttackStandingEnd, AttackDashStart, AttackDash,
    Rouse,
}
