/// <summary>The stoker, what he throws about, and where he lived.</summary>
public static class StokerSheets
{
    const string Drawn = "bosses effects";

    public static readonly Share[] All =
    [
        Share.Sheet("flamer", Drawn, StokerMoves.AddTo),
        Share.Sheet("flamer_effects", Drawn, StokerEffects.AddTo),
        Share.Sheet("flamer_place", Drawn, StokersPlace.AddTo),
    ];
}
