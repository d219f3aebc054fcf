namespace app.gui;

/// <summary>What moves the hero: four keys, or the stick of a gamepad.</summary>
public sealed class MoveSign : Component
{
    public const string Action = "Move";

    const float Step = 17, Scale = 0.64f;

    static readonly (string Letter, float X, float Y)[] letters = [("W", 0, -Step / 2), ("A", -Step, Step / 2), ("S", 0, Step / 2), ("D", Step, Step / 2)];

    SceneObject keys = null!, stick = null!;

    public static void add(SceneObject sign)
    {
        var keys = new SceneObject("Keys", sign) { LocalScale = new(Scale, Scale, 1) };
        keys.Add(new Rect());
        foreach (var (letter, x, y) in letters)
        {
            Widgets.picture(keys, InterfaceSprites.key, Grid.middle(x, y, 0, 0)).SetNativeSize();
            var written = Widgets.label(keys, letter, Grid.middle(x, y - 1.5f, 24, 16), 8, TextAlign.Center);
            (written.Color, written.HasRim) = (Inks.dark, false);
        }
        var stick = Widgets.picture(sign, InterfaceSprites.stick, Grid.middle(0, 0, 0, 0));
        stick.SetNativeSize();
        sign.Add(new MoveSign { keys = keys, stick = stick.Object });
    }

    protected override void OnStart() => Watch(() => World.Devices.LastUsed == DeviceKind.Gamepad, isPad => (stick.Active, keys.Active) = (isPad, !isPad));
}
