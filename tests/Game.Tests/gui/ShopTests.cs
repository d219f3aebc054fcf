using app.gui;

public class ShopTests
{
    readonly GameData game = GameData.current = new();

    [Fact]
    public void Each_upgrade_offers_its_next_step()
    {
        Assert.Equal([500, 500, 500, 500, 1000, 3000, 500, 3000, 30000], prices());
        for (int slot = 0; slot < 6; slot++) game.purchaseUpgrade(slot);
        Assert.Null(UpgradeOffer.of(ShopUpgradeKind.Potion).slot);
        Assert.Equal(500u, UpgradeOffer.of(ShopUpgradeKind.Dash).price);

        static uint[] prices() => [.. Enumerable.Range(0, (int)ShopUpgradeKind.Max).Select(kind => UpgradeOffer.of((ShopUpgradeKind)kind).price)];
    }

    [Fact]
    public void The_bag_is_sorted_by_what_one_asks_for()
    {
        ItemData late, rare, helm, strong;
        game.inventory.bag.AddRange(
        [
            helm = new ItemData { slot = ItemSlot.Helm, power = 99 }, new ItemData { slot = ItemSlot.Weapon, power = 12.5f },
            rare = new ItemData { slot = ItemSlot.Weapon, power = 1, rarity = ItemRarity.Rare }, strong = new ItemData { slot = ItemSlot.Weapon, power = 30 },
            late = new ItemData { slot = ItemSlot.Boots },
        ]);
        var order = new BagOrder();
        Assert.Equal((late, helm), sorted(InventorySortKey.Newest));
        Assert.Equal((strong, late), sorted(InventorySortKey.Power));
        Assert.Equal((rare, late), sorted(InventorySortKey.Rarity));
        Assert.Equal((helm, late), sorted(InventorySortKey.Rarity)); // once more: as it was

        (ItemData, ItemData) sorted(InventorySortKey key)
        {
            order.sortBy(key);
            return (order.items[0], order.items[^1]);
        }
    }

    /// <summary>Forging tells what comes, and then it comes.</summary>
    [Fact]
    public void What_is_told_before_is_what_comes()
    {
        var hero = game.inventory.hero;
        foreach (var (slot, item) in new[]
        {
            (EquipSlot.WeaponB, ParameterMaster.makeWeapon(9, ItemRarity.Rare, WeaponKind.IceRod)),
            (EquipSlot.Helm, ParameterMaster.makeArmor(9, ItemRarity.Rare, ItemSlot.Helm, 0, 0, WeightClass.Light)),
        })
        {
            var told = GearChange.wear(hero, slot, item);
            hero.setEquipment(slot, item);
            Assert.Equal(told.then, HeroFigures.of(hero));
            Assert.NotEqual(told.now, told.then);

            told = GearChange.forge(hero, item);
            item.addEffect(0);
            Assert.Equal(told.then, HeroFigures.of(hero));
            Assert.NotEqual(told.now, told.then);
        }
    }
}
