namespace Engine;

public enum PointerAct { Enter, Exit, Down, Up, Click, Drag, Wheel }

/// <summary>What a finger or the mouse does, in window pixels from the lower left corner. Slot 0 is the mouse as well.</summary>
public readonly record struct PointerEvent(PointerAct Act, int Slot, Vector2 Position, Vector2 Moved);

/// <summary>Hears of pointers on its element and on what lies in it. Who answers true has taken the act, and nobody above hears of it.</summary>
public interface IPointerHandler
{
    bool OnPointer(in PointerEvent pointer);
}
