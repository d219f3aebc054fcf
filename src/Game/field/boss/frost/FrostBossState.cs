namespace app;

/// <summary>What the river does. The later ones of a kind are the harder ones; after the reverse falls the wheels climb up again.</summary>
public enum FrostBossState
{
    Wait, Damage, Die, Run, AttackFallA, AttackFallReverseA, AttackFallB, AttackFallReverseB, AttackBoomerang, AttackShootLv1, AttackShootLv2, AttackShootLv3,
    AttackRotateLV1, AttackRotateLV2, AttackRotateLV3, Rouse,
}
