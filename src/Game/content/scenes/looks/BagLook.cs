using app.gui;

namespace app;

/// <summary>
/// How the bag looks: at the left the hero and what he wears, in the middle what he carries, at the right what is chosen and what it would
/// change.
/// </summary>
static class BagLook
{
    public static SceneObject build() => build(0);
    public static SceneObject buildFoods() => build(1);
    public static SceneObject buildMaterials() => build(2);

    static SceneObject build(int page)
    {
        var scene = DuelScene.build();
        var canvas = Widgets.canvas("Bag");
        canvas.SetParent(scene, false);
        Widgets.dusk(canvas);
        var stage = Widgets.stage(canvas);
        var window = Widgets.panel(stage, Grid.topLeft(12, 24, 616, 270));
        window.Add<Opening>();
        Widgets.tabs(window, page, (InterfaceSprites.bag, TextTable.getSystem(SystemText.Gear)),
            (ThingSprites.foods[1], TextTable.getSystem(SystemText.Foods)), (ThingSprites.materials[3], TextTable.getSystem(SystemText.Materials)));
        Widgets.purse(stage, 1240, 3);
        switch (page)
        {
            case 0: addGear(window, Samples.bag[0]); break;
            case 1: addFoods(window); break;
            default: addMaterials(window); break;
        }
        Widgets.hints(stage, 16, 5, ("AttackA", TextTable.getSystem(SystemText.OK)), ("SkillA", TextTable.getSystem(SystemText.Lock)),
            ("SkillB", TextTable.getSystem(SystemText.Discard)), ("AttackB", TextTable.getSystem(SystemText.Close)));
        Widgets.selectionLight(canvas);
        canvas.Active = true;
        return scene;
    }

    static void addGear(SceneObject window, ItemData chosen)
    {
        addHero(window, chosen);
        addBag(window, chosen);
        Widgets.itemDetail(window, Grid.topLeft(442, 14, 162, 242), chosen, Samples.hero.getEquipment(EquipSlot.WeaponA));
    }

