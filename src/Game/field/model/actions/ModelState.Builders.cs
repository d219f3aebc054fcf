namespace app;

/// <summary>What a state is built from. Every builder gives the state back, so that a state reads as one list.</summary>
public sealed partial class ModelState
{
    public ModelState addAction(ModelAction action)
    {
        action.model = model;
        actions.Add(action);
        return this;
    }

    /// <summary>Once, when the state starts.</summary>
    public ModelState addCall(Action callback) => addAction(new EventAction { startEvent = callback, isInstant = true });

    /// <summary>In every frame until the state is left, also after it has finished.</summary>
    public ModelState addEveryFrame(Action callback) => addAction(new EventAction { updateEvent = callback, isBackground = true });

    public ModelState addWait(float frames) => addAction(new WaitAction(frames));
    public ModelState addWaitUntil(Func<bool> condition) => addAction(new ConditionLoopAction(condition));

    /// <summary>Holds the state until another one is set.</summary>
    public ModelState addEmpty() => addAction(new EmptyAction());

    /// <summary>Holds the state until the animation has been played to its end.</summary>
    public ModelState addAnimation(int stateHash) => addAction(new AnimationAction(stateHash));

    public ModelState addHide() => addAction(new VisibilityAction(true));

    /// <summary>Asks for a hit shape some frames after the state has started.</summary>
    public ModelState addDelayedCollider(CollisionData? shape, float delay) =>
        addAction(new ActionSequence().addWait(delay).addAction(new ColliderAction(shape)));

    public ModelState addEnterEvent(Action callback)
    {
        enterEvent += callback;
        return this;
    }

    public ModelState addUpdateEvent(Action callback)
    {
        updateEvent += callback;
        return this;
    }

    public ModelState addFinishedEvent(Action callback)
    {
        finishedEvent += callback;
        return this;
    }

    public ModelState addExitEvent(Action callback)
    {
        exitEvent += callback;
        return this;
    }
}
