namespace app.gui;

/// <summary>The key or button that does something, in the signs of the device that was used last. A text may stand behind it.</summary>
public sealed class KeyHint : Component
{
    const float Largest = 19 * Grid.Pixel;

    // By action: the letter on the keyboard, and the button of a gamepad.
    static readonly Dictionary<string, (string Key, SpriteId Button)> signs = new()
    {
        ["AttackA"] = ("J", InterfaceSprites.faceButtons[0]), ["AttackB"] = ("K", InterfaceSprites.faceButtons[1]),
        ["SkillA"] = ("U", InterfaceSprites.faceButtons[2]), ["SkillB"] = ("I", InterfaceSprites.faceButtons[3]),
        ["Special"] = ("O", InterfaceSprites.triggers[0]), ["Potion"] = ("H", InterfaceSprites.shoulders[0]),
        ["Dodge"] = ("L", InterfaceSprites.shoulders[1]), ["Pause"] = ("P", InterfaceSprites.middleButtons[1]), ["Select"] = ("M", InterfaceSprites.middleButtons[0]),
    };

    public required string Action { get; init; }
    public required Image Cap { get; init; }
    public required Label Letter { get; init; }

    protected override void OnStart() => Watch(() => World.Devices.LastUsed == DeviceKind.Gamepad, show);

    void show(bool isPad)
    {
        var (key, button) = signs[Action];
        Cap.Sprite = Assets.Get(isPad ? button : InterfaceSprites.key);
        Cap.SetNativeSize();
        if (Cap.Rect.SizeDelta.Y > Largest) Cap.Rect.SizeDelta *= Largest / Cap.Rect.SizeDelta.Y;
        Letter.Text = isPad ? "" : key;
    }
}
