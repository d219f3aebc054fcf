namespace app;

/// <summary>The gauge of a hand's skill. It stands in the run's record, so it lasts from floor to floor.</summary>
public sealed class SkillCharge(PlayerData record, int index)
{
    public const float MP_BLOCK = 25;

    public float value { get => record.skillCharge[index]; set => record.skillCharge[index] = value; }

    /// <summary>True when this has filled it.</summary>
    public bool add(float amount)
    {
        float before = value;
        value = Math.Min(before + amount, MP_BLOCK);
        return before < MP_BLOCK && value >= MP_BLOCK;
    }

    public bool addRate(float rate) => add(rate * MP_BLOCK);
    public bool isFull() => value >= MP_BLOCK;
    public float rate() => value / MP_BLOCK;
    public void clear() => value = 0;
    public void fill() => value = MP_BLOCK;
}
