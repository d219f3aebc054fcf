/// <summary>What the village has for those who come back: its mine, its chest and the slimes.</summary>
public class VillageTests
{
    readonly GameData game = GameData.current = new();
    readonly PlayScene scene = new();

    [Fact]
    public void The_seam_takes_four_orbs_and_gives_what_the_saved_game_has_settled()
    {
        var seam = scene.add(new Mine());
        game.addOrbs(3);
        Assert.Equal(InteractLockType.InventoryFull, seam.lockType);
        game.addOrbs(5);
        Assert.Equal(InteractLockType.None, seam.lockType);

        game.mineSeed = 7;
        var found = Mine.dig();
        Assert.Equal((4, 20, true), (game.orbs, found.Values.Sum(), found[MaterialId.Base] >= 5));
        Assert.All(found, one => Assert.Equal(one.Value, game.inventory.getMaterial(one.Key)));
        Assert.NotEqual(7, game.mineSeed);
        game.mineSeed = 7;
        Assert.Equal(found, Mine.dig());
    }

    [Fact]
    public void Half_a_day_fills_the_great_chest_up()
    {
        var clock = startClock();
        game.villageTreasureSeed = 3;
        game.villageTreasureTime = clock.currentTime - 43199;
        var (poor, _) = VillageTreasure.roll();
        Assert.Equal(poor, VillageTreasure.roll().Contents);

        game.villageTreasureTime--;
        var (rich, rarity) = VillageTreasure.roll();
        Assert.True(rarity > ItemRarity.Common);
        Assert.IsType<TreasureSimpleContent>(rich[2]);
        Assert.Equal(gems(poor) * 3, gems(rich));

        static int gems(List<TreasureContent> contents) => contents.OfType<TreasureValueContent>().Single().amount;
    }

    [Fact]
    public void A_clock_that_was_set_back_takes_nothing_away_and_gives_nothing_twice()
    {
        var clock = startClock();
        long taken = clock.currentTime + 1_000_000;
        game.oreShopTime = taken;
        scene.steps();
        Assert.Equal(taken, clock.currentTime);
        scene.steps(120);
        Assert.InRange(clock.currentTime, taken + 1, taken + 3);
    }

    [Fact]
    public void Nobody_says_the_same_twice_in_a_row_and_news_are_told_once()
    {
        TextTable.initialize();
        var riz = People.all.findNPC((int)NPCId.Riz)!;
        var usual = ScenarioMessageId.Earthia_Luna_04;
        SmallTalk.addNews(ScenarioMessageId.News_Fell);
        Assert.Equal((true, false), (SmallTalk.hasNews(NPCId.Riz), SmallTalk.hasNews(NPCId.Riz, (int)UniqueStageId.Snow)));
        string[] heard = [.. Enumerable.Range(0, 8).Select(_ => hear())];
        Assert.StartsWith(TextTable.getMessage(ScenarioMessageId.News_Fell), heard[0]);
        Assert.Contains(ResourceLoader.getWorldmapData(PlaceId.FirstSteps).name, heard[0]); // where to go next
        Assert.Single(heard, heard[0]);
        Assert.Contains(TextTable.getMessage(usual), heard);
        Assert.All(heard.Zip(heard.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));

        string hear()
        {
            string said = SmallTalk.next(riz, usual);
            if (SmallTalk.hasNews(NPCId.Riz)) SmallTalk.endNews();
            return said;
        }
    }

    [Fact]
    public void News_come_before_all_but_the_first_words_and_again_until_they_are_heard()
    {
        TextTable.initialize();
        using var village = new HeroScene();
        var riz = visit();
        SmallTalk.addNews(ScenarioMessageId.News_Fell);
        string news = TextTable.getMessage(ScenarioMessageId.News_Fell);
        Assert.StartsWith(hearFrom(40), TextTable.getMessage(ScenarioMessageId.Earthia_Luna_04)); // he doesn't know her yet
        Assert.Equal(news, hearFrom(100)); // he has gone away
        riz = visit();
        Assert.Equal(IconKind.TalkFirst, riz.iconType);
        GameData.current.setMessageFlag((int)ScenarioMessageId.Mystic_Iona_01); // gives her two new lines, which wait
        Assert.Equal(news, hearFrom(40));
        Assert.StartsWith(hearFrom(40), TextTable.getMessage(ScenarioMessageId.Mystic_Luna_01));
        Assert.StartsWith(hearFrom(40), TextTable.getMessage(ScenarioMessageId.Earthia_Luna_05));

        InteractableMessage visit()
        {
            village.enter(Sanctuary.buildLate);
            var talkers = new List<InteractableMessage>();
            foreach (var root in village.world.Roots) root.GetAllBelow(talkers);
            return talkers.Single(static one => one.npcEntry?.id == NPCId.Riz && !one.IsActivateOnly);
        }

        string hearFrom(float away)
        {
            village.hero.warp(riz.position - new Vector3(away, 0, 0));
            riz.onInteract();
            village.steps(2);
            string said = GUIManager.Instance!.Message.Text.Text;
            GUIManager.Instance.Message.finish(true);
            return said;
        }
    }

