/// <summary>
/// Checks how the interface lays out elements, finds the one under the pointer, moves the selection
/// by keys, scrolls lists and shares input between canvases. Each test builds its elements on the
/// canvas of the base class, feeds the world's devices and steps it, then looks at the selection,
/// the scroll offset or a list of what was clicked. Rects and scroll offsets are in canvas units
/// but positions and touches in pixels, 2.5 to a unit in a window of 1280 by 720, so many expected
/// numbers contain that factor.
/// </summary>
public class InterfaceTests : InterfaceScene
{
    [Fact]
    public void Elements_lie_at_their_anchors_in_pixels_and_follow_the_window_and_whoever_moves_them()
    {
        var corner = Element("corner", canvas, Rect.At(new(1, 1), -10, -20, 100, 50));
        var inner = Element("inner", corner, Rect.Fill(5));
        // Position is that of the pivot, here the upper right corner: 10 and 20 units from the
        // edges are 25 and 50 pixels.
        Assert.Equal(new Vector3(1280 - 25, 720 - 50, 0), corner.Position);
        Assert.Equal(new Vector2(90, 40), inner.Get<Rect>()!.Size);

        // Half the width halves the scale to 1.25, so the same 10 units are now 12.5 pixels.
        world.Screen.Width = 640;
        Steps(1);
        Assert.Equal(640 - 12.5f, corner.Position.X, 3);
        corner.Position = new Vector3(100, 50, 0);
        // At 1.25 pixels to a unit the window measures 512 by 576 units, and the place (100, 50)
        // is (80, 40). The anchor is the upper right corner, so the window's size is taken off.
        Assert.Equal(new Vector2(-512 + 80, -576 + 40), corner.Get<Rect>()!.AnchoredPosition);
        Steps(1);
        Assert.Equal(100, corner.Position.X, 3);
    }

    [Fact]
    public void Keys_walk_through_a_list_that_scrolls_along()
    {
        var view = Element("view", canvas, Box(0, 0, 100, 50));
        var content = new SceneObject("content", view);
        var rect = content.Add(Rect.At(new(0, 1), 0, 0, 100, 0));
        // Rows of 20 with gaps of 2 begin every 22 units, so the view of 50 shows little more than
        // two.
        content.Add(new ListLayout { Cell = new(100, 20), Spacing = new(0, 2) });
        var scroll = view.Add(new ScrollView { Content = rect });
        var clicked = new List<int>();
        for (int i = 0; i < 10; i++)
        {
            int row = i;
            var button = new Button();
            button.Clicked += () => clicked.Add(row);
            Element($"row{i}", content, new Rect(), button);
        }
        Steps(1);
        Assert.Null(world.Interface.HitTest(content.Children[9].Position.AsVector2())); // outside of the view

        // With nothing selected, the first press only picks a row. Six more lead from row0 to
        // row6.
        Press(KeyCode.Down);
        Assert.Equal("row0", world.Interface.Selected?.Name);
        for (int i = 0; i < 6; i++) Press(KeyCode.Down);
        Press(KeyCode.Enter);
        Assert.Equal([6], clicked);
        // The lower edge of row6 lies 152 units down and the view is 50 high, so 102 is the least
        // offset that shows the whole row.
        Assert.Equal(6 * 22 + 20 - 50, scroll.Offset.Y, 3);
        Assert.Equal("row6", world.Interface.HitTest(content.Children[6].Position.AsVector2())?.Name);

        content.Children[6].Active = false; // whoever is selected and goes leaves nothing selected
        Steps(1);
        Assert.Null(world.Interface.Selected);
        world.Devices.Press(KeyCode.Down, true); // a held key repeats after a while
        // Long enough for the repeats to reach the last row, where the selection stays.
        Steps(40);
        Assert.Equal("row9", world.Interface.Selected?.Name);

        // Whoever drags a list clicks nothing in it.
        Vector2 at = new(640, 360);
        // The pull starts on a row and goes down, which brings back earlier rows and lowers the
        // offset. The release comes 80 pixels, or 32 units, below the press.
        for (int i = 0; i < 8; i++, at.Y -= 10)
        {
            world.Devices.Touch(0, at, true, DeviceKind.Mouse);
            Steps(1);
        }
        world.Devices.Touch(0, at, false, DeviceKind.Mouse);
        Steps(1);
        Assert.InRange(scroll.Offset.Y, 90, 180);
        Assert.Equal([6], clicked);
    }

