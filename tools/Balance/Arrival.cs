namespace Balance;

/// <summary>How a player came to a place, and how he fared there.</summary>
/// <param name="Endurance">The blows of the strength 1 that he takes from full life.</param>
/// <param name="Earned">All gems so far.</param>
public sealed record Arrival(WMData Place, float Hour, int Level, int Weapon, float Endurance, double Gems, double Earned, int Materials)
{
    public int Defeats { get; init; }
    public float Minutes { get; init; }
}
