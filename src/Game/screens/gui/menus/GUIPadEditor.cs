/*
 * Works on a copy of the play buttons and writes it to the config only on closing. Touches go
 * through pick and drag, keys through the PadIcon of the selected icon, and both end in place,
 * which keeps the icon inside its area. Moving or resizing calls change, which sets CustomPad and
 * isChanged; resetLayout clears the flag but still counts as a change. On closing, store writes
 * positions and scales only if CustomPad is set.
 */
namespace app.gui;

/// <summary>
/// Lets the player lay out the buttons of play: a touch chooses one, and it follows the finger once it has been held for a moment. The keys take hold
/// of the lit one and let it go again. They stay in the right half, for the left thumb has the stick.
/// </summary>
public sealed class GUIPadEditor : GUIScreen
{
    const float HoldSeconds = 0.15f, BlinkPace = 10, Faintest = 0.1f, Pale = 0.4f, Smallest = 0.6f, Largest = 1.6f, KeyPace = 160;
    const int FirstDodge = 6;

    static readonly SpriteId[] signs = [InterfaceSprites.potion, .. InterfaceSprites.padSigns[1..6], InterfaceSprites.dodge, InterfaceSprites.dodge];

    /// <summary>
    /// Same order as signs: six actions, then the two kinds of dodge button, of which build shows
    /// at most one.
    /// </summary>
    readonly SceneObject[] icons = new SceneObject[signs.Length];
    SceneObject? selected, dragged;
    Slider sizeSlider = null!;
    CanvasGroup sizeRow = null!;
    KeyRow keys = null!;
    /// <summary>
    /// Seconds since the current touch began; pick sets it back to 0.
    /// </summary>
    float holdTime;
    bool isChanged;

    static ConfigData config => SystemManager.config;

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        Widgets.dusk(layout); // the settings behind it have buttons, too
        (selected, dragged, isChanged) = (null, null, false);
        var area = new SceneObject("SafeArea", layout); // as in play
        area.Add(new Rect());
        area.Add<CustomCanvasScaler>();
        for (int i = 0; i < icons.Length; i++)
        {
            icons[i] = Widgets.picture(area, i < FirstDodge ? InterfaceSprites.emptyAction : InterfaceSprites.dodgeActions[i - FirstDodge],
                Grid.bottomRight(0, 0, 42, 42)).Object;
            Widgets.picture(icons[i], signs[i], Grid.middle(0, 0, 32, 32)).SetNativeSize();
            icons[i].Active = i < FirstDodge || i - FirstDodge == config.dodgeButtonMode;
            var icon = icons[i];
            // Holding by keys has to select the icon, too, because held looks only at the selected
            // one.
            icon.Add(new PadIcon { onHeld = () => select(icon) });
        }
        GUIButtonLayout.initLayout(icons);

