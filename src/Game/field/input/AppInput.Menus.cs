namespace app.manager;

/// <summary>What only menus ask for.</summary>
public sealed partial class AppInput
{
    InputButton menuBits, menuTriggers;

    /// <summary>The light goes on by itself only for those who steer it; a mouse stays where it is.</summary>
    public static bool isByKeys => World.Current.Devices.LastUsed is DeviceKind.Keyboard or DeviceKind.Gamepad;

    /// <summary>The buttons went down in this frame, also those that have no meaning for the game while a menu is open.</summary>
    public bool isMenuTrigger(InputButton mask) => (menuTriggers & mask) == mask;
}
