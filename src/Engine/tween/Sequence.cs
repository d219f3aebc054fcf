namespace Engine;

/// <summary>Tweens, waits and calls one after another or side by side. Its steps run in it alone from the moment they are added.</summary>
public sealed class Sequence(TweenClock clock) : Tween(clock, 0)
{
    readonly List<(float At, Tween? Tween, Action? Call)> steps = [];
    float lastStart, reached = -1;
    int reachedRound;

    /// <summary>Behind everything that is there.</summary>
    public Sequence Append(Tween step) => Insert(lastStart = Duration, step);

    /// <summary>Together with the step appended last.</summary>
    public Sequence Join(Tween step) => Insert(lastStart, step);

    public Sequence Insert(float at, Tween step)
    {
        step.Within = this;
        steps.Add((at, step, null));
        Duration = MathF.Max(Duration, at + step.Delay + step.Duration * Math.Max(1, step.Loops));
        return this;
    }

    public Sequence Wait(float frames)
    {
        lastStart = Duration;
        Duration += frames;
        return this;
    }

    public Sequence Call(Action action) => Call(Duration, action);

    public Sequence Call(float at, Action action)
    {
        steps.Add((at, null, action));
        Duration = MathF.Max(Duration, at);
        return this;
    }

    protected override void Apply(float time, int round)
    {
        if (round > reachedRound && LoopKind != LoopKind.Yoyo)
        {
            Forward(Duration);
            Back(0);
        }
        reachedRound = round;
        if (time >= reached) Forward(time);
        else Back(time);
    }

    void Forward(float time)
    {
        float before = reached;
        reached = time;
        foreach (var (at, tween, call) in steps)
        {
            if (at > time) continue;
            if (call == null) tween!.Seek(time - at);
            else if (at > before) call();
        }
    }

    /// <summary>Undoes the steps from the last to the first, so that a target of several ends at its first start. Calls are not made again.</summary>
    void Back(float time)
    {
        for (int i = steps.Count - 1; i >= 0; i--) if (steps[i].At <= reached) steps[i].Tween?.Seek(MathF.Max(0, time - steps[i].At));
        reached = time > 0 ? time : -1;
    }
}
