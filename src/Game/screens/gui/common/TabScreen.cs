namespace app.gui;

/// <summary>A large window with pages, the purse above it and what the keys do below it.</summary>
public abstract class TabScreen : GUIScreen
{
    SceneObject? sheet;
    int openPage; // also when all is written anew

    protected ScreenPage? page { get; private set; }

    /// <summary>Its sign below the window.</summary>
    public SceneObject ExitButton { get; private set; } = null!;

    protected override bool isLarge => true;

    protected abstract (SpriteId Sign, SystemText Name)[] tabs { get; }

    protected abstract ScreenPage makePage(int index, ScreenPage.Place place);

    /// <summary>What else stands around the window.</summary>
    protected virtual void addBeside(SceneObject stage, SceneObject purse) { }

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout);
        var purse = GUIGem.addPurse(stage);
        var keys = KeyRow.add(stage, close);
        ExitButton = keys.ExitButton.Object;
        bool isBuilt = false;
        addBeside(stage, purse);
        Tabs? row = null;
        row = Tabs.add(window, showPage, tabs);
        row.show(openPage);
        isBuilt = true;

        void showPage(int index)
        {
            keys.back?.Invoke(); // what is held may keep the keys to itself
            openPage = index;
            sheet?.Destroy();
            sheet = new SceneObject("Page", window);
            sheet.Add(Rect.Fill());
            keys.clear();
            focus.setDefault(row!.openTab); // where a page has nothing better
            page = makePage(index, new(this, sheet, keys, focus, question));
            if (!isBuilt) return;
            if (AppInput.isByKeys) focus.selectDefault();
            else if (AppInput.currentSelected?.IsInside(row.Object) == true) selectTab(); // a click on a key's sign has left the light on the tab before
        }
    }

    /// <summary>A press on it changes nothing.</summary>
    public SceneObject openTab => Object.GetBelow<Tabs>()!.openTab.Object;

    /// <summary>For the keys, where a page has nothing left to choose.</summary>
    public void selectTab() => focus.select(openTab, true);

    protected override void OnShow()
    {
        openPage = 0;
        base.OnShow();
    }
}
