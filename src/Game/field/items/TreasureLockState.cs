namespace app;

public enum TreasureLockState
{
    None = -1,

    /// <summary>Whoever uses it is asked for a fight.</summary>
    Cursed,

    /// <summary>The fight is on.</summary>
    Locked,

    Unlocked,
}
