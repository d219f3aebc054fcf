/*
 * Melts materials from the bag into gems, after the player has set how many of each. The counts
 * live in melting, while materials maps each list row to the id it shows. Clicks, arrows and
 * sideways moves change a count through setSellCount, and refresh then rebuilds the rows, the sum
 * and the state of the buttons. Nothing leaves the bag until confirm has asked and got a yes.
 */
namespace app.gui;

/// <summary>At the forge's fire shards become gems. The sum stands on the button before anything is melted.</summary>
public sealed class GUIAlchemy : GUIScreen
{
    const float Step = 29;

    readonly Melting melting = new();
    /// <summary>
    /// Holds just the ids of which the bag has at least one, in enum order; the position here is
    /// the row number in the list.
    /// </summary>
    readonly List<MaterialId> materials = [];
    LongList list = null!;
    Image icon = null!;
    Label name = null!;
    Figures value = null!, total = null!;
    ButtonControl executeButton = null!;
    SceneObject detail = null!;
    KeyButton addAllButton = null!, resetButton = null!, meltKey = null!;
    /// <summary>
    /// The last valid row shown in the detail panel. It can lie past the end once materials have
    /// been sold, so refresh limits it before use.
    /// </summary>
    int shownRow;

    static InventoryData inventory => GameData.current.inventory;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Melt));
        GUIGem.addPurse(stage);
        ShopKeeper.say(ShopKeeper.add(window, NPCId.WeaponShop, NPCName.Ittetu), ScenarioMessageId.Material_Disposer);
        list = Widgets.longList(window, Grid.topLeft(152, 14, 298, 242), static () => GUIAlchemyItem.make(284, Step - 2), fill, new(0, Step),
            margin: 3, empty: SystemText.NoShards);
        // Makes executeButton and total, which the key row and refresh() below both need.
        addDetail(window);
        var keys = KeyRow.add(stage, close);
        meltKey = keys.add("Potion", SystemText.Melt, () => Run(confirm));
        resetButton = keys.add("SkillB", SystemText.Reset, resetAll);
        addAllButton = keys.add("SkillA", SystemText.All, addAll);
        keys.add("AttackA", SystemText.OK);
        keys.mainButton = executeButton;
        melting.clear();
        refresh();
        focus.onSelected = element => show(list.indexOf(element));
        if (list.find(0) is { } first) focus.setDefault(first.Object.Get<Control>()!);
    }

    void addDetail(SceneObject window)
    {
        detail = Widgets.detail(window, Grid.topLeft(458, 14, 146, 202), 90);
        icon = Widgets.fitted(detail, ThingSprites.materials[0], Grid.top(0, 22, 51, 51));
        name = Widgets.label(detail, "", Grid.top(0, 92, 140, 32), Inks.Body, TextAlign.Center);
        name.Color = Inks.gold;
        Widgets.picture(detail, InterfaceSprites.divider, Grid.top(0, 128, 120, 5));
        value = Widgets.figures(detail, "", Grid.top(20, 142, 40, 12));
        Widgets.picture(value.Object, InterfaceSprites.gem, Grid.topLeft(-20, -2, 0, 0)).SetNativeSize();
        executeButton = Widgets.button(window, TextTable.getSystem(SystemText.Melt), Grid.topLeft(458, 222, 146, 34), InterfaceSprites.gem, 11);
        executeButton.onClicked = () => Run(confirm);
        total = Widgets.figures(executeButton.Object, "", Grid.fill(12), TextAlign.Right);
    }

    /// <summary>
    /// The order matters: materials is rebuilt first, because the list asks fill for rows by index
    /// into it, and the last lines look up rows in the new list.
    /// </summary>
    void refresh()
    {
        materials.Clear();
        for (MaterialId id = 0; id < MaterialId.End; id++) if (inventory.getMaterial(id) > 0) materials.Add(id);
        list.show(materials.Count);
        long sum = melting.totalGem;
        total.Write(sum);
        executeButton.clickable = meltKey.clickable = resetButton.clickable = sum > 0;
        addAllButton.clickable = materials.Count > 0;
        // If the fifth row (4) was shown and only three materials remain, Math.Min(4, 2) picks the
        // last row that still exists.
        focus.leave(executeButton, () => list.reveal(Math.Min(shownRow, materials.Count - 1)));
        // With nothing selected the first row is shown. If the selection isn't a row, a negative
        // index makes show keep the earlier material.
        show(AppInput.currentSelected is { } selected ? list.indexOf(selected) : 0);
    }

    /// <summary>
    /// Rows are pooled and serve different materials in turn, so text, colour and callbacks are all
    /// set again here; one left out would still act on the former id.
    /// </summary>
    void fill(PooledObject row, int index)
    {
        var id = materials[index];
        var line = (ListRow)row;
        line.initialize(ThingSprites.materials[(int)id], TextTable.getMaterialName(id), $"{melting[id]}/{inventory.getMaterial(id)}",
            () => onClicked(id), color: melting[id] > 0 ? Inks.gold : Vector4.One);
        // Only sideways moves count, by one a time. The result tells whether the move was used up
        // here: up and down give false, and so does a count that didn't change.
        line.Button.onMoved = way => way.X != 0 && setSellCount(id, melting[id] + Math.Sign(way.X));
        row.Object.Get<GUIAlchemyItem>()!.onChanged = step => setSellCount(id, melting[id] + step);
    }

    /// <summary>All of them or none. Whoever has counted out a part by keys, and agrees, wants to melt that.</summary>
    void onClicked(MaterialId id)
    {
        // With 3 of 10 counted out, a key press goes on to the melt button, while a mouse click
        // raises the count to 10. A click at 10 sets it back to 0.
        int count = melting[id], all = inventory.getMaterial(id);
        if (AppInput.isByKeys && count > 0 && count < all) executeButton.Submit();
        else
        {
            setSellCount(id, count == all ? 0 : all);
            World.Interface.IgnoreSecondClick(); // of a double click: it would take that back
        }
    }

    /// <summary>False if it is so already: then the keys go on to the button.</summary>
    bool setSellCount(MaterialId id, int count)
    {
        int before = melting[id];
        melting[id] = count;
        // Compares what melting now holds, not what was asked for, since a count out of range need
        // not be taken over as given.
        if (melting[id] == before) return false;
        SEManager.Instance?.RequestSE(SE.click);
        refresh();
        return true;
    }

    void addAll()
    {
        // Asks for more than anyone can own and leaves it to melting to bring that down to what
        // the bag holds.
        foreach (var id in materials) melting[id] = int.MaxValue;
        refresh();
    }

    void resetAll()
    {
        melting.clear();
        refresh();
    }

    /// <summary>
    /// An empty list hides the panel. A row out of range leaves the old contents and shownRow as
    /// they are.
    /// </summary>
    void show(int row)
    {
        detail.Active = materials.Count > 0;
        if (row < 0 || row >= materials.Count) return;
        shownRow = row;
        icon.Sprite = Assets.Get(ThingSprites.materials[(int)materials[row]]);
        name.Text = TextTable.getMaterialName(materials[row]);
        value.Write(ParameterMaster.getMaterialValue((int)materials[row]));
    }

    /// <summary>
    /// The question closes before refresh, whatever the answer, so rows of sold-out materials
    /// vanish then. If none are left, there is no row to return to and the focus goes to the exit
    /// key.
    /// </summary>
    async Task confirm()
    {
        (question.text, question.picture) = (TextTable.getMessage(ScenarioMessageId.Material_Disposer_Confirm), Assets.Get(InterfaceSprites.gem));
        question.setPrice(TextTable.getSystem(SystemText.Melt), $"{melting.totalGem}", InterfaceSprites.gem);
        if (await question.showYesNo(Lifetime) == MessageBoxResult.Yes)
        {
            melting.sell();
            SystemManager.current.requestSave();
            SEManager.Instance?.RequestSE(SE.sell);
        }
        await question.closeAsync(Lifetime);
        refresh();
        if (materials.Count == 0) Object.GetBelow<KeyRow>()!.lightExit(focus);
    }
}
