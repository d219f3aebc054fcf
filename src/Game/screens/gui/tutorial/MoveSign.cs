/*
 * Draws the sign for moving in two forms, a cluster of keys and a stick, and shows the one that
 * fits the device used last. add builds both and hands them to the component, whose watches then
 * switch and label them.
 */
namespace app.gui;

/// <summary>What moves the hero: four keys, or the stick of a gamepad.</summary>
public sealed class MoveSign : Component
{
    /// <summary>
    /// No button has this name here: TutorialPrompt compares its action with it to draw this sign
    /// instead of a single key.
    /// </summary>
    public const string Action = "Move";

    const float Step = 17, Scale = 0.64f;

    /// <summary>
    /// Laid out as on a keyboard: W at (0, -8.5) above S at (0, 8.5), with A and D 17 to either
    /// side.
    /// </summary>
    static readonly (KeyCode Key, float X, float Y)[] places =
        [(KeyCode.W, 0, -Step / 2), (KeyCode.A, -Step, Step / 2), (KeyCode.S, 0, Step / 2), (KeyCode.D, Step, Step / 2)];

    SceneObject keys = null!, stick = null!;
    Label[] letters = null!;

    public static void add(SceneObject sign)
    {
        var keys = new SceneObject("Keys", sign) { LocalScale = new(Scale, Scale, 1) };
        keys.Add(new Rect());
        // The letters stay empty until OnStart, which pairs them with places by position, so both
        // must keep the same order.
        var letters = Array.ConvertAll(places, place =>
        {
            Widgets.picture(keys, InterfaceSprites.key, Grid.middle(place.X, place.Y, 0, 0)).SetNativeSize();
            var letter = Widgets.label(keys, "", Grid.middle(place.X, place.Y - 1.5f, 24, 16), 8, TextAlign.Center);
            (letter.Color, letter.HasRim) = (Inks.dark, false);
            return letter;
        });
        var stick = Widgets.picture(sign, InterfaceSprites.stick, Grid.middle(0, 0, 0, 0));
        stick.SetNativeSize();
        sign.Add(new MoveSign { keys = keys, stick = stick.Object, letters = letters });
    }

    protected override void OnStart()
    {
        Watch(() => World.Devices.LastUsed == DeviceKind.Gamepad, isPad => (stick.Active, keys.Active) = (isPad, !isPad));
        foreach (var (place, letter) in places.Zip(letters)) Watch(() => World.Devices.Signs[(int)place.Key], sign => letter.Text = sign);
    }
}
