using static Engine.KeyCode;

namespace app;

/// <summary>
/// The keys and buttons of the game. Whoever walks with WASD fights with the right hand around J and K; whoever walks with the arrows, with
/// the left hand around Z and X. Directions are the engine's own: WASD, arrows, stick and cross.
/// </summary>
public static class DefaultBindings
{
    public static void apply(Bindings bindings) => bindings
        .Bind("AttackA", [J, Z, Enter], PadButton.South)
        .Bind("AttackB", [K, X, Backspace], PadButton.East)
        .Bind("SkillA", [U, C], PadButton.West)
        .Bind("SkillB", [I, V], PadButton.North)
        .Bind("Dodge", [Space, L, LeftShift], PadButton.RightShoulder, PadButton.RightTrigger)
        .Bind("Potion", [H, Q], PadButton.LeftShoulder)
        .Bind("Special", [O, F], PadButton.LeftTrigger)
        .Bind("Pause", [Escape, P], PadButton.Start)
        .Bind("Select", [M, Tab], PadButton.Back)
        .Bind("Back", [Escape]); // in menus: steps back, as AttackB does
}
