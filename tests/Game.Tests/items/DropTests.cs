/// <summary>
/// Counts frames to check how a dropped thing hops, rests, expires and is taken, first with a bare
/// Ball and then with the gems, food and equipment that the game itself drops. The constructor sets
/// a new GameData before it adds the hero, and xUnit makes a new instance for each test, so bags,
/// money and scene begin afresh. Most tests put a thing down with drop or a request, step the
/// scene, and compare frame numbers that count from the drop; where frames have already been run,
/// the test subtracts them.
/// </summary>
public class DropTests
{
    /// <summary>Leaves the ground with a known speed: a hair more than 3, at which rounding would decide when it lands.</summary>
    sealed class Ball : DropItem
    {
        public bool comes;
        public int taken;

        protected override void onFirstUpdate()
        {
            isAttracted = isExpiring = comes;
            base.onFirstUpdate();
            // Set after the base call, so that nothing done there can replace the speed on which
            // the expected landing frames depend.
            upSpeed = 3.0001f;
        }

        public override void onPickup() => taken++;
    }

    readonly PlayScene scene = new();
    readonly Hero hero;

    public DropTests()
    {
        GameData.current = new GameData();
        hero = scene.addHero(0, 0);
        scene.add(new EnemyManager());
    }

    Ball drop(float x, bool comes)
    {
        SpriteRenderer picture = new(), shadow = new();
        var ball = new Ball { comes = comes, Body = new("body") { Active = true }, Renderer = picture, Shadow = shadow };
        ball.Body.Add(picture);
        new SceneObject("shadow", ball.Body).Add(shadow);
        return scene.add(ball, new(x, 0, 0));
    }

    /// <summary>
    /// Steps before it looks, so the smallest answer is 1; after 999 frames in vain it gives -1.
    /// </summary>
    int framesUntil(Func<bool> condition)
    {
        for (int frame = 1; frame < 1000; frame++)
        {
            scene.steps();
            if (condition()) return frame;
        }
        return -1;
    }

    [Fact]
    public void A_drop_hops_four_times_and_rests_where_it_fell()
    {
        var ball = drop(1000, comes: true);
        var heights = new List<float>();
        for (int i = 0; i < 125; i++)
        {
            scene.steps();
            heights.Add(ball.Object.Position.Y);
        }
        // heights[i] is the height after i + 1 frames. Three landings touch exactly 0, in frames
        // 42, 74 and 99; the fourth is found as the first height below 0, in frame 119.
        int[] landings = [.. from i in Enumerable.Range(1, 118) where heights[i] == 0 && heights[i - 1] > 0 select i + 1, heights.FindIndex(y => y < 0) + 1];
        Assert.Equal([42, 74, 99, 119], landings);
        Assert.Equal((31.5f, -0.4f), (MathF.Round(heights.Max(), 2), MathF.Round(heights[^1], 2)));
        // It vanishes 419 frames after the drop, of which 125 have been run above.
        Assert.Equal(419 - 125, framesUntil(() => !ball.Exists()));
        Assert.Equal(0, ball.taken);
    }

    [Fact]
    public void What_waits_is_taken_in_passing_after_its_first_hop_and_vanishes_over_the_hero()
    {
        var ball = drop(60, comes: false);
        // The first hop ends in frame 42, so 43 is the first frame in which it can be taken.
        Assert.Equal(43, framesUntil(() => ball.taken == 1));
        scene.steps(6);
        Assert.Equal(32, ball.Object.Position.Y, 0.01);
        // 43 + 6 = 49 frames are over by now, and it vanishes in the 79th.
        Assert.Equal(79 - 49, framesUntil(() => !ball.Exists()));
    }

    [Theory, InlineData(100, 18), InlineData(159, 24), InlineData(161, -1)]
    public void A_drop_that_comes_to_the_hero_flies_faster_and_faster(float distance, int moves)
    {
        hero.warp(new(-1000, 0, 0));
        var ball = drop(0, comes: true);
        scene.steps(200);
        // Measured from the ball in height too, because it sinks a little below 0 when it comes to
        // rest.
        hero.warp(new(ball.Object.Position.X - distance, ball.Object.Position.Y, 0));
        scene.steps(); // it notices him
        // The pattern always matches and only names the count, so framesUntil has run before taken
        // is read. A ball that expired untouched gives -1; from 100 away, 18 moves mean 19 frames.
        Assert.Equal(moves < 0 ? -1 : moves + 1, framesUntil(() => ball.taken == 1 || !ball.Exists()) is var frames && ball.taken == 0 ? -1 : frames);
    }

    [Fact]
    public void An_amount_falls_as_six_gems_and_is_told_as_one_sum()
    {
        scene.game.requestGem(default, 100);
        scene.game.requestOrb(default, direct: true);
        Assert.Equal(1, GameData.current.orbs);
        scene.steps(250);
        Assert.Equal((200ul, 1, 2), (GameData.current.money, GameData.current.orbs, scene.game.battleLogNum));
        // Two lines were logged, and either of them may be the one for the gems.
        Assert.Contains($"100 {TextTable.getWord(Word.Gems)}", new[] { scene.game.getBattleLog(0), scene.game.getBattleLog(1) });
        Assert.Equal(0, scene.game.PooledObjects.getPool(PoolKind.Gem).count);
    }

    [Fact]
    public void Food_that_he_can_not_carry_comes_along_behind_him_until_he_can()
    {
        var inventory = GameData.current.inventory;
        while (!inventory.isFoodFull) inventory.addFood(FoodKind.Meat);
        var meat = scene.game.requestCommonDrop(new(60, 0, 0))!;
        meat.foodID = FoodKind.Meat;
        scene.steps(200);
        hero.position += new Vector3(-200, 0, 0);
        scene.steps(60);
        Assert.Equal(40, Vector3.Distance(hero.position, meat.Object.Position), 1f);
        inventory.foods.RemoveAt(0);
        // The meat takes the place just freed, which makes the food full again.
        scene.steps(60);
        Assert.True(meat.isDisposed && inventory.isFoodFull);
    }

    [Fact]
    public void What_can_not_be_used_or_carried_stays_until_it_can()
    {
        var inventory = GameData.current.inventory;
        while (!inventory.isBagFull) inventory.bag.Add(new ItemData());
        while (!inventory.isFoodFull) inventory.addFood(FoodKind.Meat);
        var (heart, sword, meat) = (request(), request(), request());
        heart.setInstantItem(InstantItemKind.HealHP);
        Assert.Equal(Assets.Get(ThingSprites.instantItems[0]), heart.Renderer.Sprite);
        sword.setEquipment(new ItemData { slot = ItemSlot.Weapon });
        meat.foodID = FoodKind.Meat;
        scene.steps(400);
        Assert.All([heart, sword, meat], drop => Assert.True(drop.isLying && !drop.isDisposed));
        // Sword and meat are both refused for 400 frames, yet only one line is logged.
        Assert.Equal((1, TextTable.getMessage(ScenarioMessageId.Shop_Inventory_Full)), (scene.game.battleLogNum, scene.game.getBattleLog(0)));

        hero.setHP(50);
        inventory.bag.RemoveAt(0);
        inventory.foods.RemoveAt(0);
        scene.steps(50);
        Assert.All([heart, sword, meat], drop => Assert.True(drop.isDisposed));
        Assert.InRange(hero.hp, 64, 65);
        Assert.True(inventory.isBagFull && inventory.isFoodFull);

        CommonDropItem request() => scene.game.requestCommonDrop(default)!;
    }
}
