/// <summary>
/// Drives sliders, buttons, text fields and drop-downs through the devices of a world, as a player
/// would, and checks what they report, show and leave selected. Input only queues up until the
/// world steps, so the tests decide with their calls to Steps what falls into one frame. The scene,
/// its canvas and the helpers for keys, clicks and elements come from the base class. Pointer
/// places are in pixels while boxes are in canvas units, 2.5 pixels each in the window these tests
/// start with.
/// </summary>
public class ControlTests : InterfaceScene
{
    [Fact]
    public void Values_tell_of_changes_only()
    {
        var told = new List<float>();
        var slider = new Slider { Most = 20 };
        slider.Changed += value => told.Add(MathF.Round(value, 3));
        var element = Element("slider", canvas, Box(0, 0, 100), slider);
        slider.Value = 3;
        // The same value again is no change and isn't told.
        slider.Value = 3;
        // Cut to Most before it is told, so 20 is heard and not 99.
        slider.Value = 99;
        world.Interface.Select(element);
        // One press of the key takes 1 off, from 20 to 19. The click in the middle of the slider
        // then sets half of Most, 10.
        Press(KeyCode.Left);
        Click(element);
        Assert.Equal([3, 20, 19, 10], told);
    }

    /// <summary>Its words change at once, too, and couldn't be read on the old picture.</summary>
    [Fact]
    public void A_control_shows_at_once_that_it_is_selected()
    {
        Sprite usual = Shapes.Dot, lit = usual with { Name = "lit" };
        // The last of the four sprites is the one for a selected button. The image begins with the
        // first.
        var element = Element("button", canvas, Box(0, 0), new Button { Sprites = [usual, null, null, lit] });
        Steps(1);
        // No step lies between selecting and looking, so the picture has to change within the
        // call.
        world.Interface.Select(element);
        Assert.Equal(lit, element.Get<Image>()!.Sprite);
        world.Interface.Select(null);
        Assert.Equal(usual, element.Get<Image>()!.Sprite);
    }

    /// <summary>The window that the player turns to hears of it when he lets go.</summary>
    [Fact]
    public void A_press_ends_without_a_click_when_the_player_turns_to_another_window()
    {
        var (slider, button, clicks) = (new Slider { Value = 0.5f }, new Button(), 0);
        button.Clicked += () => clicks++;
        foreach (var element in new[] { Element("slider", canvas, Box(0, 0, 100), slider), Element("button", canvas, Box(0, 60, 100), button) })
        {
            var at = element.Position.AsVector2();
            world.Devices.Touch(0, at, true, DeviceKind.Mouse);
            Steps(1);
            // Ends the press that is under way. The release that follows belongs to no press, so
            // the button isn't clicked, and the later move by 20 pixels doesn't drag the slider
            // away from 0.5.
            world.Devices.LetGo();
            world.Devices.PointAt(at + new Vector2(1, 0)); // the game rests meanwhile, but hears of the mouse
            world.Devices.Touch(0, at, false, DeviceKind.Mouse);
            Steps(1);
            world.Devices.PointAt(at + new Vector2(20, 0));
            Steps(1);
        }
        Assert.Equal(0.5f, slider.Value, 3);
        Assert.Equal(0, clicks);
    }

    /// <summary>All that the pointer does while a picture takes long comes before one step.</summary>
    [Fact]
    public void A_click_counts_where_it_was_made_when_the_pointer_moves_on_at_once()
    {
        var heard = new List<string>();
        Vector2 Place(string name, float y)
        {
            var button = new Button();
            button.Clicked += () => heard.Add(name);
            return Element(name, canvas, Box(0, y, 100), button).Position.AsVector2();
        }
        var (first, second) = (Place("first", 0), Place("second", 60));
        // Hands all acts over before a single step, as after a long frame. An act without a state
        // of the button only moves the pointer.
        void Do(params (Vector2 place, bool? down)[] acts)
        {
            foreach (var (place, down) in acts)
                if (down is { } press) world.Devices.Touch(0, place, press, DeviceKind.Mouse);
                else world.Devices.PointAt(place);
            Steps(1);
        }
        Do((first, true));
        // The release happened over the first button, though the pointer is already over the
        // second when the step handles it. Judging by the last place would lose the click.
        Do((first, false), (second, null));
        // Here even the press and its release share one step and still make a click.
        Do((first, true), (first, false), (second, null));
        Steps(2);
        Assert.Equal(["first", "first"], heard);
        // A click needs press and release on the same element, so neither button hears of this
        // one.
        Do((first, true), (second, null), (second, false)); // pulled from one to the other
        Steps(2);
        Assert.Equal(2, heard.Count);
    }

