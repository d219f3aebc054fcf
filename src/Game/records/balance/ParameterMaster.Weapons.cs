/*
 * Holds the fixed data of weapon kinds and effects, and the lookups on them. weaponTable is
 * indexed by the kind's number, so its rows must follow the order of WeaponKind; makeGear reads
 * each row's flag to offer only opened kinds. getElement maps rods to elements by distance: the
 * second rod gets the second element, so both enums must keep the same order. makeWeapon adds that
 * element to the item, and getWeaponCandidates treats a kind that has one as a rod.
 */
namespace app;

partial class ParameterMaster
{
    /// <summary>By <see cref="WeaponKind"/>.</summary>
    public static readonly WeaponParams[] weaponTable =
    [
        new("素手", 2, ProgressFlag.Default, DamageType.Physical),
        new("剣", 2, ProgressFlag.Default, DamageType.Physical),
        new("斧", 2, ProgressFlag.Grassland_Open, DamageType.Physical),
        new("弓", 7, ProgressFlag.Default, DamageType.Physical),
        new("拳", 2, ProgressFlag.Snow_Open, DamageType.Physical),
        new("炎の杖", 6, ProgressFlag.Default, DamageType.Magic),
        new("氷の杖", 6, ProgressFlag.Snow_Open, DamageType.Magic),
        new("雷の杖", 6, ProgressFlag.Wasteland_Open, DamageType.Magic),
        new("光の杖", 4, ProgressFlag.Ruin_Open, DamageType.Magic),
        new("闇の杖", 4, ProgressFlag.MysticForest_Open, DamageType.Magic),
        new("爆弾", 1.5f, ProgressFlag.Wasteland_Open, DamageType.Physical),
        new("フレイル", 3, ProgressFlag.Grassland_Open, DamageType.Physical),
    ];

    /// <summary>An effect's value at levels 1 to 3.</summary>
    static readonly Dictionary<WeaponEffect, float[]> weaponEffectValues = new()
    {
        [WeaponEffect.AttackUp] = [1, 1, 1],
        [WeaponEffect.Fire] = [20, 30, 40],
        [WeaponEffect.Ice] = [20, 30, 40],
        [WeaponEffect.Thunder] = [20, 30, 40],
        [WeaponEffect.Light] = [20, 30, 40],
        [WeaponEffect.Dark] = [20, 30, 40],
        [WeaponEffect.Bomb] = [1, 1, 1],
        [WeaponEffect.Slash] = [1, 1, 1],
        [WeaponEffect.Giant] = [10, 20, 30],
        [WeaponEffect.Critical] = [10, 20, 30],
        [WeaponEffect.Heart] = [3, 6, 9],
        [WeaponEffect.Gem] = [3, 6, 9],
        [WeaponEffect.Penetrate] = [1, 2, 3],
        [WeaponEffect.Ricochet] = [1, 3, 5],
        [WeaponEffect.Concentrate] = [5, 10, 15],
        [WeaponEffect.Lite] = [4, 8, 12],
        [WeaponEffect.Exp] = [3, 6, 9],
        [WeaponEffect.Charge] = [5, 10, 15],
        [WeaponEffect.Blessing] = [1, 1, 1],
    };

    /// <summary>
    /// Reads the effect's level from the item and leaves the range check to the overload below.
    /// </summary>
    public static float getEffectValue(ItemData item, WeaponEffect effect) => getEffectValue(effect, item.getEffectLevel(effect));

    /// <summary>
    /// Giant at level 2 gives 20. A level outside 1 to 3 gives 0 before the table is touched;
    /// within it, an effect without a row throws.
    /// </summary>
    public static float getEffectValue(WeaponEffect effect, int level) => level is >= 1 and <= 3 ? weaponEffectValues[effect][level - 1] : 0;

    /// <summary>A weapon kind's own element, which all its weapons carry.</summary>
    public static WeaponEffect? getElement(WeaponKind kind) =>
        kind is >= WeaponKind.FireRod and <= WeaponKind.DarkRod ? WeaponEffect.Fire + (kind - WeaponKind.FireRod) : null;
}
