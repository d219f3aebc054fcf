namespace app.gui;

partial class GearPage
{
    /// <summary>A click beside everything lets go what is held.</summary>
    void addGround()
    {
        var ground = new SceneObject("Ground", page);
        ground.Add(Grid.fill(4)); // the tabs reach into the window
        ground.Add(new Image { Alpha = 0 });
        page.Add(new Button { CanBeSelected = false }).Clicked += back;
    }

    GUIPlayerDisp addFigure()
    {
        var view = Widgets.niche(page, Grid.topLeft(12, 14, 92, 124));
        return Widgets.hero(view, record, Grid.fill(), 2, rise: 4);
    }

    /// <summary>While something is held, each slot that could take it tells what that would change.</summary>
    void addSlot(SceneObject slots, EquipSlot slot, float x, float y)
    {
        var cell = equipment[(int)slot] = Widgets.cell(slots, Grid.topLeft(x, y, GuiItem.Size, GuiItem.Size), IconSprites.emptySlots[(int)slot]);
        changes[(int)slot] = Widgets.label(cell.Object, "", Grid.topRight(1, 1, 40, 12), Inks.Small, TextAlign.Right);
    }

    /// <summary>Whoever has no charm isn't shown a place for one: the ring has the room for itself.</summary>
    void hideCharm()
    {
        if (inventory.bag.Concat([record.getEquipment(EquipSlot.AccB)]).Any(static item => item is { slot: ItemSlot.AccessoryB })) return;
        equipment[(int)EquipSlot.AccB].Object.Active = false;
        equipment[(int)EquipSlot.AccA].Object.Get<Rect>()!.AnchoredPosition += new Vector2(SlotStep / 2 * Grid.Pixel, 0);
    }

    /// <summary>His class makes room for a very long name; it also stands among his figures.</summary>
    void addName()
    {
        const float width = 220, gap = 6;
        var name = Widgets.label(page, record.name, Grid.topLeft(14, 142, width, 16), Inks.Title);
        (name.IsPlain, name.Color, name.Wraps) = (true, Inks.gold, false);
        string job = TextTable.getSystem((int)SystemText.Fighter + record.classId), level = $"Lv.{record.level}";
        var rank = Widgets.label(page, $"{job}  {level}", Grid.topLeft(104, 143, 130, 14), Inks.Small, TextAlign.Right);
        rank.Color = Inks.quiet;
        if (name.Layout.Width > room()) rank.Text = level;
        Widgets.shrinkToFit(name, room(), Inks.Title);
        Widgets.picture(page, InterfaceSprites.divider, Grid.topLeft(14, 159, width, 5));

        float room() => (width - gap) * Grid.Pixel - rank.Layout.Width;
    }
}
