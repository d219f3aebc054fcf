/// <summary>The sheets of the bosses, named like their kinds.</summary>
public static class BossSheets
{
    public static readonly Share[] All =
    [
        Boss("glinarz", HillGolemMoves.AddTo),
        .. Enumerable.Range(0, 3).Select(waking => Boss($"glinarz_hand_left{waking}", s => HillHandMoves.AddTo(s, false, waking))),
        .. Enumerable.Range(0, 3).Select(waking => Boss($"glinarz_hand_right{waking}", s => HillHandMoves.AddTo(s, true, waking))),
        Boss("glinarz_effects", HillEffects.AddTo),
        .. RiverSheets.All, .. ChandelierSheets.All,
        .. GuardSheets.All,
        .. StokerSheets.All, .. KiteSheets.All,
        .. WinchSheets.All,
    ];

    static Share Boss(string kind, Action<SheetMaker> draw) => Share.Sheet(kind, "bosses things effects", draw);
}