    [Fact]
    public void A_list_that_was_pulled_by_its_bar_follows_whoever_drags_its_rows()
    {
        var (ground, isClicked) = (new Button(), false);
        ground.Clicked += () => isClicked = true;
        // The view lies inside the button, so a pull that the list didn't take for itself could
        // end as a click on the ground.
        var view = Element("view", Element("ground", canvas, Box(0, 0, 200), ground), Box(0, 0, 100, 50));
        var content = Element("content", view, Rect.At(new(0, 1), 0, 0, 100, 200));
        Element("row", content, Rect.Fill(), new Button());
        var bar = Element("bar", view, new Rect { AnchorMin = new(1, 0), AnchorMax = Vector2.One, SizeDelta = new(6, 0) });
        var scroll = view.Add(new ScrollView { Content = content.Get<Rect>()!, Bar = bar.Get<Rect>() });
        Steps(2);
        // The bar goes down to show what is further below, while the rows are pulled up for the
        // same, so the two signs differ.
        Pull(bar.Position.AsVector2(), -10);
        float pulled = scroll.Offset.Y;
        Assert.True(pulled > 0);
        world.Interface.Select(ground.Object);
        Pull(view.Position.AsVector2(), 10);
        Assert.True(scroll.Offset.Y > pulled);
        Assert.False(isClicked); // which lies behind the list
        Assert.Same(ground.Object, world.Interface.Selected);
        // The second touch is already outside, as the view reaches only 62.5 pixels up from its
        // middle. Even so the pull selects nothing.
        Pull(view.Position.AsVector2(), 100); // out of the list
        Assert.Same(ground.Object, world.Interface.Selected);

        void Pull(Vector2 at, float up)
        {
            // Three touches hold and move, the fourth lets go one step further on.
            for (int i = 0; i < 4; i++, at.Y += up)
            {
                world.Devices.Touch(0, at, i < 3, DeviceKind.Mouse);
                Steps(1);
            }
        }
    }

    [Fact]
    public void The_second_half_of_a_double_click_means_no_window_that_has_opened_under_it()
    {
        // Its "under" button lies exactly where "opens" does, so a second quick click there would
        // hit it.
        var window = new SceneObject("window") { Active = false };
        window.Add(new Canvas { Order = 1, KeepsInput = true });
        var clicked = new List<string>();
        var opens = Add("opens", canvas, 0);
        opens.Get<Button>()!.Clicked += () => window.Active = true;
        Add("under", window, 0);
        Add("beside", window, 100);
        Steps(1);
        Click(opens);
        // Too soon at the same place, so it isn't heard. The click beside it counts at once, and
        // after that the one here does too.
        Click(window.Children[0]);
        Click(window.Children[1]); // a hand that is quick elsewhere
        Click(window.Children[0]);
        Assert.Equal(["opens", "beside", "under"], clicked);

        SceneObject Add(string name, SceneObject parent, float x)
        {
            var button = new Button();
            button.Clicked += () => clicked.Add(name);
            return Element(name, parent, Box(x, 0), button);
        }
    }

