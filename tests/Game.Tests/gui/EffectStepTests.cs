/*
 * Checks what the next level of an effect costs and what paying for it does. Accessories are
 * raised through BuildSkill, reached directly or through the slots of GUIAccessoryBuild; weapons
 * and armour go through ReinforceStep.of. Either kind of step reports an error while something is
 * missing, and build takes money and materials from GameData.current and raises the item. The
 * tests therefore fill the purse and the bag first, build, and then read both the item and what is
 * left.
 */
using app.gui;

public class EffectStepTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so this initializer gives each one a
    /// fresh game. It must also be the static current one, because the steps are not told whose
    /// money they spend.
    /// </summary>
    readonly GameData game = GameData.current = new();

    [Theory]
    [InlineData(ItemRarity.Rare, 0, 500, "0 x30, 1 x15, 4 x15")]
    [InlineData(ItemRarity.Rare, 1, 1500, "0 x60, 1 x30, 4 x30")]
    [InlineData(ItemRarity.Legendary, 1, 3000, "0 x60, 1 x30, 4 x30")]
    [InlineData(ItemRarity.Rare, 2, 5000, "11 x30, 12 x15, 15 x15")]
    [InlineData(ItemRarity.Legendary, 3, 30000, "11 x60, 12 x30, 15 x30")]
    [InlineData(ItemRarity.Rare, 4, 0, "")]
    public void Each_level_of_a_ring_is_dearer(ItemRarity rarity, int level, ulong gems, string materials)
    {
        var step = new BuildSkill(ring(rarity, AccessoryEffect.Fire, level), (int)AccessoryEffect.Fire, level);
        // Materials are compared by number and in order. At level 1 a Legendary ring costs 3000
        // gems against 1500 for a Rare one, with equal materials; at level 4 nothing is left to
        // buy, so the price is 0 and the list empty.
        Assert.Equal((gems, materials), (step.price, string.Join(", ", step.materials.Select(need => $"{(int)need.materialId} x{need.count}"))));
    }

    [Fact]
    public void A_step_takes_its_price_once_or_nothing_at_all()
    {
        var item = ring(ItemRarity.Rare, AccessoryEffect.Fire, 1);
        var step = new GUIAccessoryBuild(item).slots[0].firstSkill;
        Assert.Equal(BuildError.GemMat, step.error);
        game.addMoney(1400); // with the hundred that everybody starts with
        game.inventory.addMaterial(MaterialId.Base, 60);
        game.inventory.addMaterial(MaterialId.Muscle, 30);
        game.inventory.addMaterial(MaterialId.Defence, 29);
        // The 1500 gems suffice, but one Defence of 30 is missing. The tuple is evaluated from
        // left to right, so money and Base are read after the failed build and show that it took
        // nothing.
        Assert.Equal((BuildError.Material, false, 1500ul, 60), (step.error, step.build(), game.money, game.inventory.getMaterial(MaterialId.Base)));

        game.inventory.addMaterial(MaterialId.Defence, 1);
        Assert.True(step.build());
        Assert.Equal((2, 0ul, 0, 0),
            (item.getEffectLevel(AccessoryEffect.Fire), game.money, game.inventory.getMaterial(MaterialId.Base), game.inventory.getMaterial(MaterialId.Defence)));
        Assert.False(step.build());
    }

    [Theory]
    [InlineData(PassiveKind.Potion, 0, "7.15"), InlineData(PassiveKind.Potion, 1, "15(↑7.85)"), InlineData(PassiveKind.Potion, 2, "22.15(↑7.15)")]
    [InlineData(PassiveKind.Damage, 3, "12(↑3)")]
    public void A_step_tells_to_the_last_figure_what_it_adds(PassiveKind effect, int level, string value)
    {
        TextTable.initialize();
        var step = new BuildSkill(new ItemData { slot = ItemSlot.AccessoryB }, (int)effect, level);
        // The bracket holds the gain over the level before: 15 - 7.15 = 7.85. The signs around the
        // value keep 7.15 from being found inside 22.15(↑7.15).
        Assert.Contains($">{value}<", step.text);
    }

    [Fact]
    public void Rarity_gives_room_for_effects()
    {
        Assert.Equal("1", rooms(ring(ItemRarity.Common, AccessoryEffect.Fire, 1)));
        // Each number is how many steps a slot offers: 1 where an effect sits, the whole choice in
        // the next slot, and 0 in the one behind it.
        Assert.Equal("1 13 0", rooms(ring(ItemRarity.Rare, AccessoryEffect.Fire, 1)));
        var charm = new ItemData { slot = ItemSlot.AccessoryB, rarity = ItemRarity.Legendary };
        charm.addEffect(PassiveKind.Trap);
        charm.addEffect(PassiveKind.Fall);
        Assert.Equal("1 1 9 0", rooms(charm));

        static string rooms(ItemData item) => string.Join(" ", new GUIAccessoryBuild(item).slots.Select(slot => slot.skills.Length));
    }

    [Fact]
    public void A_step_of_a_weapons_effect_costs_a_million_gems()
    {
        var sword = new ItemData { slot = ItemSlot.Weapon };
        foreach (var effect in new[] { WeaponEffect.Fire, WeaponEffect.Slash, WeaponEffect.Slash, WeaponEffect.Slash }) sword.addEffect(effect);
        game.addMoney(3000000);
        game.inventory.addMaterial(MaterialId.Base, 19);
        Assert.Equal(["Fire 1 None", "Slash 3 MaxLevel", "Start 0 None"], steps());
        Assert.True(ReinforceStep.of(sword).First().build());
        // 3000000 and the starting 100 less one million leave 2000100, and 19 Base less 10 leave
        // 9. That is too few for another step, hence Material below.
        Assert.Equal((2000100ul, 9, 1), (game.money, game.inventory.getMaterial(MaterialId.Base), sword.reinforceCount));
        Assert.Equal(["Fire 2 Material", "Slash 3 MaxLevel", "Start 0 Material"], steps());
        while (!sword.isReinforceMax) sword.addReinforceCount();
        // Once the item's own count is full, an effect that has room left, such as Fire at 2, is
        // refused too.
        Assert.All(ReinforceStep.of(sword), static step => Assert.Equal(BuildError.MaxLevel, step.error));

        string[] steps() => [.. ReinforceStep.of(sword).Select(static step => $"{(step.skillID == 0 ? "Start" : (WeaponEffect)step.skillID)} {step.level} {step.error}")];
    }

    [Fact]
    public void Armour_that_was_forged_can_be_raised_too_but_no_blessing()
    {
        var coat = new ItemData { slot = ItemSlot.Armor };
        coat.addEffect(ArmorEffect.Blessing);
        Assert.Empty(ReinforceStep.of(coat));
        coat.addEffect(ArmorEffect.Defence);
        game.addMoney(1000000);
        game.inventory.addMaterial(MaterialId.Base, 10);
        // Single also proves that Blessing, still on the coat, adds no step of its own.
        Assert.True(Assert.Single(ReinforceStep.of(coat)).build());
        Assert.Equal((2, 1, 100ul, 0), (coat.getEffectLevel(ArmorEffect.Defence), coat.reinforceCount, game.money, game.inventory.getMaterial(MaterialId.Base)));
    }

    static ItemData ring(ItemRarity rarity, AccessoryEffect effect, int level)
    {
        var item = new ItemData { slot = ItemSlot.AccessoryA, rarity = rarity };
        // A level is the number of times an effect was added, so level 0 leaves the ring bare.
        for (; level > 0; level--) item.addEffect(effect);
        return item;
    }
}
