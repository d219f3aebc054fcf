namespace app.gui;

/// <summary>A meal at the fire: the party's life stands above it, so one sees what a bite has done.</summary>
public sealed class GUIFoodMenu : GUIScreen
{
    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getMessage(ScenarioMessageId.Food_Menu));
        PartyLife.add(stage);
        var keys = KeyRow.add(stage, close);
        var eatKey = keys.add("AttackA", SystemText.Eat);
        _ = new FoodList(window, focus, Meal.eat, SystemText.Eat, canEat => eatKey.clickable = canEat)
        {
            isOfUse = Meal.isOfUse, keyRow = keys,
        };
    }

    protected override void OnShow()
    {
        base.OnShow();
        GameManager.Instance?.isShop = true;
    }

    public override void close()
    {
        base.close();
        GameManager.Instance?.isShop = false;
    }
}