    [Fact]
    public void A_bar_comes_to_whoever_presses_beside_it_and_stays_under_the_pointer()
    {
        var view = Element("view", canvas, Box(0, 0, 100, 100));
        var content = Element("content", view, Rect.At(new(0, 1), 0, 0, 90, 400));
        // The pivot is at the middle of the right edge, so the bar's position tells directly how
        // far its middle has moved.
        var bar = Element("bar", view, new Rect { AnchorMin = new(1, 0), AnchorMax = Vector2.One, Pivot = new(1, 0.5f), SizeDelta = new(6, 0) });
        var scroll = view.Add(new ScrollView { Content = content.Get<Rect>()!, Bar = bar.Get<Rect>() });
        Steps(2);
        var upper = bar.Position.AsVector2();
        // The content is four times as high as the view, so the bar is a quarter of 250 pixels,
        // 62.5, and can travel 187.5. The button stays down throughout: the first touch is the
        // press, the others are moves.
        foreach (float down in new[] { 125f, 600, 125 }) // beyond its end and back
        {
            // Five pixels in from the right edge, within the bar's width of 15.
            world.Devices.Touch(0, upper - new Vector2(5, down), true, DeviceKind.Mouse);
            Steps(2);
            Assert.Equal(upper.Y - MathF.Min(down, 187.5f), bar.Position.Y, 0.1f);
        }
        // 125 of 187.5 pixels is two thirds of the way, and two thirds of the 300 hidden units are
        // 200.
        Assert.Equal(200, scroll.Offset.Y, 0.1f);
    }

    /// <summary>
    /// A finger may slip 10 pixels and still click, but 30 are a pull, and for a mouse 10 are
    /// enough. When the content is no higher than the view, nothing can scroll and the slip is
    /// forgiven.
    /// </summary>
    [Theory]
    [InlineData(DeviceKind.Touch, 10, 200, true)]
    [InlineData(DeviceKind.Touch, 30, 200, false)]
    [InlineData(DeviceKind.Mouse, 10, 200, false)]
    [InlineData(DeviceKind.Mouse, 10, 50, true)] // there is nothing to be pulled
    public void A_hand_that_slips_while_it_clicks_still_chooses_from_a_list(DeviceKind device, float slip, float length, bool isChosen)
    {
        var view = Element("view", canvas, Box(0, 0, 100, 50));
        var content = Element("content", view, Rect.At(new(0, 1), 0, 0, 100, length));
        var scroll = view.Add(new ScrollView { Content = content.Get<Rect>()! });
        int clicks = 0;
        var row = new Button();
        row.Clicked += () => clicks++;
        Element("row", content, Rect.Fill(), row);
        Steps(1);
        Vector2 from = view.Position.AsVector2(), to = from + new Vector2(0, slip);
        foreach (var (at, isDown) in ((Vector2, bool)[])[(from, true), (to, true), (to, false)])
        {
            world.Devices.Touch(0, at, isDown, device);
            Steps(1);
        }
        // Just one of the two may happen: a click without scrolling or scrolling without a click.
        Assert.Equal((isChosen, !isChosen), (clicks == 1, scroll.Offset.Y > 0));
    }

    [Fact]
    public void A_click_counts_also_while_the_other_hand_presses_a_key()
    {
        int clicks = 0;
        var button = new Button();
        button.Clicked += () => clicks++;
        var at = Element("button", canvas, Box(0, 0), button).Position.AsVector2();
        world.Devices.Touch(0, at, true, DeviceKind.Mouse);
        Steps(1);
        // The key comes between press and release and must not break off the click.
        world.Devices.Press(KeyCode.D, true);
        Steps(1);
        world.Devices.Touch(0, at, false, DeviceKind.Mouse);
        Steps(1);
        Assert.Equal(1, clicks);
    }

    /// <summary>A row of buttons over a list, and a lonely button below a wide board: sideways is sideways.</summary>
    [Theory]
    [InlineData(140, 0, 46, 90)]
    [InlineData(330, 30, 40, -150)]
    public void Keys_that_go_sideways_pass_by_what_lies_above_or_below(float left, float up, float cellLeft, float cellDown)
    {
        var start = Element("start", canvas, Box(0, 0, 130, 26), new Button());
        Element("beside", canvas, Box(-left, up, 130, 26), new Button());
        Element("cell", canvas, Box(-cellLeft, -cellDown, 40, 40), new Button());
        world.Interface.Select(start);
        Press(KeyCode.Left);
        Assert.Equal("beside", world.Interface.Selected?.Name);
    }

