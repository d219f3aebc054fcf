/// <summary>Between two runs: what isn't worn is sold, and the gems buy what helps most.</summary>
public sealed class Village(Hero hero, Clock clock, SeededRandom random)
{
    const float WorthBuying = 1.06f, MostForGear = 0.5f, MostForForge = 0.3f;

    readonly GameData game = GameData.current;

    public double Earned { get; private set; }

    /// <summary>What was bought or made for the first time, and at which hour.</summary>
    public Dictionary<string, float> Bought { get; } = [];

    public void Earn(int gems)
    {
        game.addMoney((uint)gems);
        Earned += gems;
    }

    bool Pay(long price, float share = 1)
    {
        if (price > game.money * share) return false;
        game.spendMoney((uint)price);
        return true;
    }

    public void Visit(int level)
    {
        game.unsealBagItems();
        foreach (var found in game.inventory.bag) Earn((int)hero.TryOn(found).sellPrice);
        game.inventory.bag.Clear();
        while (BuyUpgrade()) { }
        BuyGear(level);
        foreach (var item in hero.Worn.Prepend(hero.Weapon)) Forge(item);
        if (hero.Ring is { } ring) Build(ring, ring.getEffectId(0));
    }

    /// <summary>The chest beside the well: never a common piece, and now and then an orb.</summary>
    public void OpenChest(int level)
    {
        var rarity = ItemRarity.Uncommon + RandomUtil.pickWeighted(random, [0.8f, 0.15f, 0.05f]);
        Earn(ParameterMaster.getVillageTreasureGems(level));
        Earn((int)hero.TryOn(ParameterMaster.makeGear(level, rarity, random.Next(), 0)).sellPrice);
        if (RandomUtil.chance(random, 0.1f)) game.addOrbs(1);
    }

    public bool Hire(int level) => Pay(ParameterMaster.getSummonPrice(level));

    /// <summary>The cheapest first, but rather what changes a fight.</summary>
    bool BuyUpgrade()
    {
        int next = Enumerable.Range(0, ShopUpgrade.table.Length)
            .Where(slot => ShopUpgrade.table[slot] is { kind: not ShopUpgradeKind.Storage } && !game.isUpgradePurchased(slot)).DefaultIfEmpty(-1).MinBy(Price);
        if (next < 0 || !Pay(ShopUpgrade.table[next]!.price)) return false;
        game.purchaseUpgrade(next);
        var kind = ShopUpgrade.table[next]!.kind;
        Bought.Add($"{kind} {game.getUpgradeLevel(kind)}", clock.Hours);
        return true;

        static float Price(int slot) => slot < 0 ? 0 : ShopUpgrade.table[slot]! switch
        {
            { kind: ShopUpgradeKind.Skill, price: var price } => price / 4f,
            { kind: ShopUpgradeKind.Potion, price: var price } => price / 1.5f,
            var other => other.price,
        };
    }

    void BuyGear(int level)
    {
        int shop = game.getUpgradeLevel(ShopUpgradeKind.WeaponShop);
        var stock = new List<ItemData>();
        ParameterMaster.makeShopItems(level, random.Next(), stock, 0, shop, shop + 4, 0);
        if (hero.Ring is null && stock.Find(item => !item.isNotAccessory) is { } ring && Pay(ring.price, MostForGear))
        {
            hero.Ring = ring;
            Bought.TryAdd("ring", clock.Hours);
        }
        foreach (var item in stock) if (hero.IsBetter(item, WorthBuying) && Pay(item.price, MostForGear)) Earn((int)hero.TryOn(item).sellPrice);
    }

    void Forge(ItemData item)
    {
        var costs = new List<(MaterialId id, int count)>();
        ParameterMaster.getForgeMaterials(costs, item);
        if (item.isReinforceMax || costs.Any(cost => game.inventory.getMaterial(cost.id) < cost.count) || !Pay(item.forgePrice, MostForForge)) return;
        foreach (var (id, count) in costs) game.inventory.subMaterial(id, count);
        item.addEffect(0);
        item.addReinforceCount();
        Bought.TryAdd($"forged {item.reinforceCount}", clock.Hours);
    }

    /// <summary>Raises the ring's first effect.</summary>
    void Build(ItemData ring, int effect)
    {
        int level = ring.getEffectLevel(effect);
        if (level > 3) return;
        int grade = level / 2 * (int)MaterialId.MaterialNum;
        var needs = ParameterMaster.accessoryEffectTable[effect].materials
            .Select((count, i) => (id: (MaterialId)(i + grade), count: ParameterMaster.scaleByFlag(count, ring.rarity, level)));
        if (needs.Any(need => game.inventory.getMaterial(need.id) < need.count)) return;
        if (!Pay((long)ParameterMaster.getAccessoryBuildPrice(level, ring.rarity), MostForGear)) return;
        foreach (var (id, count) in needs) game.inventory.subMaterial(id, count);
        ring.addEffect(effect);
        Bought.TryAdd($"ring's effect {level + 1}", clock.Hours);
    }
}
