namespace app;

/// <summary>What comes of putting a thing on, or of forging it: one answer for all panels that tell of it.</summary>
public sealed record GearChange(EquipSlot slot, ItemData? replaced, HeroFigures now, HeroFigures then)
{
    public static GearChange whenWorn(CharacterData hero, EquipSlot slot, ItemData item) =>
        new(slot, hero.getEquipment(slot), HeroFigures.of(hero), HeroFigures.of(hero, slot, item));

    /// <summary>
    /// Where he would most likely wear it, but never in place of a better weapon while he has a weaker one; if he has its like, only among those. A weapon
    /// strikes alike in each slot, so it is compared with all of his.
    /// </summary>
    public static GearChange whenWorn(CharacterData hero, ItemData item)
    {
        var change = whenLikely(hero, item);
        if (item.slot != ItemSlot.Weapon) return change;
        if (change is { gain: < 0, replaced: { } better })
            change = GearSlots.weapons.Where(slot => GearSlots.isOpen(slot) && (better.kind != item.kind || hero.getEquipment(slot)?.kind == item.kind))
                .Select(slot => whenWorn(hero, slot, item)).MaxBy(static one => one.gain)!;
        return change with { then = change.then with { attacks = new(change.then.attacks[(int)change.slot]) } };
    }

    static GearChange whenLikely(CharacterData hero, ItemData item) => whenWorn(hero, GearSlots.getBest(hero, item), item);

    /// <summary>In what matters most for the slot.</summary>
    public float gain => slot <= EquipSlot.SkillWeaponB ? then.attacks[(int)slot] - now.attacks[(int)slot] : then.defence - now.defence;

    /// <summary>
    /// How much better off he would be with a weapon or armour, as far as one can read it; 0 if he wears it or doesn't know it yet. It counts where he would
    /// most likely wear it: whoever still has his first bow beside a good sword would read of each find that it is better.
    /// </summary>
    public static float gainOf(CharacterData hero, ItemData item) =>
        item.isSealed || !item.isNotAccessory || hero.isEquipped(item) ? 0 : MathUtil.round1(whenLikely(hero, item).gain);

    /// <summary>Nothing of his changes if he doesn't wear it.</summary>
    public static GearChange forge(CharacterData hero, ItemData item) => new(EquipSlot.Max, null, HeroFigures.of(hero), HeroFigures.of(hero, forged: item));
}