    /// <summary>All that is pressed while a picture takes long comes before one step.</summary>
    [Fact]
    public void In_menus_quick_presses_count_in_their_order()
    {
        canvas.Get<Canvas>()!.KeepsInput = true;
        var heard = new List<string>();
        SceneObject Place(string name, float x)
        {
            var button = new Button();
            button.Clicked += () => heard.Add(name);
            return Element(name, canvas, Box(x, 0), button);
        }
        world.Interface.Select(Place("left", 0));
        Place("right", 50);
        Steps(1);
        // Right moves to the second button, Enter clicks it and Left goes back. Any other order
        // would click "left" or end on another button, and looking only at the keys still down
        // would find none of them.
        foreach (var key in new[] { KeyCode.Right, KeyCode.Enter, KeyCode.Left }) world.Devices.Press(key, true);
        foreach (var key in new[] { KeyCode.Right, KeyCode.Enter, KeyCode.Left }) world.Devices.Press(key, false);
        Steps(4);
        Assert.Equal(["right"], heard);
        Assert.Equal("left", world.Interface.Selected!.Name);
    }

    [Fact]
    public void A_direction_that_is_held_on_leaves_no_question_in_the_step_that_opens_it()
    {
        // The answer lies left of "behind", so a repeat of the held Right that came through after
        // the question opens would have somewhere to go.
        SceneObject question = new("question"), answer = Element("answer", question, Box(0, 0), new Button());
        question.Add(new Canvas { Order = 1, KeepsInput = true });
        var opener = new Button();
        opener.Clicked += () =>
        {
            question.Active = true;
            world.Interface.Select(answer);
        };
        Element("behind", canvas, Box(50, 0), new Button());
        world.Interface.Select(Element("opener", canvas, Box(100, 0), opener));
        world.Devices.Press(KeyCode.Right, true);
        // Nothing lies to the right of the opener, so it stays selected while the key is held.
        Steps(24); // until it repeats
        world.Devices.Press(KeyCode.Enter, true);
        Steps(2);
        Assert.Same(answer, world.Interface.Selected);
    }

    [Fact]
    public void A_text_field_takes_text_marks_deletes_and_keeps_its_limit()
    {
        var box = Element("field", canvas, Box(0, 0, 200));
        var label = new SceneObject("label", box);
        label.Add(Rect.Fill());
        var caret = Element("caret", box, Box(0, 0, 1));
        // The limit counts letters, not UTF-16 units: further down a text of six letters and seven
        // units is accepted whole.
        var field = box.Add(new TextField { Label = label.Add(new Label()), Caret = caret.Get<Image>()!, Limit = 6 });
        string ended = "";
        field.Ended += text => ended = text;
        world.Interface.Select(box);
        Press(KeyCode.Enter);
        Assert.True(world.Interface.IsTyping);

        world.Devices.Text.Type("灯<color=red>");
        Steps(1);
        // Cut after six letters, and the rest of a tag is kept as plain text.
        Assert.Equal("灯<colo", field.Text);
        Press(KeyCode.Backspace);
        world.Devices.Press(KeyCode.LeftShift, true);
        // Backspace has left "灯<col". Two steps to the left with Shift mark "ol", which the next
        // text replaces. The line break in it is dropped.
        Press(KeyCode.Left);
        Press(KeyCode.Left);
        world.Devices.Press(KeyCode.LeftShift, false);
        world.Devices.Text.Type("a\n🏮b");
        Steps(1);
        Assert.Equal("灯<ca🏮b", field.Text);
        Press(KeyCode.Left);
        // The caret stands before the b, so the lantern goes and "灯<cab" is left.
        Press(KeyCode.Backspace); // a letter of two halves goes whole
        world.Devices.Bindings.Bind("AttackA", [KeyCode.Enter]);
        world.Devices.Press(KeyCode.Enter, true);
        Steps(3);
        Assert.Equal(("灯<cab", false), (ended, field.IsEditing));
        Assert.False(world.Devices.IsHeld("AttackA")); // the press that ended the writing belongs to it

        world.Devices.Press(KeyCode.Enter, false);
        Steps(1);
        // Opening the field again marks all of its text, so the composition below takes the place
        // of "灯<cab".
        Press(KeyCode.Enter);
        world.Devices.Text.Compose("とう");
        Steps(1);
        // 240 pixels are 96 canvas units, and the field reaches 100 to each side, so this lies
        // just inside its left edge, before the first letter.
        var start = box.Position.AsVector2() - new Vector2(240, 0);
        foreach (bool down in new[] { true, false })
        {
            world.Devices.Touch(0, start, down, DeviceKind.Mouse);
            Steps(1);
        }
        Assert.Equal("とう", field.Text); // it replaced what was marked, and is written by the click beside it
        // Composed at the caret that the click has put at the beginning. Deselecting then writes
        // it into the text and ends the editing.
        world.Devices.Text.Compose("か");
        Steps(1);
        world.Interface.Select(null);
        Assert.Equal(("かとう", "かとう"), (field.Text, ended));
        world.Interface.Select(box);
        Press(KeyCode.Enter);
        Press(KeyCode.Left); // to the beginning of what is marked, and that is all of it
        world.Devices.Text.Type("の");
        Steps(1);
        Assert.Equal("のかとう", field.Text);
        world.Interface.Select(null);
        world.Interface.Select(box);
        Press(KeyCode.Enter);
        // The whole text is marked again and goes at one stroke. Nothing of the old composition
        // may hold it back.
        Press(KeyCode.Backspace); // no longer the input method's
        Assert.Equal("", field.Text);

        // Were AltGr with A taken for Ctrl and A, the text would be marked and the b could replace
        // the letter before it.
        foreach (var key in new[] { KeyCode.LeftControl, KeyCode.RightAlt, KeyCode.A }) world.Devices.Press(key, true); // AltGr and A
        world.Devices.Text.Type("ą");
        Steps(1);
        world.Devices.Text.Type("b");
        Steps(1);
        Assert.Equal("ąb", field.Text);
    }

