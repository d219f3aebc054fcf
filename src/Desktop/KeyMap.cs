using SDL;
using static SDL.SDL3;
using static SDL.SDL_GamepadButton;
using static SDL.SDL_Scancode;

namespace Desktop;

/// <summary>SDL's names for keys and buttons, and the game's.</summary>
static class KeyMap
{
    static readonly KeyCode[] Keys = new KeyCode[(int)SDL_SCANCODE_COUNT];

    static KeyMap()
    {
        void Row(SDL_Scancode first, KeyCode from, KeyCode to)
        {
            for (var key = from; key <= to; key++) Keys[(int)first++] = key;
        }
        Row(SDL_SCANCODE_A, KeyCode.A, KeyCode.Z);
        Row(SDL_SCANCODE_1, KeyCode.D1, KeyCode.D9);
        Row(SDL_SCANCODE_F1, KeyCode.F1, KeyCode.F12);
        foreach (var (key, code) in new[]
        {
            (SDL_SCANCODE_0, KeyCode.D0), (SDL_SCANCODE_UP, KeyCode.Up), (SDL_SCANCODE_DOWN, KeyCode.Down), (SDL_SCANCODE_LEFT, KeyCode.Left),
            (SDL_SCANCODE_RIGHT, KeyCode.Right), (SDL_SCANCODE_SPACE, KeyCode.Space), (SDL_SCANCODE_RETURN, KeyCode.Enter),
            (SDL_SCANCODE_KP_ENTER, KeyCode.Enter), (SDL_SCANCODE_ESCAPE, KeyCode.Escape), (SDL_SCANCODE_TAB, KeyCode.Tab),
            (SDL_SCANCODE_BACKSPACE, KeyCode.Backspace), (SDL_SCANCODE_DELETE, KeyCode.Delete), (SDL_SCANCODE_INSERT, KeyCode.Insert),
            (SDL_SCANCODE_HOME, KeyCode.Home), (SDL_SCANCODE_END, KeyCode.End),
            (SDL_SCANCODE_PAGEUP, KeyCode.PageUp), (SDL_SCANCODE_PAGEDOWN, KeyCode.PageDown),
            (SDL_SCANCODE_LSHIFT, KeyCode.LeftShift), (SDL_SCANCODE_RSHIFT, KeyCode.RightShift), (SDL_SCANCODE_LCTRL, KeyCode.LeftControl),
            (SDL_SCANCODE_RCTRL, KeyCode.RightControl), (SDL_SCANCODE_LALT, KeyCode.LeftAlt), (SDL_SCANCODE_RALT, KeyCode.RightAlt),
            (SDL_SCANCODE_MINUS, KeyCode.Minus), (SDL_SCANCODE_EQUALS, KeyCode.Equals), (SDL_SCANCODE_COMMA, KeyCode.Comma),
            (SDL_SCANCODE_PERIOD, KeyCode.Period), (SDL_SCANCODE_SLASH, KeyCode.Slash), (SDL_SCANCODE_SEMICOLON, KeyCode.Semicolon),
        }) Keys[(int)key] = code;
    }

    public static KeyCode Of(SDL_Scancode key) => (int)key < Keys.Length ? Keys[(int)key] : KeyCode.None;

    /// <summary>Writes down what the present layout has on the keys. Whatever isn't one letter there keeps its usual name.</summary>
    public static void Read(string[] signs)
    {
        for (int i = 0; i < Keys.Length; i++)
            if (Keys[i] is not KeyCode.None and var key)
                signs[(int)key] = SDL_GetKeyName(SDL_GetKeyFromScancode((SDL_Scancode)i, 0, true)) is { Length: 1 } letter ? letter.ToUpperInvariant() : key.ToString();
    }

    public static PadButton Of(SDL_GamepadButton button) => button switch
    {
        SDL_GAMEPAD_BUTTON_SOUTH => PadButton.South,
        SDL_GAMEPAD_BUTTON_EAST => PadButton.East,
        SDL_GAMEPAD_BUTTON_WEST => PadButton.West,
        SDL_GAMEPAD_BUTTON_NORTH => PadButton.North,
        SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => PadButton.LeftShoulder,
        SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => PadButton.RightShoulder,
        SDL_GAMEPAD_BUTTON_START => PadButton.Start,
        SDL_GAMEPAD_BUTTON_BACK => PadButton.Back,
        SDL_GAMEPAD_BUTTON_LEFT_STICK => PadButton.LeftStick,
        SDL_GAMEPAD_BUTTON_RIGHT_STICK => PadButton.RightStick,
        SDL_GAMEPAD_BUTTON_DPAD_UP => PadButton.Up,
        SDL_GAMEPAD_BUTTON_DPAD_DOWN => PadButton.Down,
        SDL_GAMEPAD_BUTTON_DPAD_LEFT => PadButton.Left,
        SDL_GAMEPAD_BUTTON_DPAD_RIGHT => PadButton.Right,
        _ => PadButton.None,
    };
}
