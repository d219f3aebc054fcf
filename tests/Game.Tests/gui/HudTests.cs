/*
 * Plays the interface as a person would: a test feeds keys, touches or pointer positions to
 * scene.world.Devices, lets the scene step, and reads texts, colours, places and the selection
 * from the widgets. The constructor gives each test a scene with managers, input, GUI and a hero,
 * and replaces GameData.current. SystemManager's configuration and layer are static and outlive a
 * test, so whoever changes them puts them back. Counts of steps are part of what is tested: they
 * tell a fade that is still running from one that has ended.
 */
using app.gui;

/// <summary>What the player sees over the running game, and what it asks him.</summary>
public class HudTests
{
    /// <summary>
    /// Limits the wait for an answer, so that a box whose task never completes fails its test
    /// instead of hanging the run.
    /// </summary>
    static readonly TimeSpan soon = TimeSpan.FromSeconds(5);

    readonly PlayScene scene = new();
    readonly GUIManager gui;
    readonly AppInput input;

    public HudTests()
    {
        // The texts are loaded before any widget exists, and the managers are in the scene before
        // the hero. The step at the end lets all of them run once before a test begins.
        GameData.current = new() { language = 1 };
        TextTable.initialize();
        TextTable.setFonts(1);
        scene.add(new EnemyManager());
        scene.add(new InteractableManager());
        input = scene.add(new AppInput());
        gui = scene.add(new GUIManager { NumberPrefab = PooledTemplates.number });
        scene.addHero(0, 0);
        scene.steps();
    }

    /// <summary>
    /// A character whose attack is fixed when he is made, so that a test can show the mark of an
    /// attack without playing a fight.
    /// </summary>
    sealed class Foe : Character
    {
        public override CharacterParameterResource characterParameter { get; } = new();
        public bool attacks { get; init; }
        public override bool isAttack => attacks;
    }

    /// <summary>
    /// Places a foe with a body of some size, which is what buttons and boards are compared with.
    /// He needs life, and he must be registered with EnemyManager; the foes that tests place by
    /// themselves go without this sprite.
    /// </summary>
    Foe addFoe(float x, float y, bool attacks = false)
    {
        var body = new SpriteRenderer { Sprite = new("", Sprite.Missing.Page, 0, 0, 24, 48, -12, -48) };
        var foe = scene.place(new Foe { attacks = attacks, LinkedSprites = [body] }, x, y, body);
        foe.initializeHP(100);
        EnemyManager.Instance!.register(foe);
        return foe;
    }

    /// <summary>
    /// Takes the first match below the GUI. First throws when there is none, so a missing widget
    /// fails the test right here and not later through a null.
    /// </summary>
    T find<T>(Func<T, bool>? which = null) where T : Component
    {
        var found = new List<T>();
        gui.Object.GetAllBelow(found);
        return found.First(one => which == null || which(one));
    }

    /// <summary>
    /// Input is read while the scene steps, so the steps belong to the press; without them the next
    /// line would still see the old state.
    /// </summary>
    void press(string action)
    {
        scene.world.Devices.Play(action, 1);
        scene.steps(2);
    }

    /// <summary>
    /// Finger down and finger up are seen in separate steps, as a click needs both. The middle is
    /// measured again for the release, so a widget that has moved in between is still hit.
    /// </summary>
    void click(SceneObject place)
    {
        scene.world.Devices.Touch(0, middle(place), true);
        scene.steps(2);
        scene.world.Devices.Touch(0, middle(place), false);
        scene.steps(2);
    }

    [Fact]
    public void A_portal_says_where_it_leads_and_the_words_stay_while_they_fade()
    {
        scene.add(new InteractableManager());
        scene.addHero(0, 0);
        var portal = scene.add(new Interactable { Use = () => { } }, new(20, 0, 0)).Object;
        portal.Name = "Slime";
        scene.steps(12);
        var caption = find<GUIPortalInformation>();
        string place = TextTable.getSystem(SystemText.SlimeFever);
        Assert.Equal((1, place), (caption.captionAlpha, caption.Text.Text));
        portal.Name = "Well";
        scene.steps(5);
        // After five steps the caption is half gone. The new name must not show yet, or the wrong
        // place would be read while the old one fades.
        Assert.Equal((0.5f, place), (MathUtil.round1(caption.captionAlpha), caption.Text.Text));
    }

    /// <summary>The barber talks first, and a name that is written by gamepad ends with that button.</summary>
    [Fact]
    public void What_a_talk_has_opened_hears_the_pause_button()
    {
        // The shop opens from the callback of the talk, so finish has to end the talk before there
        // is a shop. The name input then lies above it.
        gui.showMessage("Sit down.", "", _ => gui.open<GUIPlayerShop>());
        scene.steps(2);
        gui.Message.finish(true);
        scene.steps(20);
        GUINameInput.open(find<TextField>());
        scene.steps(20);
        press("Pause");
        // Pause ended the name input alone: the shop below is still open, and no pause screen has
        // opened over it.
        Assert.IsType<GUIPlayerShop>(GUIScreen.top);
    }

    [Fact]
    public void Signs_show_what_stands_on_the_players_own_keyboard()
    {
        var sign = Widgets.key(gui.Object, "Select", new Rect());
        scene.steps(2);
        Assert.Equal("M", sign.Letter.Text);
        // Signs tells what is printed on a key. The code stays M, yet on this keyboard a comma
        // stands there, and the widget has to follow without being built anew.
        scene.world.Devices.Signs[(int)KeyCode.M] = ",";
        scene.steps();
        Assert.Equal(",", sign.Letter.Text);
        scene.world.Devices.Press(PadButton.South, true);
        scene.steps();
        // After a button of the gamepad the letter is empty, since the name of a key would mislead
        // whoever holds the pad.
        Assert.Equal("", sign.Letter.Text);
    }

    [Fact]
    public void Among_the_buttons_those_who_play_by_keys_find_how_to_dodge()
    {
        // Makes sure of the starting point: nothing has been touched yet, and the devices count as
        // a keyboard.
        Assert.Equal(DeviceKind.Keyboard, scene.world.Devices.LastUsed);
        scene.steps(2);
        Assert.True(gui.findButton(InputButton.Dodge)!.Active);
    }

    /// <summary>The buttons of play that let what is behind them be seen.</summary>
    IEnumerable<SceneObject> paleButtons => find<GUIPad>().Object.Children.Where(static slot => slot.Get<CanvasGroup>()!.Alpha < 1);

    [Fact]
    public void Only_the_button_over_an_enemy_turns_pale_until_he_has_fallen()
    {
        // Place and tilt of the camera decide where a spot of the field lies on the screen. The
        // coordinates of foes in these tests hold for this camera only.
        scene.add(new Camera(), new(0, -200, -350)).Object.SetWorldEuler(new(Camera.FieldTilt, 0, 0));
        scene.steps(2);
        Assert.Empty(paleButtons);
        var foe = addFoe(240, -90);
        scene.steps(10);
        // Comparing the whole list shows both that the potion button has turned pale and that its
        // neighbours have not.
        Assert.Equal([gui.findButton(InputButton.Potion)!], paleButtons);
        // The dead foe is still in the scene, so it is his life and not his presence that counts.
        // Forty steps leave time for the button to come back.
        foe.setHP(0);
        scene.steps(40);
        Assert.Empty(paleButtons);
    }