    [Fact]
    public void Whoever_tells_all_he_knows_says_one_thing_after_another_and_later_only_the_last()
    {
        TextTable.initialize();
        using var room = new HeroScene();
        GameData.current.setMessageFlag((int)ScenarioMessageId.Mystic_Iona_01); // allows the second of her lines
        var talker = new InteractableMessage { NPC = NPCId.Riz, Continuous = true };
        room.world.Spawn(() => { var made = new SceneObject("talker"); made.Add(talker); return made; }, room.hero.position);
        room.steps(2);
        talker.onInteract();
        Assert.Equal(ScenarioMessageId.Earthia_Luna_04, hear());
        Assert.Equal((ScenarioMessageId.Mystic_Luna_01, false), (hear(), talker.isWorking));
        talker.onInteract();
        Assert.Equal((ScenarioMessageId.Mystic_Luna_01, false), (hear(), talker.isWorking));

        ScenarioMessageId hear()
        {
            var said = talker.currentMessage;
            room.steps(2);
            GUIManager.Instance!.Message.finish(true);
            return said;
        }
    }

    [Fact]
    public void Whoever_has_told_something_new_does_not_say_it_again_at_once()
    {
        TextTable.initialize();
        using var room = new HeroScene();
        var talker = new InteractableMessage { NPC = NPCId.GeneralStore };
        room.world.Spawn(() => { var made = new SceneObject("talker"); made.Add(talker); return made; }, room.hero.position);
        room.steps(2);
        for (int said = 0; said < 3; said++) // wherever he was among his remarks
        {
            GameData.current = new();
            talker.reflesh();
            Assert.NotEqual(hear(), hear());
        }

        string hear()
        {
            talker.onInteract();
            room.steps(2);
            string words = GUIManager.Instance!.Message.Text.Text;
            GUIManager.Instance.Message.finish(true);
            return words;
        }
    }

    [Fact]
    public void Riz_names_the_next_place_of_the_story_and_the_latest_news_first()
    {
        TextTable.initialize();
        var riz = People.all.findNPC((int)NPCId.Riz)!;
        foreach (var told in WorldmapResource.Data.TakeWhile(static one => one.Uniq != UniqueStageId.Ending)) game.setCleared(told.ID, true);
        Assert.Contains(place(PlaceId.Ending).title, hear());
        game.setCleared(PlaceId.Ending, true);
        Assert.Contains(place(PlaceId.WorldEnd).title, hear());

        game.setCleared(PlaceId.Dolu, true);
        Assert.StartsWith(TextTable.getMessage(ScenarioMessageId.News_Gate), hear());
        SmallTalk.endNews();
        Assert.StartsWith(TextTable.getMessage(ScenarioMessageId.News_Won), hear());

        static WMData place(PlaceId id) => ResourceLoader.getWorldmapData(id);

        string hear()
        {
            SmallTalk.addNews(ScenarioMessageId.News_Won);
            return SmallTalk.next(riz, ScenarioMessageId.Earthia_Luna_04);
        }
    }

    [Fact]
    public void Riz_welcomes_a_Keeper_home_only_where_one_has_let_go()
    {
        TextTable.initialize();
        var riz = People.all.findNPC((int)NPCId.Riz)!;
        using var arena = new HeroScene();
        arena.enter(EchoLarder.build);
        Assert.StartsWith(TextTable.getMessage(ScenarioMessageId.News_Keeper), hearOf(PlaceId.Glinarz));
        Assert.StartsWith(TextTable.getMessage(ScenarioMessageId.News_First), hearOf(PlaceId.DeepCave));
        Assert.StartsWith(TextTable.getMessage(ScenarioMessageId.News_First), hearOf(PlaceId.BlankMeadow));
        SystemManager.current.stageData = null;

        string hearOf(PlaceId won)
        {
            SystemManager.current.stageData = ResourceLoader.getWorldmapData(won);
            GUIManager.Instance!.Result.open(true, true);
            arena.steps(2);
            return SmallTalk.next(riz, ScenarioMessageId.Earthia_Luna_04);
        }
    }

    [Fact]
    public void Riz_speaks_of_the_lamp_while_the_hero_has_orbs_for_his_first_skill()
    {
        TextTable.initialize();
        var (riz, hint) = (People.all.findNPC((int)NPCId.Riz)!, TextTable.getMessage(ScenarioMessageId.News_Orbs));
        Assert.DoesNotContain(hint, hear());
        game.addOrbs(ParameterMaster.getLessonPrice(0));
        Assert.Contains(hint, hear());
        game.inventory.hero.raiseSkillLevel(game.inventory.hero.classId, (int)SkillKind.Ult);
        Assert.DoesNotContain(hint, hear());

        string hear()
        {
            SmallTalk.addNews(ScenarioMessageId.News_Won);
            return SmallTalk.next(riz, ScenarioMessageId.Earthia_Luna_04);
        }
    }

