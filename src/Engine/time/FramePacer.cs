namespace Engine;

/// <summary>
/// Decides how many steps of the game come before the next picture. A display of about 60 Hz keeps the time by itself: one picture is one
/// step, unless the clock is half a step ahead. Elsewhere the clock decides and the loop waits. A late picture is caught up, but not a long stop.
/// </summary>
public sealed class FramePacer
{
    public const long Step = 1_000_000_000 / 60;
    const int MostSteps = 4;
    const long LongStop = MostSteps * Step, Drift = Step / 50; // a picture of 59 or 61 Hz is so much longer or shorter than a step

    long due;

    /// <param name="now">Nanoseconds of any steady clock, taken after the last picture was shown.</param>
    /// <param name="refreshRate">What the display says of itself; 0 if it says nothing or the window is hidden.</param>
    /// <param name="picturesPerSecond">60 or 30.</param>
    /// <returns>Nanoseconds to wait, and the steps to make then.</returns>
    public (long Wait, int Steps) Next(long now, float refreshRate, int picturesPerSecond)
    {
        int each = picturesPerSecond > 30 ? 1 : 2;
        long late = now - due;
        if (each == 1 && refreshRate is >= 59 and <= 61)
        {
            if (late < -LongStop) // some drivers show a picture at once, whatever the display says
            {
                due += Step - Drift / 4; // one that was taken for such a driver by mistake soon keeps the time again
                return (-LongStop - late, 1);
            }
            int count = (int)Math.Clamp((late + Step / 2) / Step + 1, 1, MostSteps);
            due = late > LongStop ? now + Step : due + count * Step + Math.Clamp(late - (count - 1) * Step, -Drift, Drift);
            return (0, count);
        }
        if (late < 0 && late > -2 * each * Step)
        {
            due += each * Step;
            return (-late, each);
        }
        int steps = (int)Math.Clamp(late / Step + 1, each, MostSteps);
        due = Math.Abs(late) > LongStop ? now + each * Step : due + steps * Step;
        return (0, steps);
    }
}
