namespace app.gui;

public static partial class Widgets
{
    /// <summary>A cell with a piece of gear: its rarity by colour and badge, its attack or defence, how often it was forged, its lock.</summary>
    public static Plate cell(SceneObject parent, ItemData? item, Rect rect, SpriteId? empty = null)
    {
        var back = picture(parent, item == null ? InterfaceSprites.emptySlot : InterfaceSprites.slots[(int)item.rarity], rect).Object;
        back.Name = "Cell";
        if (item == null && empty is { } outline) picture(back, outline, Grid.middle(0, 0, 0, 0)).SetNativeSize();
        if (item != null)
        {
            var icon = picture(back, InterfaceSprites.gem, Grid.middle(0, -1, 0, 0));
            icon.Sprite = item.getSprite();
            icon.SetNativeSize();
            if (item.isNotAccessory)
            {
                float power = item.slot == ItemSlot.Weapon ? item.attack : item.defence;
                figures(back, MathF.Round(power).ToString(), Grid.bottomRight(2, 2, 32, 9), TextAlign.Right);
            }
            if (item.reinforceCount > 0) figures(back, $"+{item.reinforceCount}", Grid.topLeft(2, 2, 20, 9), TextAlign.Left, InterfaceSprites.creamDigits);
            if (item.isLocked) picture(back, IconSprites.locks[0], Grid.topRight(1, 1, 13, 13));
        }
        return back.Add(new Plate { Colors = plain });
    }

    /// <summary>Corners around what is worn, open or fitting: quieter than the light of the choice.</summary>
    public static void marked(SceneObject cell)
    {
        var corners = picture(cell, InterfaceSprites.cursor, Grid.fill(-2));
        (corners.CatchesPointer, corners.Alpha) = (false, 0.75f);
    }

    /// <summary>A figure with its sign; what a choice would change stands behind it, in green upwards and in red downwards.</summary>
    public static void stat(SceneObject parent, SpriteId sign, float value, float change, Rect rect)
    {
        var row = new SceneObject("Stat", parent);
        row.Add(rect);
        picture(row, sign, Rect.At(new(0, 0.5f), 0, 0, 0, 0)).SetNativeSize();
        var number = label(row, $"{MathUtil.round1(value)}", Rect.At(new(0, 0.5f), 24 * Grid.Pixel, 0, 60, 13), Inks.Body);
        number.Wraps = false;
        if (change == 0) return;
        string arrow = change > 0 ? "↑" : "↓";
        var beside = label(row, $"{arrow}{MathUtil.round1(MathF.Abs(change))}", Rect.At(new(1, 0.5f), 0, 0, 60, 13), Inks.Small, TextAlign.Right);
        (beside.Color, beside.Wraps) = (change > 0 ? Inks.better : Inks.worse, false);
    }

    /// <summary>One item beside a list: what it would take the place of, what it can do, and the difference. Five effects have room.</summary>
    public static SceneObject itemDetail(SceneObject parent, Rect rect, ItemData item, ItemData? worn)
    {
        var well = picture(parent, InterfaceSprites.well, rect).Object;
        var color = Inks.rarities[(int)item.rarity];
        picture(well, InterfaceSprites.lamplight, Grid.top(0, 1, rect.SizeDelta.X / Grid.Pixel - 4, 80)).Color = color;
        if (worn != null)
        {
            cell(well, worn, Grid.topLeft(9, 32, 38, 38)).CanBeSelected = false;
            picture(well, InterfaceSprites.arrows[0], Grid.topLeft(51, 45, 0, 0)).SetNativeSize();
        }
        var icon = picture(well, InterfaceSprites.gem, Grid.top(worn == null ? 0 : 28, 10, 0, 0));
        icon.Sprite = item.getSprite();
        icon.SetNativeSize();
        icon.Rect.SizeDelta *= 2;
        label(well, item.makeName(), Grid.top(0, 80, 150, 26), Inks.Title, TextAlign.Center).Color = color;
        picture(well, InterfaceSprites.rarities[(int)item.rarity], Grid.topRight(6, 6, 0, 0)).SetNativeSize();
        if (item.reinforceCount > 0) figures(well, $"+{item.reinforceCount}", Grid.topLeft(8, 8, 30, 11), TextAlign.Left, InterfaceSprites.creamDigits);
        picture(well, InterfaceSprites.divider, Grid.top(0, 108, 130, 5));

        float down = 118;
        foreach (var (sign, value, before) in statsOf(item, worn))
        {
            stat(well, sign, value, worn == null ? 0 : value - before, Grid.top(0, down, 142, 18));
            down += item.isArmor ? 19 : 23;
        }
        for (int i = 0; i < item.effectCount && !item.isArmor; i++, down += 23)
        {
            int id = item.getEffectId(i);
            var row = picture(well, InterfaceSprites.row, Grid.top(0, down, 150, 21)).Object;
            var signs = item.slot == ItemSlot.Weapon ? IconSprites.weaponEffects : IconSprites.accessoryEffects;
            picture(row, signs[id], Rect.At(new(0, 0.5f), 3 * Grid.Pixel, 0, 16 * Grid.Pixel, 16 * Grid.Pixel));
            label(row, item.getEffectName(id), Rect.At(new(0, 0.5f), 22 * Grid.Pixel, 0, 84, 12), Inks.Small).Wraps = false;
            figures(row, $"{item.getEffectLevel(id)}", Grid.fill(6), TextAlign.Right, InterfaceSprites.creamDigits);
        }
        return well;
    }

