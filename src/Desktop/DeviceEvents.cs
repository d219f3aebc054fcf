using SDL;
using static SDL.SDL3;
using static SDL.SDL_EventType;

namespace Desktop;

/// <summary>Tells the world's devices what keyboard, mouse, touch screen and gamepads do. Pads may come and go at any time.</summary>
sealed unsafe class DeviceEvents(SDL_Window* window, World world)
{
    const ulong ArrowRest = 2_000_000_000; // nanoseconds

    readonly Dictionary<SDL_JoystickID, Pad> pads = [];
    readonly SDL_FingerID?[] fingers = new SDL_FingerID?[Devices.Slots];
    ulong arrowMoved;

    Devices Devices => world.Devices;

    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP: Devices.Press(KeyMap.Of(e.key.scancode), e.key.down, e.key.repeat); break;
            case SDL_EVENT_KEYMAP_CHANGED: KeyMap.Read(Devices.Signs); break;
            case SDL_EVENT_WINDOW_FOCUS_LOST: Devices.LetGo(); break;

            case SDL_EVENT_MOUSE_MOTION: Devices.PointAt(Pixel(e.motion.x, e.motion.y)); break;
            case SDL_EVENT_MOUSE_WHEEL: Devices.Turn(new(e.wheel.x, e.wheel.y)); break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Devices.Touch(0, Pixel(e.button.x, e.button.y), e.button.down, DeviceKind.Mouse);
                break;

            case SDL_EVENT_FINGER_DOWN or SDL_EVENT_FINGER_MOTION or SDL_EVENT_FINGER_UP or SDL_EVENT_FINGER_CANCELED: Touch(e.Type, e.tfinger); break;

            case SDL_EVENT_GAMEPAD_ADDED: PlugIn(e.gdevice.which); break;
            case SDL_EVENT_GAMEPAD_REMOVED: PlugOut(e.gdevice.which); break;
            case SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (pads.TryGetValue(e.gbutton.which, out var pressed)) Press(pressed, KeyMap.Of((SDL_GamepadButton)e.gbutton.button), e.gbutton.down);
                break;
            case SDL_EVENT_GAMEPAD_AXIS_MOTION:
                if (pads.TryGetValue(e.gaxis.which, out var moved)) SetAxis(moved, (SDL_GamepadAxis)e.gaxis.axis, e.gaxis.value / 32767f);
                break;
        }
        ShowArrow(e);
    }

    /// <summary>Where a mouse rests, its arrow would stand in the picture of whoever plays with keys or a gamepad.</summary>
    void ShowArrow(in SDL_Event e)
    {
        if (e.Type is SDL_EVENT_MOUSE_MOTION or SDL_EVENT_MOUSE_BUTTON_DOWN)
        {
            arrowMoved = e.common.timestamp;
            SDL_ShowCursor();
        }
        else if (Devices.LastUsed is DeviceKind.Keyboard or DeviceKind.Gamepad && e.common.timestamp > arrowMoved + ArrowRest) SDL_HideCursor();
    }

    void Touch(SDL_EventType kind, in SDL_TouchFingerEvent touch)
    {
        int slot = Array.IndexOf(fingers, touch.fingerID);
        if (slot < 0) slot = Array.IndexOf(fingers, null);
        if (slot < 0) return;
        bool down = kind is SDL_EVENT_FINGER_DOWN or SDL_EVENT_FINGER_MOTION;
        fingers[slot] = down ? touch.fingerID : null;
        // What turns out to be a gesture of the system's clicks nothing.
        Devices.Touch(slot, kind == SDL_EVENT_FINGER_CANCELED ? -Vector2.One : new(touch.x * world.Screen.Width, (1 - touch.y) * world.Screen.Height), down);
    }

    void PlugIn(SDL_JoystickID id)
    {
        var handle = SDL_OpenGamepad(id); // until then it sends nothing
        if (handle != null) pads.TryAdd(id, new((nint)handle));
    }

    /// <summary>What only this pad held is let go.</summary>
    void PlugOut(SDL_JoystickID id)
    {
        if (!pads.Remove(id, out var gone)) return;
        SDL_CloseGamepad((SDL_Gamepad*)gone.Handle);
        foreach (var button in gone.Held.ToArray()) Press(gone, button, false);
        Devices.Tilt(Farthest);
    }

    void SetAxis(Pad pad, SDL_GamepadAxis axis, float value)
    {
        switch (axis)
        {
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX: pad.Stick.X = value; break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY: pad.Stick.Y = -value; break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER: SetTrigger(pad, PadButton.LeftTrigger, value); return;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER: SetTrigger(pad, PadButton.RightTrigger, value); return;
            default: return;
        }
        Devices.Tilt(Farthest);
    }

    /// <summary>Of all sticks the one that is pushed farthest counts, so that another pad's, which never lies quite still, doesn't stop anybody.</summary>
    Vector2 Farthest
    {
        get
        {
            var farthest = Vector2.Zero;
            foreach (var pad in pads.Values) if (pad.Stick.LengthSquared() > farthest.LengthSquared()) farthest = pad.Stick;
            return farthest;
        }
    }

    /// <summary>A trigger reports every small movement, but is a button to the game. One that trembles halfway is pressed once.</summary>
    void SetTrigger(Pad pad, PadButton trigger, float value)
    {
        bool isHeld = pad.Held.Contains(trigger), isPulled = value > (isHeld ? 0.4f : 0.5f);
        if (isPulled != isHeld) Press(pad, trigger, isPulled);
    }

    /// <summary>A button is held as long as any pad holds it.</summary>
    void Press(Pad pad, PadButton button, bool down)
    {
        if (down) pad.Held.Add(button); else pad.Held.Remove(button);
        if (down || !pads.Values.Any(other => other.Held.Contains(button))) Devices.Press(button, down);
    }

    /// <summary>SDL counts from the upper left corner, in points that may be several pixels wide.</summary>
    Vector2 Pixel(float x, float y)
    {
        float scale = SDL_GetWindowPixelDensity(window);
        return new(x * scale, world.Screen.Height - y * scale);
    }

    /// <summary>One gamepad, and what it does right now.</summary>
    sealed class Pad(nint handle)
    {
        public readonly nint Handle = handle;
        public readonly HashSet<PadButton> Held = [];
        public Vector2 Stick;
    }
}
