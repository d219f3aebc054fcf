/*
 * Tells apart the shop's three pages: buying, selling and forging.
 */
namespace app.gui;

public enum ItemShopPage
{
    Buy, Sell, Forge,
}
