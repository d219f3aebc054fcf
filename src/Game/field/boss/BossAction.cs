namespace app;

/// <summary>The base of what only enemies do; null for any other character.</summary>
public abstract class BossAction : CharacterAction
{
    protected Enemy? enemy { get; private set; }

    public override void start()
    {
        base.start();
        enemy = character as Enemy;
    }
}
