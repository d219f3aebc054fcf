/*
 * Stops the game at an awkward moment and checks what a new start makes of the files it left. Most
 * tests enter a floor or an arena, change something, let settle finish the writes asked for so
 * far, and then call resume, which starts a new system on the same folder and loads the suspended
 * run. A fresh game has 100 money, so the 500 that several tests add show whether a gain was kept.
 */
using app.gui;

/// <summary>What the next start finds when the game was closed, killed or refused by the disk at a bad moment.</summary>
public class CutShortTests : WholeGame
{
    static GameData progress => GameData.current;

    /// <summary>Neither a floor without its loot, nor its loot twice.</summary>
    [Theory]
    [InlineData("GameData0", 1, 100)]
    [InlineData("Suspend0", 2, 600)]
    public void A_floor_is_won_together_with_what_it_brought(string refused, int floor, int money)
    {
        enterFloor();
        settle();
        progress.addMoney(500);
        // A folder under the name of the file to be written makes this one write fail while the
        // others succeed. If the game data is refused, the player is back on floor 1 with 100; if
        // the suspended run is refused, he is on floor 2 with 600. Floor and money must always
        // belong together.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder, $"{refused}.tmp.new"));
        GameManager.Instance!.nextFloor();
        steps(80);
        settle();
        obstacle.Delete();
        LoggedErrors.Take();
        resume();
        Assert.Equal((floor, (ulong)money), (system.layer, progress.money));
    }

    [Fact]
    public void A_run_that_is_over_stays_over_also_if_the_disk_forgets_that_its_file_was_deleted()
    {
        enterFloor();
        settle();
        var left = Directory.GetFiles(folder, "Suspend0.*").ToDictionary(file => file, File.ReadAllBytes);
        progress.addMoney(500);
        system.loadSanctuary();
        settle();
        // The files of the run are put back after the save at home, as if their deletion had never
        // reached the disk. The older run must not win over the newer game data.
        foreach (var (file, bytes) in left) File.WriteAllBytes(file, bytes);
        resume();
        Assert.Equal(("Sanctuary", 600ul), (world.Scene!.Name, progress.money));
    }

