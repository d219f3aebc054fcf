/*
 * Plays whole runs of the game frame by frame, without pictures. A test asks `system` for a scene
 * or a floor, lets `steps` carry the fade and the loading, and then reads the outcome from the
 * managers of the running scene and from `GameData.current`. Closing `world` and calling `start`
 * again plays the part of a player who shuts the game and comes back, so what is found afterwards
 * must have come through the save files. After such a restart `system` has to be assigned anew
 * before it is used, and managers must be fetched again through their `Instance`, since a change
 * of scene replaces them. The number of steps matters: a few catch the game in the middle of a
 * fade, some dozens let it arrive.
 */
using System.Runtime.CompilerServices;
using app.gui;

/// <summary>The way of a run through real scenes and files, without pictures.</summary>
public class SceneChangeTests : WholeGame
{
    [Fact]
    public void A_run_goes_from_floor_to_floor_and_is_taken_up_where_it_was_left()
    {
        Assert.Equal((GameDataLoadResult.NewGame, "Setup"), (system.state, world.Scene!.Name));
        Assert.False(system.saves!.gameDataSave.exists);
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        // The first request is already under way, so this second one has to be dropped; that the
        // scene below is DungeonTest and not the map proves it.
        system.loadWorldmap(); // too late
        steps(40);
        var game = GameManager.Instance!;
        Assert.Equal((0, "DungeonTest", false), (system.layer, world.Scene!.Name, system.isAwaitAreaChange));
        // 7 is a mark that no fresh hero would show: it must turn up again on the next floor and
        // after the restart.
        game.primaryPlayer!.setHP(7);
        // Kept to tell a new hero from the old one: the figure of the last floor must be gone,
        // although its hit points live on in its successor.
        var left = game.primaryPlayer;
        game.nextFloor();
        steps(80);
        Assert.Equal((1, 7), (system.layer, game.primaryPlayer!.hp));
        Assert.False(left.Exists());
        Assert.True(Vector3.Distance(game.Dungeon!.startPosition, game.primaryPlayer.position) < 1);

        // The layout of layer 1, held against that of layer 2 further down.
        var seen = areas();
        game.nextFloor(); // the window is closed in the fade: the floor was won, so the next one is there
        steps(5);
        world.Close();
        system = start();
        Assert.Equal((GameDataLoadResult.Success, "Title"), (system.state, world.Scene!.Name));
        system.loadSuspend();
        steps(40);
        Assert.Equal((2, 7), (system.layer, GameManager.Instance!.primaryPlayer!.hp));
        Assert.NotEqual(seen, areas());

        // The same saved floor is taken up a second time with nothing played in between. It must
        // be built with the same areas and links, so the layout has to follow from the save and
        // not from a new throw of the dice.
        seen = areas();
        world.Close();
        system = start();
        system.loadSuspend();
        steps(40);
        Assert.Equal(seen, areas());
    }

    [Fact]
    public void Whoever_closes_the_game_on_the_way_to_a_keeper_stands_before_him_later()
    {
        var place = ResourceLoader.worldmapDictionary.Values.First(static node => node.isBattle);
        system.loadDungeon(place, true);
        steps(80);
        // Puts the run at the full depth of the place by hand, which spares the test playing
        // through the floors before the keeper.
        system.layer = place.Depth;
        system.loadBossDungeon(place, false);
        // Five steps leave the change of scene unfinished. The run must by then be saved with the
        // battle as its goal, or the restart would lead back to the floor before it.
        steps(5);
        world.Close();
        system = start();
        system.loadSuspend();
        steps(40);
        Assert.Equal((place.Depth, $"{place.Battle}"), (system.layer, world.Scene!.Name));
    }

    /// <summary>
    /// Takes the ids above `Boss` for which a scene of the same name is found, so a new arena is
    /// tested as soon as it has its scene, and an id without one is left out instead of failing.
    /// </summary>
    public static TheoryData<BiomeId> arenas => [.. Enum.GetValues<BiomeId>().Where(static id => id > BiomeId.Boss && Scenes.find($"{id}") != null)];

