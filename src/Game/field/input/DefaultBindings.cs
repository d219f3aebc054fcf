using static Engine.KeyCode;

namespace app;

/// <summary>
/// The keys and buttons of the game. Whoever walks with WASD fights with the right hand around J and K; whoever walks with the arrows, with
/// the left hand around Z and X. One hand alone has all it needs beside WASD, or beside the arrows. Directions are the engine's own: WASD,
/// arrows, stick and cross.
/// </summary>
public static class DefaultBindings
{
    public static void apply(Bindings bindings) => bindings
        .Bind("AttackA", [J, Z, Enter], PadButton.South)
        .Bind("AttackB", [K, X, Backspace], PadButton.East)
        .Bind("SkillA", [U, C, Insert], PadButton.West)
        .Bind("SkillB", [I, V, Delete], PadButton.North)
        .Bind("Dodge", [Space, L, LeftShift, RightShift], PadButton.RightShoulder, PadButton.RightTrigger)
        .Bind("Potion", [H, Q, End], PadButton.LeftShoulder)
        .Bind("Special", [O, F, PageDown], PadButton.LeftTrigger)
        .Bind("Pause", [Escape, P, Home], PadButton.Start)
        .Bind("Select", [M, Tab, PageUp], PadButton.Back)
        .Bind("Back", [Escape]); // in menus: steps back, as AttackB does
}
