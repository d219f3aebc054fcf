/*
 * Tells which materials drop at a level, what they are worth and what an item's upgrades take.
 * Material ids are laid out in classes of MaterialNum entries, each starting with its plain
 * material, so a class start plus a kind's offset names a material. getForgeMaterials joins the
 * two: the reinforcement count picks class and amount, getForgeMaterial the offset.
 */
namespace app;

partial class ParameterMaster
{
    /// <summary>The level from which each material class drops; -1 is never.</summary>
    public static readonly int[] materialClassLevels = [0, 20, -1];

    /// <summary>The plain material of every class that drops at this level.</summary>
    public static IEnumerable<MaterialId> getBaseMaterials(int level)
    {
        // Level 25 yields the first ids of classes 0 and 1; class 2, at -1, is passed over.
        for (int i = 0; i < materialClassLevels.Length; i++)
            if (materialClassLevels[i] >= 0 && materialClassLevels[i] <= level) yield return (MaterialId)(i * (int)MaterialId.MaterialNum);
    }

    /// <summary>What alchemy reckons a material at.</summary>
    public static int getMaterialValue(int id) => id switch { < (int)MaterialId.Class_Middle => 1, < (int)MaterialId.Class_High => 10, _ => 100 };

    /// <summary>What one more reinforcement of the item takes.</summary>
    public static void getForgeMaterials(List<(MaterialId id, int count)>? costs, ItemData item)
    {
        if (costs is null) return;
        // From the fifth reinforcement on the price stays the same.
        var (grade, count) = item.reinforceCount switch
        {
            0 => (MaterialId.Class_Low, 6),
            1 => (MaterialId.Class_Low, 15),
            2 => (MaterialId.Class_Middle, 6),
            3 => (MaterialId.Class_Middle, 15),
            _ => (MaterialId.Class_Middle, 45),
        };
        // The caller's list is reused, so what it held is dropped.
        costs.Clear();
        costs.Add((grade, count));
        // The low class's ids serve as offsets, so the classes must keep the same order. A fire
        // weapon reinforced twice takes 6 plain middle materials and 6 middle ones for fire.
        costs.Add((grade + (int)getForgeMaterial(item), count));
    }

    /// <summary>
    /// Returns a low-class id, which the caller shifts to the right class.
    /// </summary>
    static MaterialId getForgeMaterial(ItemData item)
    {
        if (item.slot == ItemSlot.Armor)
            return (WeightClass)item.kind switch
            {
                WeightClass.Normal => MaterialId.Defence,
                WeightClass.Heavy => MaterialId.Vitality,
                WeightClass.Light => MaterialId.Intelligence,
                _ => MaterialId.Muscle,
            };
        if (item.slot == ItemSlot.Weapon)
            for (var element = WeaponEffect.Fire; element <= WeaponEffect.Dark; element++)
                if (item.hasEffect(element)) return MaterialId.Fire + (element - WeaponEffect.Fire);
        // Weapons without an element and slots other than Armor and Weapon end here.
        return MaterialId.Muscle;
    }

    /// <summary>The gems for raising an item's skill, the same for every item.</summary>
    public static int getReinforceCost(int level, int reinforceCount) => 1000000;

    /// <summary>
    /// Adds to the list without clearing it, unlike getForgeMaterials, so a reused list must be
    /// emptied by the caller.
    /// </summary>
    public static void getReinforceMaterials(int effect, int effectLevel, List<(MaterialId id, int count)> costs) => costs.Add((MaterialId.Base, 10));

    public static void getReinforceMaterialsB(int effect, int effectLevel, List<(MaterialId id, int count)> costs) =>
        getReinforceMaterials(effect, effectLevel, costs);
}
