public class InputTests
{
    readonly PlayScene scene = new();
    readonly AppInput input = new();
    readonly Devices devices;

    public InputTests()
    {
        devices = scene.world.Devices;
        scene.world.Spawn(() =>
        {
            var made = new SceneObject("input");
            made.Add<TouchEventHandler>();
            made.Add(input);
            return made;
        });
        scene.world.Spawn(() =>
        {
            var canvas = new SceneObject("canvas");
            canvas.Add<Canvas>();
            new SceneObject("stick", canvas).Add<Joystick>();
            return canvas;
        });
    }

    (InputButton held, InputButton triggered) step()
    {
        scene.steps();
        return (all(input.isOn), all(input.isTrigger));

        static InputButton all(Func<InputButton, bool> condition) => Enum.GetValues<InputButton>()
            .Where(button => BitOperations.PopCount((uint)button) == 1 && condition(button)).Aggregate(InputButton.None, (a, b) => a | b);
    }

    [Fact]
    public void A_held_key_triggers_once_and_a_press_on_the_screen_lasts_one_frame_unless_renewed()
    {
        const InputButton attack = InputButton.AttackA | InputButton.Submit;
        devices.Press(KeyCode.J, true);
        Assert.Equal((attack, attack), step());
        Assert.Equal((attack, InputButton.None), step());
        devices.Press(KeyCode.J, false);
        Assert.Equal((InputButton.None, InputButton.None), step());

        input.setAttackA();
        Assert.False(input.isAttackAOn);
        Assert.Equal((attack, attack), step());
        input.setAttackA();
        Assert.Equal((attack, InputButton.None), step());
        Assert.Equal((InputButton.None, InputButton.None), step());
    }

    [Fact]
    public void In_menus_the_attacks_answer_and_nobody_moves()
    {
        scene.game.setRestrict(true);
        scene.steps(11);
        devices.Press(KeyCode.J, true);
        devices.Press(KeyCode.D, true);
        Assert.Equal((InputButton.Submit, InputButton.Submit), step());
        Assert.True(input.isUIMoveInput && !input.isMoveInput);
        devices.Press(KeyCode.J, false);
        devices.Press(KeyCode.Escape, true);
        Assert.Equal(InputButton.Cancel | InputButton.Pause, step().triggered);
    }

    [Fact]
    public void A_mask_lasts_one_frame_and_leaves_moving_and_menus_alone()
    {
        devices.Press(KeyCode.J, true);
        devices.Press(KeyCode.W, true);
        devices.Press(KeyCode.Space, true);
        for (int i = 0; i < 3; i++)
        {
            input.addMask(InputButton.All);
            Assert.Equal(InputButton.Submit | InputButton.Up, step().held);
        }
        Assert.Equal(InputButton.Submit | InputButton.Up, step().held & ~InputButton.All);
        Assert.True(input.isDodgeTrigger);
    }

    /// <summary>Talking masks the hero's buttons; what a talk opens stops the game before the mask has gone.</summary>
    [Fact]
    public void A_shop_that_opens_out_of_a_talk_hears_the_keys_of_its_pages()
    {
        input.addMask(InputButton.All);
        scene.game.setRestrict(true);
        scene.steps(11);
        devices.Press(KeyCode.Space, true);
        scene.steps();
        Assert.True(input.isMenuTrigger(InputButton.Dodge));
    }

    [Fact]
    public void A_restriction_holds_everything_back_for_ten_frames_and_what_is_down_until_it_is_let_go()
    {
        devices.Press(KeyCode.D, true);
        devices.Press(KeyCode.Space, true);
        scene.steps();
        Assert.True(input.isMoveInput);
        input.setRestrictInput();
        input.setPause();
        for (int i = 0; i < 10; i++)
        {
            Assert.Equal((InputButton.None, InputButton.None), step());
            Assert.False(input.isMoveInput);
        }
        Assert.Equal(InputButton.Right, step().held);
        devices.Press(KeyCode.Space, false);
        scene.steps();
        devices.Press(KeyCode.Space, true);
        Assert.Equal(InputButton.Dodge, step().triggered);
    }

