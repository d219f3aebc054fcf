namespace app.gui;

/// <summary>The pages of a window, as tabs on its upper edge. Two keys turn them from wherever one is.</summary>
public sealed class Tabs : Component
{
    const float Left = 36, Height = 24;

    readonly List<(ButtonControl Tab, Image Sign, Label Name)> pageButtons = [];
    KeyButton? before, after;

    public int open { get; private set; } = -1;
    public required Action<int> onOpened { get; init; }

    public static Tabs add(SceneObject window, Action<int> onOpened, params ReadOnlySpan<(SpriteId Sign, SystemText Name)> pages)
    {
        var row = Widgets.region(window, Grid.topLeft(0, 3 - Height, Widgets.LeftOfPanel, Height)).Object;
        var tabs = row.Add(new Tabs { onOpened = onOpened });
        float x = Left;
        foreach (var (sign, name) in pages) x += tabs.addPage(sign, name, x) + 2;
        tabs.before = tabs.addKey("Potion", 12, -1);
        tabs.after = tabs.addKey("Dodge", x + 4, 1);
        return tabs;
    }

    public void show(int page)
    {
        if (page == open || page < 0 || page >= pageButtons.Count) return;
        open = page;
        for (int i = 0; i < pageButtons.Count; i++)
        {
            var (tab, sign, name) = pageButtons[i];
            tab.Object.Get<Image>()!.Sprite = Assets.Get(InterfaceSprites.tab[i == page ? 1 : 0]);
            sign.Alpha = i == page ? 1 : 0.6f;
            name.Color = i == page ? Inks.gold : Inks.quiet;
        }
        (before!.clickable, after!.clickable) = (page > 0, page < pageButtons.Count - 1);
        Object.Get<Region>()!.Entry = openTab.Object;
        onOpened(page);
    }

    public Control openTab => pageButtons[open].Tab;
    public int count => pageButtons.Count;

    float addPage(SpriteId sign, SystemText name, float x)
    {
        int page = pageButtons.Count;
        var tab = Widgets.picture(Object, InterfaceSprites.tab[0], Grid.topLeft(x, 0, 40, Height)).Object;
        tab.Name = "Tab";
        var icon = Widgets.fitted(tab, sign, Rect.At(new(0, 0.5f), 7 * Grid.Pixel, -1 * Grid.Pixel, 16 * Grid.Pixel, 16 * Grid.Pixel));
        var written = Widgets.label(tab, TextTable.getSystem(name), Rect.At(new(0, 0.5f), 26 * Grid.Pixel, -1 * Grid.Pixel, 200, 13), Inks.Body);
        written.Wraps = false;
        float width = MathF.Ceiling(written.Layout.Width / Grid.Pixel) + 36;
        tab.Get<Rect>()!.SizeDelta = new(width * Grid.Pixel, Height * Grid.Pixel);
        pageButtons.Add((tab.Add(new ButtonControl { Colors = Widgets.plain, onClicked = () => show(page) }), icon, written));
        return width;
    }

    KeyButton addKey(string action, float x, int step)
    {
        var made = new SceneObject(action, Object);
        made.Add(Grid.topLeft(x, -2, 18, 19));
        made.Add(new Image { Alpha = 0 });
        var sign = Widgets.key(made, action, Grid.fill());
        var caption = Widgets.label(made, "", Grid.fill());
        var key = made.Add(new KeyButton { Action = action, Caption = caption, Target = sign.Cap });
        key.Clicked += () => show(open + step);
        return key;
    }
}
