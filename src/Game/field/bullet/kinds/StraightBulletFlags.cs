namespace app.bullet;

/// <summary>What a straight bullet can do.</summary>
[Flags]
public enum StraightBulletFlags
{
    None = 0,

    /// <summary>Flies on through whatever it hits.</summary>
    Penetrate = 1,

    /// <summary>Whoever guards knocks it away.</summary>
    Reflectable = 2,
    NoWallHit = 8,

    /// <summary>Sticks in what it hits, but not in bosses.</summary>
    Const = 16,

    /// <summary>Hangs in the air until its shooter launches it.</summary>
    Idle = 32,

    /// <summary>Starts from rest; its speed is what it gains a frame.</summary>
    Accel = 64,

    /// <summary>Is drawn upright wherever it flies.</summary>
    FixedRotation = 128,
    Homing = 512,
    NoRichochet = 1024,
}
