/// <summary>The kite, the wind it makes, and the street that it was sewn in.</summary>
public static class KiteSheets
{
    const string Drawn = "bosses effects";

    public static readonly Share[] All =
    [
        Share.Sheet("winzald", Drawn, KiteMoves.AddTo),
        Share.Sheet("winzald_effects", Drawn, KiteEffects.AddTo),
        Share.Sheet("winzald_place", Drawn, KitePlace.AddTo),
    ];
}
