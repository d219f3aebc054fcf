/*
 * Opens the game's screens in a World without a player and checks their layout and their behaviour
 * under clicks and selection. Tests set the static GameData.current first and then initialize
 * TextTable, since both are shared beyond one test. The layout test walks through screens, pages
 * and controls and gathers faults from check, which measures labels and pictures through boxOf,
 * boardOf and corners. The other tests each play one situation on one or two screens.
 */
using app.gui;

/// <summary>All screens of the game, with a full bag and in every language. New ones join by themselves.</summary>
public class ScreenTests
{
    readonly World world = new();

    public static TheoryData<int> languages => [0, 1, 2, 3];

    [Theory, MemberData(nameof(languages))]
    public void Every_text_has_its_room_and_every_sign_its_shape(int language)
    {
        GameData.current = new() { language = (byte)language };
        TextTable.initialize();
        TextTable.setFonts(language);
        world.Load(TrialScenes.find("FullBag")!);
        steps(5);
        var screens = new List<GUIScreen>();
        // Taken from the tree below GUIManager, so a screen that is added there is checked without
        // a change here.
        GUIManager.Instance!.Object.GetAllBelow(screens, true);
        screens.RemoveAll(static screen => screen is GUIMessageBox); // empty without a question
        var faults = new List<string>();
        foreach (var screen in screens)
        {
            screen.open();
            steps(20);
            // A screen without Tabs counts as a single page, and the call to show is then skipped.
            int pages = screen.Object.GetBelow<Tabs>()?.count ?? 1;
            for (int page = 0; page < pages; page++)
            {
                screen.Object.GetBelow<Tabs>()?.show(page);
                steps(4);
                var controls = new List<Control>();
                screen.Object.GetAllBelow(controls);
                // The array settles which controls are visited before the first is selected; a
                // lazy query would judge later ones by what the earlier selections had changed.
                foreach (var control in controls.Where(static control => control is { IsUsable: true, CanBeSelected: true }).ToArray())
                {
                    AppInput.select(control.Object, true);
                    steps(2);
                    // Checked anew for each selected control, as a selection may change the texts
                    // shown. AddRange runs the iterator at once, while this control is still
                    // selected.
                    faults.AddRange(check(screen).Select(fault => $"{screen.Object.Name} {page}: {fault}"));
                }
            }
            // Put out of sight before the next screen opens, so that the two are not measured
            // together.
            screen.Object.Active = false;
            steps(2);
        }
        world.Close();
        // One fault usually returns with every control selected on the page, so repeats are
        // dropped. All faults are gathered first, to be shown in a single failure.
        Assert.Empty(faults.Distinct());
    }

    [Fact]
    public void The_town_of_the_title_reaches_both_edges_of_the_widest_screens()
    {
        GameData.current = new();
        TextTable.initialize();
        (world.Screen.Width, world.Screen.Height) = (2592, 720);
        world.Load(TitleScene.build);
        steps(2);
        var town = GUIScreen.top!.Object.Parent!.Find("Town")!.Find(TitleSprites.town.Name)!.Get<Image>()!;
        var box = corners(town.Rect);
        Assert.True(box.Left <= 0 && box.Right >= 2592, $"{box}");
        var size = town.Rect.SizeDelta;
        // Gives the picture the size of its sprite. If that changes nothing, the edges were
        // reached without stretching it.
        town.SetNativeSize();
        Assert.Equal(town.Rect.SizeDelta, size); // as it was painted
        world.Close();
    }

    [Fact]
    public void A_question_is_gone_in_the_picture_in_which_a_large_screen_covers_it()
    {
        GameData.current = new();
        TextTable.initialize();
        var question = GUIScreen.add<GUIMessageBox>(null);
        question.open();
        steps(2);
        // No step follows before the assertion: the question must be invisible as soon as open
        // returns, not after a fade.
        GUIScreen.add<GUIResult>(null).open();
        Assert.Equal(0, question.Object.Get<CanvasGroup>()!.Alpha);
        world.Close();
    }

