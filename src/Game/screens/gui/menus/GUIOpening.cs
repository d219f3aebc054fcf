/*
 * Plays the opening by itself as soon as the screen starts, then goes on to the tutorial. One task
 * walks through the pages, and showPage holds each until its time is up or isSkipped is set. The
 * button and the way back both only set that flag, so they end a page and not the whole opening.
 */
namespace app.gui;

/// <summary>Why the lanterns went out, in three pages. Each can be left at once.</summary>
public sealed class GUIOpening : GUIScreen, IFades
{
    const float FadeFrames = 30, TextFrames = 20, PictureFrames = 50, PageSeconds = 15;

    static readonly ScenarioMessageId[] pages = [ScenarioMessageId.Opening_00, ScenarioMessageId.Opening_01, ScenarioMessageId.Opening_02];

    readonly Image[] pictures = new Image[pages.Length];
    Label targetText = null!;
    bool isSkipped;

    public GUIFade Fade { get; set; } = null!;

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        var stage = Widgets.stage(layout);
        for (int i = 0; i < pages.Length; i++)
        {
            // The first two pictures are the same for everybody, the third depends on the hero:
            // skin 1 takes picture 2 + 1 = 3.
            pictures[i] = Widgets.picture(layout, OpeningSprites.pages[i < 2 ? i : i + GameData.current.inventory.hero.skin], Grid.top(0, 0, 960, 170));
            pictures[i].Alpha = 0;
        }
        targetText = Widgets.label(stage, "", Grid.top(0, 174, 440, 132), 11);
        var next = Widgets.button(layout, TextTable.getSystem(SystemText.Continue), Grid.bottomRight(16, 14, 120, 26));
        next.onClicked = () => isSkipped = true;
        focus.setDefault(next);
    }

    protected override void back() => isSkipped = true;

    protected override void OnStart() => Run(playOpening);

    async Task playOpening()
    {
        await Fade.reqFadeAsync(true, FadeFrames, Lifetime);
        for (int i = 0; i < pages.Length; i++)
        {
            pictures[i].TweenAlpha(1, PictureFrames);
            await showPage(pages[i]);
            // Nobody waits for this, so the old picture fades out while the next one fades in.
            pictures[i].TweenAlpha(0, PictureFrames);
        }
        Object.Parent!.Get<SceneMusic>()?.fadeOut(FadeFrames);
        await Fade.reqFadeAsync(false, FadeFrames, Lifetime);
        SystemManager.current.isTutorialLoadFromTitle = true;
        SystemManager.current.loadTutorial();
    }

    async Task showPage(ScenarioMessageId page)
    {
        // Forgets a press that came while the last text faded out. One during the fade-in below is
        // kept and ends the page as soon as the text is there.
        isSkipped = false;
        (targetText.Text, targetText.Alpha) = (TextTable.getMessage(page), 0);
        Widgets.breakBehindSentences(targetText);
        await targetText.TweenAlpha(1, TextFrames).Wait(Lifetime);
        double end = World.Time + PageSeconds;
        await Until(() => isSkipped || World.Time >= end);
        await targetText.TweenAlpha(0, TextFrames).Wait(Lifetime);
    }
}
