namespace app;

/// <summary>
/// Chooses what a boss does next: one of the entries of its phase whose group has rested, each with the same chance. An entry that has begun goes
/// on to its end, also into the next phase.
/// </summary>
public sealed class ThinkTable
{
    /// <summary>What <see cref="select"/> answers besides a state: nothing follows, or a pause is running.</summary>
    public const int Nothing = -1, Waiting = -2;

    readonly float[] groupCooldowns = new float[(int)ThinkGroup.Max];
    readonly List<ThinkTableEntry> entries = [], candidates = [];
    ThinkTableEntry? current;
    float wait;
    bool isIdle;

    /// <summary>How long a group of entries rests as a rule.</summary>
    public float GroupRest { get; init; } = 240;

    /// <summary>An entry has begun and has steps left.</summary>
    public bool isRunning => current is { isOver: false } || wait > 0;

    public ThinkTableEntry addEntry(PhaseLevel phases, ThinkGroup group, float cooldownFrames)
    {
        var entry = new ThinkTableEntry(phases, group, cooldownFrames);
        entries.Add(entry);
        return entry;
    }

    /// <summary>States that follow each other at once.</summary>
    public ThinkTableEntry add<TEnum>(PhaseLevel phases, ThinkGroup group, params ReadOnlySpan<TEnum> states) where TEnum : struct, Enum
    {
        var entry = addEntry(phases, group, GroupRest);
        foreach (var state in states) entry.addState(state);
        return entry;
    }

    /// <summary>The next state of the present entry, or the first one of a new entry.</summary>
    public int select(PhaseLevel phase)
    {
        if (wait > 0) return Waiting;
        if (current == null && (current = pick(phase)) == null) return Nothing;
        if (current.nextStep() is not { } step)
        {
            groupCooldowns[(int)current.group] = current.cooldown;
            current = null;
            return Nothing;
        }
        if (step.stateId != ThinkStep.Pause) return step.stateId;
        wait = step.wait;
        return Waiting;
    }

    public void update(float frames)
    {
        if (wait > 0) wait -= frames;
        foreach (ref float cooldown in groupCooldowns.AsSpan()) if (cooldown > 0) cooldown -= frames;
    }

    /// <summary>Drops the present entry; its group need not rest for it.</summary>
    public void abort() => current = null;

    /// <summary>For a boss that begins a new form.</summary>
    public void clear()
    {
        (current, wait, isIdle) = (null, 0, false);
        entries.Clear();
        candidates.Clear();
        Array.Clear(groupCooldowns);
    }

    ThinkTableEntry? pick(PhaseLevel phase)
    {
        candidates.Clear();
        foreach (var entry in entries) if (groupCooldowns[(int)entry.group] <= 0 && entry.isAllowed(phase)) candidates.Add(entry);
        bool wasIdle = isIdle;
        isIdle = candidates.Count == 0;
        if (isIdle)
        {
            if (!wasIdle) Log.Warn("ThinkTable", "対象アクションが見つかりません"); // no attack fits now
            return null;
        }
        var picked = candidates[RandomUtil.range(RandomUtil.shared, 0, candidates.Count)];
        picked.restart();
        return picked;
    }
}
