namespace Engine;

/// <summary>Hears of pointers on its element and on what lies in it. Who answers true has taken the act, and nobody above hears of it.</summary>
public interface IPointerHandler
{
    bool OnPointer(in PointerEvent pointer);
}
