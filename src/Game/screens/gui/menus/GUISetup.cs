/*
 * Leads through the first start as one asynchronous path. beginSetup fades in and offers to take
 * back a lone copy of earlier data; unless that is accepted, runSetup asks for consent, opens the
 * shop, and on its closing saves and loads the title. isDeclined links this path to build, which
 * shows a start button only after a refusal; that button enters runSetup again.
 */
namespace app.gui;

/// <summary>
/// The first start: the player agrees to how his data are treated and makes his hero. Whoever declines can begin again. Whoever has played before, and has
/// only a copy left of that, can take it instead.
/// </summary>
public sealed class GUISetup : GUIScreen, IFades
{
    const float FadeFrames = 30;

    bool isDeclined;

    public GUIFade Fade { get; set; } = null!;

    GUILongText privacyPolicyDisp => field ??= add<GUILongText>(Object.Parent!);
    GUIPlayerShop shop => field ??= add<GUIPlayerShop>(Object.Parent!);

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        if (!isDeclined) return;
        var start = Widgets.button(layout, TextTable.getSystem(SystemText.Start), Grid.middle(0, 60, 150, 34), size: Inks.Large);
        start.onClicked = () => Run(runSetup);
        focus.setDefault(start);
    }

    protected override void back() { }

    protected override void OnStart() => Run(beginSetup);

    async Task beginSetup()
    {
        if (AdvertisementManager.Instance is { } adverts) adverts.Enabled = true;
        await Fade.reqFadeAsync(true, FadeFrames, Lifetime);
        if (await askToRestoreCopy()) return;
        await runSetup();
    }

    async Task<bool> askToRestoreCopy()
    {
        // The pattern checks each step for null, so a missing system, save or time means that
        // there is nothing to offer.
        if (SystemManager.current is not { saves.gameDataSave.onlyCopyTime: { } time } system) return false;
        string text = $"{TextTable.getMessage(ScenarioMessageId.Save_OnlyCopy)} {time.ToLocalTime():yyyy-MM-dd HH:mm}";
        question.FirstChoice = MessageBoxResult.Yes;
        if (!await question.confirm(text, null, Lifetime)) return false;
        // The scene is about to be replaced, so input stays off from here on. The copy is loaded
        // behind the dark screen before the title is built, and true keeps beginSetup from going
        // on to runSetup.
        MainCanvas.Interactable = false;
        Object.Parent!.Get<SceneMusic>()?.fadeOut(FadeFrames);
        await Fade.reqFadeAsync(false, FadeFrames, Lifetime);
        system.resumeSaveData();
        system.loadGameData();
        World.Load(TitleScene.build);
        return true;
    }

    async Task runSetup()
    {
        // Must be cleared before the rebuild, since build reads it to decide about the button.
        isDeclined = false;
        rebuild(); // the button that began it anew has gone
        isDeclined = !await askConsent();
        if (isDeclined)
        {
            rebuild();
            return;
        }
        shop.open();
        // Counts on open having set isOpen already; otherwise the wait could end at once and the
        // hero would be skipped.
        await Until(() => !shop.isOpen);
        MainCanvas.Interactable = false;
        Object.Parent!.Get<SceneMusic>()?.fadeOut(FadeFrames);
        await Fade.reqFadeAsync(false, FadeFrames, Lifetime);
        SystemManager.current.requestSave();
        World.Load(TitleScene.build);
    }

    async Task<bool> askConsent()
    {
        question.text = TextTable.getMessage(ScenarioMessageId.System_Privacy_Policy);
        SystemText[] answers = [SystemText.Agree, SystemText.Decline, SystemText.ReadFirst];
        // Matched to answers by index: Agree is Yes, Decline is No, and ReadFirst is OK.
        ButtonControl[] buttons = [question.buttonYes, question.buttonNo, question.buttonOK];
        for (int i = 0; i < answers.Length; i++) buttons[i].text = TextTable.getSystem(answers[i]);
        question.FirstChoice = MessageBoxResult.Yes;
        // Only OK goes round again: it opens the policy, waits until that is closed and asks anew.
        // Whatever else is answered closes the box, and just Yes counts as consent.
        while (true)
        {
            var answer = await question.showAll(Lifetime);
            if (answer != MessageBoxResult.Ok)
            {
                await question.closeAsync(Lifetime);
                return answer == MessageBoxResult.Yes;
            }
            privacyPolicyDisp.open(SystemText.PrivacyPolicy, ScenarioMessageId.Privacy_Policy);
            await Until(() => !privacyPolicyDisp.isOpen);
        }
    }
}
