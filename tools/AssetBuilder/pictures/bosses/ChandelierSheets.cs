/// <summary>The sheets of the chandelier: its body and ring, what it throws, and the hall that it hung in.</summary>
public static class ChandelierSheets
{
    const string drawnIn = "bosses things effects";

    public static readonly Share[] All =
    [
        Share.Sheet("lustrel", drawnIn, ChandelierMoves.AddTo),
        Share.Sheet("lustrel_effects", drawnIn, ChandelierEffects.AddTo),
        Share.Sheet("lustrel_place", drawnIn, BallroomThings.AddTo),
    ];
}