    [Theory, MemberData(nameof(arenas))]
    public void A_boss_falls_only_once_also_if_the_game_is_closed_behind_him(BiomeId arena)
    {
        // An arena belongs to a place in one of two ways: as its own biome, or as the battle at
        // the end of its floors. The branch below picks the matching way in.
        var place = ResourceLoader.worldmapDictionary.Values.First(node => node.Biome == arena || node.Battle == arena);
        // A place of depth 0 would leave the run on layer 0; the lower bound makes it at least 1.
        system.layer = Math.Max(place.Depth, 1);
        if (place.isBoss) system.loadBoss(place, false);
        else system.loadBossDungeon(place, false);
        steps(60);
        // Makes sure that the boss was there and alive, since otherwise the finding after the
        // restart that all are dead would prove nothing.
        Assert.False(EnemyManager.Instance!.isAllEnemyDead());
        beatBoss();
        // No step lies between the victory and the closing, so the victory has to reach the save
        // without any further frame.
        world.Close();
        system = start();
        system.loadSuspend();
        steps(200);
        Assert.Equal(($"{arena}", true), (world.Scene!.Name, EnemyManager.Instance!.isAllEnemyDead()));
        Assert.Contains(EnemyManager.Instance.interactables, static thing => thing is WorldPortal { isActive: true });
        Assert.Contains(EnemyManager.Instance.interactables, static thing => thing is TreasureBox { isActive: true, rarity: ItemRarity.Legendary });
        Assert.Contains(BgmManager.Instance!.BGMs, static player => player.Volume > 0);
        // Beating the boss does not yet clear the place. That is entered when the hero leaves,
        // here by `loadSanctuary`, even though he does not use the portal.
        Assert.False(GameData.current.isCleared(place.ID));
        system.loadSanctuary(); // not by that portal
        Assert.True(GameData.current.isCleared(place.ID));
    }

    [Fact]
    public void Behind_a_boss_who_has_just_fallen_nobody_goes_home_past_the_result_and_the_chest_to_come()
    {
        system.loadBoss(ResourceLoader.getWorldmapData(PlaceId.Glinarz), false);
        steps(60);
        beatBoss();
        var screen = GUIManager.Instance!;
        screen.openInventory();
        // `goHome` is run by the screen over several frames, hence the steps before its question
        // can be looked at.
        screen.Run(screen.Inventory.goHome);
        steps(20);
        // No is chosen beforehand, so a hasty press keeps the hero there. Yes then has to open the
        // result of a first victory instead of going straight home.
        Assert.True(screen.commonMB!.buttonNo.IsSelected);
        screen.commonMB.buttonYes.clickEvent();
        steps(2);
        Assert.True(screen.Result.isFirstClear);
    }

    [Fact]
    public void Whoever_dies_of_a_beaten_boss_s_poison_has_beaten_him()
    {
        var place = ResourceLoader.worldmapDictionary.Values.First(static node => node.Biome == BiomeId.MysticForestBoss);
        system.loadBoss(place, false);
        steps(60);
        beatBoss();
        // Set before he dies, so that the death ends in the result screen the loop below waits
        // for.
        system.isContinued = true;
        var hero = GameManager.Instance!.primaryPlayer!;
        hero.forceDie();
        hero.die(null);
        for (int i = 0; i < 600 && !GUIManager.Instance!.Result.isOpen; i++) steps(1);
        // Two separate facts: the result screen reports a run that was not won, while the place
        // itself counts as cleared because the boss fell first.
        Assert.Equal((true, false), (GUIManager.Instance!.Result.isOpen, GUIManager.Instance.Result.isCleared));
        Assert.True(GameData.current.isCleared(place.ID));
    }

