/*
 * Checks which items the makers in ParameterMaster may hand out: gear from a seed, weapons,
 * armour, rings and the stock of a shop. Tests with a seed compare whole items, kinds or prices
 * between calls, while the weapon test draws thousands of times and checks rules that must hold
 * for each draw. Gear depends on the progress in the static GameData.current, so the tests that
 * make gear put a new one there first.
 */
using System.Security.Cryptography;
using System.Text;

public class ItemFactoryTests
{
    static readonly WeaponEffect[] elements = [WeaponEffect.Fire, WeaponEffect.Ice, WeaponEffect.Thunder, WeaponEffect.Light, WeaponEffect.Dark];

    [Fact]
    public void A_seed_gives_the_same_item_in_every_build()
    {
        // Gear depends on the places visited, so progress left by another test would change the
        // items and the hash below.
        GameData.current = new();
        static string describe(ItemData item) => Convert.ToHexString(item.toBytes());
        // The remainder gives the four rarities in turn. Seed 77 gets 77 % 4 = 1, which is why the
        // item made again below has to be Uncommon.
        var items = Enumerable.Range(0, 200).Select(seed => describe(ParameterMaster.makeGear(25, (ItemRarity)(seed % 4), seed, 0))).ToList();

        // This weapon is made without a seed between the two makings of item 77, so a seeded item
        // that depended on earlier draws would come out differently.
        ParameterMaster.makeWeapon(3, ItemRarity.Rare, WeaponKind.Sword);
        Assert.Equal(items[77], describe(ParameterMaster.makeGear(25, ItemRarity.Uncommon, 77, 0)));
        // The first 16 hex digits of the hash stand for the bytes of all 200 items. Another order
        // of draws, another curve or another byte layout changes them.
        Assert.Equal("870AF3D718C78239", Convert.ToHexString(SHA256.HashData(Encoding.ASCII.GetBytes(string.Concat(items))))[..16]);
    }

    [Fact]
    public void Weapons_carry_what_their_kind_and_rarity_allow()
    {
        Assert.Equal(0, ParameterMaster.makeWeapon(9, ItemRarity.Common, WeaponKind.Sword).effectCount);
        var rod = ParameterMaster.makeWeapon(9, ItemRarity.Common, WeaponKind.IceRod);
        Assert.Equal((1, 1), (rod.effectCount, rod.getEffectLevel(WeaponEffect.Ice)));

        for (int i = 0; i < 3000; i++)
        {
            // As 11 and 3 have no common divisor, each pair of kind and rarity comes once in 33
            // rounds, so 3000 rounds try each pair at least 90 times.
            var (kind, rarity) = ((WeaponKind)(1 + i % 11), (ItemRarity)(1 + i % 3));
            var weapon = ParameterMaster.makeWeapon(45, rarity, kind);
            int levels = Enumerable.Range(0, weapon.effectCount).Sum(e => weapon.getEffectLevel(weapon.getEffectId(e)));

            // The rarity fixes the sum of the effect levels, not the count of effects. A kind with
            // an element of its own has one level on top: a rare one comes to 4 + 1 = 5.
            Assert.Equal(rarity switch { ItemRarity.Uncommon => 1, ItemRarity.Rare => 4, _ => 5 } + (ParameterMaster.getElement(kind) is null ? 0 : 1), levels);
            Assert.True(elements.Count(e => weapon.hasEffect(e)) <= 1);
            // Passes at once for a kind without an element. For the others the levels of the
            // rarity must go to other effects, as their own stays at 1.
            Assert.True(ParameterMaster.getElement(kind) is not { } own || weapon.getEffectLevel(own) == 1);
            Assert.False(weapon.hasEffect(WeaponEffect.Bomb) && weapon.hasEffect(WeaponEffect.Slash));
            Assert.All(Enumerable.Range(0, weapon.effectCount), e => Assert.InRange(weapon.getEffectLevel(weapon.getEffectId(e)), 1, 3));
        }
    }