    [Fact]
    public void What_was_read_before_is_skipped_and_its_screen_opens_at_once()
    {
        int opened = 0;
        var lamp = scene.add(new InteractableMessage { MessageID = ScenarioMessageId.SystemMessage_Alter, ActivateTarget = () => opened++ });
        game.setMessageFlag((int)ScenarioMessageId.SystemMessage_Alter);
        scene.steps();
        lamp.onInteract();
        Assert.Equal((1, false), (opened, lamp.isWorking));
    }

    [Fact]
    public void Only_Riz_promises_her_news()
    {
        SmallTalk.addNews(ScenarioMessageId.News_Won);
        game.setMessageFlag((int)ScenarioMessageId.SystemMessage_Alter);
        var lamp = scene.add(new InteractableMessage { MessageID = ScenarioMessageId.SystemMessage_Alter });
        scene.steps();
        Assert.Equal(IconKind.Talk, lamp.iconType);
        SmallTalk.addNews(ScenarioMessageId.None);
    }

    [Fact]
    public void A_thing_without_a_message_opens_its_screen_at_once()
    {
        int opened = 0;
        var trunk = scene.add(new InteractableMessage { IsActivateOnly = true, ActivateTarget = () => opened++ });
        scene.steps();
        trunk.onInteract();
        Assert.Equal((1, false, true, IconKind.Interact), (opened, trunk.isWorking, trunk.Object.Active, trunk.iconType));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Whoever_is_at_work_does_not_turn_to_the_hero(bool works, bool turns)
    {
        scene.addHero(-40, 0);
        var person = scene.world.Spawn(Residents.of(NPCId.WeaponShop, works: works));
        scene.steps();
        person.Get<InteractableMessage>()!.onInteract();
        Assert.Equal(turns, person.Get<PlayerNPC>()!.isFlip);
    }

    /// <summary>So does the name of the place, which would cover her word.</summary>
    [Fact]
    public void Riz_calls_only_when_the_bag_that_was_opened_on_arrival_is_shut()
    {
        var riz = scene.world.Spawn(Residents.of(NPCId.Riz));
        scene.steps(50);
        scene.game.requestPause();
        scene.steps(300);
        scene.game.resume();
        scene.steps(80);
        Assert.Null(riz.Find("call"));
        scene.steps(40);
        Assert.NotNull(riz.Find("call"));
    }

    [Fact]
    public void Whoever_stands_before_the_hero_does_not_hide_him()
    {
        using var village = new HeroScene();
        village.enter(Sanctuary.buildLate);
        var (hero, labos) = (village.hero, EnemyManager.Instance!.people.Single(static one => one.Object.Name == nameof(NPCId.Labos)));
        Assert.InRange(coveredAt(10), 3, 5); // he shines through
        Assert.Equal(0, coveredAt(-10));

        int coveredAt(float behind)
        {
            hero.Object.Position = labos.position + new Vector3(0, behind, 0);
            return hero.Object.Get<HeroThrough>()!.covered;
        }
    }

    [Theory]
    [InlineData(false, true, "one both")]
    [InlineData(true, true, "both")]
    [InlineData(false, false, "none")]
    [InlineData(true, false, "none one")]
    public void What_the_story_places_or_takes_away_needs_one_reason_or_both(bool isAnd, bool isActivate, string shown)
    {
        List<string> found = [];
        if (isThere()) found.Add("none");
        game.setMessageFlag((int)ScenarioMessageId.Kite_Maren);
        if (isThere()) found.Add("one");
        game.setVisited(PlaceId.Snow);
        if (isThere()) found.Add("both");
        Assert.Equal(shown, string.Join(' ', found));

        bool isThere()
        {
            var one = scene.add(new ScenarioActivator { Progress = ProgressFlag.Snow_Open, Message = ScenarioMessageId.Kite_Maren, IsAnd = isAnd, IsActivate = isActivate });
            scene.steps();
            return one.Object.Active;
        }
    }

    [Theory]
    [InlineData(7200, 5)]
    [InlineData(6301, 5)]
    [InlineData(6300, 6)]
    [InlineData(4500, 8)]
    [InlineData(2701, 9)]
    [InlineData(2700, 10)]
    [InlineData(1, 10)]
    public void Slimes_crowd_in_as_the_time_runs_out(float timeLeft, int most) => Assert.Equal(most, SlimeFeverController.maxLiveSlimes(timeLeft));

    GameTime startClock()
    {
        var clock = scene.add(new GameTime());
        Assert.True(SpinWait.SpinUntil(() => { scene.steps(); return clock.bGetTime; }, 5000));
        return clock;
    }
}