    [Fact]
    public void The_lowest_button_turns_pale_over_a_foe_whose_feet_look_out_below_it()
    {
        scene.add(new Camera(), new(0, -200, -350)).Object.SetWorldEuler(new(Camera.FieldTilt, 0, 0));
        addFoe(230, -140);
        scene.steps(10);
        // Contains is enough here, as his body may reach under other buttons too.
        Assert.Contains(gui.findButton(InputButton.AttackB)!, paleButtons);
    }

    /// <summary>Over his head is the mark of his attack.</summary>
    [Theory, InlineData(50, true, false), InlineData(80, false, false), InlineData(80, true, true)]
    public void The_heros_board_turns_pale_over_whoever_reaches_it_with_his_mark(float up, bool attacks, bool isPale)
    {
        scene.add(new Camera(), new(0, -200, -350)).Object.SetWorldEuler(new(Camera.FieldTilt, 0, 0));
        addFoe(-140, up, attacks);
        scene.steps(12);
        Assert.Equal(isPale, find<GUIStatus>().Panel.Get<CanvasGroup>()!.Alpha < 1);
    }

    [Fact]
    public void A_button_turns_pale_over_a_box_that_is_still_whole()
    {
        scene.add(new Camera(), new(0, -200, -350)).Object.SetWorldEuler(new(Camera.FieldTilt, 0, 0));
        // The box goes where a foe made the potion button pale in an earlier test, so the same
        // button has to answer.
        scene.game.getSetModel()!.Object.Position = new(240, -90, 0);
        scene.steps(10);
        Assert.Equal([gui.findButton(InputButton.Potion)!], paleButtons);
    }

    [Fact]
    public void The_mark_of_an_attack_stands_over_the_level_of_whoever_guards_a_chest()
    {
        var camera = scene.add(new Camera(), new(0, -200, -350));
        camera.Object.SetWorldEuler(new(Camera.FieldTilt, 0, 0));
        var foe = addFoe(0, 0, true);
        foe.hasKey = true;
        // The level is written at the life bar, so the bar has to be asked for before there is
        // anything to compare the mark with.
        gui.requestLifeBar(foe);
        scene.steps(20);
        var level = new Vector2[4];
        find<GUILifeBar>().Level.Object.Get<Rect>()!.GetCorners(level);
        // GetCorners begins at the lower left and goes round by the upper left, so index 1 gives
        // the upper edge. The mark stands in the world and is brought to the screen first; it may
        // begin up to 20 above that edge, but not below it.
        Assert.InRange(camera.ToScreen(find<GUINotice>().Object.Position).Y - level[1].Y, 0, 20);
    }

    [Fact]
    public void What_was_found_is_not_written_over_a_fixed_stick()
    {
        SystemManager.config.setFlag(ConfigFlag.FixPad);
        scene.game.pushBattleLog("Roast");
        scene.steps(10);
        Vector2[] stick = new Vector2[4], line = new Vector2[4];
        find<Joystick>().Object.Get<Rect>()!.GetCorners(stick);
        find<GUIBattleLog>().Object.Children[0].Get<Rect>()!.GetCorners(line);
        // The flag is cleared before the comparison, because a failing assertion would leave the
        // method and hand the changed configuration to other tests.
        SystemManager.config.setFlag(ConfigFlag.FixPad, false);
        // Corner 0 is the left edge of the line and corner 3 the right edge of the stick, so the
        // two may not even touch.
        Assert.True(line[0].X > stick[3].X, $"The line begins at {line[0].X}, the stick ends at {stick[3].X}.");
    }

    [Fact]
    public void A_stick_that_rests_does_not_look_out_from_behind_a_talk()
    {
        // The stick is looked up before the talk, and the same object is watched while it is
        // switched off and on again.
        var stick = find<Joystick>();
        gui.showMessage("Soup?", "");
        scene.steps(2);
        Assert.False(stick.Object.Active);
        gui.Message.forceClose();
        scene.steps(2);
        Assert.True(stick.Object.Active);
    }

    [Fact]
    public void Whoever_speaks_moves_his_lips_until_he_has_said_it()
    {
        var person = scene.world.Spawn(Residents.of(NPCId.WeaponShop));
        scene.steps();
        person.Get<InteractableMessage>()!.onInteract();
        var head = person.Get<PlayerNPC>()!.BodySprites.Find(static part => part.Object.Name == "Head")!;
        // The open mouth depends on the person's skin, so the sprite is looked up by that index
        // and then compared frame by frame.
        var open = Assets.Get(HeroSprites.mouths[People.all.findNPC((int)NPCId.WeaponShop)!.skin]);
        // Between 10 and 30 of 40 frames means that the mouth opens and shuts. A mouth that stayed
        // open would give 40, one that never moved 0.
        Assert.InRange(openFrames(), 10, 30);
        scene.steps(1000);
        Assert.Equal(0, openFrames());

        // Counting moves the scene on by forty steps, so each call looks at a later stretch of the
        // talk.
        int openFrames() => Enumerable.Range(0, 40).Count(_ =>
        {
            scene.steps();
            return head.Sprite == open;
        });
    }

    [Theory, InlineData(0, 0), InlineData(1, 1)]
    public void Without_a_potion_the_flask_has_lost_its_colour(int potions, float colour)
    {
        scene.game.primaryPlayer!.data.setPotions(potions);
        scene.steps(2);
        // Saturation 0 leaves the flask grey, and a single potion brings back the full colour.
        Assert.Equal(colour, gui.findButton(InputButton.Potion)!.Find(InterfaceSprites.potion.Name)!.Get<Image>()!.Saturation);
    }

