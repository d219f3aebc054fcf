namespace app;

/// <summary>Everything that can be held: the quarter in which the stick points, and the buttons.</summary>
[Flags]
public enum InputButton
{
    None = 0,
    Left = 1,
    Right = 2,
    Up = 4,
    Down = 8,
    UpLeft = Up | Left,
    UpRight = Up | Right,
    DownLeft = Down | Left,
    DownRight = Down | Right,
    Submit = 16,
    Cancel = 32,
    AttackA = 64,
    AttackB = 128,
    ArtsA = 256,
    ArtsB = 512,
    Dodge = 1024,
    Potion = 2048,
    Pause = 4096,
    /// <summary>The map.</summary>
    Select = 8192,
    Special = 16384,
    /// <summary>Every button of play.</summary>
    All = 32704,
}
