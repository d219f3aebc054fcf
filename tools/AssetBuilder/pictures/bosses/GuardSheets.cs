/// <summary>The guards of the gate and the moth, in each state of waking a whole sheet: all have the same clips.</summary>
public static class GuardSheets
{
    public static readonly Share[] All =
    [
        .. Enumerable.Range(0, 4).Select(i => Boss(Named("machir", i), s => GuardMoves.AddWatch(s, i))),
        .. Enumerable.Range(0, 3).Select(i => Boss(Named("dolu", i), s => GuardMoves.AddDoor(s, i))),
        .. Enumerable.Range(0, 3).Select(i => Boss(Named("mashuri", i), s => MothMoves.AddTo(s, i))),
        Boss("keeper_places", KeeperPlaces.AddTo),
        Boss("guard_effects", GuardEffects.AddTo),
        Boss("mashuri_effects", MothEffects.AddTo),
    ];

    static Share Boss(string kind, Action<SheetMaker> draw) => Share.Sheet(kind, "bosses things effects", draw);

    static string Named(string kind, int waking) => waking == 0 ? kind : $"{kind}_{waking}";
}
