namespace app;

/// <summary>
/// Steps one after another within one action. A step added withPrevious begins together with the one before it; such a group is left in the
/// frame in which all of it has finished, and the next group begins in that frame. A last step in the background goes on until the state is left.
/// </summary>
public sealed class ActionSequence : ModelAction
{
    readonly List<ModelAction> steps = [];
    int index, runs;
    bool endedInBackground;

    public ActionSequence addAction(ModelAction action, bool withPrevious = false)
    {
        action.withPrevious = withPrevious;
        steps.Add(action);
        return this;
    }

    public ActionSequence addWait(float frames, bool withPrevious = false) => addAction(new WaitAction(frames), withPrevious);

    /// <summary>Once, when its group begins.</summary>
    public ActionSequence addCall(Action callback, bool withPrevious = false) =>
        addAction(new EventAction { startEvent = callback, isInstant = true }, withPrevious);

    public ActionSequence addEveryFrame(Action callback, bool withPrevious = false) =>
        addAction(new EventAction { updateEvent = callback, isBackground = true }, withPrevious);

    public ActionSequence addTween(Tween tween, bool withPrevious = false) => addAction(new TweenAction(tween), withPrevious);

    public override void start()
    {
        if (endedInBackground) isBackground = endedInBackground = false; // the last run ended in the background; this one holds its state again
        base.start();
        runs++;
        index = 0;
        startGroup();
    }

    public override void update()
    {
        if (steps.Count == 0)
        {
            Log.Warn("Sequence", "長さが0のアクションシーケンスがあります"); // a sequence without steps
            isFinished = true;
            return;
        }

        int end = endOfGroup(), run = runs;
        bool done = true;
        for (int i = index; i < end; i++)
        {
            var step = steps[i];
            if (!step.isFinished || step.isBackground) step.update();
            done &= step.isFinished;
        }
        if (!done || run != runs) return; // a step may have entered this very state anew

        if (end == steps.Count && steps[^1].isBackground)
        {
            endedInBackground |= !isBackground;
            isBackground = isFinished = true;
            return;
        }
        for (; index < end; index++) steps[index].exit();
        if (index < steps.Count) startGroup();
        else isFinished = true;
    }

    /// <summary>Most of what it was in the middle of just stops.</summary>
    public override void exit()
    {
        if (runs == 0) return; // an action before it has left the state already
        for (int i = index, end = endOfGroup(); i < end; i++) if (steps[i].goesOnAlone) steps[i].exit();
    }

    void startGroup()
    {
        for (int i = index, end = endOfGroup(); i < end; i++)
        {
            steps[i].model = model;
            steps[i].start();
        }
    }

    int endOfGroup()
    {
        int end = Math.Min(index + 1, steps.Count);
        while (end < steps.Count && steps[end].withPrevious) end++;
        return end;
    }
}
