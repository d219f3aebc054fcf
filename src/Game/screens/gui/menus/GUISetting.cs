/*
 * Builds the settings window from toggles, sliders and lists; each is filled from
 * SystemManager.config and writes back to it as soon as it changes. The left column comes from the
 * flags table, the right one from the helpers addVolume, addSlider and addChoice. The rows hold
 * what was read while build ran, so resetToDefault and a change of language are shown by a
 * rebuild. Between builds, update watches for a new language and for OK on a slider, and close has
 * the config saved before the screen goes.
 */
namespace app.gui;

/// <summary>The player's settings. Each counts from the moment in which it is changed, and is written down when the screen closes.</summary>
public sealed class GUISetting : GUIScreen
{
    /// <summary>
    /// The order is that of the rows in the left column, since build passes the index on to place.
    /// The seven entries fill rows 0 to 6, and an added one would take the row below.
    /// </summary>
    static readonly (ConfigFlag Flag, SystemText Name)[] flags =
    [
        (ConfigFlag.FPS60, SystemText.SmoothPicture), (ConfigFlag.HidePad, SystemText.HideStick), (ConfigFlag.LowRes, SystemText.LowResolution),
        (ConfigFlag.LiteMode, SystemText.FewerEffects), (ConfigFlag.FixPad, SystemText.FixedStick), (ConfigFlag.AimOff, SystemText.AimOff),
        (ConfigFlag.ShowArrow, SystemText.ShowArrow),
    ];

    int shownLanguage;

    static ConfigData config => SystemManager.config;

    GUIPadEditor ButtonSetting => field ??= add<GUIPadEditor>(Object.Parent!);

    protected override bool pausesGame => false;
    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var stage = Widgets.stage(layout);
        var window = Widgets.window(stage, Grid.topLeft(20, 18, 600, 276), TextTable.getSystem(SystemText.Settings));
        for (int i = 0; i < flags.Length; i++)
        {
            var (flag, name) = flags[i];
            // flag is declared within the loop, so each handler keeps the flag of its own row.
            Widgets.toggleRow(window, TextTable.getSystem(name), place(0, i), config.isFlag(flag)).Changed += on => config.setFlag(flag, on);
        }
        // The last argument is the slider's lower end: camera shake stops at 0, while the volumes
        // and the damage numbers go down to -1.
        addVolume(window, 0, SystemText.Music, ConfigVolume.BGM, -1);
        addVolume(window, 1, SystemText.Sounds, ConfigVolume.SE, -1);
        addVolume(window, 2, SystemText.CameraShake, ConfigVolume.CameraShake, 0);
        addSlider(window, 3, SystemText.DamageNumbers, -1, config.damageSize, value => config.damageSize = value);
        addChoice(window, 4, SystemText.AutoAim, config.autoAimType, index => config.autoAimType = (byte)index, SystemText.AimAhead, SystemText.AimNearest);
        addChoice(window, 5, SystemText.DodgeButton, config.dodgeButtonMode, config.setDodgeButtonMode, SystemText.DodgeButtonA, SystemText.DodgeButtonB,
            SystemText.NoDodgeButton);
        shownLanguage = TextTable.language;
        var languages = Widgets.dropDownRow(window, TextTable.getSystem(SystemText.Language), place(1, 6));
        languages.Object.Add(new GUILanguageSelect { Target = languages });

        Widgets.picture(window, InterfaceSprites.divider, Grid.bottom(0, 41, 400, 5));
        addButtons(window);
        var keys = KeyRow.add(stage, close);
        keys.add("AttackA", SystemText.OK);
        keys.mainButton = keys.ExitButton; // whoever has clicked a switch and then OK doesn't want it back
    }

    public override void close()
    {
        // Nothing is saved if the screen is already closed. The test comes before base.close,
        // while isOpen still tells how things stood at the call.
        if (isOpen) SystemManager.current.saveConfig();
        base.close();
    }

    /// <summary>
    /// Columns are 288 apart and 280 wide, rows 29 apart and 27 high. place(1, 6), the language
    /// row, gives 16 + 288 = 304 from the left and 20 + 174 = 194 from the top.
    /// </summary>
    static Rect place(int column, int row) => Grid.topLeft(16 + column * 288, 20 + row * 29, 280, 27);

    static void addVolume(SceneObject window, int row, SystemText name, ConfigVolume volume, float least) =>
        addSlider(window, row, name, least, config.getValue(volume), value => config.setValue(volume, value));

    /// <summary>
    /// The handler is attached last, so that filling in the starting value can't write to the
    /// config.
    /// </summary>
    static void addSlider(SceneObject window, int row, SystemText name, float least, float value, Action<float> changed)
    {
        var slider = Widgets.sliderRow(window, TextTable.getSystem(name), place(1, row), 0);
        slider.Least = least;
        slider.SetQuietly(value);
        slider.Changed += changed;
    }

    /// <summary>
    /// What is kept in the config is the index into options, so their order has a meaning: for
    /// autoAimType, 0 is AimAhead and 1 is AimNearest. Reordering them would change what a stored
    /// number selects.
    /// </summary>
    static void addChoice(SceneObject window, int row, SystemText name, int value, Action<int> changed, params SystemText[] options)
    {
        var choice = Widgets.choiceRow(window, TextTable.getSystem(name), place(1, row), [.. options.Select(TextTable.getSystem)]);
        choice.SetQuietly(value);
        choice.Changed += changed;
    }

    /// <summary>Pages in the browser only where somebody has set them up.</summary>
    void addButtons(SceneObject window)
    {
        const float room = 572, gap = 4;
        var buttons = new List<(SystemText Name, Action Do)> { (SystemText.Defaults, resetToDefault), (SystemText.ButtonLayout, ButtonSetting.open) };
        addPage(SystemText.HowToPlay, TextTable.language == (int)Language.Japanese ? "beginnersguide_jp" : "beginnersguide_en");
        addPage(SystemText.Community, "community");
        // The buttons share the width evenly, however many pages there are: two get a step of 286
        // and a width of 282, four get 143 and 139.
        float step = room / buttons.Count;
        for (int i = 0; i < buttons.Count; i++)
            Widgets.button(window, TextTable.getSystem(buttons[i].Name), Grid.bottomLeft(16 + i * step, 12, step - gap, 24), size: Inks.Small).onClicked = buttons[i].Do;

        void addPage(SystemText name, string key)
        {
            if (World.Services.Settings.Pages.GetValueOrDefault(key) is { } page) buttons.Add((name, () => World.Services.Device.OpenPage(page)));
        }
    }

    protected override void update()
    {
        // There is nothing else on a slider that OK could mean.
        if (AppInput.Instance is { isSubmit: true } && AppInput.currentSelected?.Get<Slider>() != null) Object.GetBelow<KeyRow>()!.ExitButton.Submit();
        // The texts are fetched once per build, so a new language needs a rebuild. That sets
        // shownLanguage again, which ends the condition.
        if (shownLanguage != TextTable.language) rebuild();
    }

    /// <summary>
    /// Resets the config and, if there is a GUIManager, the pad layout, then rebuilds, because the
    /// rows would go on showing the old values. Saving is left to close.
    /// </summary>
    void resetToDefault()
    {
        config.setDefault();
        GUIManager.Instance?.resetPadLayout();
        rebuild();
    }
}
