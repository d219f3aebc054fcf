namespace app.gui;

/// <summary>
/// A page of the weapon shop: who serves, things with their prices, the chosen thing and the button for it. Nothing happens without a question, and
/// nothing is paid if it can't be done.
/// </summary>
abstract class TradePage : ScreenPage
{
    protected const float ListTop = 14, ListHeight = 242;
    const float BesideTabs = 78;

    readonly Place place;
    readonly ItemCellMode mode;
    readonly SystemText action;
    readonly Label speech;
    readonly GUIPlayerParam figures;
    readonly GUIItemParameters itemParameters;
    readonly ButtonControl executeButton;
    readonly Figures price;

    protected PickList<ItemData> pick { get; }

    protected static GameData game => GameData.current;
    protected static CharacterData hero => game.inventory.hero;
    protected static List<ItemData> bag => game.inventory.bag;

    protected TradePage(Place place, ItemCellMode mode, SystemText action, float listTop = ListTop, float listHeight = ListHeight)
    {
        (this.place, this.mode, this.action) = (place, mode, action);
        var (keeper, name, shopName) = GameManager.Instance is { GameMode: GameMode.Sanctuary }
            ? (NPCId.WeaponShop, NPCName.Ittetu, SystemText.WeaponShop) : (NPCId.WeaponShopDungeon, NPCName.Noll, SystemText.WeaponShopBranch);
        Widgets.sign(place.sheet, TextTable.getSystem(shopName), BesideTabs);
        (speech, figures) = ShopKeeper.addWithFigures(place.sheet, keeper, name);
        itemParameters = Widgets.itemParameters(place.sheet, Grid.topLeft(442, 14, 162, 202));
        executeButton = Widgets.button(place.sheet, TextTable.getSystem(action), Grid.topLeft(442, 222, 162, 34), InterfaceSprites.gem, 11);
        executeButton.onClicked = () => place.screen.Run(openConfirm);
        price = Widgets.figures(executeButton.Object, "", Grid.fill(12), TextAlign.Right);
        // With what a page shows below its list: the button stands beside that.
        var middle = Widgets.region(place.sheet, Grid.topLeft(246, listTop, 186, ListTop + ListHeight - listTop)).Object;
        var list = Widgets.longList(middle, Grid.topLeft(0, 0, 186, listHeight),
            static () => Widgets.cell(null, Grid.topLeft(0, 0, GuiItem.Size, GuiItem.Size), hasPrice: true).Object, fill, new(42, 58), 4);
        pick = new PickList<ItemData>(list, place.focus, executeButton) { onChosen = show, onRefused = () => Widgets.refuse(speech) };
        place.focus.onSelected = pick.onSelected;
        (pick.key, pick.keyRow) = (place.keys.add("AttackA", action), place.keys);
        pick.key.EachFrame(nameKey);
    }

    /// <summary>On a tab, or on an effect that can be read about, the key that agrees trades nothing.</summary>
    void nameKey()
    {
        place.keys.nameSubmit(pick.key!, action);
        pick.key!.clickable = place.keys.isElsewhere ? AppInput.currentSelected != place.screen.openTab : executeButton.clickable;
    }

    /// <summary>What is on sale here.</summary>
    protected abstract IEnumerable<ItemData> goods { get; }

    protected abstract uint priceOf(ItemData item);
    protected virtual bool isTooDear(ItemData item) => game.money < priceOf(item);

    /// <summary>What the keeper says about it, and whether it can be done.</summary>
    protected abstract (ScenarioMessageId Says, bool Can) judge(ItemData item);

    protected abstract ScenarioMessageId asks { get; }

    /// <summary>What it takes besides gems.</summary>
    protected virtual void addNeeds(ItemData item, GUIMessageBox question) { }

    /// <summary>It was agreed upon and can be done.</summary>
    protected abstract void trade(ItemData item);

    protected virtual void showItem(ItemData item, GUIItemParameters panel, GUIPlayerParam figures)
    {
        if (item.hasFlag(ItemFlag.Sealed))
        {
            panel.setText(TextTable.getMessage(ScenarioMessageId.Sealed));
            figures.setDefault();
            return;
        }
        var change = GearChange.whenWorn(hero, item);
        panel.setParameter(item, change);
        figures.setItem(change);
    }

    protected virtual void refresh()
    {
        pick.items.Clear();
        pick.items.AddRange(goods);
        pick.refresh();
    }

    /// <summary>For the end of each page's constructor.</summary>
    protected void open()
    {
        refresh();
        // What he wears comes before what he has replaced, and nobody is greeted with what he can't pay.
        var first = pick.items.MaxBy(item => (judge(item).Can, hero.isEquipped(item)));
        if (first != null && pick.reveal(pick.items.IndexOf(first)) is { } button) place.focus.setDefault(button);
    }

    void fill(PooledObject row, int index)
    {
        var cell = (GuiItem)row;
        var item = pick.itemFor(row, index);
        cell.initialize(item, clicked => pick.onClicked(clicked.data!), mode);
        cell.setCursor(item == pick.held);
        cell.setEquip(hero.isEquipped(item));
        var (says, can) = judge(item);
        if (can) return;
        // Red is what gems or materials would change, gray what they wouldn't.
        bool isInVain = says == ScenarioMessageId.Shop_Max_Forge || says == ScenarioMessageId.Shop_Inventory_Full && !isTooDear(item);
        (cell.Icon.Color, cell.PriceText!.Color) = (GuiItem.gray, isInVain ? GuiItem.gray : Inks.worse);
    }

    void show(ItemData? item)
    {
        var (says, can) = item == null ? (ScenarioMessageId.General_Shop_00, false) : judge(item);
        ShopKeeper.say(speech, pick.items.Count == 0 ? TextTable.getSystem(SystemText.NoGoods) : TextTable.getMessage(says));
        executeButton.clickable = can;
        bool hasPrice = says != ScenarioMessageId.Shop_Max_Forge;
        price.Text = item == null ? "" : hasPrice ? $"{priceOf(item)}" : "---";
        price.Color = item != null && hasPrice && isTooDear(item) ? Inks.worse : Vector4.One;
        if (item != null) showItem(item, itemParameters, figures);
        else
        {
            itemParameters.clear();
            figures.setDefault();
        }
    }

    async Task openConfirm()
    {
        var (item, question) = (pick.chosen!, place.question);
        (question.text, question.picture) = ($"{item.knownName}\n{TextTable.getMessage(asks)}", item.getSprite());
        question.setPrice(TextTable.getSystem(action), $"{priceOf(item)}", InterfaceSprites.gem);
        addNeeds(item, question);
        if (await question.showYesNo(place.screen.Lifetime) == MessageBoxResult.Yes)
        {
            var (says, can) = judge(item);
            if (can) trade(item);
            else DebugLog.log(says switch
            {
                ScenarioMessageId.Shop_Inventory_Full => "これ以上持てません",
                ScenarioMessageId.Shop_Gem_Shortage => "所持金が足りません",
                _ => $"{says}",
            });
        }
        await endQuestion();
    }

    protected async Task endQuestion()
    {
        await place.question.closeAsync(place.screen.Lifetime);
        refresh();
        if (pick.items.Count == 0 && AppInput.isByKeys) place.screen.selectTab();
    }
}
