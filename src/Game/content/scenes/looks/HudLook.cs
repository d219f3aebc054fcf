using app.gui;
using app.manager;

namespace app;

/// <summary>How the screen looks in a fight: the middle stays free, life is at the upper left, what the hero can do at the lower right.</summary>
static class HudLook
{
    static readonly Vector4 shade = new(0.05f, 0.04f, 0.14f, 0.6f), ready = new(1, 0.93f, 0.6f, 1);

    public static SceneObject build() => build(false);
    public static SceneObject buildBoss() => build(true);

    static SceneObject build(bool isBoss)
    {
        var scene = DuelScene.build();
        var hud = Widgets.canvas("Hud");
        hud.SetParent(scene, false);
        addStatus(hud);
        addMap(hud);
        addActions(hud);
        addLog(hud);
        addEnemy(hud, isBoss);
        if (!isBoss) addInteraction(hud);
        hud.Add<Blows>();
        hud.Active = true;
        return scene;
    }

    static void addStatus(SceneObject hud)
    {
        var panel = Widgets.picture(hud, InterfaceSprites.plainPanel, Grid.topLeft(50, 15, 142, 40)).Object;
        Widgets.bar(panel, Grid.topLeft(13, 8, 120, 13), InterfaceSprites.redFill, 0.62f, 0.78f);
        Widgets.figures(panel, "248/400", Grid.topLeft(13, 8, 120, 13), TextAlign.Center);
        Widgets.bar(panel, Grid.topLeft(13, 24, 82, 9), InterfaceSprites.blueFill, 0.4f);
        Widgets.label(panel, "Lv.", Grid.topLeft(98, 22, 20, 12), Inks.Small).Color = Inks.quiet;
        Widgets.figures(panel, "12", Grid.topLeft(112, 23, 20, 11), TextAlign.Right);
        Widgets.portrait(hud, Samples.hero, Grid.topLeft(12, 12, 46, 46));
        purse(InterfaceSprites.gem, "1240", 12, 64);
        purse(InterfaceSprites.orb, "3", 78, 40);

        void purse(SpriteId sign, string count, float x, float width)
        {
            var row = Widgets.picture(hud, InterfaceSprites.speech, Grid.topLeft(x, 62, width, 17)).Object;
            var picture = Widgets.picture(row, sign, Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 13 * Grid.Pixel, 13 * Grid.Pixel));
            if (sign == InterfaceSprites.gem) picture.SetNativeSize();
            Widgets.figures(row, count, Grid.fill(5), TextAlign.Right, InterfaceSprites.creamDigits);
        }
    }

    /// <summary>As much of the floor as he has seen; he is always in the middle.</summary>
    static void addMap(SceneObject hud)
    {
        var panel = Widgets.panel(hud, Grid.topRight(12, 12, 86, 64));
        (int X, int Y, int Look, int Turn)[] rooms = [(0, 0, 0, 0), (-1, 0, 1, 180), (1, 0, 3, 90), (0, 1, 4, 180), (2, 0, 2, 90), (-1, -1, 4, 0),
            (0, -1, 2, 0), (2, 1, 4, 180)];
        foreach (var (x, y, look, turn) in rooms)
        {
            var room = Widgets.picture(panel, InterfaceSprites.rooms[look], Grid.middle(x * 16, -y * 16, 16, 16));
            room.Object.LocalEuler = new(0, 0, turn);
            if ((x, y) == (0, 0)) room.Brightness = 1.5f;
        }
        foreach (var (x, y, kind) in new[] { (1, 0, 3), (-1, -1, 1), (2, 1, 5), (0, 0, 9) })
            Widgets.picture(panel, InterfaceSprites.markers[kind], Grid.middle(x * 16, -y * 16, 9, 9)).SetNativeSize();
        var name = Widgets.label(hud, $"{TextTable.getStageName((int)BiomeId.Forest)}  2/4", Grid.topRight(14, 79, 200, 14), Inks.Small, TextAlign.Right);
        name.Wraps = false;
    }

    static void addActions(SceneObject hud)
    {
        var hero = Samples.hero;
        action(0, "Special", null, 0.55f);
        action(1, "SkillB", hero.getEquipment(EquipSlot.SkillWeaponB), 0.35f);
        action(2, "SkillA", hero.getEquipment(EquipSlot.SkillWeaponA), 1);
        action(3, "AttackB", hero.getEquipment(EquipSlot.WeaponB), 1);
        action(4, "AttackA", hero.getEquipment(EquipSlot.WeaponA), 1);

        var potion = Widgets.picture(hud, InterfaceSprites.slots[0], Grid.bottomRight(258, 24, 36, 36)).Object;
        Widgets.picture(potion, InterfaceSprites.potion, Grid.middle(0, 0, 32, 32)).SetNativeSize();
        Widgets.figures(potion, "x3", Grid.bottomRight(2, 2, 30, 9), TextAlign.Right);
        Widgets.key(potion, "Potion", Grid.bottom(0, -14, 18, 19));

        void action(int place, string name, ItemData? item, float charge)
        {
            var look = item == null ? InterfaceSprites.actions[3] : InterfaceSprites.actions[(int)item.rarity];
            var slot = Widgets.picture(hud, look, Grid.bottomRight(12 + (4 - place) * 47, 24, 42, 42)).Object;
            slot.Name = name;
            var icon = Widgets.picture(slot, item == null ? InterfaceSprites.padSigns[5] : InterfaceSprites.padSigns[0], Grid.middle(0, 0, 32, 32));
            if (item != null) icon.Sprite = item.getSprite();
            icon.SetNativeSize();
            if (charge < 1)
            {
                // What is still missing lies in the dark; the light rises from below.
                var dark = new SceneObject("Missing", slot);
                dark.Add(Grid.fill(4));
                dark.Add(new Image { Color = shade, Fill = FillKind.FromTop, FillAmount = 1 - charge, CatchesPointer = false });
                var edge = new SceneObject("Edge", slot);
                edge.Add(Grid.bottom(0, 4 + MathF.Round(34 * charge), 34, 1));
                edge.Add(new Image { Color = ready, CatchesPointer = false });
            }
            else if (name == "SkillA") Widgets.picture(slot, InterfaceSprites.halo, Grid.fill(-6)).CatchesPointer = false;
            Widgets.key(slot, name, Grid.bottom(0, -14, 18, 19));
        }
    }

    /// <summary>What was found lately; the newest line stands lowest and the oldest fades.</summary>
    static void addLog(SceneObject hud)
    {
        var sword = Samples.bag[0];
        line(0, sword.getSprite()!, $"<color=#ffb454>{sword.makeName()}</color>", 1);
        line(1, Assets.Get(ThingSprites.materials[1]), TextTable.getMaterialName(MaterialId.Muscle) + "  ×2", 0.85f);
        line(2, Assets.Get(InterfaceSprites.gem), $"{TextTable.getWord(0)}  +120", 0.5f);

        void line(int above, Sprite sign, string text, float alpha)
        {
            var row = Widgets.picture(hud, InterfaceSprites.speech, Grid.bottomLeft(12, 12 + above * 21, 40, 19));
            row.Object.Add(new CanvasGroup { Alpha = alpha, CatchesPointer = false });
            var icon = Widgets.picture(row.Object, InterfaceSprites.gem, Rect.At(new(0, 0.5f), 5 * Grid.Pixel, 0, 15 * Grid.Pixel, 15 * Grid.Pixel));
            icon.Sprite = sign;
            var written = Widgets.label(row.Object, text, Rect.At(new(0, 0.5f), 24 * Grid.Pixel, 0, 200, 12), Inks.Small);
            written.Wraps = false;
            row.Rect.SizeDelta = row.Rect.SizeDelta with { X = written.Layout.Width + 32 * Grid.Pixel };
        }
    }

    static void addEnemy(SceneObject hud, bool isBoss)
    {
        float width = isBoss ? 216 : 140;
        var frame = new SceneObject("Enemy", hud);
        frame.Add(Grid.top(0, 15, width, 34));
        Widgets.picture(frame, InterfaceSprites.speech, Grid.topLeft(-6, -3, width + 12, isBoss ? 42 : 33));
        string name = TextTable.getEnemyName(isBoss ? (int)EnemyId.Glinarz : (int)EnemyId.Slime);
        var written = Widgets.label(frame, name, Grid.topLeft(2, 0, width, 14), isBoss ? Inks.Title : Inks.Body);
        written.Wraps = false;
        if (isBoss) written.Color = Inks.gold;
        Widgets.label(frame, isBoss ? "Lv.14" : "Lv.11", Grid.topRight(2, 1, 60, 13), Inks.Small, TextAlign.Right).Color = Inks.quiet;
        Widgets.bar(frame, Grid.topLeft(0, 16, width, isBoss ? 13 : 11), InterfaceSprites.redFill, 0.44f, 0.62f);
        if (isBoss) Widgets.bar(frame, Grid.topLeft(14, 28, width - 28, 7), InterfaceSprites.goldFill, 0.7f);
    }

    /// <summary>Numbers over whoever is near, as a fight has them.</summary>
    sealed class Blows : Component
    {
        protected override void OnUpdate()
        {
            if (World.Steps % 26 == 0 && EnemyManager.Instance?.enemyWorks.FirstOrDefault() is { } enemy)
                GUIManager.Instance?.requestNumber(enemy.position + new Vector3(0, 0, -30), 96 + (int)(World.Steps % 80), Vector4.One);
        }
    }

    /// <summary>Follows a place of the field.</summary>
    sealed class OverPlace : Component
    {
        public required Vector3 place { get; init; }

        protected override void OnLateUpdate()
        {
            var rect = Object.Get<Rect>()!;
            float scale = Object.GetAbove<Canvas>()!.Scale;
            var corner = Camera.Main!.ToScreen(place) / scale - new Vector2(rect.Size.X / 2, 0);
            rect.AnchoredPosition = new(MathF.Round(corner.X / Grid.Pixel) * Grid.Pixel, MathF.Round(corner.Y / Grid.Pixel) * Grid.Pixel);
        }
    }

    static void addInteraction(SceneObject hud)
    {
        var box = Widgets.picture(hud, InterfaceSprites.speech, Grid.bottomLeft(0, 0, 60, 23));
        box.Object.Add(new OverPlace { place = GalleryRoom.at(16.6f, 5.2f) + new Vector3(0, 0, -66) });
        Widgets.key(box.Object, "AttackA", Rect.At(new(0, 0.5f), 5 * Grid.Pixel, 0, 18 * Grid.Pixel, 19 * Grid.Pixel));
        var written = Widgets.label(box.Object, TextTable.getSystem(SystemText.Collect), Rect.At(new(0, 0.5f), 29 * Grid.Pixel, 0, 200, 14));
        written.Wraps = false;
        box.Rect.SizeDelta = box.Rect.SizeDelta with { X = written.Layout.Width + 38 * Grid.Pixel };
    }
}