    /// <summary>From the second of three rows to a lonely button, which lies beside the third.</summary>
    [Fact]
    public void Keys_that_take_a_step_back_lead_to_where_they_were()
    {
        for (int i = 0; i < 3; i++) Element($"row{i}", canvas, Box(0, -i * 30, 100), new Button());
        Element("action", canvas, Box(120, -70, 100), new Button());
        world.Interface.Select(canvas.Find("row1"));
        // Right leads to the action. The two presses that find nothing must not wipe out where the
        // selection came from.
        foreach (var key in new[] { KeyCode.Right, KeyCode.Right, KeyCode.Down }) Press(key); // the last two find nothing more there
        Assert.Equal("action", world.Interface.Selected?.Name);
        // By distance row2 would win, 10 units higher than the action against 40 for row1. The
        // remembered step decides.
        Press(KeyCode.Left);
        Assert.Equal("row1", world.Interface.Selected?.Name);
    }

    /// <summary>
    /// Two lists below a tab, and beside them a panel that tells of a row in the first one: whoever has read there comes back to that row, past the second.
    /// </summary>
    [Fact]
    public void Keys_come_back_from_a_detail_to_what_it_is_about_and_sideways_they_never_go_to_a_tab()
    {
        // Made first, because the panel needs its row0.
        var list = Region("list", 0, "row", null);
        Region("box", 120, "thing", null);
        var panel = Region("panel", 240, "line", list.Find("row0"));
        Element("sign", canvas, Box(240, 90, 100), new Button());
        // The only thing left of the list, and a region of its own. Left from row0 must stay there
        // and not climb to it.
        Element("tab", canvas, Box(-120, 90, 100), new Button()).Add<Region>();
        world.Interface.Select(panel.Find("line0"));
        foreach (var (key, lit) in ((KeyCode, string)[])
            [(KeyCode.Up, "line0"), (KeyCode.Down, "line1"), (KeyCode.Down, "line2"), (KeyCode.Left, "row0"), (KeyCode.Left, "row0"), (KeyCode.Down, "row1")])
        {
            Press(key);
            Assert.Equal(lit, world.Interface.Selected?.Name);
        }

        // Shares its name with the component, which is meant wherever a type stands. Regions are
        // 100 wide and 120 apart.
        SceneObject Region(string name, float x, string of, SceneObject? about)
        {
            var made = Element(name, canvas, Box(x, 0, 100, 90));
            made.Add(new Region { About = about });
            for (int i = 0; i < 3; i++) Element($"{of}{i}", made, Box(0, 30 - i * 30, 100), new Button());
            return made;
        }
    }

    [Fact]
    public void A_step_back_doesnt_follow_a_row_that_has_come_to_the_other_end()
    {
        for (int i = 0; i < 3; i++) Element($"row{i}", canvas, Box(0, -i * 30, 100), new Button());
        world.Interface.Select(canvas.Find("row1"));
        Press(KeyCode.Down);
        // Now below row2, so the way back would lead down though the key says up. The step
        // remembered from row1 no longer holds, and row0 is found by its place.
        canvas.Find("row1")!.Get<Rect>()!.AnchoredPosition = new(0, -90);
        Press(KeyCode.Up);
        Assert.Equal("row0", world.Interface.Selected?.Name);
    }

    [Fact]
    public void What_was_hidden_comes_back_unselected_and_can_be_selected_again()
    {
        var told = new List<bool>();
        var button = new Button();
        button.SelectionChanged += told.Add;
        var element = Element("button", canvas, Box(0, 0), button);
        world.Interface.Select(element);
        // Hiding takes the selection away and tells the button so. Showing it again tells nothing,
        // hence only three entries.
        element.Active = false;
        element.Active = true;
        Assert.Null(world.Interface.Selected);
        world.Interface.Select(element);
        Assert.Equal([true, false, true], told);
    }