    [Fact]
    public void The_button_of_an_empty_weapon_lies_in_the_dark_until_it_can_attack_again()
    {
        var hero = scene.game.primaryPlayer!;
        hero.weaponB = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Bomb);
        var (charges, dark) = (hero.cooldownB, gui.findButton(InputButton.AttackB)!.Find("Missing")!.Get<Image>()!);
        // Counts what is left after each use: with three charges that would be 2, 1, 0, and only
        // the last of these may darken the button.
        for (int left = charges.maxCount - 1; left >= 0; left--)
        {
            charges.consume();
            scene.steps();
            Assert.Equal(left == 0, dark.Enabled);
        }
        for (int i = 0; i < 200; i++)
        {
            scene.steps();
            // Compares the picture with the charges on each single step, so a cover that lifts one
            // step late is caught as well.
            Assert.Equal(charges.isEmpty(), dark.Enabled);
        }
        // Without this the loop above would also pass if no charge ever came back.
        Assert.False(dark.Enabled);
    }

    [Fact]
    public void The_name_of_a_place_waits_behind_a_pause_and_makes_room_for_a_fight()
    {
        var banner = find<AreaBanner>();
        scene.steps(40);
        Assert.Equal((true, 1), (banner.AreaName.Enabled, banner.AreaName.Alpha));
        gui.Pause.open();
        // Far longer than the name would stay, as it is half gone after 134 steps in the next
        // test. That it returns in full shows that its time stood still behind the pause.
        scene.steps(200);
        Assert.False(banner.AreaName.Enabled);
        (banner.AreaName.Text, TextTable.language) = ("in the language before", (int)Language.Japanese);
        gui.Pause.close();
        scene.steps();
        Assert.Equal((true, 1), (banner.AreaName.Enabled, banner.AreaName.Alpha));
        // The text was overwritten and the language changed during the pause, so the banner must
        // fetch the name again when it comes back.
        Assert.Equal(GUIManager.areaName, banner.AreaName.Text);
        var foe = scene.place(new Foe(), 0, 0);
        foe.initializeHP(100);
        EnemyManager.Instance!.register(foe);
        // A foe who has lost life is what makes a fight here. The banner is then removed
        // altogether and not just hidden.
        foe.addHP(-1);
        scene.steps(12);
        Assert.False(banner.Exists());
    }

    [Fact]
    public void Where_nobody_fights_the_name_of_a_place_goes_as_slowly_as_it_came()
    {
        var banner = find<AreaBanner>();
        scene.steps(134);
        // Caught in the middle of the fade: a name that vanished at once would show 1 or 0 here.
        // The tolerance allows for a step more or less.
        Assert.Equal(0.5f, banner.AreaName.Alpha, 0.1f);
    }

    [Fact]
    public void Nothing_turns_pale_over_a_foe_who_stands_below_the_picture()
    {
        scene.add(new Camera(), new(0, 0, -350)).Object.SetWorldEuler(new(Camera.FieldTilt, 0, 0));
        var foe = scene.place(new Foe(), 0, 0);
        foe.initializeHP(100);
        EnemyManager.Instance!.register(foe);
        // Goes through 160 places from -2000 to -410 and looks after each step, because one spot
        // alone could miss a button by chance.
        for (int y = -2000; y < -400; y += 10)
        {
            foe.position = new(0, y, 0);
            scene.steps();
            Assert.Empty(paleButtons);
        }
    }

    [Fact]
    public void The_life_bar_falls_at_once_and_what_was_lost_drains_after_a_moment()
    {
        var foe = scene.place(new Foe(), 0, 0, new CollisionContoller());
        foe.initializeHP(100);
        EnemyManager.Instance!.onDamageHit(foe);
        foe.addHP(-30);
        var bar = find<DelayedBar>(static bar => bar.Object.Parent!.Name == "Enemy");
        scene.steps();
        // Upper shows the life he has, 70 of 100, at once. Under still shows what he had, and the
        // gap between them is the wound.
        Assert.Equal((0.7f, 1), (bar.Upper.FillAmount, bar.Under.FillAmount));
        scene.steps(20);
        Assert.Equal(1, bar.Under.FillAmount);
        scene.steps(10);
        // About thirty steps after the blow the lower bar is halfway between 1 and 0.7, so it
        // drains evenly and does not jump.
        Assert.Equal(0.85f, bar.Under.FillAmount, 2);
        scene.steps(10);
        Assert.Equal(0.7f, bar.Under.FillAmount, 2);

        foe.addHP(-10); // by fire, without a hit
        scene.steps();
        // The bar reads his life by itself, so a loss that was never reported through onDamageHit
        // is shown too.
        Assert.Equal(0.6f, bar.Upper.FillAmount, 2);

        foe.initializeHP(100); // he gets up again, and nobody has hit him since
        scene.steps();
        // A gain leaves nothing to drain, so both parts are full in the same step.
        Assert.Equal((1, 1), (bar.Upper.FillAmount, bar.Under.FillAmount));

        foe.Object.Destroy();
        var group = bar.Object.Parent!.Get<CanvasGroup>()!;
        // The bar outlives its foe for a while: still whole after 119 steps, gone 62 steps later.
        // It must not touch the destroyed object in the meantime.
        scene.steps(119);
        Assert.Equal(1, group.Alpha);
        scene.steps(62);
        Assert.Equal(0, group.Alpha);
    }

    [Fact]
    public void The_enemys_life_bar_goes_when_the_enemy_is_far_away_or_on_the_floor_before()
    {
        scene.add(new Camera(), new(0, 0, -350));
        var foe = scene.place(new Foe(), 0, 0, new CollisionContoller());
        foe.initializeHP(100);
        EnemyManager.Instance!.onDamageHit(foe);
        // Without another blow the bar would have had time to go; it stays because the foe is
        // still near.
        scene.steps(300);
        var group = find<DelayedBar>(static bar => bar.Object.Parent!.Name == "Enemy").Object.Parent!.Get<CanvasGroup>()!;
        Assert.Equal(1, group.Alpha);
        foe.position = new(2000, 0, 0);
        scene.steps(182);
        // Distance lets the bar linger before it fades, just as a death does, whereas a change of
        // floor below takes it away within one step.
        Assert.Equal(0, group.Alpha);
        EnemyManager.Instance.onDamageHit(foe);
        scene.steps();
        Assert.Equal(1, group.Alpha);
        SystemManager.current.layer++;
        scene.steps();
        Assert.Equal(0, group.Alpha);
        // The floor belongs to the static SystemManager.current, so it is set back for whoever
        // runs next.
        SystemManager.current.layer--;
    }

    [Fact]
    public void Only_marked_amounts_have_a_mark_also_when_a_number_lives_again()
    {
        var seen = new List<(bool, string)>();
        foreach (int mark in new[] { 1, 2, 0 })
        {
            gui.requestNumber(default, 25, Vector4.One, mark: mark);
            // The mark is the last image of a number. The lookup takes an active number, so the
            // one before must be over by then, which the sixty steps below see to.
            var image = find<NumberControl>(static number => number.Object.Active).Images[^1];
            seen.Add((image.Object.Active, image.Sprite!.Name));
            scene.steps(60);
        }
        // Mark 1 shows mark0 and mark 2 shows mark1. With 0 the image is off but still carries
        // mark1 from its last life, so the sprite alone tells nothing: it has to be switched off.
        Assert.Equal([(true, "mark0"), (true, "mark1"), (false, "mark1")], seen);
    }

    [Fact]
    public void All_digits_of_a_long_number_have_landed_when_it_fades()
    {
        gui.requestNumber(default, 1005, Vector4.One);
        scene.steps(40);
        // Digits that start one after another might still be in the air when a long number ends.
        // All four of 1005 must be down after forty steps, while the number is still active.
        Assert.All(find<NumberControl>(static number => number.Object.Active).Images, static digit => Assert.Equal(0, digit.Object.LocalPosition.Y));
    }

    [Fact]
    public void A_few_blows_are_better_and_their_amounts_are_marked()
    {
        var hero = scene.addHero(0, 0, new() { Shapes = [new(default, default, 200, true)] });
        var foe = scene.world.Spawn(EnemyKind.of(EnemyId.Slime).Make!, new(30, 0, 0)).Get<Enemy>()!;
        // Neither side may die during a hundred blows, hence the largest life for both.
        hero.initializeHP(int.MaxValue);
        scene.steps();
        foe.initializeHP(int.MaxValue);
        int marked = 0;
        for (int blow = 0; blow < 100; blow++)
        {
            hero.strike();
            scene.steps(2);
            if (find<NumberControl>(static number => number.Object.Active).Images[^1].Object.Active) marked++;
            // Lets the amount disappear before the next blow, or the lookup above could count an
            // old number twice.
            scene.steps(60);
        }
        // At least one blow must be marked but no more than a fifth of them. The exact count is
        // left open, so the test does not hang on one sequence of blows.
        Assert.InRange(marked, 1, 20);
    }

    /// <summary>
    /// The doors are bits that are combined: 0 has none and 15 has all four. One picture serves
    /// several rooms by being turned, so 7, a room with three doors, is RTB turned by -90.
    /// </summary>
    [Theory]
    [InlineData(0, AreaShape.N, 0), InlineData(7, AreaShape.RTB, -90), InlineData(9, AreaShape.RB, 90), InlineData(12, AreaShape.TB, 0), InlineData(15, AreaShape.LRTB, 0)]
    public void Rooms_on_the_map_open_where_their_doors_are(int doors, AreaShape shape, float turn)
    {
        Assert.Equal((shape, turn), GUIWorldmap.shapeOf((AreaDirection)doors));
        // The map is 32 times smaller than the world: 768 / 32 = 24 and 256 / 32 = 8.
        Assert.Equal(new Vector2(24, 8), GUIWorldmap.toMap(new(768, 256, 0)));
    }

    [Fact]
    public void A_talk_is_typed_completed_and_turned_and_nobody_strikes_meanwhile()
    {
        var closed = new List<bool>();
        gui.showMessage("Twelve signs\n\nBack to the soup", "", closed.Add);
        var text = gui.Message.Text;
        scene.steps(22);
        // One sign takes two steps, so 22 steps reach the eleventh and two more the twelfth, which
        // is the end of the first page.
        Assert.Equal(11, text.Reached);
        scene.steps(2);
        Assert.Equal(12, text.Reached);
        // An attack that is set during a talk has to be swallowed; otherwise the hero would strike
        // while he listens.
        input.setAttackB();
        scene.steps(2);
        Assert.False(input.isAttackBOn);
        // The first page has been typed to its end, so this press turns to the text behind the
        // empty line. On a page that is still being typed, the same key completes it first, and so
        // it takes three presses to close.
        press("AttackA");
        Assert.Equal("Back to the soup", text.Text);
        press("AttackA"); // completes it
        Assert.Empty(closed);
        press("AttackA");
        Assert.Equal([true], closed);
        scene.steps(10);
        Assert.False(gui.Message.Object.Active);

        // The last argument is a condition that ends the talk by itself. The step count is
        // divisible by 200 once within any 200 steps, so it is certain to come true below.
        gui.showMessage(string.Concat(Enumerable.Repeat("More than anybody can say in one breath. ", 12)), "", closed.Add, () => scene.world.Steps % 200 == 0);
        // Nearly five hundred letters without an empty line still have to be cut into pages of
        // three lines at most.
        Assert.True(gui.Message.Text.Layout.Lines.Count <= 3);
        scene.steps(200);
        // The callback gets false when the condition has ended the talk, and true when the player
        // has read it to the end.
        Assert.Equal([true, false], closed);
    }

    [Fact]
    public void A_line_of_a_talk_ends_behind_a_sentence_and_not_within_the_next()
    {
        gui.showMessage("The lanterns are still out there, where they fell that night. Their Keepers can't let go. Go and help them.", "", static _ => { });
        var text = gui.Message.Text;
        Assert.Equal(2, text.Layout.Lines.Count);
        // Lines count from 0, so this is the start of the second one. Each letter knows its index
        // in the text, which gives the words from there on.
        Assert.StartsWith("Their", text.Text[text.Layout.Letters.First(static letter => letter.Line == 1).Index..]);
    }

    [Fact]
    public async Task A_question_takes_no_answer_by_accident_and_one_that_changes_nothing_is_chosen()
    {
        var box = gui.commonMB!;
        var notice = box.showOK(default);
        scene.steps(20);
        press("AttackA");
        await notice.WaitAsync(soon);

        // Asked while the notice before it may still be closing. The harmless answer must be lit
        // at once, so that a hasty press agrees to nothing.
        var answer = box.showYesNo(default); // still open
        scene.steps();
        Assert.Equal(box.buttonNo.Object, AppInput.currentSelected);
        box.closeImmediate();
        answer = box.showYesNo(default);
        scene.steps(10);
        box.buttonYes.clickEvent();
        scene.steps(6);
        // A click ten steps after the question appeared must not count. The same click six steps
        // later is taken as the answer.
        Assert.False(answer.IsCompleted);
        box.buttonYes.clickEvent();
        scene.steps();
        Assert.Equal(MessageBoxResult.Yes, await answer.WaitAsync(soon));
    }

    [Fact]
    public void The_chosen_answer_stays_lit_also_for_whoever_runs_on_and_while_its_question_closes()
    {
        var box = gui.commonMB!;
        // The direction is held for 60 steps, longer than the rest of the test lasts, so it is
        // still pressed when the question opens and when it closes. It was meant for running and
        // must not move the light to the other answer.
        scene.world.Devices.PlayMove(new(-1, 0), 60); // he runs on, which chooses nothing
        scene.steps();
        _ = box.showYesNo(default);
        scene.steps(20);
        box.close();
        scene.steps(3);
        // Three steps after close the box is still on the screen, which makes sure that the colour
        // below is read while it closes.
        Assert.True(box.isOpen);
        Assert.Equal(Inks.dark, box.buttonNo.Labels[0].Color);
    }

    [Theory]
    [InlineData(1), InlineData(4)]
    public void What_the_mouse_crosses_on_its_way_to_a_button_is_not_chosen(int stepsAPicture)
    {
        var stored = GameData.current.storage.items;
        for (int i = 0; i < 20; i++) stored.Add(ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword));
        gui.open<GUIStorage>();
        scene.steps(20);
        SceneObject wanted = find<GuiItem>(cell => cell.data == stored[1]).Object, locks = find<KeyButton>(static key => key.Action == "SkillA").Object;
        Vector2 from = middle(wanted), to = middle(locks);
        for (int i = 0; i <= 40; i += stepsAPicture)
        {
            // The pointer rests on the thing for the first ten rounds and then travels for thirty:
            // at i = 25 it is halfway, at i = 40 it has arrived. What lies between may not take
            // the light on the way.
            scene.world.Devices.PointAt(Vector2.Lerp(from, to, MathF.Max(i - 10, 0) / 30f));
            scene.steps(stepsAPicture);
        }
        Assert.Equal(wanted, AppInput.currentSelected);
    }

    [Fact]
    public void The_sign_of_a_key_tells_what_it_does_while_the_mouse_has_lit_something_else()
    {
        var sword = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword);
        GameData.current.inventory.bag.Add(sword);
        gui.Inventory.open();
        scene.steps(20);
        var sign = find<KeyButton>(static key => key.Action == "AttackA");
        Vector2 thing = middle(find<GuiItem>(cell => cell.data == sword).Object), food = middle(find<Tabs>().Object.Children[1]);
        scene.world.Devices.Touch(0, thing, true, DeviceKind.Mouse);
        scene.steps();
        scene.world.Devices.Touch(0, thing, false, DeviceKind.Mouse);
        string ok = TextTable.getSystem(SystemText.OK), wear = TextTable.getSystem(SystemText.Wear);
        // The three places are visited in this order. On the tab and on empty ground the key would
        // say OK, but over its own sign it must name what it does with the sword that was clicked.
        Assert.Equal((ok, ok, wear), (shownAt(food), shownAt(Vector2.Zero), shownAt(middle(sign.Object)))); // the light stays there when the mouse goes on

        string shownAt(Vector2 place)
        {
            // Comes from one unit beside the place, so that the pointer arrives by moving and is
            // not simply found there.
            scene.world.Devices.PointAt(place - new Vector2(1, 0));
            scene.steps(2);
            scene.world.Devices.PointAt(place);
            scene.steps(20);
            return sign.Caption.Text;
        }
    }

    [Fact]
    public void A_hand_that_rests_on_the_mouse_leaves_the_light_to_the_keys()
    {
        var stored = GameData.current.storage.items;
        for (int i = 0; i < 20; i++) stored.Add(ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword));
        gui.open<GUIStorage>();
        scene.steps(20);
        SceneObject wanted = find<GuiItem>(cell => cell.data == stored[1]).Object, under = find<GuiItem>(cell => cell.data == stored[0]).Object;
        scene.world.Devices.PointAt(middle(under));
        scene.steps(20);
        // The key moves the light on by one cell while the pointer stays where it was.
        scene.world.Devices.PlayMove(new(1, 0), 2);
        scene.steps(10);
        // A tremble of two units is no wish to point at something, so the light stays with the
        // keys. The larger movement below is one, and takes it back.
        scene.world.Devices.PointAt(middle(under) + new Vector2(2, 1));
        scene.steps(20);
        Assert.Equal(wanted, AppInput.currentSelected);
        scene.world.Devices.PointAt(middle(under) + new Vector2(20, 10));
        scene.steps(20);
        Assert.Equal(under, AppInput.currentSelected);
    }

    [Fact]
    public void A_question_that_a_key_opens_under_a_hand_on_the_mouse_keeps_its_own_answer_lit()
    {
        var box = gui.commonMB!;
        _ = box.showYesNo(default);
        scene.steps(20);
        // Where the button lies is known only while the box is open, so it is opened once to
        // measure it and closed again.
        var yes = middle(box.buttonYes.Object);
        box.closeImmediate();
        for (int i = 0; i < 40; i++)
        {
            // The pointer trembles by one unit on each step, so it never rests. The key at step 10
            // makes the keyboard the last thing used, and the question opens two steps later right
            // under the hand.
            scene.world.Devices.PointAt(yes + new Vector2(i % 2, 0));
            if (i == 10) scene.world.Devices.Press(KeyCode.J, true);
            if (i == 12) _ = box.showYesNo(default);
            scene.steps();
        }
        Assert.Equal(box.buttonNo.Object, AppInput.currentSelected);
    }

    static Vector2 middle(SceneObject what)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        what.Get<Rect>()!.GetCorners(corners);
        // Corners 0 and 2 lie opposite each other, so half their sum is the centre on the screen.
        return (corners[0] + corners[2]) / 2;
    }

    [Fact]
    public void The_light_shrinks_and_goes_out_with_what_the_wheel_turns_out_of_sight()
    {
        // Enough things that the list is longer than its window and can be turned at all.
        for (int i = 0; i < 60; i++) GameData.current.storage.items.Add(ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword));
        gui.open<GUIStorage>();
        scene.steps(20);
        var ring = GUIScreen.top!.Object.GetBelow<GUICursor>()!.Ring;
        var (whole, list) = (ring.Rect.SizeDelta.Y, AppInput.currentSelected!.GetAbove<ScrollView>()!);
        list.Offset = new(0, 15);
        scene.steps(10);
        Assert.True(ring.Enabled);
        // A small turn pushes the cell partly out of the window. The ring must be cut with it, by
        // more than 10, and not lie over what is next to the list.
        Assert.True(ring.Rect.SizeDelta.Y < whole - 10);
        list.Offset = new(0, 150);
        scene.steps();
        // With the cell gone from sight the ring is switched off within one step, although that
        // cell may still be the selected one.
        Assert.False(ring.Enabled);
    }

    [Fact]
    public void What_a_stored_thing_can_do_may_be_read()
    {
        GameData.current.storage.items.Add(ParameterMaster.makeWeapon(9, ItemRarity.Rare, WeaponKind.IceRod));
        gui.open<GUIStorage>();
        scene.steps(2);
        var effect = find<GUIItemParameter>(static row => row.Button.IsUsable);
        AppInput.select(effect.Object, true);
        scene.steps(20);
        press("SkillA");
        // The sign has to announce what the press below then does, which is to open the details of
        // the effect.
        Assert.Equal(TextTable.getSystem(SystemText.OK), find<KeyButton>(static key => key.Action == "AttackA").Caption.Text);
        press("AttackA");
        Assert.IsType<GUItemDetailWindow>(GUIScreen.top);
    }

    [Fact]
    public void Whoever_goes_to_an_effect_reads_what_that_one_does()
    {
        var rod = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.FireRod);
        foreach (var effect in new[] { WeaponEffect.Slash, WeaponEffect.Heart, WeaponEffect.Gem, WeaponEffect.Giant }) rod.addEffect(effect);
        GameData.current.inventory.bag.Add(rod);
        gui.Inventory.open();
        scene.steps(20);
        string giant = rod.getEffectText((int)WeaponEffect.Giant);
        var panel = find<GUIItemParameters>();
        // First shows that the text of the fifth effect is missing, or the comparison at the end
        // would prove nothing.
        Assert.DoesNotContain(giant, panel.Details.Text); // there is room for the first ones only
        AppInput.select(find<GUIItemParameter>(row => row.detail == giant).Object, true);
        Assert.Equal(giant, panel.Details.Text);
    }

    [Fact]
    public void Keys_that_go_on_from_a_worn_thing_to_another_take_that_one_off()
    {
        var hero = scene.game.primaryPlayer!.characterData;
        ItemData sword = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword), bow = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Bow);
        hero.setEquipment(EquipSlot.WeaponA, sword);
        hero.setEquipment(EquipSlot.WeaponB, bow);
        gui.Inventory.open();
        scene.steps(20);
        foreach (var worn in new[] { sword, bow })
        {
            // One press picks a worn thing and a second takes it off. Moving to the bow has to
            // drop the pick of the sword, so the last press strips the bow alone.
            AppInput.select(find<GuiItem>(cell => cell.data == worn).Object, true);
            scene.steps(2);
            press("AttackA");
        }
        press("AttackA");
        Assert.Equal((sword, null), (hero.getEquipment(EquipSlot.WeaponA), hero.getEquipment(EquipSlot.WeaponB)));
    }

    [Fact]
    public void The_ring_that_would_be_raised_is_marked_while_its_steps_are_chosen()
    {
        var bag = GameData.current.inventory.bag;
        for (int i = 0; i < 3; i++) bag.Add(ParameterMaster.makeAccessory(ItemRarity.Rare, 5, 1));
        gui.open<GUIRingShop>();
        scene.steps(20);
        scene.world.Devices.PlayMove(Vector2.UnitX, 1); // the keys go on to the second
        scene.steps(20);
        press("AttackA");
        var cells = new List<GuiItem>();
        gui.getScreen<GUIRingShop>().Object.GetAllBelow(cells);
        // The keys are now on the steps, yet just one ring keeps its cursor, and it must be the
        // second, not the first one of the bag.
        Assert.Equal(bag[1], Assert.Single(cells, static cell => cell.Cursor.Enabled).data);
    }

    [Fact]
    public void Whoever_comes_by_keys_and_points_at_an_effect_leaves_the_shop_by_one_click()
    {
        GameData.current.inventory.bag.Add(ParameterMaster.makeAccessory(ItemRarity.Rare, 5, 1));
        gui.open<GUIRingShop>();
        scene.steps(20);
        var effect = find<ListRow>().Object;
        scene.world.Devices.PointAt(middle(effect));
        scene.steps(20);
        Assert.Equal(effect, AppInput.currentSelected);
        // The pointer has led the light onto an effect. The sign has to close the shop at once
        // instead of first leading back to the rings.
        gui.getScreen<GUIRingShop>().Object.GetBelow<KeyRow>()!.ExitButton.Submit();
        Assert.Null(GUIScreen.top);
    }

    [Fact]
    public void The_light_begins_on_the_ring_that_he_wears()
    {
        var worn = ParameterMaster.makeAccessory(ItemRarity.Rare, 5, 1);
        // One ring is worn and another lies in the bag, so starting at the first thing of the bag
        // would fail.
        GameData.current.inventory.hero.setEquipment(EquipSlot.AccB, worn);
        GameData.current.inventory.bag.Add(ParameterMaster.makeAccessory(ItemRarity.Rare, 5, 1));
        gui.open<GUIRingShop>();
        scene.steps(20);
        Assert.Equal(worn, AppInput.currentSelected!.Get<GuiItem>()!.data);
    }

    [Theory]
    [InlineData("worse better", 50), InlineData("worse", 20), InlineData("better worse", 50)]
    public void Two_hasty_presses_in_the_bag_never_put_on_something_worse(string found, int level)
    {
        var record = scene.game.primaryPlayer!.characterData;
        // Fills the slots from WeaponA to WeaponB with level 20, so that no empty hand can take a
        // worse sword.
        for (var slot = EquipSlot.WeaponA; slot <= EquipSlot.WeaponB; slot++) record.setEquipment(slot, sword(20));
        GameData.current.inventory.bag.AddRange(found.Split(' ').Select(static kind => sword(kind == "worse" ? 1 : 50)));
        gui.Inventory.open();
        scene.steps(20);
        press("AttackA");
        press("AttackA");
        // Better swords have level 50 and worse ones level 1. The order in the bag must not
        // matter, and with nothing better there the two presses leave level 20 in place.
        Assert.Equal(level, record.getEquipment(EquipSlot.WeaponA)!.level);

        static ItemData sword(int level) => ParameterMaster.makeWeapon(level, ItemRarity.Common, WeaponKind.Sword);
    }

    [Theory]
    [InlineData(true, 0), InlineData(false, 40)]
    public void Whoever_only_takes_something_off_for_a_look_keeps_his_life(bool isWornAgain, int lost)
    {
        var hero = scene.game.primaryPlayer!;
        var armor = new ItemData();
        armor.setupArmor(ItemSlot.Armor, 0, 0, 1, ItemRarity.Common, 1, 40, 0, 0);
        hero.characterData.setEquipment(EquipSlot.Armor, armor);
        // The life that the armour adds has to be counted before the hero is filled up, or he
        // would not have the 40 that the second case takes from him.
        hero.onEquipmentChanged();
        hero.fillHP();
        int life = hero.hp;
        gui.Inventory.open();
        var selection = new GearSelection(hero, GameData.current.inventory);
        // Two clicks take it off, one to pick the slot and one to let go. Two more on the thing in
        // the bag put it on again, unless the case leaves it there.
        for (int i = 0; i < 2; i++) selection.equipSlotClicked(EquipSlot.Armor);
        for (int i = 0; i < 2 && isWornAgain; i++) selection.onItemClicked(armor);
        Assert.Equal(isWornAgain, hero.characterData.isEquipped(armor));
        gui.Inventory.close();
        // Life is settled when the bag closes: armour that is worn again costs nothing, armour
        // left off costs its 40.
        Assert.Equal(life - lost, hero.hp);
    }

    [Fact]
    public void Turning_the_page_lets_go_of_the_chosen_item()
    {
        GameData.current.inventory.bag.Add(ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Axe));
        gui.Inventory.open();
        scene.steps(20);
        press("AttackA");
        var tabs = gui.Inventory.Object.GetBelow<Tabs>()!;
        Assert.False(tabs.openTab.CanBeSelected); // the keys go only where it can be worn
        press("Dodge");
        Assert.True(tabs.openTab.CanBeSelected);
    }

    [Fact]
    public void Behind_a_question_no_key_turns_the_page()
    {
        gui.Inventory.open();
        gui.commonMB!.open();
        // The question lies over the bag and has to take the key. The second half shows that the
        // same key does turn the page once the question is gone.
        scene.steps(20);
        press("Dodge");
        var tabs = gui.Inventory.Object.GetBelow<Tabs>()!;
        Assert.Equal(0, tabs.open);
        gui.commonMB.closeImmediate();
        scene.steps(20);
        press("Dodge");
        Assert.Equal(1, tabs.open);
    }

    [Fact]
    public void The_key_that_opens_the_map_closes_it_with_the_same_sound()
    {
        var sounds = scene.add(new SEManager());
        scene.steps(60);
        gui.toggleFullMap();
        scene.steps(60);
        // The map made a sound when it opened. Silencing all voices makes sure that the one found
        // below comes from closing it.
        foreach (var voice in sounds.sources) voice.Stop();
        press("Select");
        Assert.False(gui.WorldmapFull.isOpen);
        Assert.Contains(sounds.sources, static voice => voice.IsPlaying && voice.Clip == Assets.Get(SE.inventory));
    }

    [Fact]
    public void A_key_that_turns_a_page_is_heard_and_so_is_a_click_on_the_sign_that_closes()
    {
        var sounds = scene.add(new SEManager());
        gui.Inventory.open();
        scene.steps(20);
        press("Dodge");
        Assert.Contains(sounds.sources, static voice => voice.IsPlaying && voice.Clip == Assets.Get(SE.click));
        gui.Inventory.Object.GetBelow<KeyRow>()!.ExitButton.Submit();
        // Closing by a click has a sound of its own, different from that of turning a page.
        Assert.Contains(sounds.sources, static voice => voice.IsPlaying && voice.Clip == Assets.Get(SE.clickBack));
    }

    [Fact]
    public void A_click_on_the_arrow_before_a_choice_leads_back_and_lights_its_row()
    {
        var choice = Widgets.choiceRow(find<Canvas>().Object, "", Grid.middle(0, 0, 280, 27), "one", "two", "three");
        scene.steps();
        click(choice.Back.Object);
        // The row begins with its first choice, so one step back goes round to the last, and one
        // step forward from there returns to the first.
        Assert.Equal(("three", choice.Object), (choice.Caption.Text, AppInput.currentSelected));
        click(choice.Caption.Object);
        Assert.Equal("one", choice.Caption.Text);
    }

    [Fact]
    public void A_click_on_the_sign_of_a_key_that_turns_the_page_takes_the_light_to_its_tab()
    {
        gui.Inventory.open();
        scene.steps(20);
        var tabs = find<Tabs>();
        click(tabs.Object.Children[1]);
        click(find<KeyButton>(static key => key.Action == "Dodge").Object);
        // The light must not stay on the sign that was clicked: both the page and the light move
        // on from tab 1 to tab 2.
        Assert.Equal((2, tabs.Object.Children[2]), (tabs.open, AppInput.currentSelected));
    }

    [Fact]
    public void Whoever_has_eaten_all_leaves_the_fire_with_the_same_key()
    {
        GameData.current.inventory.foods.Add(FoodKind.MPSeed);
        gui.open<GUIFoodMenu>();
        scene.steps(30);
        press("AttackA");
        Assert.Empty(GameData.current.inventory.foods);
        // This press comes right after the last bite and must not close the menu. Thirty steps
        // later the same key does.
        press("AttackA");
        Assert.NotNull(GUIScreen.top); // a hasty press was meant for one more bite
        scene.steps(30);
        press("AttackA");
        Assert.Null(GUIScreen.top);
    }

    [Fact]
    public void A_shop_that_is_closed_by_a_click_has_only_its_own_sound()
    {
        var sounds = scene.add(new SEManager());
        gui.open<GUIRingShop>();
        // Gives the sound of opening time to end, so that what plays afterwards belongs to the
        // click.
        scene.steps(60);
        gui.getScreen<GUIRingShop>().Object.GetBelow<KeyRow>()!.ExitButton.Submit();
        // Single also proves that the usual sound of a closing click is not played on top of the
        // shop's own.
        Assert.Equal(Assets.Get(SE.shopCloses), Assert.Single(sounds.sources, static voice => voice.IsPlaying).Clip);
    }

    [Fact]
    public void Whoever_goes_home_while_the_first_steps_are_dark_sees_no_more_of_them()
    {
        bool isLit = false;
        gui.Run(async () =>
        {
            await gui.reqFadeAsync(false, gui.Lifetime);
            isLit = true;
        });
        scene.steps(10);
        // The second fade replaces the first while that one is still running. Whatever waits for
        // the first must then not go on, even after sixty more steps.
        gui.reqFade(false);
        scene.steps(60);
        Assert.False(isLit);
    }

    [Fact]
    public void The_game_runs_again_only_when_the_last_screen_has_closed()
    {
        gui.Pause.open();
        gui.commonMB!.open();
        Assert.True(scene.game.isPause);
        gui.commonMB.closeImmediate();
        // Each open screen holds the pause. If the box released it on closing, the game would run
        // behind the pause screen.
        Assert.True(scene.game.isPause && GUIScreen.top == gui.Pause);
        gui.Pause.close();
        Assert.False(scene.game.isPause);
    }

    [Fact]
    public void A_new_look_is_seen_on_the_screen_and_a_new_name_as_it_is_kept()
    {
        var hero = scene.game.primaryPlayer!;
        hero.setCharacterData(GameData.current.inventory.hero);
        var shop = gui.getScreen<GUIPlayerShop>();
        shop.open();
        var name = shop.Object.GetBelow<TextField>()!;
        name.Write("<b>Mira</b>");
        // The marks of formatting are cut from the name both in the field and in what is kept, so
        // that they can't take effect where the name is shown.
        Assert.Equal(("Mira", "Mira"), (name.Text, hero.characterData.name));

        hero.characterData.hair = 5;
        shop.close();
        scene.steps();
        var parts = new List<SpriteRenderer>();
        find<GUIStatus>().Face.Figure.GetAllBelow(parts, true);
        // The portrait has to follow the record once the shop has closed, so the sprite is
        // compared and not only the number of the hair.
        Assert.Equal(Assets.Get(HeroSprites.hair[5]), parts.Find(static part => part.Object.Name == "Hair")!.Sprite);
    }

    /// <summary>Or a bow would shoot.</summary>
    [Fact]
    public void A_button_of_play_stays_held_under_a_hand_that_slips_onto_its_letter()
    {
        scene.steps(2);
        var button = gui.findButton(InputButton.AttackB)!;
        // One press without a release travels over the button, its letter, the button again and
        // then another button. The attack stays held for the first three and ends only on the
        // last.
        foreach (var part in new[] { button, button.Find("AttackB")!, button, gui.findButton(InputButton.AttackA)! })
        {
            scene.world.Devices.Touch(0, middle(part), true, DeviceKind.Mouse);
            scene.steps(3);
            Assert.Equal(part.IsInside(button), input.isAttackBOn);
        }
    }

    [Fact]
    public void A_click_on_the_special_skill_lights_up_what_is_missing_of_its_gauge()
    {
        var hero = scene.game.primaryPlayer!.characterData;
        // The skill has to be learnt first, so that what the click lacks is the gauge and not the
        // skill.
        hero.raiseSkillLevel(hero.classId, (int)SkillKind.Ult);
        scene.steps(2);
        var button = gui.findButton(InputButton.Special)!;
        scene.world.Devices.Touch(0, middle(button), true, DeviceKind.Mouse);
        scene.steps();
        // Compares red alone and with some room, as the colour may already be on its way back
        // after one step.
        Assert.Equal(Inks.worse.X, button.Find("Missing")!.Get<Image>()!.Color.X, 0.2f);
    }

    [Fact]
    public void However_often_something_is_refused_its_reason_turns_pale_again()
    {
        var reason = gui.Message.Text;
        var usual = reason.Color;
        for (int i = 0; i < 4; i++)
        {
            // A new refusal comes while the last one is still fading. It must not take the red of
            // that moment for the usual colour, or the text would stay red.
            Widgets.refuse(reason);
            Assert.Equal(Inks.worse, reason.Color);
            scene.steps(5);
        }
        scene.steps(20);
        Assert.Equal(usual, reason.Color);
    }

    [Fact]
    public void A_price_that_is_red_already_is_seen_to_blink_too()
    {
        var price = gui.Message.Text;
        price.Color = Inks.worse;
        Widgets.refuse(price);
        // Red on red would not be seen, so the blink has to go to another colour first and then
        // return to the red that was there before.
        Assert.NotEqual(Inks.worse, price.Color);
        scene.steps(25);
        Assert.Equal(Inks.worse, price.Color);
    }

    [Fact]
    public void What_is_fully_upgraded_is_refused_with_that_reason()
    {
        // Buys everything there is, so that the button that is selected first has nothing more to
        // sell.
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++) GameData.current.purchaseUpgrade(slot);
        gui.open<GUIGeneralShop>();
        AppInput.currentSelected!.Get<ButtonControl>()!.clickEvent();
        Assert.Equal(TextTable.getSystem(SystemText.FullyUpgraded), find<Label>(static label => label.Color == Inks.worse).Text);
    }

    [Fact]
    public void A_fall_ends_the_run_with_its_own_tune_and_takes_what_was_sealed()
    {
        var music = scene.add(new BgmManager());
        var bag = GameData.current.inventory.bag;
        bag.AddRange([ParameterMaster.makeWeapon(1, ItemRarity.Rare, WeaponKind.Sword), ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Axe)]);
        // Only the sealed sword is lost with the run; the axe, which was not sealed, has to stay
        // in the bag.
        bag[0].setFlag(ItemFlag.Sealed);
        var kept = bag[1];
        gui.onGameOver();
        scene.steps();
        Assert.Equal([kept], bag);
        Assert.True(gui.Result.isOpen && scene.game.isPause);
        Assert.Contains(music.BGMs, source => source.Piece == Music.defeat);
    }

    [Theory]
    [InlineData(1920, 1080, 512, 288), InlineData(2048, 1536, 512, 384), InlineData(2560, 1080, 512, 256), InlineData(800, 600, 512, 384)]
    public void Controls_have_room_in_every_window(int width, int height, float across, float high)
    {
        (scene.world.Screen.Width, scene.world.Screen.Height) = (width, height);
        scene.steps(2);
        var safe = find<CustomCanvasScaler>().Object.Get<Rect>()!;
        // The canvas is 512 across and its height follows the window: 1920 / 512 = 3.75 and 1080 /
        // 3.75 = 288. The very wide window would leave too little height that way, so 256 is kept
        // and the sides stay free.
        Assert.Equal(new Vector2(across, high), safe.Size);
        Span<Vector2> corners = stackalloc Vector2[4];
        safe.GetCorners(corners);
        // The area also has to lie within the window; a few pixels are allowed for rounding.
        Assert.True(corners[0].X >= -1 && corners[0].Y >= -3 && corners[2].X <= width + 1 && corners[2].Y <= height + 3, $"{corners[0]} to {corners[2]}");
    }

    /// <summary>
    /// Letters are added one by one to the text so far, so a syllable may have to be taken apart
    /// again: in ㄱㅏㄱㅣ the second ㄱ belongs to the vowel behind it and gives 가기. A vowel without a
    /// consonant stays alone, and so does ㅃ, which can't close a syllable.
    /// </summary>
    [Theory]
    [InlineData("ㅎㅏㄴㄱㅡㄹ", "한글"), InlineData("ㄱㅏㄱㅣ", "가기"), InlineData("ㅏㅇㅗㅃ", "ㅏ오ㅃ"), InlineData("ㅂㅏㄹㄱㅇㅡㄴㄷㅏㄹㄱㅣ", "밝은달기")]
    public void Korean_letters_become_syllables_while_one_writes(string letters, string text) => Assert.Equal(text, letters.Aggregate("", Hangul.add));

    [Fact]
    public void Keys_lay_out_the_buttons_and_one_that_was_not_there_keeps_its_usual_place()
    {
        const int potionSlot = 0, dodgeSlot = 6, withoutDodge = 2;
        var config = SystemManager.config;
        var (potion, dodge) = (GUIButtonLayout.getButtonPosition(potionSlot), GUIButtonLayout.getButtonPosition(dodgeSlot));
        // In this mode the dodge button is not among those that can be moved, and its place must
        // survive the editing of the others. Both places are read before, to compare with them
        // afterwards.
        config.setDodgeButtonMode(withoutDodge);
        var editor = GUIScreen.add<GUIPadEditor>(gui.Object);
        editor.open();
        scene.steps(2);
        AppInput.select(find<PadIcon>().Object, true);
        // Picks the button up, so that the direction held for thirty steps carries it instead of
        // moving the light.
        press("AttackA");
        scene.world.Devices.PlayMove(new(0, 1), 30);
        scene.steps(31);
        press("AttackB"); // lets it go
        Assert.True(editor.isOpen);
        // The first press only put the button down. With nothing in hand the same key now leaves
        // the editor.
        press("AttackB");
        Assert.False(editor.isOpen);
        Assert.Equal(80, (GUIButtonLayout.getButtonPosition(potionSlot) - potion).Y, 1f);
        Assert.Equal(dodge, GUIButtonLayout.getButtonPosition(dodgeSlot));
        // The configuration is shared by all tests, so the new layout must not stay in it.
        config.setDefault();
    }

    [Fact]
    public void A_button_of_play_that_is_let_go_in_motion_lies_where_the_finger_left_it()
    {
        GUIScreen.add<GUIPadEditor>(gui.Object).open();
        scene.steps(2);
        var icon = find<PadIcon>().Object;
        var (devices, from) = (scene.world.Devices, icon.Position.AsVector2());
        devices.Touch(0, from, true);
        // The finger rests on the button for a while before it moves.
        scene.steps(12);
        devices.Touch(0, from + new Vector2(-100, 50), true);
        // No step lies between the last movement and the release, so the place of the release
        // itself has to count. Otherwise the button would stop where the finger was last seen, at
        // -100, 50.
        devices.Touch(0, from + new Vector2(-200, 100), false);
        scene.steps();
        Assert.Equal(0, Vector2.Distance(from + new Vector2(-200, 100), icon.Position.AsVector2()), 0.1f);
        SystemManager.config.setDefault();
    }
}