    /// <summary>Another switch lies there, which would go unnoticed.</summary>
    [Fact]
    public void A_double_click_on_the_settings_changes_none_of_them()
    {
        GameData.current = new();
        TextTable.initialize();
        world.Load(TitleScene.build);
        steps(60);
        var buttons = new List<ButtonControl>();
        GUIScreen.top!.Object.GetAllBelow(buttons);
        var place = buttons.Find(static button => button.text == TextTable.getSystem(SystemText.Settings))!.Object.Position.AsVector2();
        for (int i = 0; i < 20; i++)
        {
            // Down in steps 0 to 3 and 10 to 13, up otherwise: two clicks at one spot. The first
            // opens the settings, the second lands on what now lies there.
            world.Devices.Touch(0, place + new Vector2(100, 30), i % 10 < 4, DeviceKind.Mouse);
            steps(1);
        }
        Assert.IsType<GUISetting>(GUIScreen.top);
        Assert.False(SystemManager.config.isFlag(ConfigFlag.AimOff));
        world.Close();
    }

    [Fact]
    public void Whoever_still_fights_as_his_run_ends_chooses_nothing_and_sees_why()
    {
        GameData.current = new();
        TextTable.initialize();
        var result = GUIScreen.add<GUIResult>(null);
        result.open();
        var ways = new List<ButtonControl>();
        result.Object.GetAllBelow(ways);
        int left = 0;
        // Replaces what each button would do with a counter, so no click really leaves the screen.
        foreach (var way in ways) way.onClicked = () => left++;
        steps(2);
        Assert.All(ways, static way => Assert.Equal(Inks.off, way.Labels[0].Color));
        foreach (var way in ways) way.clickEvent();
        Assert.Equal(0, left);
        steps(30);
        Assert.All(ways, static way => Assert.NotEqual(Inks.off, way.Labels[0].Color));
        foreach (var way in ways) way.clickEvent();
        // Exactly one count per button: the clicks made while they were still off must not be made
        // up for later.
        Assert.Equal(ways.Count, left);
        result.Object.Destroy();
    }

    [Fact]
    public void A_traveller_learns_of_the_classes_too()
    {
        GameData.current = new();
        TextTable.initialize();
        // Set before the shop is added, so that it is built and opened for this class.
        GameData.current.inventory.hero.classId = (byte)PlayerClass.Traveller;
        var shop = GUIScreen.add<GUIOrbShop>(null);
        shop.open();
        var controls = new List<ButtonControl>();
        shop.Object.GetAllBelow(controls);
        foreach (var control in controls)
        {
            // There is no assertion: the test passes if every button can be selected and stepped
            // without an exception.
            AppInput.select(control.Object, true);
            steps(2);
        }
        shop.Object.Destroy();
    }

