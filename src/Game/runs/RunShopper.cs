/*
 * Turns what a run brought home into better equipment. A visit first empties the bag, wearing or
 * selling each find, so that this money is there for the upgrades, then for the village's stock
 * and last for forging. Each purchase goes through pay, which takes the money at once, so earlier
 * steps leave less for later ones.
 */
namespace app.debug;

/// <summary>Between two places: wears the best that was found, sells the rest, and buys what helps, at the village's prices.</summary>
sealed class RunShopper(bool shoots, bool forges)
{
    /// <summary>Weapons that reach farther are shot.</summary>
    const float Arm = 3;
    const float WorthBuying = 1.06f, MostForGear = 0.5f, MostForForge = 0.3f;

    static GameData game => GameData.current;
    static CharacterData hero => game.inventory.hero;

    public void visit(int level)
    {
        ulong brought = game.money;
        game.unsealBagItems();
        // The loop walks a copy, because it removes each find from the bag itself.
        foreach (var found in game.inventory.bag.ToArray())
        {
            if (isBetter(found, 1)) equip(found);
            else game.addMoney(found.sellPrice);
            game.inventory.bag.Remove(found);
        }
        ulong sold = game.money;
        var bought = new List<string>();
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++)
            if (ShopUpgrade.table[slot] is { kind: not ShopUpgradeKind.Storage } offer && !game.isUpgradePurchased(slot) && pay((uint)offer.price))
            {
                game.purchaseUpgrade(slot);
                bought.Add($"{offer.kind} for {offer.price}");
            }
        var stock = new List<ItemData>();
        ParameterMaster.makeVillageItems(level, RandomUtil.shared.Next(), stock);
        foreach (var item in stock)
        {
            if (!isBetter(item, WorthBuying) || !pay(item.price, MostForGear)) continue;
            equip(item);
            bought.Add($"{item.slot} for {item.price}");
        }
        if (forges)
            foreach (var slot in new[] { EquipSlot.WeaponA, EquipSlot.Armor, EquipSlot.Helm, EquipSlot.Boots })
                if (hero.getEquipment(slot) is { } item) forge(item);
        Log.Info("Run", $"Brought {brought} gems home, sold for {(long)sold - (long)brought}, bought {string.Join(", ", bought)}, keeps {game.money}");
    }

    /// <summary>
    /// The share is of what is left now: with 1000 gems and 0.5 a price of 500 passes, and then
    /// only 250.
    /// </summary>
    bool pay(uint price, float share = 1)
    {
        if (price > game.money * share) return false;
        game.spendMoney(price);
        return true;
    }

    /// <summary>He stays with the way of fighting that he likes.</summary>
    bool isBetter(ItemData item, float rate)
    {
        if (!item.isNotAccessory || !isLiked(item)) return false;
        // An empty slot or a disliked weapon gives way to whatever he likes; otherwise worn 50 at
        // rate 1.06 needs more than 53.
        return hero.getEquipment(slotOf(item)) is not { } worn || !isLiked(worn) || worth(item) > worth(worn) * rate;
    }

    /// <summary>
    /// The comparison with Arm comes first, then its result must equal shoots.
    /// </summary>
    bool isLiked(ItemData item) => item.slot != ItemSlot.Weapon || item.getWeaponParam > Arm == shoots;

    void equip(ItemData item)
    {
        // The old piece is sold on the spot and never enters the bag.
        if (hero.getEquipment(slotOf(item)) is { } old) game.addMoney(old.sellPrice);
        hero.setEquipment(slotOf(item), item);
    }

    void forge(ItemData item)
    {
        var costs = new List<(MaterialId id, int count)>();
        ParameterMaster.getForgeMaterials(costs, item);
        // Paying stands last, since it already takes the money: a full or unaffordable piece costs
        // nothing.
        if (item.isReinforceMax || costs.Any(cost => game.inventory.getMaterial(cost.id) < cost.count) || !pay(item.forgePrice, MostForForge)) return;
        foreach (var (id, count) in costs) game.inventory.subMaterial(id, count);
        item.addEffect(0);
        item.addReinforceCount();
    }

    static float worth(ItemData item) => item.slot == ItemSlot.Weapon ? item.attack : item.defence;

    /// <summary>
    /// Whatever is left counts as boots, so isBetter has to turn accessories away before it asks
    /// here.
    /// </summary>
    static EquipSlot slotOf(ItemData item) => item.slot switch
    {
        ItemSlot.Weapon => EquipSlot.WeaponA,
        ItemSlot.Armor => EquipSlot.Armor,
        ItemSlot.Helm => EquipSlot.Helm,
        _ => EquipSlot.Boots,
    };
}
