namespace Engine;

/// <summary>Tweens, waits and calls one after another or side by side. Its steps run in it alone from the moment they are added.</summary>
public sealed class Sequence(TweenClock clock) : Tween(clock, 0)
{
    readonly record struct Step(float At, float End, Tween? Tween, Action? Call);

    readonly List<Step> steps = []; // by their beginning
    float lastStart, reached = -1;
    int round;

    /// <summary>How far its steps have come in all rounds together, where each round goes on from the last one.</summary>
    internal int RoundsBehind => LoopKind == LoopKind.Incremental ? round : 0;

    /// <summary>Behind everything that is there.</summary>
    public Sequence Append(Tween step) => Insert(lastStart = Duration, step);

    /// <summary>Together with the step appended last.</summary>
    public Sequence Join(Tween step) => Insert(lastStart, step);

    public Sequence Insert(float at, Tween step)
    {
        step.Within = this;
        Add(new Step(at, step.Loops < 0 ? float.PositiveInfinity : at + step.Delay + step.Duration * step.Loops, step, null));
        Duration = MathF.Max(Duration, at + step.Delay + step.Duration * Math.Max(1, step.Loops));
        return this;
    }

    public Sequence Wait(float frames)
    {
        lastStart = Duration;
        Duration += frames;
        return this;
    }

    public Sequence Call(Action action) => Call(lastStart = Duration, action);

    public Sequence Call(float at, Action action)
    {
        Add(new Step(at, at, null, action));
        Duration = MathF.Max(Duration, at);
        return this;
    }

    void Add(in Step step)
    {
        int i = steps.Count;
        while (i > 0 && steps[i - 1].At > step.At) i--;
        steps.Insert(i, step);
    }

    protected override void Apply(float time, int nextRound)
    {
        if (nextRound > round && LoopKind != LoopKind.Yoyo)
        {
            Forward(Duration);
            if (IsKilled) return;
            round = nextRound;
            Back(0);
        }
        round = nextRound;
        if (time >= reached) Forward(time);
        else Back(time);
    }

    /// <summary>A step that has ended leaves its target to others. A call may end or restart all of this.</summary>
    void Forward(float time)
    {
        float before = reached;
        reached = time;
        for (int i = 0; i < steps.Count && steps[i].At <= time && reached == time && !IsKilled; i++)
        {
            var (at, end, tween, call) = steps[i];
            if (end <= before) continue;
            if (call != null) call();
            else tween!.Seek(time < end ? time - at : float.PositiveInfinity);
        }
    }

    /// <summary>Undoes the steps from the last to the first, so that a target of several ends at its first start. Calls are not made again.</summary>
    void Back(float time)
    {
        for (int i = steps.Count - 1; i >= 0; i--)
        {
            var (at, end, tween, _) = steps[i];
            if (at <= reached && end > MathF.Max(at, time)) tween?.Seek(MathF.Max(0, time - at));
        }
        reached = time > 0 ? time : -1;
    }
}
