/*
 * Shows how much has been dug up and hands it out. update() reads the amount by the game clock and
 * sets the count, the button and the speech; collect() takes the materials, lists them and asks
 * for a save. It leaves the count and the button alone, since the next update() sets them by what
 * is left.
 */
namespace app.gui;

/// <summary>What Kobb has dug up since the last visit, for nothing.</summary>
public sealed class GUIOreShop : GUIScreen
{
    const int RowsInColumn = 11;

    readonly List<GUIMaterialDisp> rows = [];
    SceneObject results = null!;
    ButtonControl collectButton = null!;
    Label speech = null!;
    Figures count = null!;

    /// <summary>
    /// Null until the time is known; till then update() counts 0 and collect() does nothing.
    /// </summary>
    static GameTime? clock => GameTime.Instance is { bGetTime: true } known ? known : null;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Materials));
        speech = ShopKeeper.add(window, NPCId.Oreshop, NPCName.Kobb);
        results = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(152, 14, 300, 242)).Object;
        var well = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(462, 14, 142, 202)).Object;
        Widgets.picture(well, InterfaceSprites.lamplight, Grid.top(0, 1, 138, 100));
        Widgets.picture(well, ThingSprites.materials[0], Grid.top(0, 40, 51, 51));
        count = Widgets.figures(well, "", Grid.top(0, 120, 130, 24), TextAlign.Center);
        count.Zoom = 2;
        collectButton = Widgets.button(window, TextTable.getSystem(SystemText.Collect), Grid.topLeft(462, 222, 142, 34), size: 11);
        collectButton.onClicked = collect;
        var keys = KeyRow.add(stage);
        keys.add("AttackB", SystemText.Close, close, true);
        keys.add("AttackA", SystemText.Collect);
        rows.Clear();
        // Settles whether the button can be clicked before it becomes the default.
        update();
        focus.setDefault(collectButton);
    }

    /// <summary>He goes on digging meanwhile.</summary>
    protected override void update()
    {
        int found = clock is { } now ? Math.Max(OreTrade.getAccrued(now.currentTime), 0) : 0;
        count.Write(found, OreTrade.capacity);
        count.Color = found > 0 ? Vector4.One : Inks.worse;
        // He speaks again only when the button's state has to change. The test for an empty speech
        // lets the first call through even if that state already fits.
        if (speech.Text != "" && collectButton.clickable == found > 0) return;
        collectButton.clickable = found > 0;
        ShopKeeper.say(speech, TextTable.getSystem(found > 0 ? SystemText.OreGreeting : SystemText.StillDigging));
    }

    void collect()
    {
        if (clock is not { } now) return;
        foreach (var row in rows) row.Object.Destroy();
        rows.Clear();
        foreach (var (id, found) in OreTrade.collect(now.currentTime, RandomUtil.shared))
        {
            // Fills columns of 11 from the top: the twelfth find, with rows.Count at 11, goes to x
            // 151, y 5. The well is wide enough for two columns, which makes 22 finds.
            var row = Widgets.material(results, Grid.topLeft(5 + rows.Count / RowsInColumn * 146, 5 + rows.Count % RowsInColumn * 21, 144, 20));
            row.setup(id, $"+{found}");
            rows.Add(row);
        }
        SystemManager.current.requestSave();
        SEManager.Instance?.RequestSE(SE.gem);
    }
}
