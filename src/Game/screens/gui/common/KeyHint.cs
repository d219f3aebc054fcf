namespace app.gui;

/// <summary>The key or button that does something, in the signs of the device that was used last. A text may stand behind it.</summary>
public sealed class KeyHint : Component
{
    const float Largest = 19 * Grid.Pixel;

    // By action: the key, and the button of a gamepad.
    static readonly Dictionary<string, (KeyCode Key, SpriteId Button)> signs = new()
    {
        ["AttackA"] = (KeyCode.J, InterfaceSprites.faceButtons[0]), ["AttackB"] = (KeyCode.K, InterfaceSprites.faceButtons[1]),
        ["SkillA"] = (KeyCode.U, InterfaceSprites.faceButtons[2]), ["SkillB"] = (KeyCode.I, InterfaceSprites.faceButtons[3]),
        ["Special"] = (KeyCode.O, InterfaceSprites.triggers[0]), ["Potion"] = (KeyCode.H, InterfaceSprites.shoulders[0]),
        ["Dodge"] = (KeyCode.L, InterfaceSprites.shoulders[1]), ["Pause"] = (KeyCode.P, InterfaceSprites.middleButtons[1]),
        ["Select"] = (KeyCode.M, InterfaceSprites.middleButtons[0]),
    };

    public required string Action { get; init; }
    public required Image Cap { get; init; }
    public required Label Letter { get; init; }

    protected override void OnStart()
    {
        var (key, button) = signs[Action];
        Watch(() => World.Devices.LastUsed == DeviceKind.Gamepad ? null : World.Devices.Signs[(int)key], letter => show(letter, button));
    }

    void show(string? letter, SpriteId button)
    {
        bool isPad = letter == null;
        Cap.Sprite = Assets.Get(isPad ? button : InterfaceSprites.key);
        Cap.SetNativeSize();
        if (Cap.Rect.SizeDelta.Y > Largest) Cap.Rect.SizeDelta *= Largest / Cap.Rect.SizeDelta.Y;
        Letter.Text = letter ?? "";
    }
}
