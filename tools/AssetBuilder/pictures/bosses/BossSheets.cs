/// <summary>The sheets of the bosses, named like their kinds: each figure, its parts, what it throws, and the place that it has to itself.</summary>
public static class BossSheets
{
    public static readonly AssetPart[] All =
    [
        Boss("glinarz", HillGolemMoves.AddTo), Boss("glinarz_effects", HillEffects.AddTo),
        .. Enumerable.Range(0, 3).Select(phase => Boss($"glinarz_hand_left{phase}", s => HillHandMoves.AddTo(s, false, phase))),
        .. Enumerable.Range(0, 3).Select(phase => Boss($"glinarz_hand_right{phase}", s => HillHandMoves.AddTo(s, true, phase))),
        Boss("euroza", RiverMoves.AddTo), Boss("euroza_effects", RiverEffects.AddTo), Boss("euroza_place", MillThings.AddTo),
        Boss("lustrel", ChandelierMoves.AddTo), Boss("lustrel_effects", ChandelierEffects.AddTo), Boss("lustrel_place", BallroomThings.AddTo),
        Boss("flamer", StokerMoves.AddTo), Boss("flamer_effects", StokerEffects.AddTo), Boss("flamer_place", StokersPlace.AddTo),
        Boss("winzald", KiteMoves.AddTo), Boss("winzald_effects", KiteEffects.AddTo), Boss("winzald_place", KitePlace.AddTo),

        // The guards of the gate and the moth have a whole sheet in each phase, all with the same clips.
        .. Phases("machir", 4, GuardMoves.AddWatch), .. Phases("dolu", 3, GuardMoves.AddDoor), .. Phases("mashuri", 3, MothMoves.AddTo),
        Boss("guard_effects", GuardEffects.AddTo), Boss("mashuri_effects", MothEffects.AddTo), Boss("keeper_places", KeeperPlaces.AddTo),

        Boss("judarl", WinchTowerMoves.AddTo), Boss("judarl_head", WinchLampMoves.AddTo), Boss("judarl_eye", WinchEyeMoves.AddTo),
        Boss("judarl_arm_left", s => WinchArmMoves.AddTo(s, false)), Boss("judarl_arm_right", s => WinchArmMoves.AddTo(s, true)),
        Boss("judarl_effects", WinchEffects.AddTo), Boss("winch", WinchPlace.AddTo),
    ];

    static AssetPart Boss(string name, Action<SheetMaker> draw) => AssetPart.Sheet(name, "bosses things effects", draw);

    static IEnumerable<AssetPart> Phases(string kind, int count, Action<SheetMaker, int> draw) =>
        Enumerable.Range(0, count).Select(phase => Boss(phase == 0 ? kind : $"{kind}_{phase}", s => draw(s, phase)));
}
