namespace Balance;

/// <summary>What enemies, chests and boxes of a place give.</summary>
public sealed class Loot(Hero hero, Village village, SeededRandom random)
{
    const float Meat = 0.01f, DroppedChest = 0.05f, Heart = 0.15f;
    const int BoxGems = 5, MineChests = 3;

    readonly GameData game = GameData.current;

    public static int LastChest(int layer) => layer < 5 ? ChestRarity.shortEnd : ChestRarity.longEnd;

    public void OfFoe(Foe foe, WMData place, int floor)
    {
        village.Earn(Math.Max((int)(foe.Rates.Ratio * 0.5f * ParameterMaster.getDropGems(foe.Level)), 1));
        for (int i = 0; i < (IsMine(place) ? 3 : 1); i++) Gather(place, foe.Level);
        if (foe.IsBoss) return;
        if (RandomUtil.chance(random, Meat)) hero.Heal(0.2f);
        else if (!IsMine(place) && RandomUtil.chance(random, DroppedChest)) OfChest(place, foe.Level, ChestRarity.ofRoom(floor), true);
    }

    /// <summary>A rare find isn't the hero's before he has carried it home, unless a curse lay on it.</summary>
    public void OfChest(WMData place, int level, int chances, bool isSealed)
    {
        var rarity = ChestRarity.pick(random, chances);
        if (IsMine(place)) Mine(place, level, 2 * (int)rarity + 1);
        else Take(level, rarity, isSealed);
    }

    public void OfBoss(WMData place, int level, bool isFirst)
    {
        if (IsMine(place))
        {
            for (int i = 0; i < MineChests; i++) OfChest(place, level, ChestRarity.lateHidden, false);
            game.addOrbs(MineChests);
            return;
        }
        bool isStoryOver = place.ID == PlaceId.Judarl;
        if (isFirst && isStoryOver) village.Earn(Camps.armyPay); // as if everybody went up the hill behind him and spoke to Labos
        for (int chests = isStoryOver ? 2 : 1; chests > 0; chests--)
            if (isFirst) Take(level, ItemRarity.Legendary, false);
            else OfChest(place, level, place.isBattle ? ChestRarity.lateHidden : ChestRarity.earlyHidden, false);
    }

    public void OfBox(WMData place, int level, int layer)
    {
        if (IsMine(place))
        {
            Mine(place, level, 0);
            return;
        }
        if (layer > 0 && RandomUtil.chance(random, Math.Min(ParameterMaster.getDropChance(level), 0.5f))) game.inventory.incrementMaterial(MaterialId.Base);
        int draw = random.Next(0, 3);
        if (draw == 2) village.Earn(BoxGems * ParameterMaster.getDropGems(level));
        else if (draw == 0 || hero.IsWeak) hero.Heal(Heart);
    }

    void Take(int level, ItemRarity rarity, bool isSealed)
    {
        village.Earn(ParameterMaster.getTreasureGems(level, rarity));
        var item = ParameterMaster.makeGear(level, rarity, random.Next(), 0);
        if (isSealed && rarity >= ItemRarity.Rare) item.setFlag(ItemFlag.Sealed);
        if (game.inventory.hasBagRoom) game.inventory.bag.Add(hero.TryOn(item));
    }

    static bool IsMine(WMData place) => place.ID == PlaceId.GemMine;

    /// <summary>Chests and boxes hold materials there, and nothing else.</summary>
    void Mine(WMData place, int level, int draws)
    {
        for (; draws > 0; draws--) Gather(place, level);
        foreach (var material in ParameterMaster.getBaseMaterials(level)) game.inventory.incrementMaterial(material);
    }

    void Gather(WMData place, int level)
    {
        if (place.materials is not { Length: > 0 } materials) return;
        for (int grade = 1; grade >= 0; grade--)
        {
            int above = level - ParameterMaster.materialClassLevels[grade];
            if (above < 0 || !RandomUtil.chance(random, ParameterMaster.getDropChance(above))) continue;
            game.inventory.incrementMaterial(materials[random.Next(0, materials.Length)] + (int)MaterialId.MaterialNum * grade);
            return;
        }
    }
}
