/// <summary>The sheets of the winch tower: what stands, its head, its arms, what hangs in it, and what all of them throw.</summary>
public static class WinchSheets
{
    public static readonly Share[] All =
    [
        Boss("judarl", WinchTowerMoves.AddTo),
        Boss("judarl_head", WinchLampMoves.AddTo),
        Boss("judarl_arm_left", s => WinchArmMoves.AddTo(s, false)),
        Boss("judarl_arm_right", s => WinchArmMoves.AddTo(s, true)),
        Boss("judarl_eye", WinchEyeMoves.AddTo),
        Boss("judarl_effects", WinchEffects.AddTo),
        Boss("winch", WinchPlace.AddTo),
    ];

    static Share Boss(string kind, Action<SheetMaker> draw) => Share.Sheet(kind, "bosses things effects", draw);
}
