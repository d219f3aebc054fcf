namespace app.gui;

/// <summary>For somebody who opens his first bag.</summary>
partial class GearPage
{
    bool isGuided;

    public ItemData? held => selection.bagItem;

    /// <summary>
    /// Where this thing lies, or, while it is held, where it goes: no other slot takes it then. Meanwhile nothing can be thrown away, and whoever goes on
    /// pressing the same key doesn't take off again what he has just put on.
    /// </summary>
    public SceneObject? guide(ItemData? item)
    {
        isGuided = true;
        lockButton.clickable = trushBoxButton.clickable = false;
        submitKey.clickable = item != null;
        var slot = item == null || item != held ? null : bestSlot(item);
        foreach (var cell in equipment) cell.Button.Interactable = cell == slot;
        var target = item == null ? null : (slot ?? list.find(order.items.IndexOf(item)))?.Object;
        bool isClosed = AppInput.currentSelected?.Get<Control>() is { Interactable: false }; // a mouse has just put something on in that slot
        if (isClosed && target != null) focus.select(target, true);
        return target;
    }
}
