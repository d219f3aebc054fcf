namespace app;

/// <summary>The base of actions that know the kind of their model and call back in every frame.</summary>
public abstract class CallbackLoopAction<T> : ModelAction where T : GameModel
{
    Action? callback;

    public void setCallback(Action callback) => this.callback = callback;

    protected T owner => (T)model;

    public override void update()
    {
        if (!isFinished || isBackground) callback?.Invoke();
    }
}
