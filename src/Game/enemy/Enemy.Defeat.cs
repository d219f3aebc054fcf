/*
 * Ends an enemy and pays out for it. onDefeated enters the death state and, outside SlimeFever,
 * has dropRewards hand out gems, experience and sometimes meat. finishDeath comes later, as the
 * finished event of the state from createJumpDieState, and removes the body. The killing weapon
 * can improve the yield through isLucky.
 */
namespace app;

/// <summary>Its end, and what it leaves.</summary>
public abstract partial class Enemy
{
    const float MeatChance = 0.01f;

    /// <summary>A hit was its last.</summary>
    protected virtual void onKilledByPlayer(HitInfo hit, Player? player, ItemData? weapon)
    {
        moveDirection = hit.directionAngle;
        die(player, weapon);
        if (GameManager.Instance is { GameMode: not GameMode.SlimeFever } game && isLucky(weapon, WeaponEffect.Heart))
            game.requestCommonDrop(position)?.setInstantItem(InstantItemKind.HealHP);
    }

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        setState(dieStateId);
        setDelta(0.3f, 12, 0);
        if (GameManager.Instance is not { } game) return;
        if (game.gameCamera is { } camera) camera.lastEnemyPos = cog;
        if (game.GameMode != GameMode.SlimeFever) dropRewards(game, weapon);
    }

    /// <summary>When the leap of its death is over.</summary>
    protected virtual void finishDeath()
    {
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        GameManager.Instance?.requestDieEffect(this);
        kill();
    }

    void dropRewards(GameManager game, ItemData? weapon)
    {
        // Only the meat roll uses this, so a seed makes that roll repeatable while the luck of
        // weapons stays random.
        var random = seed != 0 ? new SeededRandom(seed) : RandomUtil.shared;
        // Ratio counts in halves: 5 gives a share of 2.5, so 10 gems become 25, or 50 with luck.
        // Experience is never below 1, but gems may come to 0.
        float share = Parameter.Ratio * 0.5f;
        game.requestGem(position, (int)(share * ParameterMaster.getDropGems(level)) * (isLucky(weapon, WeaponEffect.Gem) ? 2 : 1));
        if (game.primaryPlayer is { } hero)
            hero.addExp(Math.Max((int)(share * ParameterMaster.getKillExp(hero.level, level)) * (isLucky(weapon, WeaponEffect.Exp) ? 2 : 1), 1));
        if (!isBoss && RandomUtil.chance(random, MeatChance)) dropMeat(game);
        GameData.current.addDefeat();
    }

    void dropMeat(GameManager game)
    {
        if (game.requestCommonDrop(position) is not { } meat) return;
        meat.foodID = FoodKind.Meat;
        meat.setSprite();
    }

    /// <summary>
    /// Without a weapon, or without the effect on it, no chance is rolled.
    /// </summary>
    static bool isLucky(ItemData? weapon, WeaponEffect effect) =>
        weapon != null && weapon.hasEffect(effect) && RandomUtil.chance(RandomUtil.shared, effectRate(weapon, effect));
}
