namespace app;

/// <summary>
/// One thing that a model can be doing: actions that run side by side, and events around them. It is built once, with its model, and entered
/// again and again.
/// <list type="bullet">
/// <item>It is finished when no action holds it open. Who answers the finished event sets the next state; until then the event comes in every frame.</item>
/// <item>The events run before the actions of their frame, so the next state begins one frame after this one has finished.</item>
/// <item>A state set from inside an action is updated from the next frame on, and the other actions of this one still run to the frame's end.</item>
/// </list>
/// </summary>
public sealed partial class ModelState(GameModel model, StateAttribute attribute)
{
    readonly List<ModelAction> actions = [];
    Action? enterEvent, updateEvent, finishedEvent, exitEvent;

    public GameModel model { get; } = model;
    public StateAttribute attribute { get; } = attribute;
    public int id { get; internal set; }

    /// <summary>As its enumeration has it. Written runs wait for it and tell whose blow has hit.</summary>
    public string name { get; internal set; } = "";
    public int entries { get; private set; }

    public bool isFinished { get; private set; }
    public bool isFinalized { get; private set; }
    internal bool isFinalizing { get; private set; }

    public bool hasAttribute(StateAttribute mask) => (attribute & mask) != 0;

    internal void start()
    {
        entries++;
        enterEvent?.Invoke();
        foreach (var action in actions) action.start();
        isFinished = isFinalized = isFinalizing = false;
    }

    internal void invokeFrameEvent() => (isFinished ? finishedEvent : updateEvent)?.Invoke();

    internal void update()
    {
        int entry = entries;
        bool pending = false;
        foreach (var action in actions)
        {
            if (!action.isFinished)
            {
                action.update();
                pending |= !action.isFinished;
            }
            else if (action.isBackground) action.update();
        }
        if (entry == entries) isFinished = !pending; // an action may have entered this very state anew
    }

    internal void lateUpdate()
    {
        foreach (var action in actions) action.lateUpdate();
    }

    internal void finalize()
    {
        isFinalized = isFinalizing = true;
        foreach (var action in actions) action.exit();
        exitEvent?.Invoke();
        model.onStateFinalized(this);
        isFinalizing = false;
    }

    internal void resetFinished() => isFinished = false;
}
