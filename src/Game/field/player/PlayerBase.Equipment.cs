/*
 * Gives each slot of the character record a property, so that the record stays the only store of
 * what he wears. Reading goes through getItem; writing goes through equip, which stores the item
 * and then calls onEquipmentChanged, where Player works out his stats again.
 */
namespace app;

/// <summary>What he wears, by the slots of his record.</summary>
public abstract partial class PlayerBase
{
    public ItemData? weaponA { get => getItem(EquipSlot.WeaponA); set => equip(EquipSlot.WeaponA, value); }
    public ItemData? weaponB { get => getItem(EquipSlot.WeaponB); set => equip(EquipSlot.WeaponB, value); }
    public ItemData? skillWeaponA { get => getItem(EquipSlot.SkillWeaponA); set => equip(EquipSlot.SkillWeaponA, value); }
    public ItemData? skillWeaponB { get => getItem(EquipSlot.SkillWeaponB); set => equip(EquipSlot.SkillWeaponB, value); }
    public ItemData? armor { get => getItem(EquipSlot.Armor); set => equip(EquipSlot.Armor, value); }
    public ItemData? helm { get => getItem(EquipSlot.Helm); set => equip(EquipSlot.Helm, value); }
    public ItemData? boots { get => getItem(EquipSlot.Boots); set => equip(EquipSlot.Boots, value); }
    public ItemData? accessoryA { get => getItem(EquipSlot.AccA); set => equip(EquipSlot.AccA, value); }
    public ItemData? accessoryB { get => getItem(EquipSlot.AccB); set => equip(EquipSlot.AccB, value); }

    /// <summary>Takes an item off, wherever he wears it.</summary>
    public void disarmment(ItemData item)
    {
        if (!characterData.isEquipped(item)) return;
        // Goes on after a match, so an item found in two of these slots leaves both; the sprites
        // follow once, after the loop.
        for (var slot = EquipSlot.WeaponA; slot <= EquipSlot.AccB; slot++)
            if (getItem(slot) == item) equip(slot, null);
        applySprites();
    }

    /// <summary>Everything that he wears is blessed.</summary>
    public void applyBlessing(SeededRandom random)
    {
        for (var slot = EquipSlot.WeaponA; slot <= EquipSlot.AccC; slot++) getItem(slot)?.bless(random);
        // Blessing works on the items themselves and passes by equip, so the stats must be renewed
        // here.
        onEquipmentChanged();
    }

    public virtual void onEquipmentChanged() { }

    ItemData? getItem(EquipSlot slot) => characterData.getEquipment(slot);

    void equip(EquipSlot slot, ItemData? item)
    {
        // Stored first, because the recalculation reads the slots back from the record; null
        // empties the slot.
        characterData.setEquipment(slot, item);
        onEquipmentChanged();
    }
}
