namespace app;

partial class ParameterMaster
{
    // Items have a source of their own, so that nothing else that draws can change what a seed gives.
    static readonly SeededRandom random = new() { State = RandomUtil.shared.State };

    /// <summary>Ittetu's stock: as good as the places that the hero knows.</summary>
    public static void makeVillageItems(int worldLevel, int seed, List<ItemData> items)
    {
        int upgrades = GameData.current.getUpgradeLevel(ShopUpgradeKind.WeaponShop);
        int count = ShopUpgrade.amountAt(ShopUpgradeKind.WeaponShop, upgrades)!.Value;
        makeShopItems(worldLevel, seed, items, (int)BiomeId.Default, upgrades, count, 0);
    }

    /// <summary>A shop's stock, dearest first. A lucky stock, such as a merchant's in a dungeon, has flags 1.</summary>
    public static void makeShopItems(int level, int seed, List<ItemData> items, int biome, int tier, int count, int flags)
    {
        bool lucky = (flags & 1) != 0;
        int row = Math.Clamp(tier, 0, 2);
        var own = new SeededRandom(seed);
        items.Clear();
        for (int i = 0; i < count; i++)
        {
            double draw = own.NextDouble();
            if (RandomUtil.chance(own, lucky ? 0.2f : 0.1f))
                items.Add(makeAccessory(getRarity(draw, (lucky ? accessoryRarityTableRich : accessoryRarityTable)[row]), seed, level));
            else
                items.Add(makeGear(level, getRarity(draw, (lucky ? gearRarityTableRich : gearRarityTable)[row]), seed++, biome));
        }
        items.Sort((a, b) => b.price.CompareTo(a.price));
    }

    public static ItemData makeAccessory(ItemRarity rarity, int seed, int level)
    {
        random.Reseed(seed);
        var item = new ItemData { slot = ItemSlot.AccessoryA, rarity = rarity, variant = (int)rarity, level = (int)rarity };
        var candidates = Enumerable.Range(0, (int)AccessoryEffect.Max).ToList();
        for (int rolls = rarity >= ItemRarity.Rare ? 2 : 1; rolls > 0; rolls--)
        {
            int i = random.Next(0, candidates.Count);
            item.addEffect(candidates[i]);
            if (level >= 20) item.addEffect(candidates[i]);
            candidates.RemoveAt(i);
        }
        return item;
    }

    /// <summary>A weapon of a kind that the player's progress has opened, or a piece of armour.</summary>
    public static ItemData makeGear(int level, ItemRarity rarity, int seed, int biome)
    {
        random.Reseed(seed);
        if (range(0, 1) > 0.5f)
        {
            var slot = (ItemSlot)random.Next((int)ItemSlot.Armor, (int)ItemSlot.AccessoryA);
            return makeArmor(level, rarity, slot, 0, biome, (WeightClass)random.Next((int)WeightClass.Normal, (int)WeightClass.Max));
        }
        weaponCandidates.Clear();
        for (var kind = WeaponKind.Sword; kind < WeaponKind.Max; kind++)
            if (isFlagSet(weaponTable[(int)kind].unlockFlag)) weaponCandidates.Add(kind);
        return makeWeapon(level, rarity, weaponCandidates[random.Next(0, weaponCandidates.Count)]);
    }

    /// <summary>An item of a wanted kind. Only accessories come from the seed.</summary>
    public static ItemData makeItem(int level, ItemRarity rarity, ItemSlot slot, int seed, WeaponKind kind, WeightClass weight, int biome) => slot switch
    {
        ItemSlot.Weapon => makeWeapon(level, rarity, kind),
        ItemSlot.AccessoryA => makeAccessory(rarity, seed, level),
        _ => makeArmor(level, rarity, slot, 0, biome, weight),
    };

    public static GearRecord makeGearRecord(int level, ItemRarity rarity, int seed, GearRecordKind kind) => new(level, rarity, seed, kind);

    static readonly float[][] gearRarityTable = [[0.8f, 0.99f, 0.998f], [0.75f, 0.98f, 0.997f], [0.7f, 0.97f, 0.996f]];
    static readonly float[][] gearRarityTableRich = [[0.8f, 0.99f, 0.998f], [0.7f, 0.9f, 0.997f], [0.6f, 0.85f, 0.996f]];

    // The second row never gives a rare ring: its third threshold lies below its second.
    static readonly float[][] accessoryRarityTable = [[0.8f, 0.99f, 0.998f], [0.75f, 0.98f, 0.95f], [0.7f, 0.97f, 0.99f]];
    static readonly float[][] accessoryRarityTableRich = [[0.8f, 0.95f, 0.99f], [0.6f, 0.85f, 0.95f], [0.4f, 0.7f, 0.9f]];

    static ItemRarity getRarity(double draw, float[] thresholds) =>
        draw <= thresholds[0] ? ItemRarity.Common
        : draw <= thresholds[1] ? ItemRarity.Uncommon
        : draw <= thresholds[2] ? ItemRarity.Rare
        : ItemRarity.Legendary;

    static float range(float min, float max) => RandomUtil.range(random, min, max);
}