    [Fact]
    public void Far_down_in_the_box_one_thing_after_another_is_taken_out()
    {
        GameData.current = new();
        TextTable.initialize();
        for (int i = 0; i < 60; i++) GameData.current.storage.items.Add(ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword));
        var box = GUIScreen.add<GUIStorage>(null);
        box.open();
        steps(30);
        var lists = new List<LongList>();
        box.Object.GetAllBelow(lists);
        AppInput.select(lists[1].reveal(50), true);
        steps(2);
        for (int i = 0; i < 3; i++)
        {
            AppInput.currentSelected!.Get<ButtonControl>()!.clickEvent();
            steps(2);
        }
        // Each click moves one sword to the bag and the selection stays at index 50, where the
        // next one has moved up. Of 60 swords 57 remain, so that row still exists.
        Assert.Equal((3, 50), (GameData.current.inventory.bag.Count, lists[1].indexOf(AppInput.currentSelected)));
        box.Object.Destroy();
    }

    /// <summary>
    /// Yields one sentence per fault: text that leaves its board by more than 1, two texts on the
    /// same board that meet, and squashed pictures. Labels that are disabled or empty are ignored.
    /// </summary>
    static IEnumerable<string> check(GUIScreen screen)
    {
        var labels = new List<Label>();
        screen.Object.GetAllBelow(labels);
        labels.RemoveAll(label => !label.Enabled || label.Text == "");
        var texts = labels.Select(label => (label.Text, Board: boardOf(label), Box: boxOf(label))).ToList();
        foreach (var (text, board, box) in texts)
        {
            var room = corners(board);
            if (box.Left < room.Left - 1 || box.Right > room.Right + 1 || box.Top > room.Top + 1 || box.Foot < room.Foot - 1)
                yield return $"'{text}' leaves its {board.Object.Name}: {box} in {room}";
        }
        for (int i = 0; i < texts.Count; i++)
            for (int k = i + 1; k < texts.Count; k++)
                if (texts[i].Board == texts[k].Board && texts[i].Box.meets(texts[k].Box)) yield return $"'{texts[i].Text}' lies on '{texts[k].Text}'";
        var pictures = new List<Image>();
        screen.Object.GetAllBelow(pictures);
        foreach (var picture in pictures) if (isSquashed(picture)) yield return $"{picture.Sprite!.Name} is made square";
    }

    /// <summary>A high or a wide sign in a square place.</summary>
    static bool isSquashed(Image picture)
    {
        // Sliced, partly filled and shape-keeping pictures are exempt, as a square place does not
        // distort them in this way. A picture without a sprite fails the pattern as well.
        if (picture is not { Enabled: true, Sprite: { Slice: var slice } sprite, Fill: FillKind.None, KeepsShape: false } || slice != default) return false;
        var size = picture.Rect.Size;
        // A sprite of 32 by 20 drawn at 24 by 24 is reported; one of 32 by 31 passes, being only 1
        // off square.
        return size.X == size.Y && MathF.Abs(sprite.Width - sprite.Height) > 1;
    }

    readonly record struct Box(float Left, float Foot, float Right, float Top)
    {
        const float Gap = 6;

        /// <summary>
        /// Sideways, texts less than Gap apart already meet: an end at 100 and a start at 105 do.
        /// Upwards they must overlap by more than 2: a top at 20 and a foot at 18 do not meet, a
        /// foot at 17 does.
        /// </summary>
        public bool meets(Box other) => Left < other.Right + Gap && other.Left < Right + Gap && Foot < other.Top - 2 && other.Foot < Top - 2;
    }

    /// <summary>What the text is written on.</summary>
    static Rect boardOf(Label label)
    {
        // Climbs from the parent to the nearest Image or Canvas. One of them must be above the
        // label, or the climb runs into null.
        var at = label.Object.Parent!;
        while (at.Get<Image>() == null && at.Get<Canvas>() == null) at = at.Parent!;
        return at.Get<Rect>()!;
    }

    static Box boxOf(Label label)
    {
        var room = corners(label.Rect);
        // Layout sizes are brought to the scale of the corners by the canvas. Only 0.8 of the
        // layout's height counts as text.
        float scale = label.Object.GetAbove<Canvas>()!.Scale, width = label.Layout.Width * scale, height = label.Layout.Height * scale * 0.8f;
        // In a room 200 wide, a text of 120 leaves 80: centered it starts at 40, right-aligned at
        // 80. For a text that is too wide the space is negative, so a centered one sticks out on
        // both sides and check reports it.
        float space = room.Right - room.Left - width, left = room.Left + label.Align switch { TextAlign.Center => space / 2, TextAlign.Right => space, _ => 0 };
        // Rise shares out the free height: 0 puts the text at the foot of the room, 1 at its top.
        float foot = room.Foot + (room.Top - room.Foot - height) * label.Rise;
        return new(left, foot, left + width, foot + height);
    }

    static Box corners(Rect rect)
    {
        Span<Vector2> four = stackalloc Vector2[4];
        rect.GetCorners(four);
        // Corner 0 is the lower left and corner 2 the upper right, which describes the whole
        // rectangle as long as it is not rotated.
        return new(four[0].X, four[0].Y, four[2].X, four[2].Y);
    }

    void steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
