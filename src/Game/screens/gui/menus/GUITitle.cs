/*
 * Builds the title screen and leads from it into play. OnStart fades in and then mentions an old
 * backup if there is one; update ties the restore button to the sign-in and lets the pause key
 * press start. startGame picks where to go, asks about a run left unfinished, and moves on after
 * the blink and the fade. MainCanvas.Interactable serves as the lock: it is off during both fades,
 * and update does nothing meanwhile.
 */
namespace app.gui;

/// <summary>The title: one great wish, and a few small ones.</summary>
public sealed class GUITitle : GUIScreen, IFades
{
    const float FadeFrames = 30, BlinkFrames = 4;
    /// <summary>
    /// Ten loops of 4 frames make 40 frames of blinking. An even number of yoyo loops ends where it
    /// began, with the button visible for the fade.
    /// </summary>
    const int Blinks = 10;

    ButtonControl startButton = null!, cloudLoad = null!;

    public GUIFade Fade { get; set; } = null!;

    /// <summary>
    /// Each screen is added at its first use. build passes config.open and cloud.open as delegates,
    /// which already reads these two properties, so both screens are made along with the title;
    /// longText is read inside a lambda and waits for the first click.
    /// </summary>
    GUISetting config => field ??= add<GUISetting>(Object.Parent!);
    GUILongText longText => field ??= add<GUILongText>(Object.Parent!);
    GUICloud cloud => field ??= add<GUICloud>(Object.Parent!);

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        var logo = Widgets.picture(layout, TitleSprites.logo, Grid.topLeft(24, 18, 0, 0));
        logo.SetNativeSize();
        Widgets.hero(layout, GameData.current.inventory.hero, Grid.bottom(150, 15, 60, 60), 1, faces: -1);

        bool isKnown = GameData.current.isFlag(GameFlag.Opening);
        startButton = named(isKnown ? SystemText.Continue : SystemText.Start, Widgets.button(layout, "", Grid.bottomLeft(34, 148, 150, 34), size: Inks.Large));
        startButton.onClicked = () => Run(startGame);
        // The button's own sound is off because startGame plays SE.start, and only once it is
        // settled that play begins.
        startButton.SE_ID = null;
        focus.setDefault(startButton);
        addButton(0, SystemText.Settings, InterfaceSprites.settings, config.open);
        cloudLoad = addButton(1, SystemText.RestoreGame, InterfaceSprites.restore, cloud.open);
        addButton(2, SystemText.StoreGame, InterfaceSprites.store, () => SystemManager.current.service.upload(0));
        // Takes the last row, so that leaving it out makes no gap.
        if (releaseNote != null) addButton(3, SystemText.News, IconSprites.experience[0], () => Run(showReleaseNote));
        addSmall(0, SystemText.PrivacyPolicy, ScenarioMessageId.Privacy_Policy);
        addSmall(1, SystemText.Credits, ScenarioMessageId.Staff_Credit);
        Widgets.label(layout, $"Ver {World.Services.Device.Version}", Grid.bottomRight(12, 8, 100, 12), Inks.Small, TextAlign.Right).Color = Inks.quiet;

        ButtonControl addButton(int row, SystemText name, SpriteId sign, Action onClicked)
        {
            // Rows run downwards: 0 to 3 lie 118, 91, 64 and 37 above the bottom, 3 apart. The
            // lowest just clears the small buttons, which reach up to 12 + 20 = 32.
            var made = named(name, Widgets.button(layout, "", Grid.bottomLeft(34, 118 - row * 27, 150, 24), sign, signSize: 18));
            made.onClicked = onClicked;
            return made;
        }

        void addSmall(int column, SystemText name, ScenarioMessageId text) =>
            named(name, Widgets.button(layout, "", Grid.bottomLeft(34 + column * 76, 12, 74, 20), size: 7.6f)).onClicked = () => longText.open(name, text);

        // The language may change in the settings, which open over all this.
        static ButtonControl named(SystemText name, ButtonControl button)
        {
            button.Labels[0].Object.Add(AppText.of(name));
            return button;
        }
    }

    /// <summary>None where nobody has set up such a page.</summary>
    string? releaseNote => World.Services.Settings.Pages.GetValueOrDefault(
        TextTable.language == (int)Language.Japanese ? "ReleaseNote" : "ReleaseNote_en");

    protected override void OnStart() => Run(async () =>
    {
        AdvertisementManager.Instance?.Initialize();
        MainCanvas.Interactable = false;
        await Fade.reqFadeAsync(true, FadeFrames, Lifetime);
        MainCanvas.Interactable = true;
        // Without saves or a backup time there is nothing to tell. The question comes after the
        // fade, when input is on again and it can be answered.
        if (SystemManager.current.saves?.gameDataSave.backupTime is not { } time) return;
        await question.tell($"{TextTable.getMessage(ScenarioMessageId.Save_OldBackup)} {time.ToLocalTime():yyyy-MM-dd HH:mm}", null, Lifetime);
    });

    protected override void update()
    {
        if (!MainCanvas.Interactable) return;
        cloudLoad.clickable = SystemManager.current.service.isAuthenticated;
        if (AppInput.Instance is { isPause: true, isCancel: false }) startButton.clickEvent(); // Escape is both, and only closes what is open
    }

    protected override void back() { }

    async Task startGame()
    {
        var system = SystemManager.current;
        // Only chosen here, not called: next runs at the very end, when the screen is dark.
        // Whoever has seen the opening goes to the sanctuary.
        Action next = GameData.current.isFlag(GameFlag.Opening) ? system.loadSanctuary : system.loadOpening;
        if (GameData.current.run != null)
        {
            var answer = await askResume();
            // Returns before input is locked or a sound is played, so the title stays as it was.
            // Otherwise Yes takes up the run and No goes to the sanctuary.
            if (answer == MessageBoxResult.Ok) return;
            next = answer == MessageBoxResult.Yes ? system.loadSuspend : system.loadSanctuary;
        }
        MainCanvas.Interactable = false;
        SEManager.Instance?.RequestSE(SE.start);
        await startButton.Object.Get<Image>()!.TweenAlpha(0, BlinkFrames).SetCurve(Curve.InOutSine).SetLoops(Blinks, LoopKind.Yoyo).Wait(Lifetime);
        Object.Parent!.Get<SceneMusic>()?.fadeOut(FadeFrames);
        await Fade.reqFadeAsync(false, FadeFrames, Lifetime);
        next();
    }

    /// <summary>OK stands for a change of mind: nothing has happened then.</summary>
    async Task<MessageBoxResult> askResume()
    {
        question.text = TextTable.getMessage(ScenarioMessageId.Resume_Labyrinth);
        // OK is labelled Close here, and cancelling gives the same answer, so that backing out of
        // the box can't be taken for No, which would start play without the run.
        question.buttonOK.text = TextTable.getSystem(SystemText.Close);
        (question.FirstChoice, question.CancelAnswer) = (MessageBoxResult.Yes, MessageBoxResult.Ok);
        var answer = await question.showAll(Lifetime);
        await question.closeAsync(Lifetime);
        return answer;
    }

    async Task showReleaseNote()
    {
        // The address is looked up again at this point, so it follows the language in use now and
        // not the one at build.
        if (await question.confirm(TextTable.getMessage(ScenarioMessageId.ReleaseNote), null, Lifetime)) World.Services.Device.OpenPage(releaseNote!);
    }
}
