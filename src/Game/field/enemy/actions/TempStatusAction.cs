namespace app;

/// <summary>Raises status bits in every frame of its state, or once.</summary>
public sealed class TempStatusAction(CharacterStatus status, bool once = false) : CharacterAction
{
    public override void start()
    {
        isBackground = !once;
        base.start();
    }

    public override void update()
    {
        character?.addTempStatus(status);
        isFinished = true;
    }
}
