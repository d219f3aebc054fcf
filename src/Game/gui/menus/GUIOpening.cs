/*
 * Tells the opening page by page and then loads the tutorial. OnStart drives it all: it awaits a
 * fade, then showPage for each entry of pages, then a second fade, and starts the load. The skip
 * button and back() only set isSkipped, which showPage polls, so one press ends one page and not
 * the whole opening. Fade must be set before OnStart runs.
 */
namespace app.gui;

/// <summary>Why the lanterns went out, in three pages. Each can be left at once.</summary>
public sealed class GUIOpening : GUIScreen, IFades
{
    const float FadeFrames = 30, TextFrames = 20, LightFrames = 60, PageSeconds = 15;

    /// <summary>Beside what is told a lantern burns, falls dark and is found again.</summary>
    static readonly (ScenarioMessageId Text, float Light)[] pages =
        [(ScenarioMessageId.Opening_00, 1), (ScenarioMessageId.Opening_01, 0.07f), (ScenarioMessageId.Opening_02, 0.55f)];

    Label text = null!;
    Image glow = null!, lantern = null!;
    bool isSkipped;

    public GUIFade Fade { get; set; } = null!;

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        var stage = Widgets.stage(layout);
        glow = Widgets.picture(stage, ThingSprites.glow, Grid.top(0, -14, 220, 220));
        glow.Color = new(1, 0.55f, 0.2f, 0);
        lantern = Widgets.picture(stage, TitleSprites.lanterns[0], Grid.top(0, 76, 0, 0));
        lantern.SetNativeSize();
        lantern.Rect.SizeDelta *= 2;
        lantern.Alpha = 0;
        text = Widgets.label(stage, "", Grid.top(0, 150, 480, 160), 12);
        var skip = Widgets.button(layout, TextTable.getSystem(SystemText.Skip), Grid.bottomRight(16, 14, 120, 26));
        skip.onClicked = () => isSkipped = true;
        focus.setDefault(skip);
    }

    protected override void back() => isSkipped = true;

    protected override void OnStart() => Run(async () =>
    {
        await Fade.reqFadeAsync(true, FadeFrames, Lifetime);
        foreach (var (page, light) in pages)
        {
            // Neither tween is awaited, so the light changes while the text already comes up. The
            // glow gets half the lantern's alpha: 0.275 for 0.55.
            glow.TweenAlpha(light * 0.5f, LightFrames);
            lantern.TweenAlpha(light, LightFrames);
            await showPage(page);
        }
        await Fade.reqFadeAsync(false, FadeFrames, Lifetime);
        SystemManager.current.isTutorialLoadFromTitle = true;
        SystemManager.current.loadTutorial();
    });

    async Task showPage(ScenarioMessageId page)
    {
        // Drops a press made while the page before faded out, or it would end this one too.
        isSkipped = false;
        (text.Text, text.Alpha) = (TextTable.getMessage(page), 0);
        await text.TweenAlpha(1, TextFrames).Wait(Lifetime);
        // The time counts from the end of the fade-in. A press during the fade-in is kept and ends
        // the wait at once.
        double end = World.Time + PageSeconds;
        await Until(() => isSkipped || World.Time >= end);
        await text.TweenAlpha(0, TextFrames).Wait(Lifetime);
    }
}
