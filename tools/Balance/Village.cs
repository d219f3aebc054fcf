namespace Balance;

/// <summary>Between two runs: what isn't worn is sold, and the gems buy what helps most.</summary>
public sealed class Village(Hero hero, Clock clock, SeededRandom random)
{
    const float WorthBuying = 1.06f, MostForGear = 0.5f, MostForForge = 0.3f;

    readonly GameData game = GameData.current;
    double earnedBefore;

    public double Earned { get; private set; }

    /// <summary>What was bought or made for the first time, and at which hour.</summary>
    public Dictionary<string, float> Bought { get; } = [];

    public List<Homecoming> Homecomings { get; } = [];

    /// <summary>What he still wants after his last visit.</summary>
    public List<Offer> Left { get; private set; } = [];

    public void Earn(int gems)
    {
        game.addMoney((uint)gems);
        Earned += gems;
    }

    bool Pay(long price)
    {
        if (price > (long)game.money) return false;
        game.spendMoney((uint)price);
        return true;
    }

    /// <summary>He buys what helps most for its price, but saves for what he can have after one more run like the last.</summary>
    public void Visit(int level, WMData? after)
    {
        game.unsealBagItems();
        foreach (var found in game.inventory.bag) Earn((int)hero.TryOn(found).sellPrice);
        game.inventory.bag.Clear();
        var (stock, bought) = (Stock(level), new List<string>());
        double soon = game.money + (Earned - earnedBefore);
        while (Offers(stock).Where(offer => offer.Needs <= soon).MinBy(offer => offer.Rank) is { } wish && wish.Needs <= (long)game.money && Pay(wish.Price))
        {
            wish.Take();
            bought.Add(wish.Name);
            Bought.TryAdd(wish.Name, clock.Hours);
            soon -= wish.Price;
        }
        Left = [.. Offers(stock)];
        Homecomings.Add(new(after, Earned, game.money, [.. bought], Left.Where(offer => offer.Worth >= 1).MinBy(offer => offer.Needs)));
        earnedBefore = Earned;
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

    List<ItemData> Stock(int level)
    {
        var stock = new List<ItemData>();
        ParameterMaster.makeVillageItems(level, random.Next(), stock);
        return stock;
    }

    IEnumerable<Offer> Offers(List<ItemData> stock) =>
        [.. Upgrades(), .. Gear(stock), .. hero.Worn.Prepend(hero.Weapon).SelectMany(Forge), .. hero.Ring is { } ring ? Build(ring, ring.getEffectId(0)) : []];

    /// <summary>The next of each kind. What changes a fight is worth more.</summary>
    IEnumerable<Offer> Upgrades() =>
        from slot in Enumerable.Range(0, ShopUpgrade.table.Length)
        where ShopUpgrade.table[slot] is { kind: not ShopUpgradeKind.Storage } && !game.isUpgradePurchased(slot)
        group slot by ShopUpgrade.table[slot]!.kind into kind
        let next = kind.First()
        select new Offer($"{kind.Key} {game.getUpgradeLevel(kind.Key) + 1}", ShopUpgrade.table[next]!.price, () => game.purchaseUpgrade(next),
            kind.Key switch { ShopUpgradeKind.Skill => 4, ShopUpgradeKind.Potion => 1.5f, _ => 1 });

    IEnumerable<Offer> Gear(List<ItemData> stock)
    {
        foreach (var item in stock)
            if (!item.isNotAccessory)
            {
                if (hero.Ring is null) yield return new("ring", item.price, () => hero.Ring = item, 2, MostForGear);
            }
            else if (hero.IsBetter(item, WorthBuying)) yield return new(item.slot.ToString(), item.price, () => Earn((int)hero.TryOn(item).sellPrice), 2, MostForGear);
    }

    /// <summary>What the materials are there for.</summary>
    IEnumerable<Offer> Forge(ItemData item)
    {
        var costs = new List<(MaterialId id, int count)>();
        ParameterMaster.getForgeMaterials(costs, item);
        if (item.isReinforceMax || costs.Any(cost => game.inventory.getMaterial(cost.id) < cost.count)) yield break;
        yield return new($"forged {item.reinforceCount + 1}", item.forgePrice, () =>
        {
            foreach (var (id, count) in costs) game.inventory.subMaterial(id, count);
            item.addEffect(0);
            item.addReinforceCount();
        }, 0.5f, MostForForge);
    }

    /// <summary>The ring's first effect.</summary>
    IEnumerable<Offer> Build(ItemData ring, int effect)
    {
        int level = ring.getEffectLevel(effect);
        if (level > 3) yield break;
        int grade = level / 2 * (int)MaterialId.MaterialNum;
        var needs = ParameterMaster.accessoryEffectTable[effect].materials
            .Select((count, i) => (id: (MaterialId)(i + grade), count: ParameterMaster.scaleByFlag(count, ring.rarity, level))).ToList();
        if (needs.Any(need => game.inventory.getMaterial(need.id) < need.count)) yield break;
        yield return new($"ring's effect {level + 1}", (long)ParameterMaster.getAccessoryBuildPrice(level, ring.rarity), () =>
        {
            foreach (var (id, count) in needs) game.inventory.subMaterial(id, count);
            ring.addEffect(effect);
        }, Share: MostForGear);
    }
}
