namespace app;

/// <summary>What foods do to the party.</summary>
public static class Meal
{
    /// <summary>What only heals is wasted on a party without a scratch.</summary>
    public static bool isOfUse(FoodKind food) =>
        food is not (FoodKind.HPSeedS or FoodKind.HPSeedM or FoodKind.Meat) || GameManager.Instance is not { isPLFullHP: true };

    /// <summary>One of them less in the bag.</summary>
    public static void eat(FoodKind food)
    {
        var (game, row) = (GameData.current, InventoryData.foodTable[(int)food]);
        if (!game.inventory.foods.Remove(food)) return;
        if (food is FoodKind.Defence or FoodKind.HealSeed) game.setFoodBuff(food, row.values[1]);
        else foreach (var player in GameManager.Instance?.players ?? [])
        {
            if (!player.Exists()) continue;
            player.healHPFood(row.values[0]);
            if (food is FoodKind.MPSeed or FoodKind.Nectal) player.healMP();
        }
        if (food == FoodKind.Nectal) GameManager.Instance?.primaryPlayer?.healSP();
        SEManager.Instance?.RequestSE(SE.eat);
    }
}
