/*
 * Lets the player choose which of four crops grows in one bed. open(Planter) stores the bed and
 * opens the screen; build then makes the details, the list and the key that goes with it. The pick
 * list calls fill for the rows and showInfo for the chosen crop, and plant gives the choice to the
 * bed. What grows there is read from the bed each time through planted, so rows and button follow
 * the bed and not a copy.
 */
namespace app.gui;

/// <summary>What shall grow in a bed: four foods, what each does, and how long it takes. Corners mark the one that grows there.</summary>
public sealed class GUIPlanter : GUIScreen
{
    const float Step = 33;

    static readonly FoodKind[] crops = [FoodKind.HPSeedS, FoodKind.HPSeedM, FoodKind.MPSeed, FoodKind.Nectal];

    PickList<FoodStack> pick = null!;
    Image icon = null!;
    Label itemName = null!, itemInfo = null!, time = null!;
    ButtonControl purchaseButton = null!;

    public Planter? planter { get; private set; }
    FoodKind? planted => planter?.foodID;

    protected override bool isLarge => true;

    /// <summary>
    /// The bed has to be stored before the screen opens, because build picks the first focus by
    /// what grows in it.
    /// </summary>
    public void open(Planter bed)
    {
        planter = bed;
        open();
    }

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Plant));
        ShopKeeper.say(ShopKeeper.add(window, NPCId.FoodShop, NPCName.Marga), ScenarioMessageId.Planter);
        // This must come before the pick list, which is given purchaseButton and whose showInfo
        // writes to the labels made here.
        addDetail(window);
        var list = Widgets.longList(window, Grid.topLeft(152, 14, 240, 242), makeRow, fill, new(0, Step), margin: 3);
        pick = new PickList<FoodStack>(list, focus, purchaseButton) { onChosen = showInfo };
        focus.onSelected = pick.onSelected;
        pick.items.AddRange(crops.Select(static food => new FoodStack(food)));
        var keys = KeyRow.add(stage, close);
        (pick.key, pick.keyRow) = (keys.add("AttackA", SystemText.Plant), keys);
        pick.key.EachFrame(() => keys.nameSubmit(pick.key, SystemText.Plant));
        pick.refresh();
        // The focus starts on what grows there: with MPSeed planted the index is 2. If nothing
        // matches, FindIndex gives -1, which Max turns into 0, the first crop.
        focus.setDefault(list.find(Math.Max(Array.FindIndex(crops, food => food == planted), 0))!.Object.Get<Control>()!);
    }

    void addDetail(SceneObject window)
    {
        var detail = Widgets.detail(window, Grid.topLeft(402, 14, 202, 202), 80);
        // The size of 0 is only a start; showInfo sets it from the sprite.
        icon = Widgets.picture(detail, ThingSprites.foods[0], Grid.top(0, 14, 0, 0));
        itemName = Widgets.label(detail, "", Grid.top(0, 74, 190, 16), Inks.Title, TextAlign.Center);
        (itemName.Color, itemName.Wraps) = (Inks.gold, false);
        Widgets.picture(detail, InterfaceSprites.divider, Grid.top(0, 94, 150, 5));
        itemInfo = Widgets.label(detail, "", Grid.top(0, 104, 178, 70));
        itemInfo.Rise = 1;
        time = Widgets.label(detail, "", Grid.bottom(0, 8, 178, 14), Inks.Body, TextAlign.Center);
        (time.Color, time.Wraps) = (Inks.gold, false);
        purchaseButton = Widgets.button(window, TextTable.getSystem(SystemText.Plant), Grid.topLeft(402, 222, 202, 34), size: 11);
        purchaseButton.onClicked = plant;
    }

    static SceneObject makeRow()
    {
        var row = Widgets.listRow(228, Step - 2);
        Widgets.corners(row);
        return row;
    }

    void fill(PooledObject row, int index)
    {
        var crop = pick.itemFor(row, index);
        // The number held is only shown. It has no say in whether the button can be clicked.
        string held = $"x{GameData.current.inventory.foods.Count(food => food == crop.food)}";
        ((ListRow)row).initialize(ThingSprites.foods[(int)crop.food], TextTable.getFood(crop.food, false), held, () => onClicked(crop));
        row.Object.Find(InterfaceSprites.cursor.Name)!.Active = crop.food == planted;
    }

    /// <summary>Nobody is asked whether what grows there may go: the keys go on to the button first.</summary>
    void onClicked(FoodStack crop)
    {
        // By keys, a crop that can't be planted is neither held nor left for the button. With a
        // pointer it is held all the same, so that its details can be read.
        if (AppInput.isByKeys && !purchaseButton.clickable) return;
        pick.hold(crop);
        if (AppInput.isByKeys) focus.select(purchaseButton.Object, true);
    }

    void showInfo(FoodStack? crop)
    {
        // Planting needs a crop other than the one that grows there, and a bed whose food is
        // known. Without a crop the button goes off, but the details of the last one stay.
        purchaseButton.clickable = planted != null && crop != null && crop.food != planted;
        if (crop == null) return;
        icon.Sprite = GUIResource.shared.foods[(int)crop.food];
        icon.SetNativeSize();
        // Doubling has to follow SetNativeSize, which sets the size anew; alone it would double
        // the icon again at each choice.
        icon.Rect.SizeDelta *= 2;
        (itemName.Text, itemInfo.Text) = (TextTable.getFood(crop.food, false), TextTable.getFood(crop.food, true));
        Widgets.breakBehindSentences(itemInfo);
        // 5400 seconds read as 1:30:00. The h counts hours within a day, so the format is meant
        // for times below 24 hours.
        time.Text = $"{TextTable.getSystem(SystemText.RipeIn)} {TimeSpan.FromSeconds(InventoryData.foodTable[(int)crop.food].growSeconds):h\\:mm\\:ss}";
    }

    void plant()
    {
        if (GameTime.known == null) // the machine has slept, and the clock is being asked
        {
            Widgets.refuse(time);
            return;
        }
        if (pick.chosen is not { } crop)
        {
            DebugLog.log("選択中のアイテムが見つかりません"); // the chosen thing is gone
            return;
        }
        planter!.notify(crop.food);
        SEManager.Instance?.RequestSE(SE.rustle);
        // Only after notify, because fill compares each crop with what the bed says grows there.
        pick.refresh();
    }
}
