/*
 * Sells from the list it is given: judge says whether an item can be bought and why not, and trade
 * moves it from the stock to the bag for its price.
 */
namespace app.gui;

sealed class BuyPage : TradePage
{
    readonly List<ItemData> stock;

    public BuyPage(Place place, List<ItemData> stock) : base(place, ItemCellMode.Buy, SystemText.Buy)
    {
        // Has to come before open, as goods hands out this list.
        this.stock = stock;
        open();
    }

    protected override IEnumerable<ItemData> goods => stock;
    protected override uint priceOf(ItemData item) => item.price;
    protected override ScenarioMessageId asks => ScenarioMessageId.Shop_Buy_Confirm;

    /// <summary>
    /// A full bag is named before a lack of gems when both are true.
    /// </summary>
    protected override (ScenarioMessageId Says, bool Can) judge(ItemData item) =>
        game.inventory.isBagFull ? (ScenarioMessageId.Shop_Inventory_Full, false)
        : game.money < item.price ? (ScenarioMessageId.Shop_Gem_Shortage, false)
        : (ScenarioMessageId.Shop_Buy_Confirm, true);

    protected override void trade(ItemData item)
    {
        game.spendMoney(item.price);
        // This is the caller's own list, so the item is gone there, too.
        stock.Remove(item);
        bag.Add(item);
        SEManager.Instance?.RequestSE(SE.buy);
    }
}
