namespace Engine;

/// <summary>The buttons of a gamepad, by their place.</summary>
public enum PadButton
{
    None, South, East, West, North, LeftShoulder, RightShoulder, LeftTrigger, RightTrigger, Start, Back, LeftStick, RightStick, Up, Down, Left, Right,
}
