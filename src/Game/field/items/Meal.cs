namespace app;

/// <summary>What foods do to the party.</summary>
public static class Meal
{
    const float MendFrames = 1800;

    /// <summary>The share of each blow that a hard fruit takes away for a while.</summary>
    public static float guard => GameData.current is { foodBuffTimer: > 0, foodBuffKind: FoodKind.Defence } ? valueOf(FoodKind.Defence) * 0.01f : 0;

    /// <summary>What only heals is wasted on a party without a scratch. It helps up a companion who was beaten.</summary>
    public static bool isOfUse(FoodKind food) => food is not (FoodKind.HPSeedS or FoodKind.HPSeedM or FoodKind.Meat)
        || GameManager.Instance is null or { isHealingOfUse: true };

    /// <summary>Takes one out of the bag and lets it work.</summary>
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

    /// <summary>Counts down a lasting meal by so many frames. Mending leaves heal now and then meanwhile.</summary>
    public static void updateMeal(float frames)
    {
        var game = GameData.current;
        float before = game.foodBuffTimer;
        game.updateFoodTimer(frames);
        bool isDue = MathF.Ceiling(before / MendFrames) != MathF.Ceiling(game.foodBuffTimer / MendFrames);
        if (!isDue || game.foodBuffKind != FoodKind.HealSeed) return;
        foreach (var player in GameManager.Instance?.players ?? []) if (player.Exists() && !player.isDead) player.healHPFood(valueOf(FoodKind.HealSeed));
    }

    static float valueOf(FoodKind food) => InventoryData.foodTable[(int)food].values[0];
}
