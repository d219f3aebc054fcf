/*
 * Ends an enemy and hands out what it is worth. onKilledByPlayer takes a deadly hit, calls die and
 * may add a heart; onDefeated starts the death state, cancels the attack and leads to dropRewards
 * for gems, experience, materials and perhaps meat or a chest. finishDeath removes the enemy only
 * after its death state has played. leaveSuccessor instead puts another enemy in its place.
 */
namespace app;

/// <summary>Its end, and what it leaves.</summary>
public abstract partial class Enemy
{
    const float MeatChance = 0.01f, ChestChance = 0.05f;
    const int GemMineRolls = 3;

    /// <summary>Killed by a hit.</summary>
    protected virtual void onKilledByPlayer(HitInfo hit, Player? player, ItemData? weapon)
    {
        // Must be set before die: aimDeathLeap takes the direction of the leap from it when the
        // death state begins.
        moveDirection = hit.directionAngle;
        die(player, weapon);
        if (GameManager.Instance is { GameMode: not GameMode.SlimeFever } game && isLucky(weapon, WeaponEffect.Heart))
            game.requestCommonDrop(position)?.setInstantItem(InstantItemKind.HealHP);
    }

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        setState(dieStateId);
        endAttack();
        setDelta(0.3f, 12, 0);
        if (GameManager.Instance is not { } game) return;
        if (game.gameCamera is { } camera) camera.lastEnemyPos = cog;
        bool isKept = game.GameMode != GameMode.SlimeFever && !SystemManager.current.isTutorial; // the first steps lead home as one set out
        if (isKept) dropRewards(game, weapon);
    }

    /// <summary>Spawns an enemy that takes over its place in the battle.</summary>
    protected void leaveSuccessor(Template template)
    {
        if (GameManager.Instance is not { } game) return;
        var successor = game.generateEnemy(position, level, template);
        successor.resetAttackTimer();
        (successor.chunk, successor.awaiter, successor.hasKey, successor.isElite) = (chunk, awaiter, hasKey, isElite);
        // Whoever waits for this enemy now has to watch the successor, or he would go on looking
        // at the dead one.
        if (awaiter != null) awaiter.enemy = successor;
        if (hasKey) GameView.Instance?.requestLifeBar(successor);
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
        // A seeded enemy repeats its meat and chest rolls. Gems, experience and materials draw
        // from the shared generator and stay out of that sequence.
        var random = seed != 0 ? new SeededRandom(seed) : RandomUtil.shared;
        float share = Parameter.Ratio * 0.5f;
        // The fraction is cut off after doubling: a share of 0.5 and 7 gems give 3, or 7 with
        // luck.
        game.requestGem(position, (int)(share * ParameterMaster.getDropGems(level) * (isLucky(weapon, WeaponEffect.Gem) ? 2 : 1)), isOwnedAtOnce(game));
        if (game.primaryPlayer is { } hero)
            hero.addExp(Math.Max((int)(share * ParameterMaster.getKillExp(hero.level, level) * (isLucky(weapon, WeaponEffect.Exp) ? 2 : 1)), 1));
        for (int i = game.isGemMine ? GemMineRolls : 1; i > 0; i--) dropMaterial(game);
        // The chest is rolled only when the meat has failed, so its real chance is 0.99 * 0.05,
        // just under 5 percent. Bosses leave neither, and a gem mine no chest.
        if (!isBoss && RandomUtil.chance(random, MeatChance)) drop(game, FoodKind.Meat, MaterialId.MAX);
        else if (!isBoss && !game.isGemMine && RandomUtil.chance(random, ChestChance)) leaveChest(game, random);
        GameData.current.addDefeat();
    }

    void dropMaterial(GameManager game)
    {
        // MAX stands for no material, here as a roll that found nothing and in drop for food.
        var material = GameManager.getRandomMaterialDrop(level, RandomUtil.shared);
        if (material != MaterialId.MAX) drop(game, FoodKind.None, material);
    }

    void drop(GameManager game, FoodKind food, MaterialId material)
    {
        if (game.requestCommonDrop(position) is not { } thing) return;
        (thing.foodID, thing.materialID) = (food, material);
        thing.setSprite();
        if (isOwnedAtOnce(game)) thing.directPickup();
    }

    /// <summary>The rewards of a boss are credited at once, because the victory is saved in that frame.</summary>
    static bool isOwnedAtOnce(GameManager game) => game.GameMode == GameMode.Boss;

    /// <summary>On firm ground, wherever it died.</summary>
    void leaveChest(GameManager game, SeededRandom random)
    {
        if (FieldThings.prefabs.TreasureBox is not { } template) return;
        var chest = World.Spawn(template, lastTPos, GameConstants.facingCamera, game.temp).Get<TreasureBox>()!;
        (chest.level, chest.treasureSeed, chest.parentChunk) = (game.stageLevel_Layer, random.Next(), chunk);
        // Drawn after the treasure seed; in the other order the same enemy seed would give a
        // different chest.
        chest.rarity = ChestRarity.pick(random, ChestRarity.ofRoom(SystemManager.current.layer));
    }

    /// <summary>
    /// The effect's value is a percentage: 25 succeeds in one roll of four.
    /// </summary>
    static bool isLucky(ItemData? weapon, WeaponEffect effect) =>
        weapon != null && weapon.hasEffect(effect) && RandomUtil.chance(RandomUtil.shared, effectRate(weapon, effect));
}
