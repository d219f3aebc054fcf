/*
 * Sells what is in the bag, one thing at a time through the question of TradePage, or all at once
 * through sellAll. Both ways end in trade, which takes the thing out of the bag and pays for it.
 * Locked things are never offered, and sealed ones can only be sold singly.
 */
namespace app.gui;

/// <summary>Whatever the hero carries, but for what he has locked.</summary>
sealed class SellPage : TradePage
{
    readonly ButtonControl sellAllButton;
    readonly MenuFocusTracker focus;

    /// <summary>
    /// The list starts 26 lower, at 40, and is 216 high, so its end stays at 256 and the button
    /// fits above. open comes last because refresh needs both fields.
    /// </summary>
    public SellPage(Place place) : base(place, ItemCellMode.Sell, SystemText.Sell, ListTop + 26, ListHeight - 26)
    {
        focus = place.focus;
        sellAllButton = Widgets.button(place.sheet, TextTable.getSystem(SystemText.SellAll), Grid.topLeft(246, 14, 186, 20), size: Inks.Small);
        sellAllButton.Object.Add<Region>();
        sellAllButton.onClicked = () => place.screen.Run(() => sellAll(place));
        open();
    }

    protected override IEnumerable<ItemData> goods => bag.Where(static item => !item.isLocked);

    /// <summary>Nobody sells by the dozen what he hasn't seen yet.</summary>
    static IEnumerable<ItemData> known => bag.Where(static item => !item.isLocked && !item.hasFlag(ItemFlag.Sealed));

    protected override void refresh()
    {
        base.refresh();
        // With only sealed things in the bag this button is off, though the list isn't empty.
        sellAllButton.clickable = known.Any();
        focus.leave(sellAllButton, () => pick.reveal(0)?.Object);
    }

    protected override uint priceOf(ItemData item) => item.sellPrice;
    protected override bool isTooDear(ItemData item) => false;
    protected override ScenarioMessageId asks => ScenarioMessageId.Shop_Sell_Confirm;
    protected override (ScenarioMessageId Says, bool Can) judge(ItemData item) => (ScenarioMessageId.Shop_Sell_Confirm, true);

    protected override void trade(ItemData item)
    {
        // Money comes only for what was really in the bag, so nothing is paid twice.
        if (!bag.Remove(item)) return;
        game.addMoney(item.sellPrice);
        SEManager.Instance?.RequestSE(SE.sell);
    }

    async Task sellAll(Place place)
    {
        long total = known.Sum(static item => item.sellPrice);
        string warning = known.Any(static item => GearChange.gainOf(hero, item) > 0) ? TextTable.getMessage(ScenarioMessageId.Shop_SellAll_Better) + "\n" : "";
        (place.question.text, place.question.picture) =
            (warning + TextTable.getMessage(ScenarioMessageId.Shop_SellAll_Confirm), Assets.Get(InterfaceSprites.bag));
        place.question.setPrice(TextTable.getSystem(SystemText.SellAll), $"{total}", InterfaceSprites.gem);
        // The copy is needed because trade removes from the bag that known is still reading.
        if (await place.question.showYesNo(place.screen.Lifetime) == MessageBoxResult.Yes)
            foreach (var item in known.ToArray()) trade(item);
        // Needed after a no as well, since it closes the question.
        await endQuestion();
    }
}
