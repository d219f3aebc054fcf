namespace Engine;

/// <summary>What a finger or the mouse does, in window pixels from the lower left corner. Slot 0 is the mouse as well.</summary>
public readonly record struct PointerEvent(PointerAct Act, int Slot, Vector2 Position, Vector2 Moved);
