namespace app;

public enum ConfigFlag
{
    FPS60, HidePad, LowRes, LiteMode, FixPad, AimOff, CustomPad, DodgeButton, ShowArrow, DodgeButtonB, Max,
}
