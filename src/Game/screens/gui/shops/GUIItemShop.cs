/*
 * Shows the trading pages over one stock, taken from the town's list or from the shop area where
 * the player stands in a dungeon. The tab index picks the page in makePage. OnShow and close raise
 * and lower the game's isShop mark as a pair.
 */
namespace app.gui;

/// <summary>The weapon shop: buys, sells and forges. The merchant in a dungeon has his own things and no anvil.</summary>
public sealed class GUIItemShop : TabScreen
{
    /// <summary>
    /// Must stay in the order of ItemShopPage, as makePage casts the index to it. Forge comes last
    /// so that a dungeon can cut it off with the first two.
    /// </summary>
    static readonly (SpriteId Sign, SystemText Name)[] pages =
        [(InterfaceSprites.gem, SystemText.Buy), (InterfaceSprites.bag, SystemText.Sell), (InterfaceSprites.hammer, SystemText.Forge)];

    static GameManager? game => GameManager.Instance;

    protected override (SpriteId Sign, SystemText Name)[] tabs => game?.Dungeon == null ? pages : pages[..2];

    protected override ScreenPage makePage(int index, ScreenPage.Place place) => (ItemShopPage)index switch
    {
        ItemShopPage.Buy => new BuyPage(place, getStock() ?? []),
        ItemShopPage.Sell => new SellPage(place),
        _ => new ForgePage(place),
    };

    /// <summary>None on a floor without a merchant.</summary>
    static List<ItemData>? getStock() => game?.Dungeon is { } floor ? floor.getChunk(game.primaryPlayer!.position, AreaKind.Shop)?.shopItems : game?.shopList;

    protected override void OnShow()
    {
        base.OnShow();
        game?.isShop = true;
        // Comes after isShop is set, so that close() clears it again.
        if (getStock() == null) close();
    }

    protected override SoundId leavingSound => SE.shopCloses;

    public override void close()
    {
        if (!isOpen) return;
        base.close();
        game?.isShop = false;
        SystemManager.current.requestSaveAtRest();
        SEManager.Instance?.RequestSE(SE.shopCloses);
    }
}