        var window = Widgets.window(layout, Grid.topLeft(24, 40, 250, 150), TextTable.getSystem(SystemText.ButtonLayout));
        sizeSlider = Widgets.sliderRow(window, TextTable.getSystem(SystemText.ButtonSize), Grid.top(0, 22, 222, 27), 1);
        (sizeSlider.Least, sizeSlider.Most, sizeSlider.Interactable) = (Smallest, Largest, false);
        sizeSlider.SetQuietly(1);
        sizeSlider.Changed += onSize;
        sizeRow = sizeSlider.Object.Parent!.Add(new CanvasGroup { Alpha = Pale }); // until a button is chosen
        Widgets.button(window, TextTable.getSystem(SystemText.Defaults), Grid.top(0, 56, 222, 26)).onClicked = resetLayout;
        var exit = Widgets.button(window, TextTable.getSystem(SystemText.Close), Grid.top(0, 88, 222, 26));
        exit.onClicked = close;
        var foot = new SceneObject("Foot", window);
        foot.Add(Grid.bottomRight(0, 7, 0, 0));
        keys = KeyRow.add(foot, close);
        keys.add("AttackA", SystemText.OK);
        keys.mainButton = exit; // whoever has clicked a button of play and then OK doesn't want to hold it
        focus.setDefault(exit);
    }

    public override void close()
    {
        // Stores only while open, so a second call writes nothing, and not at all if nothing was
        // moved, resized or reset.
        if (isOpen && isChanged) store();
        base.close();
    }

    protected override void update()
    {
        if (AppInput.Instance is { isSubmit: true } && AppInput.currentSelected?.Get<Slider>() != null) keys.ExitButton.Submit(); // as in the settings
        // The sine is brought from -1..1 to 0..1, so the picture swings between 0.1 and 1 and
        // stands at 0.55 when the sine is 0.
        if (selected?.Get<Image>() is { } picture)
            picture.Alpha = Faintest + (1 - Faintest) * (MathF.Sin((float)World.Time * BlinkPace) + 1) / 2;
        var touch = World.Devices.Touches[0];
        // A touch that has just begun only chooses. It has to last longer than 0.15 seconds before
        // the icon follows, so a tap moves nothing.
        if (touch.Began) pick(touch.Position);
        else if (dragged != null && holdTime > HoldSeconds && !touch.IsLost) drag(dragged, touch.Position); // the last bit of its way, too
        if (touch.IsPressed) holdTime += World.Delta;
        else dragged = null;
        // While an icon is held by the keys, going back lets go of it. This is set anew in each
        // update, as the hold can end at any time.
        keys.back = held is { } icon ? () => icon.Cancel() : null;
        // Speed is per second: a full push for 0.5 seconds moves the icon by 80.
        if (held != null && AppInput.Instance is { isUIMoveInput: true })
            place(selected!, selected!.Get<Rect>()!.AnchoredPosition + World.Devices.Move * KeyPace * World.Delta);
    }

    /// <summary>By the keys.</summary>
    PadIcon? held => selected?.Get<PadIcon>() is { isHeld: true } icon ? icon : null;

    void pick(Vector2 pixel)
    {
        // A touch beside all icons drags nothing but leaves the selection alone, or reaching for
        // the size slider would lose it.
        dragged = Array.FindLast(icons, icon => icon.Active && icon.Get<Rect>()!.Contains(pixel)); // of two that overlap the upper one
        holdTime = 0;
        if (dragged != null) select(dragged);
    }

    void select(SceneObject icon)
    {
        if (icon == selected) return;
        // The last one may have been at its faintest in the blink, so it gets its full strength
        // back.
        if (selected != null) selected.Get<Image>()!.Alpha = 1;
        (selected, sizeSlider.Interactable, sizeRow.Alpha) = (icon, true, 1);
        sizeSlider.SetQuietly(MathF.Abs(icon.LocalScale.X));
    }

    void drag(SceneObject icon, Vector2 pixel)
    {
        var room = icon.Parent!.Get<Rect>()!;
        // Moves the origin from the middle to the lower right corner. In an area of 800 x 400 the
        // point (300, -100) becomes (300 - 400, -100 + 200) = (-100, 100).
        place(icon, room.ToLocal(pixel) - room.Size * new Vector2(0.5f, -0.5f));
    }

    /// <summary>From the lower right corner.</summary>
    void place(SceneObject icon, Vector2 position)
    {
        var room = icon.Parent!.Get<Rect>()!.Size;
        // X runs from minus half the width to 0. With a width of 800, an icon pulled to -500 stops
        // at -400.
        icon.Get<Rect>()!.AnchoredPosition = Vector2.Clamp(position, new(-room.X / 2, 0), new(0, room.Y));
        change();
    }

    void onSize(float scale)
    {
        if (selected == null) return;
        selected.LocalScale = new(scale, scale, 1);
        change();
    }

    void change()
    {
        config.setFlag(ConfigFlag.CustomPad);
        isChanged = true;
    }

    void resetLayout()
    {
        // Without the flag, store skips the positions but still saves the config. Moving an icon
        // after this sets the flag again, and then all visible icons are stored.
        config.clearFlag(ConfigFlag.CustomPad);
        isChanged = true;
        GUIButtonLayout.initLayout(icons);
        sizeSlider.SetQuietly(1);
    }

    void store()
    {
        for (int i = 0; config.isFlag(ConfigFlag.CustomPad) && i < icons.Length; i++)
        {
            if (!icons[i].Active) continue;
            // Indices beyond the last slot share it. The hidden dodge button has been skipped
            // above, so it can't overwrite the place of the visible one.
            int slot = Math.Min(i, ConfigData.PadSlots - 1);
            (config.padPositions[slot], config.padScales[slot]) = (icons[i].Get<Rect>()!.AnchoredPosition, icons[i].LocalScale.X);
        }
        SystemManager.current.saveConfig();
        GUIManager.Instance?.resetPadLayout();
    }
}
