using app.gui;

namespace app;

/// <summary>
/// How a shop looks, as a pattern for all screens with a list: who serves at the left, what there is in the middle, the chosen thing at the right.
/// </summary>
static class ShopLook
{
    public static SceneObject build()
    {
        var scene = Samples.field();
        var canvas = Widgets.canvas("Shop");
        canvas.SetParent(scene, false);
        Widgets.dusk(canvas);
        var stage = Widgets.stage(canvas);
        var window = Widgets.panel(stage, Grid.topLeft(12, 24, 616, 270));
        window.Add<Opening>();
        Widgets.tabs(window, 0, (InterfaceSprites.gem, TextTable.getSystem(SystemText.Buy)), (InterfaceSprites.bag, TextTable.getSystem(SystemText.Sell)),
            (InterfaceSprites.hammer, TextTable.getSystem(SystemText.Forge)));
        Widgets.purse(stage, 1240, 3);
        addKeeper(window);
        var chosen = addGoods(window);

        Widgets.itemDetail(window, Grid.topLeft(442, 14, 162, 202), chosen, Samples.hero.getEquipment(EquipSlot.Armor));
        var buy = Widgets.button(window, TextTable.getSystem(SystemText.Buy), Grid.topLeft(442, 222, 162, 34), InterfaceSprites.gem, 11);
        Widgets.figures(buy.Object, $"{chosen.price}", Grid.fill(12), TextAlign.Right);
        Widgets.hints(stage, 16, 5, ("AttackA", TextTable.getSystem(SystemText.Buy)), ("AttackB", TextTable.getSystem(SystemText.Close)));
        Widgets.selectionLight(canvas);
        canvas.Active = true;
        return scene;
    }

    static void addKeeper(SceneObject window)
    {
        Widgets.portrait(window, NPCId.WeaponShop, Grid.topLeft(14, 14, 128, 118), 3);
        var name = Widgets.label(window, TextTable.getNPCName((int)NPCName.Ittetu), Grid.topLeft(14, 138, 128, 16), Inks.Title, TextAlign.Center);
        name.Color = Inks.gold;
        Widgets.picture(window, InterfaceSprites.divider, Grid.topLeft(18, 156, 120, 5));
        var says = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(14, 166, 128, 90)).Object;
        Widgets.label(says, TextTable.getMessage(ScenarioMessageId.Weapon_Shop_00), Grid.fill(8), Inks.Small).Rise = 1;
    }

    /// <summary>Every cell has its price below it; what is too dear is told by red digits.</summary>
    static ItemData addGoods(SceneObject window)
    {
        var goods = Samples.bag.OrderByDescending(item => item.price).ToArray();
        var chosen = Array.Find(goods, item => item.slot == ItemSlot.Armor)!;
        var (_, rows) = Widgets.list(window, Grid.topLeft(152, 14, 280, 242), new Vector2(48, 56) * Grid.Pixel, 5);
        (rows.Get<ListLayout>()!.Spacing, rows.Get<ListLayout>()!.Margin) = (new(4 * Grid.Pixel), 8 * Grid.Pixel);
        foreach (var item in goods)
        {
            var place = new SceneObject("Good", rows);
            place.Add(new Rect());
            var cell = Widgets.cell(place, item, Grid.top(0, 0, 38, 38));
            if (item == chosen) cell.Object.Add<ChosenAtFirst>();
            var price = Widgets.figures(place, $"{item.price}", Grid.bottom(0, 3, 48, 11), TextAlign.Center, InterfaceSprites.digits);
            price.Color = item.price > 1240 ? Inks.worse : Inks.gold;
        }
        return chosen;
    }
}
