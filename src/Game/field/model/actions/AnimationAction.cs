namespace app;

/// <summary>
/// Turns the model to the side it faces and fades over to an animation; one that is playing begins anew. Unless it runs in the background it
/// holds its state until the animation has been played to its end.
/// </summary>
public class AnimationAction(int stateHash, float crossFadeFrames = 4) : ModelAction
{
    const float SettleFrames = 6;
    float settleTimer, crossFadeLeft;

    protected int stateHash { get; } = stateHash;

    /// <summary>Leaves the model's side as it is.</summary>
    public bool noFlip { get; init; }

    /// <summary>Lets an animation that is playing go on.</summary>
    public bool noRestart { get; init; }

    /// <summary>Plays here instead of on the model.</summary>
    public Animator? animatorOverride { get; init; }

    public override void start()
    {
        base.start();
        animator = animatorOverride ?? animator;
        if (animator == null)
        {
            Log.Info("アニメーター", "アニメーターが設定されていません"); // there is no animator
            return;
        }
        animator.Enabled = true;
        applyFacing();
        (settleTimer, crossFadeLeft) = (SettleFrames, crossFadeFrames);
        if (animator.CurrentHash != stateHash) fadeTo(stateHash);
        else if (!noRestart) animator.Play(stateHash);
    }

    public override void update()
    {
        if (isBackground) return;
        if (settleTimer >= 0) settleTimer -= getDeltaTime();
        else if (crossFadeLeft > 0) crossFadeLeft -= getDeltaTime();
        else if (isAnimationEnd) isFinished = true;
    }

    protected virtual void applyFacing()
    {
        if (!noFlip) model.flipScale(model.getDirection2() == Direction2.Left);
    }

    protected void fadeTo(int hash) => animator?.CrossFade(hash, crossFadeFrames);
}
