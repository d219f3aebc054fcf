namespace app;

/// <summary>Switches between standing and walking as the player lets go of the stick or pushes it.</summary>
public sealed class MoveInputAnimationAction(int waitStateHash, int moveStateHash, float crossFadeFrames) : AnimationAction(waitStateHash, crossFadeFrames)
{
    int currentHash;

    public override void start()
    {
        base.start();
        currentHash = 0;
        update(); // at once, or it would fade after all where the hero changes hands
    }

    public override void update()
    {
        int wanted = AppInput.Instance is { isMoveInput: true } ? moveStateHash : stateHash;
        if (wanted != currentHash) fadeTo(currentHash = wanted);
        base.update();
    }
}