    [Fact]
    public void What_is_pressed_right_after_a_restriction_has_begun_counts_when_it_ends()
    {
        input.setRestrictInput();
        devices.Press(KeyCode.Space, true);
        scene.steps(10);
        Assert.Equal(InputButton.Dodge, step().triggered);
    }

    [Fact]
    public void Pad_and_keys_count_side_by_side()
    {
        devices.Press(PadButton.South, true);
        Assert.True((step().held & InputButton.AttackA) != 0);
        devices.Tilt(new(0, 1));
        scene.steps();
        Assert.Equal(MathF.PI / 2, input.inputDirection, 1e-6f);
        devices.Press(KeyCode.K, true);
        devices.Press(PadButton.South, false);
        Assert.Equal(InputButton.AttackB | InputButton.Cancel | InputButton.Up, step().held);
        devices.Press(PadButton.West, true);
        Assert.Equal(InputButton.ArtsA | InputButton.AttackB, step().held & (InputButton.ArtsA | InputButton.AttackB));
    }

    [Fact]
    public void In_menus_the_keys_move_the_selection_and_in_play_the_hero_alone()
    {
        SceneObject canvas = new("canvas"), left = button(-50), right = button(50);
        canvas.Add<Canvas>();
        canvas.Active = true;
        AppInput.select(left);
        Assert.Null(AppInput.currentSelected);
        scene.steps();
        Assert.Same(left, AppInput.currentSelected);

        devices.Press(KeyCode.D, true);
        scene.steps();
        Assert.Same(left, AppInput.currentSelected);
        scene.game.setRestrict(true);
        scene.steps(12);
        Assert.Same(right, AppInput.currentSelected);

        AppInput.select(left, true);
        input.awaitNewDirection(); // another screen has opened
        scene.steps(40);
        Assert.Same(left, AppInput.currentSelected);
        devices.Press(KeyCode.D, false);
        scene.steps();
        devices.Press(KeyCode.D, true);
        scene.steps();
        Assert.Same(right, AppInput.currentSelected);

        devices.Press(KeyCode.D, false);
        devices.Press(KeyCode.W, true);
        scene.steps();
        input.awaitNewDirection();
        devices.Press(KeyCode.A, true); // before he lets go of the other
        scene.steps();
        devices.Press(KeyCode.W, false);
        scene.steps();
        Assert.Same(left, AppInput.currentSelected);

        SceneObject button(float x)
        {
            var made = new SceneObject("button", canvas);
            made.Add(Rect.At(new(0.5f), x, 0, 20, 20));
            made.Add<Image>();
            made.Add<Button>();
            return made;
        }
    }

    [Fact]
    public void A_finger_moves_the_stick_under_it()
    {
        // A drag begins on the left, and once begun the smallest tilt keeps the hero going.
        devices.Touch(0, new(900, 100), true);
        scene.steps();
        Assert.False(input.joyStick!.isDragging);
        devices.Touch(0, new(200, 100), true);
        scene.steps();
        devices.Touch(0, new(325, 100), true);
        scene.steps();
        Assert.Equal(0.5f, input.joyStick.Position.X, 1e-4f);
        Assert.True(input.isMoveInput && !input.isUIMoveInput);
        devices.Touch(0, new(200, 101), true);
        scene.steps();
        Assert.True(input.isMoveInput);
        Assert.Equal(MathF.PI / 2, input.inputDirection, 1e-3f);
        devices.Touch(0, new(200, 600), true); // a leap ends it
        scene.steps();
        Assert.Equal((false, default), (input.isMoveInput, input.joyStick.Position));

        devices.Touch(0, new(200, 100), true);
        scene.steps();
        devices.Touch(0, new(325, 100), true);
        scene.steps();
        input.joyStick.Object.Destroy();
        scene.steps(2);
        Assert.False(input.isMoveInput); // nobody is left to let go of it
    }
}
