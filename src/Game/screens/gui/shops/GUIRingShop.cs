namespace app.gui;

/// <summary>Maren raises the effects of rings and charms and adds new ones.</summary>
public sealed class GUIRingShop : EffectShop
{
    protected override SystemText title => SystemText.Ring;
    protected override (NPCId Who, NPCName Name) keeper => (NPCId.RingShop, NPCName.Maren);

    protected override IEnumerable<ItemData> goods => inventory.bag.Where(static item => !item.isNotAccessory)
        .Concat(new[] { EquipSlot.AccA, EquipSlot.AccB }.Select(hero.getEquipment).OfType<ItemData>());

    protected override SystemText noGoods => SystemText.NoRings;

    protected override IEnumerable<EffectStep> stepsOf(ItemData item) => new GUIAccessoryBuild(item).slots.SelectMany(static slot => slot);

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
