namespace app.gui;

/// <summary>Foods are looked through and thrown away here, one or several of a kind; they are eaten where there is a fire.</summary>
sealed class FoodPage : ScreenPage
{
    public FoodPage(Place place)
    {
        FoodList list = null!;
        var discard = place.keys.add("SkillB", SystemText.Discard, () =>
        {
            list.use();
            if (GameData.current.inventory.foods.Count == 0) place.screen.selectTab();
        });
        list = new FoodList(place.sheet, place.focus, static food => GameData.current.inventory.foods.Remove(food),
            onChosen: isChosen => discard.clickable = isChosen, counted: SystemText.Discard);
    }
}
