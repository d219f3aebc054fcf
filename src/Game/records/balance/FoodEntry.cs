namespace app;

/// <summary>
/// A food: the amount that it gives, how many frames its buff lasts, a third value for its text, and the time that it grows in a planter.
/// </summary>
public sealed record FoodEntry(float[] values, int growHours, int growMinutes)
{
    public int growSeconds => growHours * 3600 + growMinutes * 60;
}
