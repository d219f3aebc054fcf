namespace app.gui;

/// <summary>Where the buttons of play stand on the screen, and how large: as they were made, or as the player has laid them out.</summary>
public static class GUIButtonLayout
{
    /// <summary>
    /// Middles, in pixels from the lower right corner: potion, attacks, skills, the ultimate skill, dodging. They stand as their keys lie side by side,
    /// and leave the middle of the lower edge free, where the hero comes in.
    /// </summary>
    static readonly Vector2[] defaultPadLayout = [new(-33, 107), new(-80, 45), new(-33, 45), new(-174, 45), new(-127, 45), new(-221, 45), new(-80, 107)];

    /// <summary>Both buttons for dodging, of which one is seen, share a place.</summary>
    static int slot(int index) => Math.Min(index, ConfigData.PadSlots - 1);

    /// <summary>One that was never stored has no size.</summary>
    static bool isStored(int index) => SystemManager.config.isFlag(ConfigFlag.CustomPad) && SystemManager.config.padScales[slot(index)] != 0;

    public static Vector2 getButtonPosition(int index) =>
        isStored(index) ? SystemManager.config.padPositions[slot(index)] : defaultPadLayout[slot(index)] * Grid.Pixel;

    public static float getButtonSize(int index) => isStored(index) ? SystemManager.config.padScales[slot(index)] : 1;

    public static void initLayout(IReadOnlyList<SceneObject?> buttons)
    {
        for (int i = 0; i < buttons.Count; i++)
        {
            if (buttons[i]?.Get<Rect>() is not { } rect) continue;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(1, 0), new(1, 0), new(0.5f));
            var room = rect.Object.Parent!.Get<Rect>()!.Size; // a flatter window than that in which they were laid out has less
            rect.AnchoredPosition = Vector2.Clamp(getButtonPosition(i), new(-room.X, 0), new(0, room.Y));
            float size = getButtonSize(i);
            rect.Object.LocalScale = new(size, MathF.Abs(size), 1);
        }
    }
}
