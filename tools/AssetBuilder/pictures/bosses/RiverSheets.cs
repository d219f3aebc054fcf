/// <summary>The sheets of the frozen river: its wheels, what it throws, and the mill that they belong to.</summary>
public static class RiverSheets
{
    const string drawnIn = "bosses things effects";

    public static readonly Share[] All =
    [
        Share.Sheet("euroza", drawnIn, RiverMoves.AddTo),
        Share.Sheet("euroza_effects", drawnIn, RiverEffects.AddTo),
        Share.Sheet("euroza_place", drawnIn, MillThings.AddTo),
    ];
}
