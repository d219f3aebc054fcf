namespace Engine;

/// <summary>Which keys and buttons stand for the game's named actions: the one place that knows.</summary>
public sealed class Bindings
{
    readonly Dictionary<string, (KeyCode[] Keys, PadButton[] Buttons)> actions = [];

    /// <summary>The keys that push the stick, for right, left, up and down.</summary>
    public KeyCode[] Right { get; } = [KeyCode.Right, KeyCode.D];
    public KeyCode[] Left { get; } = [KeyCode.Left, KeyCode.A];
    public KeyCode[] Up { get; } = [KeyCode.Up, KeyCode.W];
    public KeyCode[] Down { get; } = [KeyCode.Down, KeyCode.S];

    public Bindings Bind(string action, KeyCode[] keys, params PadButton[] buttons)
    {
        actions[action] = (keys, buttons);
        return this;
    }

    public bool Has(string action) => actions.ContainsKey(action);

    internal (KeyCode[] Keys, PadButton[] Buttons) Of(string action) => actions.TryGetValue(action, out var found) ? found : ([], []);
}
