/*
 * Shows how much ore has gathered as a heap of up to ten tinted icons and a number, and hands it
 * over on request. build lays out the window and ends with update, which reads the count from
 * OreTrade and the known time and sets heap, number, button and key from it. collect replaces the
 * heap with one row for each material found and asks for a save. The list of rows is the state
 * between them: while it holds anything, update keeps the heap hidden.
 */
namespace app.gui;

/// <summary>What Kobb has dug up since the last visit, for nothing.</summary>
public sealed class GUIOreShop : GUIScreen
{
    const int RowsInColumn = 11, HeapColumns = 5, HeapSize = 10;

    /// <summary>Nobody knows yet what they are.</summary>
    static readonly Vector4 unknown = new(0.3f, 0.34f, 0.62f, 0.55f);

    readonly List<GUIMaterialDisp> rows = [];
    SceneObject results = null!, heap = null!;
    ButtonControl purchaseButton = null!;
    KeyButton collectKey = null!;
    Label shopMessage = null!;
    Figures orbNum = null!;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Materials));
        shopMessage = ShopKeeper.add(window, NPCId.Oreshop, NPCName.Kobb);
        results = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(152, 14, 300, 242)).Object;
        heap = new("Heap", results);
        heap.Add(Grid.middle(0, 0, 0, 0));
        for (int i = 0; i < HeapSize; i++)
            Widgets.fitted(heap, ThingSprites.materials[0], Grid.middle((i % HeapColumns - 2) * 54, (i / HeapColumns - 0.5f) * 70, 51, 51)).Color = unknown;
        var detail = Widgets.detail(window, Grid.topLeft(462, 14, 142, 202), 100);
        Widgets.fitted(detail, ThingSprites.materials[0], Grid.top(0, 40, 51, 51));
        orbNum = Widgets.figures(detail, "", Grid.top(0, 120, 130, 24), TextAlign.Center);
        orbNum.Zoom = 2;
        purchaseButton = Widgets.button(window, TextTable.getSystem(SystemText.Collect), Grid.topLeft(462, 222, 142, 34), size: 11);
        purchaseButton.onClicked = collect;
        collectKey = KeyRow.add(stage, close).add("AttackA", SystemText.Collect);
        // Rows left in the list would keep the heap hidden. update comes last because it writes to
        // all that was made above.
        rows.Clear();
        update();
    }

    /// <summary>He goes on digging meanwhile.</summary>
    protected override void update()
    {
        // Without a known time the count is 0, which turns the button and key off; negative counts
        // become 0 too.
        int found = GameTime.known is { } now ? Math.Max(OreTrade.accruedCount(now.currentTime), 0) : 0;
        orbNum.Write(found, OreTrade.capacity);
        for (int i = 0; i < heap.Children.Count; i++) heap.Children[i].Active = rows.Count == 0 && i < found;
        orbNum.Color = found > 0 ? Vector4.One : Inks.worse;
        // The keeper speaks again only when the answer to "is there anything" has changed, or when
        // nothing has been said yet.
        if (shopMessage.Text != "" && purchaseButton.clickable == found > 0) return;
        purchaseButton.clickable = collectKey.clickable = found > 0;
        ShopKeeper.say(shopMessage, TextTable.getSystem(found > 0 ? SystemText.OreGreeting : SystemText.StillDigging));
    }

    void collect()
    {
        if (GameTime.known is not { } now) return;
        foreach (var row in rows) row.Object.Destroy();
        rows.Clear();
        foreach (var (id, found) in OreTrade.collect(now.currentTime, RandomUtil.shared))
        {
            var row = Widgets.material(results, Grid.topLeft(5 + rows.Count / RowsInColumn * 146, 5 + rows.Count % RowsInColumn * 21, 144, 20));
            row.setup(id, $"+{found}");
            rows.Add(row);
        }
        SystemManager.current.requestSave();
        SEManager.Instance?.RequestSE(SE.gem);
        Object.GetBelow<KeyRow>()!.lightExit(focus);
    }
}
