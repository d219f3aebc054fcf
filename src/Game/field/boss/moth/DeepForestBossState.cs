namespace app;

/// <summary>What Mashuri does. She never runs: she is gone, and is somewhere else.</summary>
public enum DeepForestBossState
{
    Wait, Damage, Die, Run, Warp, WarpPlayer, WarpCenter, AttackPoisonCloudStart, AttackPoisonCloud, AttackBulletA, AttackBulletB, AttackSlashStart,
    AttackSlash, AttackSlashEnd, AttackStingerStart, AttackStingerLoop, AttackStingerEnd, Rouse,
}
