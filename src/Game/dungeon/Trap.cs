namespace app;

/// <summary>The base of everything in the ground that hurts. Its own side is spared even by attacks that spare nobody.</summary>
public abstract class Trap : GameModel
{
    /// <summary>Where it shoots.</summary>
    public Direction8 StartDirection { get; set; }
}
