namespace app;

/// <summary>What the effects of his weapon add to a blow that has landed.</summary>
public partial class Player
{
    const float SlashSafeFrames = 120;

    /// <summary>One comes with each blow, and none may hide the fight.</summary>
    const float ExplosionAlpha = 0.5f;

    /// <summary>An explosion at the place of a hit. The level is that of the weapon's effect, from 0 on.</summary>
    public void applyWeaponSkillBomb(Vector3 position, AttackWork attack, int level)
    {
        if (GameManager.Instance?.requestExplosion() is not { } explosion) return;
        explosion.setupBullet(position, 0, this.level, this);
        explosion.setAttack(attack);
        explosion.colliderOffset = ExtraBlows.blastOf(level);
        explosion.Object.LocalScale = new(ExtraBlows.sizeOf(level));
        explosion.setAlpha(ExplosionAlpha);
    }

    /// <summary>Two slashes in opposite ways, which spare the one who was hit.</summary>
    public void requestExSlash(Vector3 position, GameModel victim, AttackWork attack, int level)
    {
        float angle = RandomUtil.range(RandomUtil.shared, 0, MathF.Tau);
        for (int side = 0; side < 2; side++)
        {
            if (requestBullet(ExtraBlows.slash(level), position, angle + side * MathF.PI) is not { } slash) return;
            slash.setAttack(attack);
            slash.Object.LocalScale *= ExtraBlows.sizeOf(level);
            victim.cachedCollisionController?.addHistory(slash, SlashSafeFrames);
        }
    }
}
