namespace Engine;

/// <summary>
/// Keyboard, gamepads, mouse and touch screen as they stand in this step. The window writes what happens, whenever it happens; a press
/// between two steps counts as held in the next one, however short it was. Written runs press actions here as well.
/// </summary>
public sealed class Devices
{
    public const int Slots = 10;

    readonly Switch[] keys = new Switch[Enum.GetValues<KeyCode>().Length], buttons = new Switch[Enum.GetValues<PadButton>().Length];
    readonly TouchSlot[] touches = new TouchSlot[Slots];
    readonly Dictionary<string, int> played = [];
    Vector2 stick, playedStick;
    int playedStickSteps, presses;

    public Bindings Bindings { get; } = new();
    public TextInput Text { get; } = new();

    /// <summary>The device that was used last: its signs are shown. All of them count at any time.</summary>
    public DeviceKind LastUsed
    {
        get;
        private set => (field, IdleSteps) = (value, 0);
    }

    /// <summary>Since the player last pressed, touched or pushed anything.</summary>
    public int IdleSteps { get; private set; }

    /// <summary>What stands on each key of the player's own keyboard, by <see cref="KeyCode"/>: the window knows its layout.</summary>
    public string[] Signs { get; } = Enum.GetNames<KeyCode>();

    public ReadOnlySpan<TouchSlot> Touches => touches;

    /// <summary>The pointer moves without a press, too.</summary>
    public Vector2 Mouse { get; private set; }

    /// <summary>Notches turned in this step, up and right.</summary>
    public Vector2 Wheel { get; private set; }
    Vector2 wheelTurned;

    /// <summary>The stick, the direction keys or the pad's cross: at most 1 long each way, y up.</summary>
    public Vector2 Move { get; private set; }

    public bool IsHeld(KeyCode key) => keys[(int)key].Held;
    public bool IsHeld(PadButton button) => buttons[(int)button].Held;

    /// <summary>Went down in this step, or repeats because it is held.</summary>
    public bool IsTyped(KeyCode key) => keys[(int)key].Typed;

    /// <summary>The same for the key that has this sign: shortcuts go by letters, all else by places.</summary>
    public bool IsTyped(string sign) => Array.IndexOf(Signs, sign) is >= 0 and var key && keys[key].Typed;

    public bool IsHeld(string action)
    {
        if (played.ContainsKey(action)) return true;
        var (boundKeys, boundButtons) = Bindings.Of(action);
        if (Held(boundKeys) > 0) return true;
        foreach (var button in boundButtons) if (IsHeld(button)) return true;
        return false;
    }

    public void Press(KeyCode key, bool down, bool repeats = false)
    {
        if (down) LastUsed = DeviceKind.Keyboard;
        keys[(int)key].Set(down, repeats, Text.Field != null, ++presses);
    }

    public void Press(PadButton button, bool down)
    {
        if (down) LastUsed = DeviceKind.Gamepad;
        buttons[(int)button].Set(down, number: ++presses);
    }

    public void Tilt(Vector2 direction)
    {
        if (direction.LengthSquared() > 0.25f) LastUsed = DeviceKind.Gamepad;
        stick = direction;
    }

    public void PointAt(Vector2 pixel)
    {
        Mouse = pixel;
        touches[0].Move(pixel);
    }

    public void Turn(Vector2 notches) => wheelTurned += notches;

    /// <summary>A finger, or the mouse's first button in slot 0.</summary>
    public void Touch(int slot, Vector2 pixel, bool down, DeviceKind device = DeviceKind.Touch)
    {
        if (slot is < 0 or >= Slots) return;
        if (down) LastUsed = device;
        touches[slot].Set(pixel, down);
    }

    /// <summary>Holds an action for some steps, as a player would.</summary>
    public void Play(string action, int steps) => played[action] = steps;

    public void PlayMove(Vector2 direction, int steps) => (playedStick, playedStickSteps) = (direction, steps);

    /// <summary>The player has turned to another window: nothing is held any more, and what the pointer held is not clicked by that.</summary>
    public void LetGo()
    {
        for (int i = 0; i < keys.Length; i++) keys[i].Set(false);
        foreach (ref var touch in touches.AsSpan()) touch.LetGo();
        Text.Type(Text.Take()); // an input method hands its last syllable to nobody then
    }

    /// <summary>Begins a step.</summary>
    /// <param name="inTurn">Of several presses since the last one only the first counts in it: in menus OK is meant for where a direction has led.</param>
    internal void Read(bool inTurn)
    {
        IdleSteps++;
        int first = int.MaxValue;
        if (inTurn)
        {
            foreach (ref var key in keys.AsSpan()) first = Math.Min(first, key.Coming);
            foreach (ref var button in buttons.AsSpan()) first = Math.Min(first, button.Coming);
        }
        foreach (ref var key in keys.AsSpan()) key.Read(key.Number > first);
        foreach (ref var button in buttons.AsSpan()) button.Read(button.Number > first);
        foreach (ref var touch in touches.AsSpan()) touch.Read();
        Text.Read();
        (Wheel, wheelTurned) = (wheelTurned, default);
        foreach (var (action, left) in played)
            if (left <= 0) played.Remove(action);
            else played[action] = left - 1;
        Move = Direction();
    }

    /// <summary>Of two opposite keys the last one counts: whoever turns round presses it before he lets go of the other.</summary>
    Vector2 Direction()
    {
        if (playedStickSteps-- > 0) return playedStick;
        var pushed = new Vector2(Held(Bindings.Right).CompareTo(Held(Bindings.Left)), Held(Bindings.Up).CompareTo(Held(Bindings.Down)));
        if (pushed == default) pushed = new(Held(PadButton.Right) - Held(PadButton.Left), Held(PadButton.Up) - Held(PadButton.Down));
        if (pushed != default) return pushed;
        return stick.LengthSquared() > 0.04f ? Vector2.Clamp(stick, -Vector2.One, Vector2.One) : default;
    }

    int Held(PadButton button) => IsHeld(button) ? 1 : 0;

    /// <summary>Which press of all it was that holds one of them; the last one, or 0.</summary>
    int Held(KeyCode[] either)
    {
        int last = 0;
        foreach (var key in either) if (keys[(int)key] is { Held: true, Writes: false } held) last = Math.Max(last, held.Number);
        return last;
    }
}