    /// <summary>From and to are shares of the text's width.</summary>
    [Theory]
    [InlineData("X", 0.5f)]
    [InlineData("X", 0.5f, 0.5f)]
    [InlineData("X", 1.1f, -0.1f)]
    [InlineData("WicX", 1.1f, 0.75f)]
    [InlineData("WiXck", 0.5f, 1.1f, 0.5f)]
    public void Whoever_double_clicks_a_name_or_pulls_over_it_writes_in_its_place(string written, float from, float? to = null, float? back = null)
    {
        var box = Element("field", canvas, Box(0, 0, 200));
        var label = new SceneObject("label", box).Add(Rect.Fill()).Object.Add(new Label());
        var field = box.Add(new TextField { Label = label, Caret = Element("caret", box, Box(0, 0, 1)).Get<Image>()!, Text = "Wick" });
        Steps(1);
        // False when there is no second share, so only the case with two equal ones presses twice.
        if (from == to) press(from, from);
        press(from, to ?? from);
        world.Devices.Text.Type("X");
        Steps(1);
        Assert.Equal(written, field.Text);

        // Its from and to hide those of the test, but back is the test's own: press, pull, pull on
        // or back, let go.
        void press(float from, float to)
        {
            foreach (var (share, isDown) in ((float, bool)[])[(from, true), (to, true), (back ?? to, true), (back ?? to, false)])
            {
                // The label begins at the left edge of the field, 100 units from its middle, and
                // the factor turns units into pixels.
                world.Devices.Touch(0, box.Position.AsVector2() + new Vector2((share * label.Layout.Width - 100) * 2.5f, 0), isDown, DeviceKind.Mouse);
                Steps(2);
            }
        }
    }

    [Fact]
    public void Whoever_writes_with_the_mouse_held_down_can_go_on_when_it_moves()
    {
        var box = Element("field", canvas, Box(0, 0, 200));
        var label = new SceneObject("label", box).Add(Rect.Fill()).Object.Add(new Label());
        var field = box.Add(new TextField { Label = label, Caret = Element("caret", box, Box(0, 0, 1)).Get<Image>()!, Text = "Wick" });
        Steps(1);
        // The button is never let go, so the second touch is a move to the left edge. If the pull
        // still went on from the first press, it would mark the X and the Y would replace it.
        foreach (var (letter, x) in new[] { ("X", 0), ("Y", -249) })
        {
            world.Devices.Touch(0, box.Position.AsVector2() + new Vector2(x, 0), true, DeviceKind.Mouse);
            Steps(2);
            world.Devices.Text.Type(letter);
            Steps(1);
        }
        Assert.Equal("XY", field.Text);
    }

    [Fact]
    public void A_drop_down_opens_chooses_by_keys_and_closes()
    {
        var box = Element("box", canvas, Box(0, 0));
        var list = new SceneObject("list", box);
        list.Add(Rect.At(new(0, 0), 0, 0, 40, 0));
        list.Add(new ListLayout { Cell = new(40, 20) });
        var caption = new SceneObject("caption", box);
        caption.Add(Rect.Fill());
        var told = new List<int>();
        var choice = new DropDown
        {
            Caption = caption.Add(new Label()), List = list,
            Row = option => { var row = new SceneObject(option); row.Add(new Rect()); row.Add(new Image()); row.Add(new Button()); return row; },
        };
        choice.Changed += told.Add;
        box.Add(choice);
        choice.SetOptions(["ja", "en", "zh", "ko"]);
        world.Interface.Select(box);
        Press(KeyCode.Enter);
        Assert.True(choice.IsOpen);
        var beside = list.Position - box.Position;
        // A taller window moves the middle of the canvas and the box with it, so the open list has
        // to go along.
        world.Screen.Height += 200;
        Steps(2);
        Assert.Equal(beside, list.Position - box.Position);
        // The list opens on "ja", so two steps down reach "zh", the option with index 2. Choosing
        // closes the list and hands the selection back to the box.
        Press(KeyCode.Down);
        Press(KeyCode.Down);
        Press(KeyCode.Enter);
        Assert.Equal(("zh", false, "box"), (choice.Caption.Text, choice.IsOpen, world.Interface.Selected?.Name));
        Assert.Equal([2], told);

        Press(KeyCode.Enter);
        world.Devices.Touch(0, new(2, 2), true, DeviceKind.Mouse);
        Steps(1);
        Assert.Equal((false, "box"), (choice.IsOpen, world.Interface.Selected?.Name)); // who presses beside it only closes it
    }
}