    static IEnumerable<(SpriteId Sign, float Value, float Before)> statsOf(ItemData item, ItemData? worn)
    {
        if (item.slot == ItemSlot.Weapon) yield return (IconSprites.stats[0], item.attack, worn?.attack ?? 0);
        if (!item.isArmor) yield break;
        yield return (IconSprites.stats[1], item.defence, worn?.defence ?? 0);
        yield return (IconSprites.stats[2], item.muscle, worn?.muscle ?? 0);
        yield return (IconSprites.stats[3], item.intelligence, worn?.intelligence ?? 0);
        yield return (IconSprites.stats[4], item.vitality, worn?.vitality ?? 0);
    }

    /// <summary>Gems and orbs at the upper right, wherever they can be spent or counted.</summary>
    public static void purse(SceneObject canvas, ulong gems, int orbs)
    {
        held(InterfaceSprites.gem, $"{gems}", 62, 64);
        held(InterfaceSprites.orb, $"{orbs}", 14, 42);

        void held(SpriteId sign, string count, float right, float width)
        {
            var row = picture(canvas, InterfaceSprites.speech, Grid.topRight(right, 1, width, 18)).Object;
            var shown = picture(row, sign, Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 13 * Grid.Pixel, 13 * Grid.Pixel));
            if (sign == InterfaceSprites.gem) shown.SetNativeSize();
            figures(row, count, Grid.fill(5), TextAlign.Right, InterfaceSprites.creamDigits);
        }
    }

    /// <summary>The pages of a window as tabs on its upper edge; one of them is open.</summary>
    public static void tabs(SceneObject window, int open, params (SpriteId Sign, string Name)[] pages)
    {
        float x = 14;
        for (int i = 0; i < pages.Length; i++)
        {
            var tab = picture(window, InterfaceSprites.tab[i == open ? 1 : 0], Grid.topLeft(x, -21, 40, 24)).Object;
            tab.Name = "Tab";
            var icon = picture(tab, pages[i].Sign, Rect.At(new(0, 0.5f), 7 * Grid.Pixel, -1 * Grid.Pixel, 16 * Grid.Pixel, 16 * Grid.Pixel));
            icon.Alpha = i == open ? 1 : 0.6f;
            var written = label(tab, pages[i].Name, Rect.At(new(0, 0.5f), 26 * Grid.Pixel, -1 * Grid.Pixel, 200, 13), Inks.Body);
            (written.Wraps, written.Color) = (false, i == open ? Inks.gold : Inks.quiet);
            float width = MathF.Ceiling(written.Layout.Width / Grid.Pixel) + 36;
            tab.Get<Rect>()!.SizeDelta = new(width * Grid.Pixel, 24 * Grid.Pixel);
            x += width + 2;
            tab.Add(new Plate { Colors = plain });
        }
    }
}
