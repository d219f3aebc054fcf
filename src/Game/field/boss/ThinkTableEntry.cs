namespace app;

/// <summary>A little script: states that follow each other at once, and pauses between them. After its end its group rests.</summary>
public sealed class ThinkTableEntry(PhaseLevel phaseMask, ThinkGroup group, float cooldown)
{
    readonly List<ThinkStep> steps = [];
    Func<bool>? condition;
    int stepIndex;

    public ThinkGroup group { get; } = group;
    public float cooldown { get; } = cooldown;

    /// <summary>Only asked before it begins.</summary>
    public ThinkTableEntry setCondition(Func<bool> predicate)
    {
        condition = predicate;
        return this;
    }

    public ThinkTableEntry addState<TEnum>(TEnum state) where TEnum : struct, Enum
    {
        steps.Add(new(ConvertUtil.toInt(state), 0));
        return this;
    }

    public ThinkTableEntry addWait(float frames)
    {
        steps.Add(new(ThinkStep.Pause, frames));
        return this;
    }

    public bool isOver => stepIndex >= steps.Count;

    /// <summary>None at its end.</summary>
    public ThinkStep? nextStep() => stepIndex < steps.Count ? steps[stepIndex++] : null;

    internal bool isAllowed(PhaseLevel phase) => (phase & phaseMask) != 0 && condition?.Invoke() != false;
    internal void restart() => stepIndex = 0;
}