    /// <summary>The last of the Keepers gets up once more.</summary>
    [Theory]
    [InlineData(BiomeId.GlasslandBoss, true)]
    [InlineData(BiomeId.BattleFieldBoss, false)]
    public void A_boss_without_life_is_beaten_before_he_has_come_to_rest(BiomeId arena, bool isWon)
    {
        var place = ResourceLoader.worldmapDictionary.Values.First(node => node.Biome == arena);
        system.layer = 1;
        system.loadBoss(place, false);
        steps(60);
        // Enemies that belong to an owner are left out; only the independent ones that still live
        // are killed.
        foreach (var one in EnemyManager.Instance!.enemyWorks.FindAll(static one => one is { isDead: false, owner: null }))
        {
            one.forceDie();
            one.die(GameManager.Instance!.primaryPlayer);
        }
        steps(2);
        // The save has to be made in the short time in which the boss has no life left but the
        // arena isn't yet counted as cleared.
        Assert.False(EnemyManager.Instance.isAllEnemyDead());
        settle();
        resume();
        Assert.Equal(($"{arena}", isWon), (world.Scene!.Name, EnemyManager.Instance!.isAllEnemyDead()));
        Assert.Equal(isWon, progress.money > 100);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(200)]
    public void A_defeat_counts_also_if_the_game_is_closed_before_the_result(int frames)
    {
        fall();
        steps(frames);
        // After 2 frames the result isn't shown yet and after 200 it is, so the two rows close the
        // game on either side of it.
        Assert.Equal(frames > 100, GUIManager.Instance!.commonMB!.isOpen);
        settle();
        resume();
        Assert.Equal(("Sanctuary", 600ul), (world.Scene!.Name, progress.money));
        // The hero fell with two things in his bag, so the defeat has cost him one, while the 500
        // from the floor stay his.
        Assert.Single(progress.inventory.bag);
        Assert.Equal(ScenarioMessageId.News_Fell, progress.news);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_gets_up_has_lost_nothing_and_finds_the_floor_as_it_was(bool isAnswered)
    {
        fall();
        steps(200);
        GUIManager.Instance!.commonMB!.buttonYes.clickEvent();
        // With answers, a key is played every 40 updates until the pause is over; without them the
        // break has to end by itself. The limit of 4000 keeps a break that doesn't end from
        // blocking the test.
        for (int i = 0; i < 4000 && (isAnswered ? GameManager.Instance!.isPause : GameManager.Instance!.isPreGameover); i++)
        {
            steps(1);
            if (isAnswered && i % 40 == 0) world.Devices.Play("AttackA", 2);
        }
        Assert.Equal((2, false), (progress.inventory.bag.Count, GameManager.Instance!.isPreGameover));
        settle();
        resume();
        // The floor is resumed as it was when he entered it, so the 500 found on it are gone again
        // and 100 are left.
        Assert.Equal((1, 100ul, true), (system.layer, progress.money, system.isContinued));
        Assert.Equal(2, progress.inventory.bag.Count);
    }

    [Fact]
    public void Whoever_closes_the_game_in_the_break_before_he_gets_up_has_got_up()
    {
        fall();
        steps(200);
        GUIManager.Instance!.commonMB!.buttonYes.clickEvent();
        steps(30);
        Assert.IsType<GUIBreak>(GUIScreen.top);
        // The world is closed in the middle of the break, without settle, so what has to be kept
        // must be on its way to the disk by now.
        world.Close();
        resume();
        Assert.Equal((1, 2, true), (system.layer, progress.inventory.bag.Count, system.isContinued));
    }

    [Fact]
    public void Whoever_closes_the_game_behind_the_mine_s_portal_has_his_visit()
    {
        system.loadSanctuary();
        steps(200);
        EnemyManager.Instance!.interactables.OfType<WorldPortal>().First(static portal => portal.Type == PortalType.Mine).onInteract();
        Assert.True(system.isAwaitAreaChange);
        // The save is finished while the change of area is still pending, so the file must already
        // know where the portal leads.
        settle();
        resume();
        Assert.True(GameManager.Instance!.isGemMine);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_has_only_a_copy_of_his_game_left_is_asked_whether_he_takes_it(bool isTaken)
    {
        progress.addMoney(500);
        system.requestSave();
        settle();
        string save = Path.Combine(folder, "GameData0.dat"), copy = save + ".bk";
        File.Move(save, copy);
        // The temporary file has to go too, or the game would have more than the copy to start
        // from.
        File.Delete(Path.Combine(folder, "GameData0.tmp"));
        system = start();
        steps(100);
        var question = Assert.IsType<GUIMessageBox>(GUIScreen.top);
        (isTaken ? question.buttonYes : question.buttonNo).clickEvent();
        steps(100);
        Assert.Equal(isTaken ? ("Title", 600ul) : ("Setup", 100ul), (world.Scene!.Name, progress.money));
        system.requestSave();
        settle();
        // The next save removes a copy that was taken over, but one that was declined stays on the
        // disk.
        Assert.Equal(isTaken, !File.Exists(copy));
    }

    /// <summary>He would have gone on with a face that he hasn't chosen.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_closes_the_game_before_he_agreed_to_his_hero_makes_him_at_the_next_start(bool hasAgreed)
    {
        steps(60);
        Assert.IsType<GUIMessageBox>(GUIScreen.top).buttonYes.clickEvent();
        steps(60);
        var maker = Assert.IsType<GUIPlayerShop>(GUIScreen.top);
        // Closing the maker is what counts as agreeing. Without it the next start goes back to the
        // setup.
        if (hasAgreed) maker.close();
        world.Close();
        start();
        Assert.Equal(hasAgreed ? "Title" : "Setup", world.Scene!.Name);
    }

    [Fact]
    public void Whoever_has_heard_of_the_last_gate_hears_no_more_of_it_at_his_next_visit()
    {
        const int news = (int)ScenarioMessageId.News_Gate;
        progress.setCleared(PlaceId.Dolu, true);
        system.loadSanctuary();
        steps(200);
        var riz = EnemyManager.Instance!.interactables.OfType<InteractableMessage>().Single(static one => one.npcEntry?.id == NPCId.Riz);
        progress.setMessageFlag((int)riz.currentMessage); // what she has to say herself comes first
        GameManager.Instance!.primaryPlayer!.warp(riz.position - new Vector3(40, 0, 0));
        riz.onInteract();
        steps(2);
        GUIManager.Instance!.Message.finish(true);
        Assert.True(progress.isMessageFlag(news));
        // Nobody asked for a save here, so the flag lasts only if hearing the news or closing the
        // world stores it.
        world.Close();
        start();
        Assert.True(progress.isMessageFlag(news));
    }

    /// <summary>With one thing that he knows, one that is sealed, and gems of this floor.</summary>
    void fall()
    {
        for (int i = 0; i < 2; i++) progress.inventory.bag.Add(ParameterMaster.makeGear(30, ItemRarity.Legendary, 1, 0));
        progress.inventory.bag[1].setFlag(ItemFlag.Sealed);
        AdvertisementManager.Instance!.Enabled = true;
        AdvertisementManager.Instance.Initialize();
        enterFloor();
        // The money is added after the floor was entered, so it counts as a gain of this floor;
        // the bag was filled before and belongs to what he brought along.
        progress.addMoney(500);
        var hero = GameManager.Instance!.primaryPlayer!;
        hero.forceDie();
        hero.die(null);
    }

    void enterFloor()
    {
        system.layer = 1;
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), false);
        steps(80);
    }

    /// <summary>What was asked for until now is written, and nothing else.</summary>
    void settle() => system.saves!.finish();

    void resume()
    {
        system = start();
        system.loadSuspend();
        steps(200);
    }
}