    [Fact]
    public void A_run_whose_end_cannot_be_written_down_goes_on_from_its_last_floor()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        steps(80);
        // Lets the writing of the current floor come to its end, so that the obstacle meets only
        // the save made on the way home.
        system.saves!.finish();
        // A directory under the name of the temporary file: no file can be created there, so the
        // write fails as it would on a faulty disk.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder, "GameData0.tmp.new"));
        system.loadSanctuary();
        system.saves.finish();
        steps(80);
        Assert.Equal("FatalError", world.Scene!.Name);
        Assert.Single(LoggedErrors.Take());
        // The directory must go before the restart so that saving works again. What is then taken
        // up is the last floor that was written before the failure.
        obstacle.Delete();
        world.Close();
        system = start();
        system.loadSuspend();
        steps(40);
        Assert.Equal("DungeonTest", world.Scene!.Name);
    }

    [Fact]
    public void The_companion_comes_along_and_nobody_leaves_behind_what_heals_or_shines()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.Grassland), true);
        steps(80);
        var game = GameManager.Instance!;
        game.addNPC(new CharacterData(), game.primaryPlayer!.position, 9);
        // The table may hold empty entries, hence the `?.` in the search. The purchase comes
        // before the money is read, so its price does not enter the sum below.
        GameData.current.purchaseUpgrade(Array.FindIndex(ShopUpgrade.table, upgrade => upgrade?.kind == ShopUpgradeKind.Tubo));
        game.primaryPlayer.setHP(10);
        game.requestCommonDrop(default)!.setInstantItem(InstantItemKind.HealHP);
        ulong money = GameData.current.money;
        game.requestGem(default, 100);

        game.nextFloor();
        // Checked before a single step is taken: gems and healing drops have to be gathered within
        // `nextFloor` itself, since the fade leaves no time to fly to the hero.
        Assert.Equal(money + 100, GameData.current.money);
        Assert.True(game.primaryPlayer.hp > 10);
        steps(80);
        // The companion is found again as the second player and has the level of the new floor's
        // stage, whatever level he joined with.
        Assert.Equal((1, game.stageLevel), (system.layer, game.players[1]!.level));
    }

    [Fact]
    public void On_the_way_to_a_boss_nobody_leaves_them_behind_either()
    {
        var place = ResourceLoader.getWorldmapData(PlaceId.DeepCave);
        // One layer short of the full depth, where the warp portal leads to the boss and not to
        // another floor.
        system.layer = place.Depth - 1;
        system.loadDungeon(place, false);
        steps(80);
        ulong money = GameData.current.money;
        GameManager.Instance!.requestGem(default, 100);
        EnemyManager.Instance!.interactables.OfType<WorldPortal>().First(static way => way.Type == PortalType.Warp).onInteract();
        steps(80);
        Assert.Equal(($"{place.Battle}", money + 100), (world.Scene!.Name, GameData.current.money));
    }

    [Fact]
    public void Whoever_leaves_a_place_right_behind_its_last_chest_has_what_was_in_it()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        steps(80);
        var chest = world.Spawn(Chests.chest, GameManager.Instance!.primaryPlayer!.position, parent: GameManager.Instance.temp).Get<TreasureBox>()!;
        steps(2);
        ulong money = GameData.current.money;
        chest.onInteract();
        // Called in the same frame as the opening of the chest, so that its contents are still on
        // their way when the stage ends.
        GUIManager.Instance!.stageCleared();
        steps(30);
        GUIManager.Instance.commonMB!.buttonYes.clickEvent();
        steps(2);
        Assert.True(GUIManager.Instance.Result.isOpen);
        Assert.Single(GameData.current.inventory.bag);
        Assert.True(GameData.current.money > money);
    }

    [Fact]
    public void What_is_precious_and_comes_along_only_at_the_end_is_seen_on_the_screen_of_the_victory()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        steps(80);
        var sword = ParameterMaster.makeItem(9, ItemRarity.Legendary, ItemSlot.Weapon, 0, WeaponKind.Sword, WeightClass.Bare, 0);
        GameManager.Instance!.requestCommonDrop(default)!.setEquipment(sword);
        GUIManager.Instance!.stageCleared();
        steps(30);
        GUIManager.Instance.commonMB!.buttonYes.clickEvent();
        steps(2);
        var shown = new List<GuiItem>();
        GUIManager.Instance.Result.Object.GetAllBelow(shown);
        // Compares by reference: the one item shown has to be the very sword that lay on the
        // ground, and nothing else may be listed beside it.
        Assert.Same(sword, Assert.Single(shown).data);
    }

    [Fact]
    public void Whoever_goes_home_from_the_midst_of_a_fight_has_what_lay_there()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        steps(80);
        ulong money = GameData.current.money;
        GameManager.Instance!.requestGem(default, 100);
        var pause = GUIManager.Instance!.Pause;
        pause.open();
        var choices = new List<ButtonControl>();
        pause.Object.GetAllBelow(choices);
        // The buttons come in the order in which they hang below the pause screen; a button put in
        // before this one would shift the index.
        choices[1].clickEvent(); // home
        steps(20);
        ((GUIMessageBox)GUIScreen.top!).buttonYes.clickEvent();
        steps(5);
        Assert.Equal(money + 100, GameData.current.money);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_goes_home_or_closes_the_game_in_the_midst_of_a_slime_match_keeps_his_score(bool goesHome)
    {
        system.loadSlime();
        steps(300);
        // The 300 steps before this give the match time to send its first slime; with an empty
        // list this line would throw.
        var slime = EnemyManager.Instance!.enemyWorks[0];
        slime.forceDie();
        slime.die(null);
        steps(2);
        GUIManager.Instance!.openInventory();
        if (goesHome) system.loadSanctuary();
        steps(goesHome ? 80 : 2); // at home nothing of the match is left that could still pay
        world.Close();
        // The return value is not needed, as only the data read from the save is looked at. One
        // slime was beaten, so the high score must be 1 on both ways out.
        start();
        Assert.Equal(1, GameData.current.achievements.highScore);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_drinks_at_home_or_in_a_camp_has_no_run_to_take_up(bool isCamp)
    {
        if (isCamp) system.loadUniq(ResourceLoader.getWorldmapData(PlaceId.ForestCamp), true);
        else system.loadSanctuary();
        steps(80);
        // The drink is an act that could cause a save. Neither a run in memory nor a suspend file
        // may come of it, or the title would offer something to take up.
        world.Devices.Play("Potion", 2);
        steps(5);
        Assert.Null(GameData.current.run);
        Assert.False(system.saves!.suspendSave.exists);
    }

    [Fact]
    public void Whoever_has_set_out_is_told_of_no_other_place()
    {
        GameData.current.setCleared(PlaceId.FirstSteps, true);
        system.loadWorldmap();
        steps(100);
        var told = new List<Label>();
        // The labels are gathered before he sets out. Were another place described afterwards,
        // these would be replaced, so their survival shows that the move was ignored.
        world.Scene!.GetBelow<GUIWorld>()!.Object.GetAllBelow(told);
        world.Devices.Play("AttackA", 1);
        steps(5);
        world.Devices.PlayMove(Vector2.UnitX, 2);
        steps(5);
        // Still on the map after ten frames, which shows that the move to the right fell into the
        // time before the change of scene.
        Assert.Equal("Worldmap", world.Scene.Name);
        Assert.All(told, static label => Assert.True(label.Exists()));
    }

    [Fact]
    public void Whoever_goes_on_by_the_map_is_seen_there_and_stays_also_if_he_was_winning_or_falling()
    {
        system.layer = 1;
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), false);
        steps(80);
        var (game, map) = (GameManager.Instance!, GUIManager.Instance!.WorldmapFull);
        var (hero, goal) = (game.primaryPlayer!, game.Dungeon!.getGoalPosition());
        // The map offers only what has been found, so he is put on the goal for two frames and
        // then sent back to the start.
        hero.warp(goal);
        steps(2); // he has found it
        hero.warp(game.Dungeon.startPosition);
        hero.currentWeapon = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Flail);
        hero.setState(PlayerStateId.Skill_Flail);
        steps(20);
        // Guards the later check for no shots: the ball must really have been out before it can be
        // said to have vanished.
        Assert.Single(game.shots);
        // Fall and finishing blow are both set off just before the map opens, as both would go on
        // moving the hero or slowing the game after the jump.
        hero.setState(PlayerStateId.Fall);
        game.setFinishMove();
        steps(5);
        map.open();
        steps(5);
        map.Object.GetBelow<ButtonControl>()!.clickEvent();
        steps(2);
        Assert.Equal(goal.X, game.gameCamera!.Object.Position.X, 1);
        Assert.Equal(hero.position, hero.Stand!.Position); // his picture had slipped towards the middle of the pit
        Assert.Empty(game.shots); // the thrown ball would come after him on its chain
        steps(60);
        // The distance has to be exactly 0 after sixty steps: neither the interrupted fall nor
        // anything else may have moved him off the goal.
        Assert.Equal((true, 0), (hero.isState(PlayerStateId.Wait), Vector3.Distance(hero.position, goal)));
    }

    [Fact]
    public void Whoever_goes_home_by_his_bag_behind_the_last_fight_has_won_the_place()
    {
        var place = ResourceLoader.getWorldmapData(PlaceId.FirstSteps);
        system.layer = place.Depth;
        system.loadDungeon(place, false);
        steps(80);
        var game = GameManager.Instance!;
        game.primaryPlayer!.position = Array.Find(game.Dungeon!.chunkList, static area => area.kind == AreaKind.LastBattle)!.centre;
        // Each round gives the fight one frame, heals the hero so that he outlives it, and kills
        // whoever has appeared, until the area counts as won or 600 frames are over. The copy made
        // by `ToArray` keeps the loop valid if a kill changes the list.
        for (int i = 0; i < 600 && !game.Dungeon.isWon; i++)
        {
            steps(1);
            game.primaryPlayer.fillHP();
            foreach (var enemy in EnemyManager.Instance!.enemyWorks.ToArray()) enemy.kill();
        }
        // Won, but not yet entered as cleared: the entry is made only on the way out, which is
        // what the rest of the test follows.
        Assert.Equal((true, false), (game.Dungeon.isWon, GameData.current.isCleared(place.ID)));
        var screen = GUIManager.Instance!;
        screen.Inventory.open();
        screen.Run(screen.Inventory.goHome);
        steps(30);
        screen.commonMB!.buttonYes.clickEvent();
        steps(2);
        Assert.True(screen.Result.isFirstClear);
        Assert.True(GameData.current.isCleared(place.ID));
    }

    [Fact]
    public void A_place_that_cannot_be_read_leads_home()
    {
        // `with` makes a changed copy, so the entry for the fort that other tests read stays as it
        // is.
        var unknown = ResourceLoader.getWorldmapData(PlaceId.Fort) with { Battle = BiomeId.GlasslandBoss, BossID = (int)EnemyId.Glinarz }; // no hour is known for it
        system.loadDungeon(unknown, true);
        steps(80);
        Assert.Single(LoggedErrors.Take());
        Assert.Equal("Sanctuary", world.Scene!.Name);
    }

    [Fact]
    public void What_was_sealed_comes_to_light_in_a_camp_as_well()
    {
        var find = ParameterMaster.makeWeapon(1, ItemRarity.Rare, WeaponKind.Sword);
        find.setFlag(ItemFlag.Sealed);
        GameData.current.inventory.bag.Add(find);
        system.loadUniq(ResourceLoader.getWorldmapData(PlaceId.ForestCamp), true);
        steps(200);
        Assert.False(find.isSealed);
        // The name is read after the seal is gone, so the log must hold the name of the opened
        // item.
        Assert.Contains(find.getDisplayName(), GameManager.Instance!.getBattleLog(0));
    }

    [Fact]
    public void Whoever_closes_the_game_in_a_camp_has_done_what_he_did_there()
    {
        system.loadUniq(ResourceLoader.worldmapDictionary.Values.First(static node => node is { isUniq: true, isBoss: true }), true);
        steps(80);
        var talk = EnemyManager.Instance!.interactables.OfType<InteractableMessage>().First(static one => one.currentMessage != ScenarioMessageId.None);
        // Noted before the talk, because the message may have changed once it was heard.
        int heard = (int)talk.currentMessage;
        talk.onInteract();
        GUIManager.Instance!.Message.finish(true);
        GUIScreen.closeAll(); // he may have something to sell
        GameManager.Instance!.primaryPlayer!.setHP(7);
        GUIManager.Instance.Inventory.open();
        GameData.current.inventory.hero.setEquipment(EquipSlot.WeaponB, null);
        // The hit points, the empty weapon slot and the message heard are all changed without a
        // step before the game closes, so none of them may depend on a later frame to be saved.
        GUIManager.Instance.Inventory.close();
        world.Close();
        system = start();
        system.loadSuspend();
        steps(80);
        Assert.True(GameData.current.isMessageFlag(heard));
        Assert.Null(GameData.current.inventory.hero.getEquipment(EquipSlot.WeaponB));
        Assert.Equal(7, GameManager.Instance!.primaryPlayer!.hp);
    }

    [Fact]
    public void In_his_first_lesson_on_gear_nobody_loses_what_it_waits_for()
    {
        system.isTutorialLoadFromTitle = true;
        system.loadTutorial();
        steps(40);
        var (lessons, hero, bag) = (world.Scene!.GetBelow<GUITutorial>()!, GameManager.Instance!.primaryPlayer!, GUIManager.Instance!.Inventory);
        press("AttackA", () => lessons.MoveIn.Active);
        hero.warp(lessons.MoveIn.Position);
        press("AttackA", () => lessons.DodgeIn.Active);
        hero.warp(lessons.DodgeIn.Position);
        press("AttackB", () => lessons.TBox.isActive);
        hero.warp(lessons.TBox.position);
        press("AttackA", static () => GameData.current.inventory.bag.Count == 2);
        press("Pause", () => bag.isOpen);
        steps(30);
        // Both keys in one frame are the delicate case: the bag must stay the topmost screen, and
        // the two finds must still be there to be put on.
        world.Devices.PlayMove(new(-1, 0), 1); // the key goes down in the frame in which the light moves
        world.Devices.Play("SkillB", 1);
        steps(2);
        Assert.Equal(bag, GUIScreen.top);
        bag.close();
        press("Pause", () => bag.isOpen);
        // Twelve presses where four are enough, so the surplus ones are tested too: they must not
        // take off again what he already wears.
        for (int i = 0; i < 12; i++) // he wears it all after four presses
        {
            steps(20);
            world.Devices.Play("AttackA", 2);
        }
        Assert.Empty(GameData.current.inventory.bag);

        // Repeats the action each twentieth frame until the condition holds, at most 100 times in
        // 2000 frames. If it never holds the loop just ends, and the failure shows in a later
        // line.
        void press(string action, Func<bool> isEnough)
        {
            for (int i = 0; i < 2000 && !isEnough(); i++)
            {
                if (i % 20 == 0) world.Devices.Play(action, 2);
                steps(1);
            }
        }
    }

    [Fact]
    public void A_language_and_a_companion_chosen_on_a_floor_stay_but_its_finds_do_not()
    {
        GameData.current.addMoney(100000);
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        steps(80);
        ulong atEntrance = GameData.current.money;
        // Stands for money found on the floor, which must be lost when the floor is begun anew.
        GameData.current.addMoney(500);

        var settings = GUIScreen.add<GUISetting>(GUIManager.Instance!.Object);
        settings.open();
        steps(3);
        settings.Object.GetBelow<GUILanguageSelect>()!.Target.Index = (int)Language.Japanese;
        steps(3);
        settings.close();
        GUIManager.Instance.dispSummonPortal(GameManager.Instance!.primaryPlayer!.position, static () => { });
        steps(30);
        GUIManager.Instance.SummonPortal.MessageBox.buttonYes.clickEvent();
        for (int i = 0; i < 600 && GameData.current.inventory.companionCount == 0; i++) steps(1);
        steps(2);
        var strength = HeroFigures.of(GameData.current.inventory.companion!);
        // With 100000 at the entrance and a price of 300, the purse holds 100200 here. After the
        // restart it must hold 99700: the price stays paid, the 500 are gone.
        ulong price = atEntrance + 500 - GameData.current.money;
        Assert.True(price > 0);

        world.Close();
        system = start();
        Assert.Equal(((int)Language.Japanese, atEntrance - price), (TextTable.language, GameData.current.money));
        system.loadSuspend();
        steps(80);
        Assert.Equal(strength, HeroFigures.of(GameData.current.inventory.companion!));
    }

    [Fact]
    public void Settings_are_written_down_when_their_screen_closes()
    {
        var screen = GUIScreen.add<GUISetting>(null);
        screen.open();
        system.configuration.setValue(ConfigVolume.BGM, -0.5f);
        screen.close();
        // Waits for the file to be written; only then can the fresh `ConfigData` below read from
        // it what the screen changed in memory.
        system.saves!.finish();
        var read = new ConfigData();
        Assert.True(system.saves.configSave.load(read));
        Assert.Equal(-0.5f, read.getValue(ConfigVolume.BGM), 0.01);
    }

    [Fact]
    public void The_map_shows_what_the_story_has_opened_and_remembers_where_the_player_went()
    {
        foreach (var place in new[] { PlaceId.FirstSteps, PlaceId.Grassland }) GameData.current.setCleared(place, true);
        system.loadWorldmap();
        steps(60);
        var nodes = new List<GUIWorldmapNode>();
        world.Scene!.GetAllBelow(nodes);
        // Two places were cleared, and two more are open because of them. `Order` sorts by the
        // value of the id, so the expected lists must be written in that order too.
        Assert.Equal([PlaceId.FirstSteps, PlaceId.ForestCamp, PlaceId.Grassland, PlaceId.Glinarz], nodes.Select(node => node.ID).Order());
        Assert.Equal([PlaceId.ForestCamp, PlaceId.Grassland], nodes.Find(node => node.ID == PlaceId.FirstSteps)!.neighbor.Select(node => node.ID).Order());

        nodes.Find(node => node.ID == PlaceId.Grassland)!.onInteract();
        steps(60);
        system.loadWorldmap();
        steps(80);
        Assert.Equal((PlaceId.Grassland, "Worldmap"), (GameData.current.selectedNodeId, world.Scene!.Name));
        Assert.Equal(PlaceId.Grassland, setOut()); // he had won it before: he collects something there
        // With this off, the map no longer proposes the place he came from, so the same key press
        // must lead somewhere else.
        system.isCollecting = false; // as after a first victory there
        system.loadWorldmap();
        steps(80);
        Assert.NotEqual(PlaceId.Grassland, setOut());

        // Presses the key without moving the light, so the id returned is the place that the map
        // itself had chosen.
        PlaceId setOut()
        {
            world.Devices.Play("AttackA", 1);
            steps(60);
            return GameData.current.selectedNodeId;
        }
    }

    [Fact]
    public void A_key_that_is_still_held_from_the_way_to_the_map_chooses_no_place_there()
    {
        world.Devices.Press(KeyCode.J, true);
        system.loadWorldmap();
        steps(100);
        Assert.Equal("Worldmap", world.Scene!.Name);
        // One frame without the key is enough for the next press to count as a new one and to set
        // out.
        world.Devices.Press(KeyCode.J, false);
        steps(1);
        world.Devices.Press(KeyCode.J, true);
        steps(60);
        Assert.Equal("DungeonTest", world.Scene.Name);
    }

    [Fact]
    public void The_first_steps_are_taken_on_a_copy_that_nothing_writes_down()
    {
        GameData.current.addMoney(900);
        system.loadTutorial();
        for (int i = 0; i < 40 && world.Scene!.Name != "Tutorial"; i++) steps(1);
        // The copy starts with the 100 of a new game, not with the 1000 that the player owns; his
        // 900 more must be back once the lesson is over.
        Assert.Equal((true, 100ul), (system.isTutorial, GameData.current.money));
        system.requestSave();
        steps(20);
        system.loadSanctuary();
        steps(5);
        world.Close(); // on the way home he has done them, too
        Assert.Equal((false, 1000ul, true), (system.isTutorial, GameData.current.money, GameData.current.isFlag(GameFlag.Opening)));
    }

    /// <summary>
    /// Looks for managers of old runs that something still holds on to. The last of the four may
    /// still be referred to, so only the three before it must have been collected.
    /// </summary>
    [Fact]
    public void Runs_leave_nothing_behind()
    {
        var gone = new List<WeakReference>();
        for (int run = 0; run < 4; run++) gone.Add(play());
        Assert.True(SpinWait.SpinUntil(isGone, 20000));

        bool isGone()
        {
            steps(1); // what a run has asked of other threads is answered late on a busy machine, and waits for a step
            GC.Collect();
            return !gone.SkipLast(1).Any(static scene => scene.IsAlive);
        }
    }

    /// <summary>
    /// Must not be inlined: its locals could otherwise live on in the caller's frame and keep the
    /// scene from being collected. Only the weak reference may get out.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference play()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(PlaceId.FirstSteps), true);
        steps(80);
        GameManager.Instance!.nextFloor();
        steps(80);
        Assert.Equal(1, system.layer);
        var scene = new WeakReference(GameManager.Instance);
        system.loadSanctuary();
        steps(80);
        return scene;
    }

    /// <summary>
    /// Kills what has no owner, frame after frame, until the fight counts as won, because further
    /// enemies may come after the first have fallen. The hero is kept from harm anew in each round.
    /// `FindAll` gives a list of its own, so a death may change `enemyWorks` meanwhile.
    /// </summary>
    void beatBoss()
    {
        for (int i = 0; i < 2000 && !GameManager.Instance!.isWon; i++)
        {
            foreach (var one in EnemyManager.Instance!.enemyWorks.FindAll(static one => one is { isDead: false, owner: null }))
            {
                one.forceDie();
                one.die(GameManager.Instance.primaryPlayer);
            }
            GameManager.Instance.primaryPlayer!.setNoDamage(9);
            steps(1);
        }
        // Fails here if 2000 frames were not enough, and not later in the calling test with a
        // misleading result.
        Assert.True(GameManager.Instance!.isWon);
    }

    /// <summary>
    /// Writes a floor as the kinds and links of its areas in their order. Two floors with equal
    /// text may still differ in what else they hold.
    /// </summary>
    static string areas() => string.Join(' ', GameManager.Instance!.Dungeon!.chunkList.Select(area => $"{area.kind}{area.linkMask}"));
}