    [Fact]
    public void Chests_hold_only_the_kinds_that_progress_has_opened()
    {
        GameData.current = new();
        // Each call makes the same 500 items anew, so a difference between two calls comes from
        // progress alone.
        HashSet<WeaponKind> kinds() => [.. Enumerable.Range(0, 500).Select(seed => ParameterMaster.makeGear(1, ItemRarity.Common, seed, 0))
            .Where(item => item.slot == ItemSlot.Weapon).Select(item => (WeaponKind)item.kind)];

        Assert.Equal([WeaponKind.Sword, WeaponKind.Bow, WeaponKind.FireRod], kinds().Order());
        GameData.current.setVisited(PlaceId.Grassland);
        Assert.Equal([WeaponKind.Sword, WeaponKind.Axe, WeaponKind.Bow, WeaponKind.FireRod, WeaponKind.Flail], kinds().Order());
        // Progress is static, so the visited place would otherwise reach whatever test runs next.
        GameData.current = new();
    }

    [Fact]
    public void Only_rare_armour_has_the_colours_of_its_region()
    {
        BiomeId[] regions = [BiomeId.Forest, BiomeId.Snow, BiomeId.Volcano, BiomeId.Wasteland, BiomeId.DeepForest, BiomeId.Fort];
        foreach (var weight in new[] { WeightClass.Normal, WeightClass.Heavy, WeightClass.Light })
        {
            Assert.Single(looks(ItemRarity.Uncommon).Distinct());
            // Six regions and two rarities make 12 variants, so no variant may be shared between
            // regions or between Rare and Legendary.
            Assert.Equal(2 * regions.Length, looks(ItemRarity.Rare).Concat(looks(ItemRarity.Legendary)).Distinct().Count());
            // The variant is an index into the pictures for this weight, so it has to stay below
            // their number.
            Assert.All(looks(ItemRarity.Legendary), variant => Assert.InRange(variant, 0, HeroSprites.armor[(int)weight].Length - 1));

            IEnumerable<int> looks(ItemRarity rarity) =>
                regions.Select(region => ParameterMaster.makeArmor(9, rarity, ItemSlot.Armor, 0, (int)region, weight).variant);
        }
    }

    [Theory]
    [InlineData(ItemRarity.Uncommon, 19, 1, 1)]
    [InlineData(ItemRarity.Rare, 20, 2, 2)]
    public void Rings_have_different_effects(ItemRarity rarity, int level, int effects, int effectLevel)
    {
        var ring = ParameterMaster.makeAccessory(rarity, 5, level);
        Assert.Equal(effects, ring.effectCount);
        Assert.All(Enumerable.Range(0, effects), e => Assert.Equal(effectLevel, ring.getEffectLevel(ring.getEffectId(e))));
    }

    [Fact]
    public void Armour_follows_its_weight_and_level()
    {
        var heavy = ParameterMaster.makeArmor(10, ItemRarity.Common, ItemSlot.Armor, 0, 0, WeightClass.Heavy);
        Assert.Equal(6.8f, heavy.power);
        // 290 * 0.05 is 14.5, so the bounds are 14.5 / 3, cut to 4, and 21.75 / 3, cut to 7.
        Assert.InRange(heavy.vitality, (int)(290 * 0.05 / 3), (int)(1.5 * 290 * 0.05 / 3));

        // Computes the same item anew for another level, so its power must follow the level and
        // not add to the old value.
        ParameterMaster.setItemStats(heavy, 199);
        Assert.Equal(208 / 3f + 0.5f, heavy.power);
    }

    [Fact]
    public void A_shop_shows_the_same_stock_dearest_first()
    {
        List<ItemData> stockOf(int seed)
        {
            var items = new List<ItemData>();
            ParameterMaster.makeShopItems(12, seed, items, 0, 2, 40, 1);
            return items;
        }

        var stock = stockOf(4);
        Assert.Equal(40, stock.Count);
        Assert.Equal(stock.Select(i => i.price), stock.Select(i => i.price).OrderDescending());
        Assert.Equal(stock.Select(i => i.price), stockOf(4).Select(i => i.price));
        Assert.Contains(stock, item => item.slot == ItemSlot.AccessoryA);
        // Without this, a shop that ignored its seed would pass the comparison above.
        Assert.NotEqual(stock.Select(i => i.price), stockOf(5).Select(i => i.price));
    }
}
