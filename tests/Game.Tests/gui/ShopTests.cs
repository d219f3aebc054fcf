using app.gui;

public class ShopTests
{
    readonly GameData game = GameData.current = new();

    [Fact]
    public void Each_upgrade_offers_its_next_step()
    {
        Assert.Equal([500, 500, 500, 500, 1000, 3000, 500, 3000, 30000], prices());
        Assert.Equal((true, false), (new UpgradeOffer(ShopUpgradeKind.OreShop, 51).isNext, new UpgradeOffer(ShopUpgradeKind.OreShop, 52).isNext));
        for (int slot = 0; slot < 6; slot++) game.purchaseUpgrade(slot);
        Assert.Null(UpgradeOffer.of(ShopUpgradeKind.Potion).skillIndex);
        Assert.Equal(500u, UpgradeOffer.of(ShopUpgradeKind.Dash).price);

        static uint[] prices() => [.. Enumerable.Range(0, (int)ShopUpgradeKind.Max).Select(kind => UpgradeOffer.of((ShopUpgradeKind)kind).price)];
    }

    [Fact]
    public void A_better_weapon_shop_has_more_wares_of_the_worlds_level()
    {
        Assert.Equal((4, 10), stock());
        game.purchaseUpgrade(40);
        game.purchaseUpgrade(41);
        Assert.Equal((6, 10), stock());

        static (int, int) stock()
        {
            var wares = new List<ItemData>();
            ParameterMaster.makeVillageItems(10, 1, wares);
            return (wares.Count, wares.Where(static item => item.isNotAccessory).Min(static item => item.level));
        }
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

    [Theory]
    [InlineData(0, 175, "0 x6, 1 x6")]
    [InlineData(1, 350, "0 x15, 1 x15")]
    [InlineData(2, 525, "11 x6, 12 x6")]
    [InlineData(3, 700, "11 x15, 12 x15")]
    public void A_plain_sword_becomes_dearer_each_time_at_the_forge(int forged, uint gems, string materials)
    {
        var sword = new ItemData();
        sword.setupWeapon(WeaponKind.Sword, 0, 1, ItemRarity.Common, 10);
        for (int i = 0; i < forged; i++) sword.addReinforceCount();
        var needed = new List<(MaterialId id, int count)>();
        ParameterMaster.getForgeMaterials(needed, sword);
        Assert.Equal((gems, materials, false), (sword.forgePrice, string.Join(", ", needed.Select(need => $"{(int)need.id} x{need.count}")), sword.isReinforceMax));
    }

    [Fact]
    public void Melted_shards_are_paid_and_gone_however_many()
    {
        game.inventory.addMaterial(MaterialId.Energy, 5);
        game.inventory.addMaterial(MaterialId.DefenceM, 1000);
        game.inventory.addMaterial(MaterialId.LightH, 2);
        var melting = new Melting();
        (melting[MaterialId.Energy], melting[MaterialId.DefenceM], melting[MaterialId.LightH]) = (3, int.MaxValue, 1);
        melting.sell();
        Assert.Equal((100ul + 3 + 10000 + 100, 2, 0, 1), (game.money, held(MaterialId.Energy), held(MaterialId.DefenceM), held(MaterialId.LightH)));
        Assert.Equal(0, melting.totalGem);

        int held(MaterialId id) => game.inventory.getMaterial(id);
    }

    [Fact]
    public void The_panel_has_a_line_for_all_that_a_thing_does()
    {
        var world = new World();
        TextTable.initialize();
        var panel = Widgets.itemParameters(new SceneObject("panel") { Active = true }, Grid.topLeft(0, 0, 160, 240));
        var ring = new ItemData { slot = ItemSlot.AccessoryA, rarity = ItemRarity.Rare };
        ring.addEffect(AccessoryEffect.Fire);
        panel.setParameter(ring);
        Assert.Equal(["Lv.1", "", ""], values()); // two more effects have room

        var sword = new ItemData { slot = ItemSlot.Weapon, kind = (int)WeaponKind.Sword, power = 12 };
        foreach (var effect in new[] { WeaponEffect.Start, WeaponEffect.Blessing }) sword.addEffect(effect);
        panel.setForged(sword);
        Assert.Equal(["12.7"], values());
        world.Close();

        string[] values()
        {
            var rows = new List<GUIItemParameter>();
            panel.Object.GetAllBelow(rows);
            return [.. rows.Select(row => row.textR)];
        }
    }

    [Fact]
    public void A_weapon_is_compared_with_each_that_he_carries()
    {
        var hero = game.inventory.hero;
        var found = ParameterMaster.makeWeapon(9, ItemRarity.Rare, WeaponKind.IceRod);
        var told = GearChange.whenWorn(hero, found).then.attacks;
        for (int i = 0; i < 4; i++) Assert.Equal(GearChange.whenWorn(hero, EquipSlot.WeaponA + i, found).then.attacks[i], told[i]);
    }

    [Theory]
    [InlineData(12, WeaponKind.IceRod, EquipSlot.WeaponB)]
    [InlineData(24, WeaponKind.IceRod, EquipSlot.WeaponA)]
    [InlineData(1, WeaponKind.IceRod, EquipSlot.WeaponB)] // no good anywhere, like what he has just taken off
    [InlineData(12, WeaponKind.Flail, EquipSlot.WeaponA)] // compared with its like
    public void A_find_that_his_best_weapon_beats_takes_the_place_of_a_worse_one(int level, WeaponKind kind, EquipSlot place)
    {
        var hero = game.inventory.hero;
        hero.setEquipment(EquipSlot.WeaponA, ParameterMaster.makeWeapon(18, ItemRarity.Common, WeaponKind.Flail));
        hero.setEquipment(EquipSlot.WeaponB, ParameterMaster.makeWeapon(3, ItemRarity.Common, WeaponKind.Bow));
        Assert.Equal(place, GearChange.whenWorn(hero, ParameterMaster.makeWeapon(level, ItemRarity.Common, kind)).slot);
    }

    [Fact]
    public void Of_two_swords_a_find_that_is_stronger_than_one_takes_its_place()
    {
        var hero = game.inventory.hero;
        hero.setEquipment(EquipSlot.WeaponA, ParameterMaster.makeWeapon(18, ItemRarity.Common, WeaponKind.Sword));
        hero.setEquipment(EquipSlot.WeaponB, ParameterMaster.makeWeapon(3, ItemRarity.Common, WeaponKind.Sword));
        Assert.Equal(EquipSlot.WeaponB, GearChange.whenWorn(hero, ParameterMaster.makeWeapon(12, ItemRarity.Common, WeaponKind.Sword)).slot);
    }

    /// <summary>Forging tells what comes, and then it comes.</summary>
    [Fact]
    public void The_preview_of_wearing_and_forging_matches_the_result()
    {
        var hero = game.inventory.hero;
        foreach (var (slot, item) in new[]
        {
            (EquipSlot.WeaponB, ParameterMaster.makeWeapon(9, ItemRarity.Rare, WeaponKind.IceRod)),
            (EquipSlot.Helm, ParameterMaster.makeArmor(9, ItemRarity.Rare, ItemSlot.Helm, 0, 0, WeightClass.Light)),
        })
        {
            var told = GearChange.whenWorn(hero, slot, item);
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
