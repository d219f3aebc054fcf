/*
 * Tells handlers what a PointerEvent reports.
 */
namespace Engine;

/// <summary>
/// Exit is sent before Enter, Up before Click.
/// </summary>
public enum PointerAct { Enter, Exit, Down, Up, Click, Drag, Wheel }
