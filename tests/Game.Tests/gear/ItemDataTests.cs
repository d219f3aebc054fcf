/// <summary>
/// Builds gear by hand or through ParameterMaster and compares what is worked out from it: effect
/// levels, attack, prices, names, pictures and the bytes it is stored as. The test of names loads
/// TextTable first, because its expected strings are read from that same table. The last test needs
/// no item: it counts the bits of a purchase mask for a kind of shop upgrade.
/// </summary>
public class ItemDataTests
{
    [Fact]
    public void A_blessing_raises_one_effect_that_can_still_rise()
    {
        var sword = new ItemData();
        sword.setupWeapon(WeaponKind.Sword, 0, 1, ItemRarity.Rare, 10.04f);
        foreach (var effect in new[] { WeaponEffect.AttackUp, WeaponEffect.Gem, WeaponEffect.Gem, WeaponEffect.Gem, WeaponEffect.Exp }) sword.addEffect(effect);
        sword.bless(new SeededRandom(1));
        // Gem stands at three already, so there is no room left in it. This second call, with the
        // same seed, must raise nothing more: Exp ends at 2 and not 3, and Blessing itself counts
        // 1.
        sword.bless(new SeededRandom(1));

        Assert.Equal((3, 2, 1), (sword.getEffectLevel(WeaponEffect.Gem), sword.getEffectLevel(WeaponEffect.Exp), sword.getEffectLevel(WeaponEffect.Blessing)));
        Assert.Equal((10.4f, 10.6f), (sword.attack, sword.nextAttack));
    }

    [Fact]
    public void Effects_beyond_the_first_eight_are_kept()
    {
        var item = new ItemData { slot = ItemSlot.Weapon };
        // Twelve different ids go into bytes and back, and the comparison demands their order as
        // well as their number.
        for (int i = 0; i < 12; i++) item.addEffect(i);
        var back = SaveRecord.fromBytes<ItemData>(item.toBytes());
        Assert.Equal(Enumerable.Range(0, 12), Enumerable.Range(0, back.effectCount).Select(back.getEffectId));
    }

    [Fact]
    public void Forging_asks_for_the_first_element_and_prices_never_reach_zero()
    {
        var rod = new ItemData();
        rod.setupWeapon(WeaponKind.IceRod, 0, 1, ItemRarity.Common, 10);
        rod.addEffect(WeaponEffect.Ice);
        rod.addEffect(WeaponEffect.Fire);
        var costs = new List<(MaterialId id, int count)>();
        ParameterMaster.getForgeMaterials(costs, rod);
        // Ice was added before Fire, yet Fire is billed, so the order of adding does not decide
        // which element is asked for.
        Assert.Equal([(MaterialId.Base, 6), (MaterialId.Fire, 6)], costs);
        for (int i = 0; i < 5; i++) rod.addReinforceCount();
        // The same list is handed over again and must hold two entries afterwards, so the old ones
        // have to go. Five reinforcements turn 6 of Base into 45 of BaseM.
        ParameterMaster.getForgeMaterials(costs, rod);
        Assert.Equal([(MaterialId.BaseM, 45), (MaterialId.FireM, 45)], costs);
        Assert.Equal((6u, 1050u), (rod.sellPrice, rod.forgePrice));
        Assert.Equal(1u, new ItemData().sellPrice);
    }

    [Fact]
    public void Items_tell_what_they_are()
    {
        TextTable.initialize();
        var rod = ParameterMaster.makeWeapon(1, ItemRarity.Uncommon, WeaponKind.IceRod);
        rod.power = 10;
        var boots = ParameterMaster.makeArmor(1, ItemRarity.Common, ItemSlot.Boots, 0, 0, WeightClass.Heavy);
        boots.addEffect(ArmorEffect.Blessing);

        Assert.Equal(TextTable.getSystem(SystemText.IceRod), rod.makeName());
        Assert.Equal($"{TextTable.getSystem(SystemText.Heavy)} {TextTable.getSystem(SystemText.Boots)}+", boots.makeName());
        Assert.Equal($"<color=cyan>★★ </color> {rod.name}▶10", rod.getDisplayName());
        Assert.Contains("20", rod.getEffectText((int)WeaponEffect.Ice));
        rod.setFlag(ItemFlag.Sealed);
        Assert.EndsWith(TextTable.getSystem(SystemText.Sealed), rod.getDisplayName());
        Assert.Equal(TextTable.getSystem(SystemText.Sealed), rod.knownName);
    }

    [Fact]
    public void Every_find_has_its_picture()
    {
        for (int seed = 0; seed < 200; seed++)
        {
            var item = ParameterMaster.makeGear(1, (ItemRarity)(seed % 4), seed, 0);
            Assert.EndsWith(" icon", item.getSprite()!.Name);
            item.setFlag(ItemFlag.Sealed);
            // A weapon starts at 0 and other gear at 1, and a rarity other than Rare adds 2: a
            // Common weapon gives sealed2, a Rare helm sealed1.
            Assert.Equal($"sealed{(item.slot == ItemSlot.Weapon ? 0 : 1) + (item.rarity == ItemRarity.Rare ? 0 : 2)}", item.getSprite()!.Name);
        }
        var heavy = ParameterMaster.makeArmor(1, ItemRarity.Rare, ItemSlot.Helm, 0, 0, WeightClass.Heavy);
        Assert.True(heavy.hasOptionPart(ArmorOption.FULLFACE | ArmorOption.OVERWRAP));
        heavy.variant = 99;
        Assert.Null(heavy.getSprite());
        Assert.Null(ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Flail).getArmorSprite(ArmorPart.Helm));
    }

    [Theory]
    [InlineData(0b1001, ShopUpgradeKind.Potion, 2)]
    [InlineData(1 << 6, ShopUpgradeKind.Potion, 0)]
    [InlineData(3 << 21, ShopUpgradeKind.Skill, 2)]
    [InlineData(long.MinValue | 1L << 54, ShopUpgradeKind.OreShop, 1)]
    public void An_upgrades_level_counts_what_was_bought(long mask, ShopUpgradeKind kind, int level)
    {
        var levels = new int[(int)ShopUpgradeKind.Max];
        // The cast keeps the bit pattern, so long.MinValue arrives as bit 63.
        ShopUpgrade.countByKind((ulong)mask, levels);
        // Comparing the sum too shows that no other kind was credited: bit 6 counts for nobody,
        // and of bits 54 and 63 just one counts.
        Assert.Equal((level, level), (levels[(int)kind], levels.Sum()));
    }
}
