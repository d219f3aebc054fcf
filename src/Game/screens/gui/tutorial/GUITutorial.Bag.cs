namespace app.gui;

/// <summary>A sword and an armour, and the hero's own bag to put them on in.</summary>
public sealed partial class GUITutorial
{
    ScenarioMessageId? bagStep;

    async Task inventoryLessonAsync()
    {
        Chaser.setPlayerChase(true);
        ItemData sword = inventory.bag.Find(static item => item.slot == ItemSlot.Weapon)!, armor = inventory.bag.Find(static item => item.slot == ItemSlot.Armor)!;
        inventory.bag.Clear();
        inventory.bag.AddRange([armor, sword]); // the bag opens on the latest, which is spoken of first
        var bag = GUIManager.Instance!.Inventory;
        while (!isWorn(sword) || !isWorn(armor))
        {
            bagStep = null;
            await showTextAsync(ScenarioMessageId.Tutorial_06, "Pause");
            teach(InputButton.Pause);
            await Until(() => bag.isOpen);
            prompt.isInBag = true;
            await Until(() => !guide(bag, sword, armor));
            prompt.isInBag = false;
        }
        lockInput(InputButton.Pause);
        await hideTextAsync();
    }

    /// <summary>Follows the hand, whichever of the two it takes first. False when the bag is closed.</summary>
    bool guide(GuiInventory bag, ItemData sword, ItemData armor)
    {
        if (!bag.isOpen) return false;
        var held = bag.gear?.held;
        var next = held ?? (!isWorn(sword) ? sword : !isWorn(armor) ? armor : null);
        var step = next == null ? ScenarioMessageId.Tutorial_11
            : next == sword ? held == null ? ScenarioMessageId.Tutorial_07 : ScenarioMessageId.Tutorial_08
            : held == null ? ScenarioMessageId.Tutorial_09 : ScenarioMessageId.Tutorial_10;
        if (step != bagStep) Run(() => showTextAsync(step, next == null ? "AttackB" : "AttackA"));
        bagStep = step;
        var place = bag.gear is { } gear ? gear.guide(next) : bag.Object.GetBelow<Tabs>()?.Object.Find("Tab"); // he has turned the page
        finger.target = next == null ? bag.ExitButton : place;
        return true;
    }

    static bool isWorn(ItemData item) => inventory.hero.isEquipped(item);
}
