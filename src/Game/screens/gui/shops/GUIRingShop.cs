/*
 * Fills in what the shared effect shop needs to deal in accessories. goods names the things,
 * stepsOf gives the steps that can be bought for one, and answer turns the chosen step into the
 * keeper's words. Below that, buildFoot makes a fixed set of lines once, and showFoot fills them
 * again for each item from the slots that GUIAccessoryBuild finds.
 */
namespace app.gui;

/// <summary>Maren raises the effects of rings and charms and adds new ones.</summary>
public sealed class GUIRingShop : EffectShop
{
    /// <summary>
    /// One line for each rarity from 0 to Legendary. The height of the foot and the number of lines
    /// both come from it and must stay in step.
    /// </summary>
    const int MostPlaces = (int)ItemRarity.Legendary + 1;
    const int Plus = 14; // among the digits
    const float Side = 13, Step = 16, TextLeft = 19, Width = 98;

    (Image Sign, Label Text)[] places = [];
    SceneObject well = null!;

    protected override float foot => MostPlaces * Step + 8;

    protected override SystemText title => SystemText.Ring;
    protected override (NPCId Who, NPCName Name) keeper => (NPCId.RingShop, NPCName.Maren);

    /// <summary>
    /// Accessories in the bag come first, then the two that are worn; OfType leaves out an empty
    /// place, which is null.
    /// </summary>
    protected override IEnumerable<ItemData> goods => inventory.bag.Where(static item => !item.isNotAccessory)
        .Concat(new[] { EquipSlot.AccA, EquipSlot.AccB }.Select(hero.getEquipment).OfType<ItemData>());

    protected override SystemText noGoods => SystemText.NoRings;

    protected override IEnumerable<EffectStep> stepsOf(ItemData item) => new GUIAccessoryBuild(item).slots.SelectMany(static slot => slot.skills);

    protected override void buildFoot(SceneObject window, Rect rect)
    {
        well = Widgets.picture(window, InterfaceSprites.well, rect).Object;
        places = [.. Enumerable.Range(0, MostPlaces).Select(place)];

        (Image, Label) place(int i)
        {
            var sign = Widgets.fitted(well, IconSprites.locks[0], Grid.topLeft(4, 3 + i * Step, Side, Side));
            var text = Widgets.label(well, "", Grid.topLeft(TextLeft, 3 + i * Step, Width - TextLeft, Side), Inks.Small);
            text.Wraps = false;
            return (sign, text);
        }
    }

    /// <summary>Its effects, the place for a new one, and those that open after it.</summary>
    protected override void showFoot(ItemData? item)
    {
        // Without an item the slots are empty as well, so the loop turns every line off.
        well.Active = item != null;
        var slots = item == null ? [] : new GUIAccessoryBuild(item).slots;
        for (int i = 0; i < MostPlaces; i++)
        {
            var (sign, text) = places[i];
            sign.Enabled = text.Enabled = i < slots.Length;
            // This also guards slots[i], which has no entry for the lines beyond the item's slots.
            if (!sign.Enabled) continue;
            var slot = slots[i];
            // An effect that is there goes first, then the lock; what is left is a free place and
            // gets the plus sign.
            sign.Sprite = Assets.Get(slot.isUpgrade ? slot.firstSkill.icon : slot.isLocked ? IconSprites.locks[0] : InterfaceSprites.digits[Plus]);
            text.Text = slot.isUpgrade ? $"{slot.firstSkill.name} Lv.{slot.firstSkill.level}"
                : TextTable.getSystem(slot.isLocked ? SystemText.LockedEffect : SystemText.FreeEffect);
            text.Color = slot.isLocked ? Inks.off : Vector4.One;
            // Has to follow the new text, which is fitted to 98 - 19 - 4 = 75 units.
            Widgets.shrinkToFit(text, (Width - TextLeft - 4) * Grid.Pixel);
        }
    }

    /// <summary>
    /// No step at all gives null and so the greeting. A step that can be bought adds an effect at
    /// level 0 and raises one above that; errors not named here count as the highest level.
    /// </summary>
    protected override ScenarioMessageId answer(EffectStep? step) => step?.error switch
    {
        null => ScenarioMessageId.Ring_Shop_00,
        BuildError.None => step.level == 0 ? ScenarioMessageId.Ring_Shop_Append : ScenarioMessageId.Ring_Shop_Confirm,
        BuildError.Gem => ScenarioMessageId.Ring_Shop_Gem_Shortage,
        BuildError.Material => ScenarioMessageId.Ring_Shop_Material_Shortage,
        BuildError.GemMat => ScenarioMessageId.Ring_Shop_Gem_Material_Shortage,
        _ => ScenarioMessageId.Ring_Shop_MaxLevel,
    };
}
