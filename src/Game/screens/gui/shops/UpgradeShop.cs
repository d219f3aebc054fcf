/*
 * Sells upgrade steps for gems; a subclass supplies the keeper and the offers. build lays out the
 * window and fills the list, a chosen row leads to show, which fills the detail panel and decides
 * whether the buy button works, and that button runs purchase. Money and purchases are read from
 * GameData.current at each use, so rows already drawn go stale after a purchase until refresh
 * fills them again.
 */
namespace app.gui;

/// <summary>What the village builds for the hero and for itself.</summary>
public abstract class UpgradeShop : GUIScreen
{
    /// <summary>
    /// Distance from one row to the next; a row itself is Step - 2 = 27 high, which leaves a gap of
    /// 2.
    /// </summary>
    const float Step = 29;

    PickList<UpgradeOffer> pick = null!;
    SceneObject detail = null!;
    Image icon = null!;
    Label speech = null!, itemName = null!, itemInfo = null!, change = null!;
    ButtonControl purchaseButton = null!;
    Figures price = null!;

    static GameData game => GameData.current;

    protected override bool isLarge => true;

    protected abstract (NPCId Who, NPCName Name) keeper { get; }
    /// <summary>
    /// Read again at each refresh, so it has to be worked out from the present purchases; a stored
    /// list would go on offering bought steps.
    /// </summary>
    protected abstract IEnumerable<UpgradeOffer> offers { get; }

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Upgrade));
        GUIGem.addPurse(stage);
        speech = ShopKeeper.add(window, keeper.Who, keeper.Name);
        // Has to come before the PickList is made, which takes purchaseButton as an argument.
        addDetail(window);
        // pick is still null here because it needs this list first. refreshButton reads pick, so
        // no row may be filled before the next statement has run.
        var list = Widgets.longList(window, Grid.topLeft(152, 14, 280, 242), static () => Widgets.listRow(266, Step - 2), refreshButton, new(0, Step),
            margin: 3, empty: SystemText.FullyUpgraded);
        pick = new PickList<UpgradeOffer>(list, focus, purchaseButton)
        {
            onChosen = show, onRefused = () => Widgets.refuse(pick.chosen is { skillIndex: null } ? itemInfo : speech), // where the reason stands
        };
        focus.onSelected = pick.onSelected;
        var keys = KeyRow.add(stage, close);
        (pick.key, pick.keyRow) = (keys.add("AttackA", SystemText.Buy), keys);
        refresh();
        // Only after refresh are there rows to take the focus; without offers there is no first
        // button.
        if (pick.firstButton is { } first) focus.setDefault(first);
    }

    protected override void OnShow()
    {
        base.OnShow();
        SEManager.Instance?.RequestSE(SE.boxOpens);
    }

    void addDetail(SceneObject window)
    {
        detail = Widgets.detail(window, Grid.topLeft(442, 14, 162, 202), 80);
        icon = Widgets.fitted(detail, InterfaceSprites.gem, Grid.top(0, 10, 60, 60));
        itemName = Widgets.label(detail, "", Grid.top(0, 75, 156, 16), Inks.Title, TextAlign.Center);
        (itemName.Color, itemName.Wraps) = (Inks.gold, false);
        Widgets.picture(detail, InterfaceSprites.divider, Grid.top(0, 94, 130, 5));
        itemInfo = Widgets.label(detail, "", Grid.top(0, 106, 142, 90));
        itemInfo.Rise = 1;
        change = Widgets.label(detail, "", Grid.bottom(0, 8, 142, 16), Inks.Title, TextAlign.Center);
        purchaseButton = Widgets.button(window, TextTable.getSystem(SystemText.Buy), Grid.topLeft(442, 222, 162, 34), InterfaceSprites.gem, 11);
        purchaseButton.onClicked = () => Run(purchase);
        price = Widgets.figures(purchaseButton.Object, "", Grid.fill(12), TextAlign.Right);
    }

    void refresh()
    {
        pick.items.Clear();
        pick.items.AddRange(offers);
        pick.refresh();
    }

    void refreshButton(PooledObject row, int index)
    {
        var offer = pick.itemFor(row, index);
        // Without a slot the whole kind is bought: dashes, no gem, muted. Otherwise the colour
        // tells why a step can or can't be had. With 50 gems, a next step for 80 gets Inks.worse,
        // one for 50 gets gold, and a later step stays muted however rich he is.
        if (offer.skillIndex == null)
            ((ListRow)row).initialize(IconSprites.upgrades[(int)offer.kind], offer.skillName, "---", () => pick.onClicked(offer), color: Inks.off);
        else
            ((ListRow)row).initialize(IconSprites.upgrades[(int)offer.kind], offer.skillName, $"{offer.price}", () => pick.onClicked(offer), InterfaceSprites.gem,
                !offer.isNext ? Inks.off : game.money < offer.price ? Inks.worse : Inks.gold);
    }

    void show(UpgradeOffer? offer)
    {
        purchaseButton.clickable = canBuy(offer);
        // The order matters: an empty list comes first, then a step whose predecessor is missing.
        // What is left of the unbuyable steps can only be too dear, hence Shop_Common. A fully
        // bought kind gets the ordinary greeting, as its reason stands in itemInfo, which is also
        // what onRefused points to.
        ShopKeeper.say(speech, pick.items.Count == 0 ? TextTable.getSystem(SystemText.NoGoods)
            : offer is { skillIndex: not null, isNext: false } ? TextTable.getSystem(SystemText.EarlierStep)
            : TextTable.getMessage(offer is { skillIndex: not null } && !canBuy(offer) ? ScenarioMessageId.Shop_Common : ScenarioMessageId.General_Shop_00));
        detail.Active = offer != null;
        price.Text = offer == null ? "" : offer.skillIndex == null ? "---" : $"{offer.price}";
        price.Color = canBuy(offer) ? Vector4.One : offer is { isNext: true } ? Inks.worse : Inks.off;
        // The panel is hidden by now, so its old contents may stay.
        if (offer == null) return;
        icon.Sprite = Assets.Get(IconSprites.upgrades[(int)offer.kind]);
        itemName.Text = offer.skillName;
        itemInfo.Text = offer.skillIndex == null ? TextTable.getSystem(SystemText.FullyUpgraded) : skillInfo(offer.kind);
        Widgets.breakBehindSentences(itemInfo);
        // The figures start from the present level, so they fit the next step only: at level 2
        // they compare the amounts of 2 and 3. Kinds without an amount show nothing.
        change.Text = offer.isNext && ShopUpgrade.amountAt(offer.kind, game.getUpgradeLevel(offer.kind)) is { } now
            ? $"{now} → <color=cyan>{ShopUpgrade.amountAt(offer.kind, game.getUpgradeLevel(offer.kind) + 1)}</color>" : "";
    }

    protected virtual string skillInfo(ShopUpgradeKind kind) => TextTable.getCommonItem(kind, TextTable.description);

    /// <summary>
    /// isNext is worked out anew at each call, so an offer turns unbuyable once its slot is bought.
    /// Null and fully bought kinds fail too; money equal to the price is enough.
    /// </summary>
    static bool canBuy(UpgradeOffer? offer) => offer is { isNext: true } && game.money >= offer.price;

    async Task purchase()
    {
        // The button is clickable only when canBuy held for the shown offer, which rules out null.
        // The local keeps that same offer across the awaits below.
        var offer = pick.chosen!;
        question.text = $"{offer.skillName}\n{TextTable.getMessage(ScenarioMessageId.Shop_Buy_Confirm)}";
        question.picture = Assets.Get(IconSprites.upgrades[(int)offer.kind]);
        question.setPrice(TextTable.getSystem(SystemText.Buy), $"{offer.price}", InterfaceSprites.gem);
        bool isAgreed = await question.showYesNo(Lifetime) == MessageBoxResult.Yes;
        // Asked again because the answer comes after an await. If it fails, nothing is bought or
        // paid, and the question closes as after a No.
        if (isAgreed && !canBuy(offer)) DebugLog.log("不正な操作です"); // this must not happen
        else if (isAgreed)
        {
            // The price hangs on the offer's slot alone, so it is still right after the purchase,
            // while isNext is not. The save is requested after both changes so that it holds the
            // upgrade and the payment together.
            game.purchaseUpgrade(offer.skillIndex!.Value);
            game.spendMoney(offer.price);
            if (offer.kind == ShopUpgradeKind.WeaponShop) GameManager.Instance?.fillShop(); // he can go and see
            SystemManager.current.requestSave();
            SEManager.Instance?.RequestSE(SE.purchase);
        }
        await question.closeAsync(Lifetime);
        // Runs after a No as well. The old offer names a slot that may be bought by now, which is
        // why the next one is looked up by kind in the new items.
        refresh();
        if (pick.items.Count == 0) pick.keyRow!.lightExit(focus);
        // The pointer stays on the button: it goes on with the next step of the same kind.
        if (!AppInput.isByKeys && pick.items.Find(next => next.kind == offer.kind) is { } next) pick.hold(next);
    }
}
