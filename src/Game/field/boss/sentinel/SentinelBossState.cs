namespace app;

/// <summary>What the tower does. In those that wait it stands still until its part has done what it was told to; from the others it goes on at once.</summary>
public enum SentinelBossState
{
    Wait, Damage, Die, Run,
    AttackHeadBeam, AttackArmLSmash, AttackArmRSmash, AttackArmLSphere, AttackArmRSphere, AttackArmLBeam, AttackArmRBeam,
    AttackArmLSmash_Wait, AttackArmRSmash_Wait, AttackArmLSphere_Wait, AttackArmRSphere_Wait, AttackArmLBeam_Wait, AttackArmRBeam_Wait,
    WaitB, AttackHeadLazer, AttackHeadHomingBomb, AttackHeadMultiShot, AttackHeadLazer_Wait, AttackHeadHomingBomb_Wait, AttackHeadMultiShot_Wait,
    Die2, Setup, Rouse,
}
