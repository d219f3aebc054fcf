/*
 * Rolls armour stats from a level, a rarity and a weight class, both for new pieces and for those
 * that companions wear. makeArmor and setItemStats share rollArmor, which draws from the
 * class-wide random. makeArmor doesn't seed it, so a caller that wants a repeatable piece must do
 * so first, as makeGear does. setItemStats seeds it itself and puts the old state back.
 */
namespace app;

partial class ParameterMaster
{
    public static ItemData makeArmor(int level, ItemRarity rarity, ItemSlot slot, int spare, int biome, WeightClass weight)
    {
        int itemLevel = level + (int)rarity;
        var roll = rollArmor(itemLevel, rarity, weight);
        var item = new ItemData();
        item.setupArmor(slot, weight, HeroSprites.armorOf((BiomeId)biome, rarity), itemLevel, rarity, roll.power, roll.vitality, roll.muscle, roll.intelligence);
        return item;
    }

    /// <summary>
    /// Gives an armour piece the stats of a level, as companions wear it. They are the same each time: nobody is another one when a run goes on after a break.
    /// </summary>
    public static void setItemStats(ItemData? item, int level)
    {
        if (item is null) return;
        // Unless this state came back at the end, dressing a companion would change the next item
        // drawn from random.
        ulong others = random.State;
        random.Reseed((int)item.slot << 16 | level);
        (item.power, item.vitality, item.muscle, item.intelligence) = rollArmor(level, item.rarity, (WeightClass)item.kind);
        random.State = others;
    }

    static ArmorRoll rollArmor(int level, ItemRarity rarity, WeightClass weight)
    {
        // A weight class outside the three below keeps these 1s and draws nothing for them.
        float power = (level + 9) / 3f, muscle = 1, intelligence = 1, vitality = 1;
        if (weight is WeightClass.Normal or WeightClass.Heavy or WeightClass.Light)
        {
            power += weight switch { WeightClass.Heavy => 0.5f, WeightClass.Light => -0.5f, _ => 0 };
            muscle = weight == WeightClass.Normal ? range(0.1f, 0.35f) : range(-0.2f, 0.1f);
            intelligence = weight == WeightClass.Light ? range(0.2f, 0.5f) : range(-0.2f, 0.1f);
            vitality = weight == WeightClass.Heavy ? range(1, 1.5f) : range(-1, 0.5f);
        }

        var (bonus, quality) = rarity switch
        {
            ItemRarity.Common => (0, 1),
            ItemRarity.Uncommon => (range(0.5f, 0.8f), 1.5f),
            ItemRarity.Rare => (range(1, 1.3f), 2.5f),
            _ => (range(1.5f, 1.8f), 3.5f),
        };
        // Level 60 gives 0.8 and level 100 gives 1; above that it is the power curve's step to the
        // next level.
        float growth = level <= 100 ? level / 200f + 0.5f : getPowerCurve(level + 1) - getPowerCurve(level);
        // From level 199 on both lookups hit the table's last row, so their difference is 0.
        if (growth <= 0) growth = 1;

        // Negative rolls count as 0. A vitality of 1.2 at quality 2.5 makes 3, about a twentieth
        // of the level's HP.
        return new(
            power + bonus,
            (int)(Math.Max(vitality * quality, 0) * getHPForLevel(level) * 0.05f * (1 / 3f)),
            growth * Math.Max(muscle * quality, 0),
            growth * Math.Max(intelligence * quality, 0));
    }
}
