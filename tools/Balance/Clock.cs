namespace Balance;

/// <summary>The time played, and the short breaks in it: each one brings half as much experience again for a while.</summary>
public sealed class Clock
{
    const float BoostMinutes = 15;

    float lastBreak = float.MinValue;

    public float Minutes { get; private set; }
    public float Hours => Minutes / 60;
    public bool IsRested => Minutes < lastBreak + BoostMinutes;

    public void Pass(float seconds) => Minutes += seconds / 60;

    public void TakeBreak() => lastBreak = Minutes;
}
