/*
 * Forges weapons and armour one step at a time for gems and materials. For a chosen item, judge
 * decides whether the trade may go ahead, addNeeds lists the materials in the question, and trade
 * takes payment and strengthens the item. showItem previews the result beside the list. The
 * methods share one list, neededMaterials, and each has it filled for its own item before reading
 * it, so none relies on what another left there.
 */
namespace app.gui;

/// <summary>Raises weapons and armour, worn or not, for gems and materials.</summary>
sealed class ForgePage : TradePage
{
    const float NeedHeight = 22;

    readonly List<(MaterialId id, int count)> neededMaterials = [];
    readonly GUIMaterialDisp[] materials;

    /// <summary>
    /// The list gives up 48 units of height, two rows of 22 and a gap of 4, for the material rows
    /// beneath it. showItem reads materials, so they must exist before open().
    /// </summary>
    public ForgePage(Place place) : base(place, ItemCellMode.Forge, SystemText.Forge, listHeight: ListHeight - 2 * NeedHeight - 4)
    {
        materials = [need(0), need(1)];
        foreach (var row in materials) row.Object.Active = false; // until there is something to forge
        if (GameData.current.isProgress(ProgressFlag.BattlefieldBoss_Defeated)) // its prices would only puzzle a younger hero
            place.keys.add("SkillA", SystemText.UpgradeEffect, raiseEffects);
        open();

        // Counts up from the bottom of the full list area: row 0 starts 44 units above it, row 1
        // 22 units above, each a unit shorter than its share to leave a gap.
        GUIMaterialDisp need(int i) => Widgets.material(place.sheet, Grid.topLeft(246, 14 + ListHeight - (2 - i) * NeedHeight, 186, NeedHeight - 1));
    }

    /// <summary>What lies in the bag, then what the hero wears.</summary>
    protected override IEnumerable<ItemData> goods => bag
        .Concat(Enumerable.Range(0, (int)EquipSlot.AccA).Select(slot => hero.getEquipment((EquipSlot)slot)).OfType<ItemData>())
        .Where(static item => item.isNotAccessory);

    protected override uint priceOf(ItemData item) => item.forgePrice;
    protected override ScenarioMessageId asks => ScenarioMessageId.Shop_Build_Confirm;

    /// <summary>
    /// The limit is tested first, so no materials are looked up for an item that can't go further.
    /// With gems enough but one material short, the pair is (false, true) and the answer is
    /// Shop_Material_Shortage.
    /// </summary>
    protected override (ScenarioMessageId Says, bool Can) judge(ItemData item)
    {
        if (item.isReinforceMax) return (ScenarioMessageId.Shop_Max_Forge, false);
        ParameterMaster.getForgeMaterials(neededMaterials, item);
        bool hasMaterials = neededMaterials.TrueForAll(static need => game.inventory.getMaterial(need.id) >= need.count);
        return (hasMaterials, game.money >= item.forgePrice) switch
        {
            (true, true) => (ScenarioMessageId.Shop_Build_Confirm, true),
            (true, false) => (ScenarioMessageId.Shop_Gem_Shortage, false),
            (false, true) => (ScenarioMessageId.Shop_Material_Shortage, false),
            _ => (ScenarioMessageId.Shop_GemAndMaterial_Shortage, false),
        };
    }

    protected override void addNeeds(ItemData item, GUIMessageBox question)
    {
        ParameterMaster.getForgeMaterials(neededMaterials, item);
        foreach (var (id, count) in neededMaterials) question.addMaterial(id, count);
    }

    /// <summary>
    /// Checks nothing itself and counts on judge having allowed it. Needs and price are read and
    /// paid before the item changes, so they are those of the step that was offered.
    /// </summary>
    protected override void trade(ItemData item)
    {
        ParameterMaster.getForgeMaterials(neededMaterials, item);
        foreach (var (id, count) in neededMaterials) game.inventory.subMaterial(id, count);
        game.spendMoney(item.forgePrice);
        item.addEffect(item.slot == ItemSlot.Weapon ? WeaponEffect.Start : ArmorEffect.Defence);
        item.addReinforceCount();
        // The forged item may be one the hero is wearing, so the player has to take over its new
        // values.
        GameManager.Instance?.primaryPlayer?.onEquipmentChanged();
        SystemManager.current.requestSave();
        SEManager.Instance?.RequestSE(SE.hammer);
    }

    /// <summary>What a weapon can do besides hitting.</summary>
    void raiseEffects()
    {
        if (GUIManager.Instance?.getScreen<GUISkillReinforcement>() is not { } screen) return;
        // Set before opening, so that this page is drawn anew with whatever gems and materials are
        // left after that screen.
        screen.onClose = refresh;
        screen.open();
    }

    protected override void showItem(ItemData item, GUIItemParameters panel, GUIPlayerParam figures)
    {
        foreach (var need in materials) need.Object.Active = !item.isReinforceMax;
        if (!item.isReinforceMax)
        {
            ParameterMaster.getForgeMaterials(neededMaterials, item);
            // Rows are filled by index, so the list must hold at least as many needs as there are
            // rows, which is two.
            for (int i = 0; i < materials.Length; i++) materials[i].setup(neededMaterials[i].id, neededMaterials[i].count);
        }
        if (item.isSealed) base.showItem(item, panel, figures); // the forge doesn't tell what it is either
        else if (item.isReinforceMax)
        {
            panel.setParameter(item);
            figures.setDefault();
        }
        else
        {
            panel.setForged(item);
            figures.setItem(GearChange.forge(hero, item));
        }
    }
}
