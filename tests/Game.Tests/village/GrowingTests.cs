/// <summary>What grows and what is dug up while the hero is away.</summary>
public class GrowingTests
{
    /// <summary>
    /// Initializers run in the order of the fields, so the new game data is current before the
    /// scene is built.
    /// </summary>
    readonly GameData game = GameData.current = new();
    readonly PlayScene scene = new();

    /// <summary>
    /// A full stock is 10 and 10 more for each level, and it grows evenly over 10800 seconds. At
    /// level 1 half of that time gives half of 20, which is 10; a longer absence adds nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 5400, 5)]
    [InlineData(0, 10800, 10)]
    [InlineData(0, 99999999, 10)]
    [InlineData(1, 5400, 10)]
    [InlineData(4, 10800, 50)]
    public void Ores_gather_for_three_hours(int level, long seconds, int count)
    {
        for (int slot = 51; slot < 51 + level; slot++) game.purchaseUpgrade(slot);
        game.oreShopTime = 1000;
        Assert.Equal(count, OreTrade.accruedCount(1000 + seconds));
    }

    [Fact]
    public void Ores_are_taken_once_and_half_of_them_are_plain()
    {
        var found = OreTrade.collect(10800, new SeededRandom(1));
        // The pieces found, 30 in all, must also be in the inventory, and at least 15 of them are
        // Base.
        Assert.Equal((30, true, 30), (found.Values.Sum(), found[MaterialId.Base] >= 15, found.Keys.Sum(game.inventory.getMaterial)));
        // The first visit moved the start of the count to 10800, so the same moment yields nothing
        // more.
        Assert.Empty(OreTrade.collect(10800, new SeededRandom(1)));
    }

    [Fact]
    public void What_is_ripe_is_picked_and_grows_again()
    {
        var clock = scene.add(new GameTime());
        var time = scene.add(new TimeSprite { Sprites = [.. Enumerable.Range(0, 6).Select(_ => picture())], Numbers = new Sprite[11] });
        var bed = scene.add(new Planter { Index = 3, Renderer = picture(), Sprite = time });
        // The clock gets its time while the scene runs, so the test steps until it is there, for
        // five seconds at most.
        Assert.True(SpinWait.SpinUntil(() => { scene.steps(); return clock.bGetTime; }, 5000));

        // A planter stores the time at which it is ripe, so the present moment means ripe now.
        // Picking sets it 10800 seconds ahead for the same plant, and the next use finds nothing
        // to pick.
        game.setPlanter((byte)FoodKind.Nectal, clock.currentTime, 3);
        bed.onInteract();
        Assert.Equal([FoodKind.Nectal], game.inventory.foods);
        Assert.Equal(clock.currentTime + 10800, game.getPlanterTime(3));
        bed.onInteract();
        Assert.Single(game.inventory.foods);

        // notify plants another seed, which is ripe after 300 seconds.
        bed.notify(FoodKind.HPSeedS);
        Assert.Equal((FoodKind.HPSeedS, clock.currentTime + 300), (bed.foodID, game.getPlanterTime(3)));
        // The time 0 lies in the past, so the bed is ripe; only the full bag can stand in the way.
        // The icon then says so and stays visible.
        game.setPlanter((byte)FoodKind.HPSeedS, 0, 3);
        while (!game.inventory.isFoodFull) game.inventory.addFood(FoodKind.Meat);
        Assert.False(bed.isHarvested);
        scene.steps();
        Assert.Equal((IconKind.InventoryFull, false), (bed.iconType, bed.hideIcon));

        SpriteRenderer picture() => scene.add(new SpriteRenderer());
    }

    [Fact]
    public void The_beds_stand_there_a_frame_after_they_were_bought()
    {
        SceneObject beans = new("beans") { Active = true }, beds = new("beds") { Active = true };
        scene.add(new BuildingSite { Kind = ShopUpgradeKind.Planter, Before = beans, Built = beds });
        scene.steps(2);
        Assert.Equal((true, false), (beans.Active, beds.Active));
        // Finds the first row for planters instead of relying on a fixed number; the question mark
        // passes over empty rows.
        game.purchaseUpgrade(Array.FindIndex(ShopUpgrade.table, static row => row?.kind == ShopUpgradeKind.Planter));
        scene.steps();
        Assert.Equal((false, true), (beans.Active, beds.Active));
    }
}
