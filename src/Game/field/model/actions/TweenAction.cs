namespace app;

/// <summary>Plays a tween from its beginning on every entry and holds until it has run through. It keeps the world's time, not the model's.</summary>
public sealed class TweenAction : ModelAction
{
    readonly Tween tween;
    readonly Action? startCallback;
    bool isLinked;

    internal override bool goesOnAlone => true;

    public TweenAction(Tween tween, Action? startCallback = null)
    {
        (this.tween, this.startCallback) = (tween, startCallback);
        tween.OnComplete(onTweenComplete).Pause();
    }

    public override void start()
    {
        base.start();
        startCallback?.Invoke();
        tween.Restart();
        if (isLinked) return;
        tween.Link(model.cachedTransform).PauseWith(model);
        isLinked = true;
    }

    public override void exit() => tween.Pause();

    void onTweenComplete() => isFinished = true;
}
