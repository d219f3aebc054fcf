namespace app;

/// <summary>The base of actions for characters; null for any other model.</summary>
public abstract class CharacterAction : ModelAction
{
    protected Character? character { get; private set; }

    public override void start()
    {
        base.start();
        character = model as Character;
    }
}
