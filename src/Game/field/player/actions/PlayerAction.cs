namespace app;

/// <summary>The base of what only the hero does.</summary>
public abstract class PlayerAction : ModelAction
{
    protected Player player => (Player)model;
}
