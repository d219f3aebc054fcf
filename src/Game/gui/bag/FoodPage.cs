namespace app.gui;

/// <summary>Foods are looked through and thrown away here; they are eaten where there is a fire.</summary>
sealed class FoodPage(ScreenPage.Place place) : ScreenPage
{
    readonly FoodList list = new(place.sheet, place.focus, SystemText.Discard, static food => SystemManager.gameData.inventory.foods.Remove(food));

    public override bool back() => list.back();
}
