namespace app.gui;

/// <summary>
/// What clicks on gear do: first on a thing in the bag, then on the slot that it goes into; or twice on a slot, to take off what is worn there.
/// </summary>
public sealed class GearSelection(Player hero, InventoryData inventory)
{
    readonly CharacterData record = hero.characterData;

    public InventoryMode mode { get; private set; }

    /// <summary>The chosen thing of the bag, or <see cref="slot"/> is the chosen slot; never both.</summary>
    public ItemData? bagItem { get; private set; }
    public EquipSlot? slot { get; private set; }

    /// <summary>Whether what is held could go there.</summary>
    public bool isTarget(EquipSlot slot) => mode == InventoryMode.Equip && GearSlots.accepts(slot, bagItem!);

    public void onItemClicked(ItemData item)
    {
        if (item != bagItem) hold(item);
        else if (mode == InventoryMode.Equip && item.slot is not (ItemSlot.Weapon or ItemSlot.AccessoryB)) equipSlotClicked(GearSlots.getBest(record, item));
        else deselect();
    }

    public void equipSlotClicked(EquipSlot clicked)
    {
        if (mode == InventoryMode.Sealed) return;
        if (isTarget(clicked)) equip(clicked, bagItem!);
        else if (mode != InventoryMode.EquipInv && GearSlots.isOpen(clicked))
        {
            (mode, bagItem, slot) = (InventoryMode.EquipInv, null, clicked);
            return;
        }
        else if (clicked == slot && !inventory.isBagFull) unequip(clicked);
        deselect();
    }

    public void deselect() => (mode, bagItem, slot) = (InventoryMode.Default, null, null);

    /// <summary>For good. False if it is locked.</summary>
    public bool discardSelected(ItemData item)
    {
        if (item.isLocked) return false;
        if (record.isEquipped(item)) hero.disarmment(item);
        inventory.bag.Remove(item);
        deselect();
        return true;
    }

    void hold(ItemData item) => (mode, bagItem, slot) = (item.hasFlag(ItemFlag.Sealed) ? InventoryMode.Sealed : InventoryMode.Equip, item, null);

    void equip(EquipSlot slot, ItemData item)
    {
        var before = record.getEquipment(slot);
        inventory.bag.Remove(item);
        if (before != null) inventory.bag.Add(before);
        wear(slot, item);
    }

    void unequip(EquipSlot slot)
    {
        if (record.getEquipment(slot) is not { } item) return;
        inventory.bag.Add(item);
        wear(slot, null);
    }

    void wear(EquipSlot slot, ItemData? item)
    {
        record.setEquipment(slot, item);
        hero.onEquipmentChanged();
        hero.applySprites();
    }
}
