namespace app;

/// <summary>Where gear goes.</summary>
public static class GearSlots
{
    public static readonly EquipSlot[] weapons = [EquipSlot.WeaponA, EquipSlot.WeaponB, EquipSlot.SkillWeaponA, EquipSlot.SkillWeaponB];

    /// <summary>The slots of skills are bought in the village.</summary>
    public static bool isOpen(EquipSlot slot) => slot switch
    {
        EquipSlot.SkillWeaponA => GameData.current.getUpgradeLevel(ShopUpgradeKind.Skill) >= 1,
        EquipSlot.SkillWeaponB => GameData.current.getUpgradeLevel(ShopUpgradeKind.Skill) >= 2,
        _ => true,
    };

    public static bool accepts(EquipSlot slot, ItemData item) => isOpen(slot) && item.slot == kindOf(slot);

    public static ItemSlot kindOf(EquipSlot slot) => slot switch
    {
        EquipSlot.Armor => ItemSlot.Armor,
        EquipSlot.Helm => ItemSlot.Helm,
        EquipSlot.Boots => ItemSlot.Boots,
        EquipSlot.AccA => ItemSlot.AccessoryA,
        EquipSlot.AccB => ItemSlot.AccessoryB,
        _ => ItemSlot.Weapon,
    };

    /// <summary>Where a hero would most likely wear it: in place of its like, else where nothing is, else in place of the first whose damage is of the same sort.</summary>
    public static EquipSlot getBest(CharacterData hero, ItemData item)
    {
        if (item.slot != ItemSlot.Weapon) return EquipSlot.Armor + (item.slot - ItemSlot.Armor);
        var type = ParameterMaster.weaponTable[item.kind].damageType;
        return find(worn => worn?.kind == item.kind) ?? find(static worn => worn == null) ?? find(worn => worn!.isWeaponType(type)) ?? EquipSlot.WeaponA;

        EquipSlot? find(Predicate<ItemData?> isFitting)
        {
            foreach (var slot in weapons) if (isOpen(slot) && isFitting(hero.getEquipment(slot))) return slot;
            return null;
        }
    }
}