    static void addHero(SceneObject window, ItemData chosen)
    {
        var hero = Samples.hero;
        var niche = Widgets.picture(window, InterfaceSprites.portrait, Grid.topLeft(12, 14, 92, 124)).Object;
        var view = new SceneObject("View", niche);
        view.Add(Grid.fill(4));
        view.Add<Clipping>();
        Widgets.picture(view, ThingSprites.glow, Grid.fill(-14)).Color = new(1, 0.6f, 0.35f, 0.5f);
        Widgets.hero(view, hero, Grid.fill(), 2, rise: 4);
        var worn = new[] { EquipSlot.WeaponA, EquipSlot.WeaponB, EquipSlot.Helm, EquipSlot.SkillWeaponA, EquipSlot.SkillWeaponB, EquipSlot.Armor,
            EquipSlot.AccA, EquipSlot.AccB, EquipSlot.Boots };
        int[] outlines = [0, 1, 5, 2, 3, 4, 7, 8, 6];
        for (int i = 0; i < worn.Length; i++)
        {
            var item = hero.getEquipment(worn[i]);
            var place = Grid.topLeft(110 + i % 3 * 42, 15 + i / 3 * 42, 38, 38);
            var cell = Widgets.cell(window, item, place, IconSprites.emptySlots[outlines[i]]).Object;
            if (item?.slot == chosen.slot) Widgets.marked(cell);
        }

        string job = TextTable.getSystem((int)SystemText.Fighter + hero.classId);
        var name = Widgets.label(window, hero.name, Grid.topLeft(14, 142, 90, 16), Inks.Title);
        (name.IsPlain, name.Color) = (true, Inks.gold);
        Widgets.label(window, $"{job}  Lv.{hero.level}", Grid.topLeft(104, 143, 130, 14), Inks.Small, TextAlign.Right).Color = Inks.quiet;
        Widgets.picture(window, InterfaceSprites.divider, Grid.topLeft(14, 159, 220, 5));

        float of(EquipSlot slot) => hero.getEquipment(slot)?.attack ?? 0;
        var gear = new[] { EquipSlot.Armor, EquipSlot.Helm, EquipSlot.Boots }.Select(hero.getEquipment).OfType<ItemData>().ToArray();
        (SpriteId Sign, float Value, float Change)[] stats =
        [
            (IconSprites.stats[0], of(EquipSlot.WeaponA), chosen.attack - of(EquipSlot.WeaponA)), (IconSprites.stats[1], gear.Sum(g => g.defence), 0),
            (InterfaceSprites.notices[1], of(EquipSlot.SkillWeaponA), 0), (IconSprites.stats[4], 400 + gear.Sum(g => g.vitality), 0),
            (IconSprites.stats[2], 14 + gear.Sum(g => g.muscle), 0), (IconSprites.stats[3], 11 + gear.Sum(g => g.intelligence), 0),
        ];
        for (int i = 0; i < stats.Length; i++)
        {
            var plate = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(14 + i % 2 * 112, 169 + i / 2 * 29, 108, 27)).Object;
            Widgets.stat(plate, stats[i].Sign, stats[i].Value, stats[i].Change, Grid.fill(5));
        }
    }

    static void addBag(SceneObject window, ItemData chosen)
    {
        SystemText[] keys = [SystemText.Newest, SystemText.Strongest, SystemText.Rarest];
        for (int i = 0; i < keys.Length; i++)
        {
            var key = Widgets.button(window, TextTable.getSystem(keys[i]), Grid.topLeft(246 + i * 63, 14, 60, 20), size: Inks.Small);
            if (keys[i] == SystemText.Rarest) Widgets.picture(key.Object, InterfaceSprites.arrows[1], Grid.bottom(0, -5, 10, 8)).CatchesPointer = false;
        }
        var (_, rows) = Widgets.list(window, Grid.topLeft(246, 40, 186, 200), new Vector2(38, 38) * Grid.Pixel, 4);
        (rows.Get<ListLayout>()!.Spacing, rows.Get<ListLayout>()!.Margin) = (new(4 * Grid.Pixel), 6 * Grid.Pixel);
        foreach (var item in Samples.bag)
        {
            var cell = Widgets.cell(rows, item, new Rect());
            if (item == chosen) cell.Object.Add(new ChosenAtFirst());
        }
        Widgets.figures(window, $"{Samples.bag.Count}/22", Grid.topLeft(246, 245, 186, 11), TextAlign.Right);
        Widgets.label(window, TextTable.getSystem(SystemText.Bag), Grid.topLeft(250, 244, 120, 13), Inks.Small).Color = Inks.quiet;
    }

    static void addFoods(SceneObject window)
    {
        var (_, rows) = Widgets.list(window, Grid.topLeft(14, 14, 330, 226), new Vector2(316, 36) * Grid.Pixel);
        (FoodKind Food, int Count)[] foods = [(FoodKind.HPSeedM, 4), (FoodKind.MPSeed, 2), (FoodKind.Nectal, 1), (FoodKind.Defence, 3), (FoodKind.Meat, 2)];
        foreach (var (food, count) in foods)
        {
            var row = Widgets.button(rows, TextTable.getFood(food, false), new Rect(), ThingSprites.foods[(int)food]);
            if (food == FoodKind.MPSeed) row.Object.Add(new ChosenAtFirst());
            Widgets.figures(row.Object, $"x{count}", Grid.fill(10), TextAlign.Right);
        }
        var well = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(354, 14, 250, 242)).Object;
        Widgets.picture(well, InterfaceSprites.lamplight, Grid.top(0, 1, 246, 90));
        var icon = Widgets.picture(well, ThingSprites.foods[2], Grid.top(0, 18, 0, 0));
        icon.SetNativeSize();
        icon.Rect.SizeDelta *= 2;
        Widgets.label(well, TextTable.getFood(FoodKind.MPSeed, false), Grid.top(0, 92, 230, 18), Inks.Title, TextAlign.Center).Color = Inks.gold;
        Widgets.picture(well, InterfaceSprites.divider, Grid.top(0, 114, 160, 5));
        var text = Widgets.label(well, TextTable.getFood(FoodKind.MPSeed, true).Replace("[0]", "30"), Grid.top(0, 126, 218, 100));
        text.Rise = 1;
        Widgets.figures(window, "12/20", Grid.topLeft(14, 245, 330, 11), TextAlign.Right);
    }

    static void addMaterials(SceneObject window)
    {
        for (int i = 0; i < 33; i++)
        {
            int kind = i % 11, grade = i / 11, count = (i * 37 + 11) % 90 * (3 - grade) / 3;
            var row = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(14 + grade * 198, 14 + kind * 22, 194, 21));
            var icon = Widgets.picture(row.Object, ThingSprites.materials[i], Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 17 * Grid.Pixel, 17 * Grid.Pixel));
            var name = Widgets.label(row.Object, TextTable.getMaterialName((MaterialId)i), Rect.At(new(0, 0.5f), 25 * Grid.Pixel, 0, 110, 12), Inks.Small);
            name.Wraps = false;
            Widgets.figures(row.Object, $"{count}", Grid.fill(6), TextAlign.Right, InterfaceSprites.creamDigits);
            if (count == 0) (icon.Alpha, name.Color) = (0.35f, Inks.off);
        }
    }
}
