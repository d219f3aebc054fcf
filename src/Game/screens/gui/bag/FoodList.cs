namespace app.gui;

/// <summary>The foods that the hero carries, kind by kind, and what the chosen one does.</summary>
public sealed class FoodList
{
    const float Row = 31;
    const int OpeningFrames = 18, HoldFrames = 30;

    readonly List<FoodKind> foods = GameData.current.inventory.foods;
    readonly PickList<FoodStack> pick;
    readonly MenuFocusTracker focus;
    readonly SceneObject detail;
    readonly Image icon;
    readonly Label foodName, foodInfo, hint;
    readonly Figures foodCapacity;

    readonly Action<FoodKind> onUsed;
    readonly Action<bool>? onChosen;
    readonly ButtonControl? executeButton;
    readonly GUINumberEdit? amount;
    long usedUpAt = -HoldFrames; // in steps

    /// <summary>With a text for it, the list has a main button that uses the chosen food. Others are told whether there is one.</summary>
    /// <param name="counted">What is done with several at once, if the player may say with how many.</param>
    public FoodList(SceneObject page, MenuFocusTracker focus, Action<FoodKind> onUsed, SystemText? action = null, Action<bool>? onChosen = null,
        SystemText? counted = null)
    {
        (this.focus, this.onUsed, this.onChosen) = (focus, onUsed, onChosen);
        detail = Widgets.detail(page, Grid.topLeft(354, 14, 250, 242), 90);
        icon = Widgets.picture(detail, ThingSprites.foods[0], new Rect { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1) });
        icon.Rect.AnchoredPosition = new(0, -50 * Grid.Pixel);
        foodName = Widgets.label(detail, "", Grid.top(0, 90, 230, 18), Inks.Title, TextAlign.Center);
        foodName.Color = Inks.gold;
        Widgets.picture(detail, InterfaceSprites.divider, Grid.top(0, 112, 160, 5));
        foodInfo = Widgets.label(detail, "", Grid.top(0, 124, 218, 66));
        foodInfo.Rise = 1;
        hint = Widgets.label(detail.Parent!, TextTable.getSystem(SystemText.WhereFoodIs), Grid.top(0, 70, 200, 66), align: TextAlign.Center);
        hint.Color = Inks.quiet;
        if (action is { } named) executeButton = Widgets.button(detail.Parent!, TextTable.getSystem(named), Grid.bottom(0, 10, 226, 34), size: 11);
        executeButton?.onClicked = use;
        executeButton?.ClickFrame = OpeningFrames; // whoever has pressed twice to get here hasn't chosen anything yet
        if (counted is { } many)
        {
            Widgets.label(detail, TextTable.getSystem(SystemText.EatAtFires), Grid.bottom(0, 46, 218, 14), Inks.Small).Color = Inks.quiet;
            amount = GUINumberEdit.add(detail, Grid.bottom(0, 12, 218, 26));
            amount.label = TextTable.getSystem(many);
            amount.LeftButton.CanBeSelected = amount.RightButton.CanBeSelected = false; // left and right on the food do the same
        }

        var list = Widgets.longList(page, Grid.topLeft(14, 14, 330, 230), static () => Widgets.listRow(316, Row - 2), fill, new(0, Row),
            empty: SystemText.NoFood);
        foodCapacity = Widgets.figures(page, "", Grid.topLeft(14, 247, 330, 11), TextAlign.Right);
        pick = new PickList<FoodStack>(list, focus, executeButton) { onChosen = selectFood };
        focus.onSelected = pick.onSelected;
        buildFoodList();
        if (pick.firstButton is { } first) focus.setDefault(first);
    }

    /// <summary>Whether there is a reason to use it now.</summary>
    public Predicate<FoodKind> isOfUse { get; init; } = static _ => true;

    public KeyRow keyRow { init => pick.keyRow = value; }

    /// <summary>One of the chosen kind, or as many as the player has said.</summary>
    public void use()
    {
        if (pick.chosen is not { } stack || !isOfUse(stack.food) || World.Current.Steps - usedUpAt < HoldFrames) return;
        for (int left = amount?.number ?? 1; left > 0; left--) onUsed(stack.food);
        buildFoodList();
        if (!foods.Contains(stack.food)) // hasty presses mustn't take the next kind
        {
            usedUpAt = World.Current.Steps;
            executeButton?.ClickFrame = HoldFrames;
        }
        if (foods.Count == 0) pick.keyRow?.lightExit(focus);
    }

    void buildFoodList()
    {
        pick.items.Clear();
        pick.items.AddRange(foods.Distinct().Order().Select(static food => new FoodStack(food)));
        pick.refresh();
        foodCapacity.Text = $"{foods.Count}/{InventoryData.foodCapacity}";
        hint.Object.Active = foods.Count == 0;
    }

    void fill(PooledObject row, int index)
    {
        var stack = pick.itemFor(row, index);
        string count = $"x{foods.Count(food => food == stack.food)}";
        var line = (ListRow)row;
        line.initialize(ThingSprites.foods[(int)stack.food], TextTable.getFood(stack.food, false), count, () => pick.onClicked(stack));
        line.Button.onMoved = step;
    }

    /// <summary>Of a single piece there is nothing to count: the keys go on.</summary>
    bool step(Vector2 way)
    {
        if (way.X == 0 || amount is not { max: > 1 }) return false;
        (way.X < 0 ? amount.LeftButton : amount.RightButton).clickEvent();
        return true;
    }

    void selectFood(FoodStack? chosen)
    {
        detail.Active = chosen != null;
        bool canUse = chosen != null && isOfUse(chosen.food);
        executeButton?.clickable = canUse;
        onChosen?.Invoke(canUse);
        if (chosen == null) return;
        if (amount != null)
        {
            (amount.min, amount.max, amount.number) = (1, foods.Count(food => food == chosen.food), 1);
            amount.Object.Active = amount.max > 1;
        }
        (foodName.Text, foodInfo.Text) = (TextTable.getFood(chosen.food, false), TextTable.getFood(chosen.food, true));
        Widgets.breakBehindSentences(foodInfo);
        icon.Sprite = GUIResource.shared.foods[(int)chosen.food];
        icon.SetNativeSize();
        icon.Rect.SizeDelta *= 2;
    }
}
