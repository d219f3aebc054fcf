using app.gui;

namespace app;

/// <summary>How a large menu looks: the settings.</summary>
static class MenuLook
{
    public static SceneObject buildSettings()
    {
        var canvas = Widgets.canvas("Settings");
        canvas.Add<AppInput>();
        Widgets.picture(canvas, TitleSprites.town, Grid.bottom(0, 0, 640, 480));
        Widgets.dusk(canvas);
        var stage = Widgets.stage(canvas);
        var window = Widgets.window(stage, Grid.topLeft(20, 18, 600, 276), TextTable.getSystem(SystemText.Settings));
        SystemText[] flags = [SystemText.SmoothPicture, SystemText.HideButtons, SystemText.LowResolution, SystemText.FewerEffects, SystemText.FixedStick,
            SystemText.AimOff, SystemText.ShowArrow], volumes = [SystemText.Music, SystemText.Sounds, SystemText.CameraShake, SystemText.DamageNumbers];
        for (int i = 0; i < flags.Length; i++) Widgets.toggleRow(window, TextTable.getSystem(flags[i]), place(0, i), i is 0 or 6);
        for (int i = 0; i < volumes.Length; i++)
        {
            var row = Widgets.sliderRow(window, TextTable.getSystem(volumes[i]), place(1, i), new[] { 0.7f, 0.8f, 1, 0.5f }[i]);
            if (i == 0) row.Object.Add<ChosenAtFirst>();
        }
        Widgets.choiceRow(window, TextTable.getSystem(SystemText.AutoAim), place(1, 4), TextTable.getSystem(SystemText.AimAhead),
            TextTable.getSystem(SystemText.AimNearest));
        Widgets.choiceRow(window, TextTable.getSystem(SystemText.DodgeButton), place(1, 5), TextTable.getSystem(SystemText.DodgeButtonA),
            TextTable.getSystem(SystemText.DodgeButtonB), TextTable.getSystem(SystemText.NoDodgeButton));
        Widgets.choiceRow(window, TextTable.getSystem(SystemText.Language), place(1, 6), [.. Enumerable.Range(0, 4).Select(TextTable.getLanguageName)])
            .SetQuietly(TextTable.language);
        Widgets.picture(window, InterfaceSprites.divider, Grid.bottom(0, 41, 400, 5));
        SystemText[] more = [SystemText.Defaults, SystemText.ButtonLayout, SystemText.HowToPlay, SystemText.Community];
        for (int i = 0; i < more.Length; i++) Widgets.button(window, TextTable.getSystem(more[i]), Grid.bottomLeft(16 + i * 143, 12, 139, 24),
            size: Inks.Small);
        Widgets.hints(stage, 24, 5, ("AttackA", TextTable.getSystem(SystemText.OK)), ("AttackB", TextTable.getSystem(SystemText.Close)));
        Widgets.selectionLight(canvas);
        return canvas;

        static Rect place(int column, int row) => Grid.topLeft(16 + column * 288, 20 + row * 29, 280, 27);
    }
}