    [Fact]
    public void A_fault_in_a_click_does_not_end_the_frame()
    {
        var button = new Button();
        button.Clicked += () => throw new InvalidOperationException();
        // The handler's exception must not come out of the step. It is logged instead, exactly
        // once.
        Click(Element("button", canvas, Box(0, 0), button));
        Assert.Single(LoggedErrors.Take());
    }

    [Fact]
    public void A_group_stops_its_controls_and_the_topmost_element_takes_the_click()
    {
        var told = new List<string>();
        SceneObject Make(string name, SceneObject parent)
        {
            var button = new Button();
            button.Clicked += () => told.Add(name);
            return Element(name, parent, Box(0, 0), button);
        }
        var below = Make("below", canvas);
        var panel = new SceneObject("panel", canvas);
        panel.Add(Rect.Fill());
        var group = panel.Add(new CanvasGroup());
        Make("above", panel);
        // Both buttons lie at the same place, and the one in the panel, added later, is on top.
        Click(below);
        // The button above no longer reacts but still catches the pointer, so nobody hears this
        // click. Only without CatchesPointer does it fall through to the one below.
        group.Interactable = false;
        Click(below);
        group.CatchesPointer = false;
        Click(below);
        Assert.Equal(["above", "below"], told);
    }

    [Fact]
    public void A_canvas_that_keeps_the_input_leaves_nothing_to_those_below()
    {
        var told = new List<string>();
        var below = Make("below", canvas, 0);
        var question = new SceneObject("question");
        question.Add(new Canvas { KeepsInput = true });
        question.Active = true;
        var answer = Make("answer", question, 60);
        // The selection stands on a button of the lower canvas, yet Enter and the click there do
        // nothing while the question is open.
        world.Interface.Select(below);
        Steps(1);
        Press(KeyCode.Enter);
        Click(below);
        // Finds the answer, though it lies to the right: the selected button doesn't count as a
        // starting point here.
        Press(KeyCode.Left);
        Press(KeyCode.Enter);
        Press(KeyCode.Left); // there is something, but not for these keys
        Press(KeyCode.Enter);
        Assert.Equal(["answer", "answer"], told);
        question.Active = false;
        Click(below);
        Assert.Equal("below", told[^1]);

        SceneObject Make(string name, SceneObject parent, float x)
        {
            var button = new Button();
            button.Clicked += () => told.Add(name);
            return Element(name, parent, Box(x, 0), button);
        }
    }

    /// <summary>Or he would agree to a purchase twice.</summary>
    [Fact]
    public void Of_two_fingers_on_one_button_only_the_first_asks_the_question_that_it_opens()
    {
        int asked = 0;
        var button = new Button();
        Element("button", canvas, Box(0, 0), button);
        button.Clicked += () =>
        {
            asked++;
            var question = new SceneObject("question");
            question.Add(new Canvas { KeepsInput = true });
            question.Active = true;
        };
        Steps(1);
        foreach (bool isDown in new[] { true, false })
        {
            // Both fingers press in one step and let go in the next. The first release opens a
            // canvas that keeps the input, so the second one, handled in the same step, must not
            // click any more.
            for (int finger = 1; finger <= 2; finger++) world.Devices.Touch(finger, button.Object.Position.AsVector2(), isDown);
            Steps(1);
        }
        Assert.Equal(1, asked);
    }

    [Theory]
    [InlineData(0.5f, 1)]
    [InlineData(0, 0)]
    public void An_open_curtain_is_not_drawn(float alpha, int quads)
    {
        // Covers the whole canvas. At alpha 0 it adds no quad to the batch, at 0.5 it adds one,
        // and the canvas itself draws nothing.
        Element("curtain", canvas, Rect.Fill(0)).Get<Image>()!.Alpha = alpha;
        var batch = new Batch();
        world.DrawOverlays(batch);
        Assert.Equal(quads, batch.Count);
    }
}
