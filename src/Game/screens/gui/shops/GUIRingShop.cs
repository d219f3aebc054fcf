namespace app.gui;

/// <summary>Maren raises the effects of rings and charms and adds new ones.</summary>
public sealed class GUIRingShop : EffectShop
{
    const int MostPlaces = (int)ItemRarity.Legendary + 1;
    const int Plus = 14; // among the digits
    const float Side = 16, Apart = 22;

    Image[] places = [];
    SceneObject well = null!;

    protected override float foot => 30;

    protected override SystemText title => SystemText.Ring;
    protected override (NPCId Who, NPCName Name) keeper => (NPCId.RingShop, NPCName.Maren);

    protected override IEnumerable<ItemData> goods => inventory.bag.Where(static item => !item.isNotAccessory)
        .Concat(new[] { EquipSlot.AccA, EquipSlot.AccB }.Select(hero.getEquipment).OfType<ItemData>());

    protected override SystemText noGoods => SystemText.NoRings;

    protected override IEnumerable<EffectStep> stepsOf(ItemData item) => new GUIAccessoryBuild(item).slots.SelectMany(static slot => slot);

    protected override void buildFoot(SceneObject window, Rect rect)
    {
        well = Widgets.picture(window, InterfaceSprites.well, rect).Object;
        places = [.. Enumerable.Range(0, MostPlaces).Select(i => Widgets.picture(well, IconSprites.locks[0], Grid.middle((i - (MostPlaces - 1) / 2f) * Apart, 0, Side, Side)))];
    }

    /// <summary>Its effects, the place for a new one, and those that open after it.</summary>
    protected override void showFoot(ItemData? item)
    {
        well.Active = item != null;
        var slots = item == null ? [] : new GUIAccessoryBuild(item).slots;
        for (int i = 0; i < MostPlaces; i++)
        {
            places[i].Enabled = i < slots.Length;
            if (!places[i].Enabled) continue;
            bool isFree = i == item!.effectCount;
            places[i].Sprite = Assets.Get(isFree ? InterfaceSprites.digits[Plus] : slots[i].Length == 0 ? IconSprites.locks[0] : slots[i][0].icon);
            places[i].SetNativeSize();
            if (!isFree) places[i].Rect.SizeDelta = new Vector2(Side) * Grid.Pixel;
        }
    }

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
