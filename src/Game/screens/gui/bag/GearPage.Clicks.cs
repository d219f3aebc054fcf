namespace app.gui;

partial class GearPage
{
    bool isHolding => selection.mode != InventoryMode.Default;

    void back()
    {
        if (!isHolding) return;
        int held = heldRow;
        selection.deselect();
        refresh();
        returnTo(held);
    }

    /// <summary>Where he would most likely wear it.</summary>
    GuiItem bestSlot(ItemData item) => equipment[(int)GearChange.whenWorn(record, item).slot];

    int heldRow => selection.bagItem is { } item ? order.items.IndexOf(item) : -1;

    /// <summary>The keys go on to where it would most likely be worn, and come back to the list afterwards.</summary>
    void onItemClicked(GuiItem cell)
    {
        if (AppInput.isByKeys && selection.mode == InventoryMode.Equip && cell.data == selection.bagItem)
        {
            onSlotClicked(bestSlot(cell.data!)); // a click holds it, and the key puts it on, as its sign says
            return;
        }
        int row = order.items.IndexOf(cell.data!);
        selection.onItemClicked(cell.data!);
        if (selection.mode == InventoryMode.Equip && cell.data!.slot is ItemSlot.Weapon or ItemSlot.AccessoryB) World.Current.Interface.IgnoreSecondClick(); // it would put it back
        refresh();
        if (selection.mode == InventoryMode.Equip && AppInput.isByKeys) focus.select(bestSlot(selection.bagItem!).Object, true);
        else if (selection.mode == InventoryMode.Default) returnTo(row);
        disp.dress(record);
    }

    void onSlotClicked(GuiItem cell)
    {
        var slot = (EquipSlot)Array.IndexOf(equipment, cell);
        int held = heldRow;
        if (selection.slot == slot && cell.data != null && inventory.isBagFull) Widgets.refuse(capacity);
        selection.equipSlotClicked(slot);
        refresh();
        if (selection.mode == InventoryMode.Default) returnTo(held);
        disp.dress(record);
    }

    /// <summary>Does at once what its caption says, for those who have only a mouse.</summary>
    void onSubmitClicked()
    {
        if (keyRow.isElsewhere || shown is not { } item)
        {
            AppInput.currentSelected?.Get<Control>()?.Submit();
            return;
        }
        if (item.hasFlag(ItemFlag.Sealed)) return;
        bool isWorn = record.isEquipped(item);
        var cell = isWorn ? Array.Find(equipment, worn => worn.data == item)! : equipment[(int)change!.slot];
        selection.deselect(); // another slot may be held
        if (isWorn) onSlotClicked(cell);
        else selection.onItemClicked(item);
        onSlotClicked(cell);
        World.Current.Interface.IgnoreSecondClick(); // the sign stands for the next thing in the list now
    }

    void returnTo(int row)
    {
        if (row >= 0 && AppInput.isByKeys) light(row);
    }

    /// <summary>Where nothing is left, hasty presses mustn't take off what he wears.</summary>
    void light(int row) => focus.select(list.reveal(Math.Min(row, list.count - 1)) ?? sortButtons.quietOne.Object, true);

    void onLockButtonClicked()
    {
        shown!.setLocked(!shown.isLocked);
        refresh();
    }

    async Task discard()
    {
        var item = shown!;
        int row = order.items.IndexOf(item);
        if (!await Discarding.confirm(question, item, screen.Lifetime) || !selection.discardSelected(item)) return;
        bool isComparing = row >= 0 && Array.IndexOf(equipment, lit) >= 0; // the light is on a slot that would have taken it
        if (isComparing) lit = null; // or the next press would mean what he wears there
        refresh();
        if (isComparing) light(row);
        else if (AppInput.currentSelected == null) returnTo(row); // he had read about one of its effects
        disp.dress(record);
    }
}
