namespace app;

/// <summary>The gauge of a hand's skill. It stands in the run's record, so it lasts from floor to floor.</summary>
public sealed class SkillCharge(PlayerData record, int index)
{
    public const float Full = 25;

    public float value { get => record.skillCharge[index]; set => record.skillCharge[index] = value; }

    /// <summary>True when this has filled it.</summary>
    public bool add(float amount)
    {
        float before = value;
        value = Math.Min(before + amount, Full);
        return before < Full && value >= Full;
    }

    public bool addRate(float rate) => add(rate * Full);
    public bool isFull() => value >= Full;
    public float rate() => value / Full;
    public void clear() => value = 0;
    public void fill() => value = Full;
}
