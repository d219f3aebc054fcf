using System.Runtime.InteropServices;
using Desktop;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

/// <summary>A real window in SDL's offscreen driver: real pictures and real events, no display.</summary>
public sealed unsafe class WindowTests : IDisposable
{
    readonly World world = new();
    readonly GameWindow window;
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public WindowTests()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        window = new GameWindow(world, "test", false, 320, 180);
    }

    public void Dispose()
    {
        window.Dispose();
        Directory.Delete(folder, true);
    }

    SKBitmap Picture()
    {
        string file = Path.Combine(folder, "picture.png");
        window.Save(file);
        return SKBitmap.Decode(file);
    }

    /// <summary>One step of the game with all that the window has heard.</summary>
    void Step()
    {
        int left = 1;
        window.Run(() =>
        {
            if (left-- == 0) return false;
            world.Step();
            return true;
        });
    }

    SceneObject Scene()
    {
        var scene = new SceneObject("scene") { Active = true };
        new SceneObject("camera", scene) { LocalPosition = new(0, 0, -500) } // it sees 90 units above and below the middle
            .Add(new Camera { FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(90 / 500f)), Background = new(0, 0, 0, 1) });
        (world.Lighting.Ambient, world.Lighting.Sun, world.Lighting.Beams) = (new(0.5f), default, 0); // half strengths: full light
        return scene;
    }

    static void IsNear(SKColor wanted, SKColor found) =>
        Assert.True(Math.Abs(wanted.Red - found.Red) + Math.Abs(wanted.Green - found.Green) + Math.Abs(wanted.Blue - found.Blue) < 16,
            $"{found}, not {wanted}");

    sealed class Newcomer(List<bool> seen) : Overlay
    {
        bool isSeen;

        public override void Draw(Batch batch, Screen screen) => isSeen = true;
        protected override void OnStart() => seen.Add(isSeen);
    }

    [Fact]
    public void A_new_scene_is_seen_before_its_first_step_also_at_thirty_pictures()
    {
        var (seen, step) = (new List<bool>(), 0);
        world.Screen.PicturesPerSecond = 30;
        window.Run(() =>
        {
            if (step is 4 or 9) world.Load(() => new SceneObject("scene").Add(new Newcomer(seen)).Object);
            world.Step();
            return ++step < 14;
        });
        Assert.Equal([true, true], seen);
    }

    sealed class Arranged : Component
    {
        public int Width { get; private set; }

        protected override void OnUpdate() => Width = World.Screen.Width;
    }

    [Fact]
    public void A_resting_game_fits_the_window_that_made_room_for_its_neighbour()
    {
        using var played = new GameWindow(world, "test", true, 320, 180);
        var arranged = new SceneObject("scene") { Active = true }.Add<Arranged>();
        world.Step();
        double time = world.Time;
        var left = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST };
        SDL_PushEvent(&left);
        int rests = 0;
        played.Run(() => throw new InvalidOperationException("It plays on."), () =>
        {
            if (rests++ == 0) played.Resize(160, 180);
            else played.Close();
        });
        Assert.Equal((160, time), (arranged.Width, world.Time));
    }

    [Fact]
    public void The_game_fits_its_window_while_an_edge_is_still_pulled()
    {
        var arranged = new SceneObject("scene") { Active = true }.Add<Arranged>();
        world.Step();
        window.Resize(160, 180);
        var pulled = new SDL_Event { window = new() { type = SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, data1 = 1 } };
        SDL_PushEvent(&pulled); // Windows keeps the program from its loop until the player lets go
        Assert.Equal(160, arranged.Width);
    }

    [Fact]
    public void The_screen_may_go_dark_once_nobody_has_used_any_device_for_long()
    {
        var pad = PlugIn();
        Step();
        Assert.False(SDL_ScreenSaverEnabled());
        for (int i = 0; i < 6 * 60 * World.FramesASecond; i++) world.Step();
        Step();
        Assert.True(SDL_ScreenSaverEnabled());
        SDL_SetJoystickVirtualAxis(SDL_GetJoystickFromID(pad), 0, short.MaxValue); // a stick that walks, and no button
        Step();
        Step();
        Assert.False(SDL_ScreenSaverEnabled());
        SDL_DetachVirtualJoystick(pad);
    }

    sealed class Corner : Overlay
    {
        public override void Draw(Batch batch, Screen screen)
        {
            batch.SetClip(new(0, 0, 10, 20));
            batch.Draw(Shapes.Dot, Place.OnWindow(10, 10).Scale(3, 3), Look.Cover(new(1, 1, 0, 1)));
        }
    }

    [Fact]
    public void The_window_shows_colours_light_flashes_and_what_lies_over_them_at_any_size()
    {
        var scene = Scene();
        SpriteRenderer Put(float x, Vector4 color) =>
            new SceneObject("dot", scene) { LocalPosition = new(x, 0, 0), LocalScale = new(4, 4, 1) }
                .Add(new SpriteRenderer { Sprite = Shapes.Dot, Color = color });
        Put(-60, new(0.8f, 0, 0, 1));
        Put(0, new(0.8f, 0, 0, 1)).Hue = 1 / 3f;
        Put(60, new(0.8f, 0, 0, 0.5f)).Flash = new(0, 0, 0.8f, 1);
        scene.Add<Corner>();

        foreach (var (width, height, inner) in new[] { (320, 180, 0), (640, 360, 0), (640, 360, 320), (333, 187, 0) })
        {
            window.Resize(width, height);
            world.Screen.PictureWidth = inner;
            using var picture = Picture();
            Assert.Equal((width, height), (picture.Width, picture.Height));
            float unit = height / 180f;
            SKColor At(float x, float y) => picture.GetPixel((int)(width / 2f + x * unit), (int)(height / 2f + y * unit));
            IsNear(new SKColor(204, 0, 0), At(-60, 0));
            IsNear(new SKColor(0, 0, 0), At(-30, 0));
            IsNear(new SKColor(0, 0, 102), At(60, 0));
            IsNear(new SKColor(255, 255, 0), picture.GetPixel(9, 19));
            IsNear(new SKColor(0, 0, 0), picture.GetPixel(11, 5));
        }

        window.Resize(1, 1);
        Picture().Dispose();
        Step();
    }

    [Fact]
    public void A_dark_place_darkens_all_but_light()
    {
        var scene = Scene();
        world.Lighting.Ambient = new(0.125f);
        SpriteRenderer Put(float x, Vector4 color, Sprite sprite) =>
            new SceneObject("dot", scene) { LocalPosition = new(x, 0, 0), LocalScale = new(4, 4, 1) }.Add(new SpriteRenderer { Sprite = sprite, Color = color });
        var (flame, orange) = (Shapes.Dot with { IsLight = true }, new Vector4(0.8f, 0.4f, 0, 1));
        Put(-60, orange, Shapes.Dot);
        Put(0, orange, flame);
        Put(60, orange, Shapes.Dot).Shines = true;
        Put(100, orange, flame);
        Put(100, orange, Shapes.Dot).Order = 1; // whatever stands before a light is as dark as its place

        using var picture = Picture();
        SKColor At(float x) => picture.GetPixel((int)(160 + x), 90);
        IsNear(new SKColor(51, 26, 0), At(-60));
        IsNear(new SKColor(204, 102, 0), At(0));
        IsNear(new SKColor(174, 87, 0), At(60));
        IsNear(new SKColor(51, 26, 0), At(100));
    }

    [Fact]
    public void Keys_mouse_fingers_and_typed_text_reach_the_devices()
    {
        void Push(SDL_EventType type, SDL_Event e)
        {
            e.type = (uint)type;
            SDL_PushEvent(&e);
        }
        Push(SDL_EventType.SDL_EVENT_KEY_DOWN, new() { key = new() { scancode = SDL_Scancode.SDL_SCANCODE_J, down = true } });
        Push(SDL_EventType.SDL_EVENT_KEY_UP, new() { key = new() { scancode = SDL_Scancode.SDL_SCANCODE_J } });
        Push(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, new() { button = new() { button = 1, x = 30, y = 20, down = true } });
        fixed (byte* text = "字\0"u8)
        {
            Push(SDL_EventType.SDL_EVENT_TEXT_INPUT, new() { text = new() { text = text } });
            Step();
        }
        Assert.Equal("字", world.Devices.Text.Typed);
        Assert.True(world.Devices.IsHeld(KeyCode.J)); // however short it was
        Assert.True(world.Devices.Touches[0] is { IsPressed: true, Began: true });
        Assert.Equal(new Vector2(30, 160), world.Devices.Touches[0].Position);
        Step();
        Assert.False(world.Devices.IsHeld(KeyCode.J));

        for (int finger = 7; finger < 9; finger++)
            Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, new() { tfinger = new() { fingerID = (SDL_FingerID)finger, x = finger / 16f, y = 0.25f } });
        Push(SDL_EventType.SDL_EVENT_FINGER_UP, new() { tfinger = new() { fingerID = (SDL_FingerID)7 } });
        Step();
        Assert.True(world.Devices.Touches[1].IsPressed);
        Assert.Equal(new Vector2(160, 135), world.Devices.Touches[1].Position);

        Push(SDL_EventType.SDL_EVENT_FINGER_CANCELED, new() { tfinger = new() { fingerID = (SDL_FingerID)8, x = 0.5f, y = 0.25f } });
        Step();
        Assert.False(world.Devices.Touches[1].IsPressed);
        Assert.Equal(-Vector2.One, world.Devices.Touches[1].Position); // where there is nothing to click
    }

    static SDL_JoystickID PlugIn()
    {
        var facts = new SDL_VirtualJoystickDesc
        {
            version = (uint)sizeof(SDL_VirtualJoystickDesc), type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD, naxes = 6, nbuttons = 15,
        };
        return SDL_AttachVirtualJoystick(&facts);
    }

    [Fact]
    public void What_one_gamepad_holds_another_neither_stops_nor_lets_go()
    {
        var (mine, other) = (PlugIn(), PlugIn());
        Step();
        SDL_Joystick* my = SDL_GetJoystickFromID(mine), its = SDL_GetJoystickFromID(other);
        SDL_SetJoystickVirtualAxis(my, 0, short.MaxValue);
        SDL_SetJoystickVirtualAxis(my, 4, short.MaxValue);
        SDL_SetJoystickVirtualButton(my, 0, true);
        Step();
        void IsHeld()
        {
            Step();
            Assert.Equal(new Vector2(1, 0), world.Devices.Move);
            Assert.True(world.Devices.IsHeld(PadButton.South) && world.Devices.IsHeld(PadButton.LeftTrigger));
        }
        SDL_SetJoystickVirtualAxis(its, 0, -300); // a stick that never lies quite still
        SDL_SetJoystickVirtualAxis(its, 4, 300);
        IsHeld();
        SDL_SetJoystickVirtualButton(its, 0, true);
        IsHeld();
        SDL_SetJoystickVirtualButton(its, 0, false);
        IsHeld();
        SDL_SetJoystickVirtualButton(its, 1, true);
        IsHeld();
        SDL_DetachVirtualJoystick(other);
        IsHeld();
        IsHeld();
        Assert.False(world.Devices.IsHeld(PadButton.East));
        SDL_DetachVirtualJoystick(mine);
    }

    [Fact]
    public void A_trigger_that_trembles_halfway_is_pressed_once()
    {
        var pad = PlugIn();
        Step();
        foreach (var (place, isHeld) in new (short, bool)[] { (-2000, false), (2000, true), (-2000, true), (-20000, false) })
        {
            SDL_SetJoystickVirtualAxis(SDL_GetJoystickFromID(pad), 4, place);
            Step();
            Step();
            Assert.Equal(isHeld, world.Devices.IsHeld(PadButton.LeftTrigger));
        }
        SDL_DetachVirtualJoystick(pad);
    }

    [Fact]
    public void A_gamepad_comes_and_goes_while_the_game_runs_and_lets_go_of_its_stick()
    {
        var pad = PlugIn();
        Step();
        var stick = SDL_GetJoystickFromID(pad);
        SDL_SetJoystickVirtualAxis(stick, 0, short.MaxValue);
        SDL_SetJoystickVirtualButton(stick, 0, true);
        Step();
        Assert.Equal(new Vector2(1, 0), world.Devices.Move);
        Assert.True(world.Devices.IsHeld(PadButton.South));

        SDL_DetachVirtualJoystick(pad);
        Step();
        Step();
        Assert.Equal(default, world.Devices.Move);
        Assert.False(world.Devices.IsHeld(PadButton.South));
    }

    [Fact]
    public void The_arrow_of_a_resting_mouse_does_not_stand_in_the_picture_of_who_plays_without_it()
    {
        IsSeenAfter(SDL_EventType.SDL_EVENT_MOUSE_MOTION, 1, true);
        IsSeenAfter(SDL_EventType.SDL_EVENT_KEY_DOWN, 2, true); // he may use both at once
        IsSeenAfter(SDL_EventType.SDL_EVENT_KEY_DOWN, 9, false);
        IsSeenAfter(SDL_EventType.SDL_EVENT_MOUSE_MOTION, 10, true);

        void IsSeenAfter(SDL_EventType what, ulong seconds, bool isSeen)
        {
            var e = new SDL_Event { common = new() { type = (uint)what, timestamp = seconds * 1_000_000_000 } };
            if (what == SDL_EventType.SDL_EVENT_KEY_DOWN) e.key.down = true;
            SDL_PushEvent(&e);
            Step();
            Assert.True(isSeen == SDL_CursorVisible());
        }
    }

    [Theory]
    [InlineData("dummy", true)]
    [InlineData("none", false)]
    public void Sound_goes_on_with_a_card_and_without_one_also_after_a_rest(string driver, bool isHeard)
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, driver);
        using var sound = new AudioDevice(world);
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal(isHeard, world.Mixer.IsHeard);
            double start = world.Mixer.Time;
            Assert.True(SpinWait.SpinUntil(() => { world.Step(); return world.Mixer.Time > start + 0.1; }, 10000));
            world.Rest();
            sound.LetGoIfIdle(after: 0);
            Assert.False(world.Mixer.IsHeard); // or the card would go on playing silence
            world.Resume();
            sound.ReopenIfOutdated();
        }
    }

    [Fact]
    public void Sound_begins_once_the_player_has_started_the_systems_service_and_comes_back()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "none");
        using var sound = new AudioDevice(world);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        world.Rest();
        world.Resume();
        sound.ReopenIfOutdated();
        Assert.True(world.Mixer.IsHeard);
    }

    [Fact]
    public void No_wave_breaks_off_where_the_game_rests_or_ends()
    {
        string file = Path.Combine(folder, "heard");
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk");
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        new Voice(world.Mixer, world.Mixer.Music) { Clip = new([.. Enumerable.Repeat((short)16000, 960)]), Loop = true }.Play();
        world.Mixer.Skip(Mixer.Rate);
        using (new AudioDevice(world))
            for (int i = 0; i < 2; i++)
            {
                if (i > 0) world.Rest();
                world.Resume();
                double start = world.Mixer.Time;
                Assert.True(SpinWait.SpinUntil(() => world.Mixer.Time > start + 0.1, 10000));
            }
        var heard = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(file));
        float last = 0, step = 0;
        foreach (float now in heard) (step, last) = (Math.Max(step, Math.Abs(now - last)), now);
        Assert.InRange(Math.Max(step, last), 0, 0.01);
    }
}
