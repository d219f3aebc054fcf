/*
 * Makes weapons: makeWeapon sets kind and power, lets rollWeaponEffects draw the random effects,
 * then adds the element that a rod's kind brings. The draws come from the class-wide random, power
 * first, so their order and number decide what a seed gives. Callers that need a repeatable weapon
 * seed it beforehand, as makeGear does.
 */
namespace app;

partial class ParameterMaster
{
    /// <summary>
    /// By rarity: a legendary weapon made at level 10 becomes level 14.
    /// </summary>
    static readonly int[] weaponLevelBonus = [0, 1, 3, 4];
    /// <summary>
    /// Scratch list that makeGear clears and refills on each weapon, so its content doesn't outlast
    /// the call.
    /// </summary>
    static readonly List<WeaponKind> weaponCandidates = [];

    public static ItemData makeWeapon(int level, ItemRarity rarity, WeaponKind kind)
    {
        var item = new ItemData();
        int itemLevel = level + weaponLevelBonus[(int)rarity];
        item.setupWeapon(kind, (int)rarity, itemLevel, rarity, getItemPower(itemLevel) * range(0.975f, 1.025f));
        // Takes the level without the rarity's bonus, so a legendary made at 19 still rolls as
        // below 20.
        rollWeaponEffects(item, level, kind);
        if (getElement(kind) is { } element) item.addEffect(element);
        return item;
    }

    /// <summary>Gives an item the power of a level, as companions carry it.</summary>
    public static void setItemPower(ItemData? item, int level)
    {
        // No random spread here, unlike makeWeapon, so a level gives the same power each time.
        if (item is not null) item.power = getItemPower(level);
    }

    static void rollWeaponEffects(ItemData item, int level, WeaponKind kind)
    {
        int depth = level < 20 ? 0 : level < 40 ? 1 : 2;
        // A rare weapon at level 25 gets 2 + 1 = 3 rolls, a legendary one at level 40 gets 5.
        int rolls = item.rarity switch { ItemRarity.Common => 0, ItemRarity.Uncommon => 1, ItemRarity.Rare => 2 + depth, _ => 3 + depth };
        var candidates = getWeaponCandidates(kind);
        for (; rolls > 0; rolls--)
        {
            // Five rolls strike out at most six of the nine effects that every kind has, so the
            // list never runs empty.
            var effect = candidates[random.Next(0, candidates.Count)];
            item.addEffect(effect);
            // The drawn element stays, so a later roll can draw it again, but no second element
            // can join it.
            if (isElement(effect)) candidates.RemoveAll(other => isElement(other) && other != effect);
            if (effect == WeaponEffect.Bomb) candidates.Remove(WeaponEffect.Slash);
            if (effect == WeaponEffect.Slash) candidates.Remove(WeaponEffect.Bomb);
            if (item.isEffectMax(effect)) candidates.Remove(effect);
        }
    }

    // The order decides what a seed gives.
    static List<WeaponEffect> getWeaponCandidates(WeaponKind kind)
    {
        bool rod = getElement(kind) is not null;
        List<WeaponEffect> candidates = rod ? [] : [WeaponEffect.Fire, WeaponEffect.Ice, WeaponEffect.Thunder, WeaponEffect.Light, WeaponEffect.Dark];
        if (rod || kind == WeaponKind.Bomb) candidates.Add(WeaponEffect.Charge);
        candidates.AddRange([
            WeaponEffect.Bomb, WeaponEffect.Giant, WeaponEffect.Critical, WeaponEffect.Concentrate, WeaponEffect.Lite,
            WeaponEffect.Slash, WeaponEffect.Heart, WeaponEffect.Gem, WeaponEffect.Exp,
        ]);
        if (kind == WeaponKind.Bow || (rod && kind != WeaponKind.DarkRod)) candidates.AddRange([WeaponEffect.Ricochet, WeaponEffect.Penetrate]);
        return candidates;
    }

    /// <summary>
    /// Holds only while the elements stay together in the enum, from Fire to Dark.
    /// </summary>
    static bool isElement(WeaponEffect effect) => effect is >= WeaponEffect.Fire and <= WeaponEffect.Dark;
}
