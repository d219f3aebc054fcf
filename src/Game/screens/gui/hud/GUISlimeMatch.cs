/*
 * Reads the match in every update and rewrites the clock and the score when the whole second or
 * the score has changed. OnCreate() builds a board at the top and large figures in the middle,
 * which are active during the countdown. The second last shown also sets the beat: a change of it
 * is what lets the clock or the countdown pulse and click.
 */
namespace app.gui;

/// <summary>The clock and the count of a slime match, and what the next orb asks for.</summary>
public sealed class GUISlimeMatch : Component
{
    const int LastSeconds = 10;
    const float Swell = 0.35f, SwellFrames = 10, Beat = 20;

    Label uiTimer = null!;
    Figures count = null!, countdown = null!, goal = null!;
    Image orb = null!;
    CanvasGroup group = null!;
    /// <summary>
    /// A score or second of 0 differs from -1, so the first update writes it.
    /// </summary>
    int shownScore = -1, shownSecond = -1;

    public required SlimeFeverController Match { get; init; }

    protected override void OnCreate()
    {
        Object.Add(new Canvas());
        group = Object.Add<CanvasGroup>();
        var board = Widgets.panel(Object, Grid.top(0, 10, 176, 34));
        StepAside.add(board, Grid.fill(), StepAside.Readable);
        uiTimer = Widgets.label(board, "", Grid.topLeft(10, 6, 50, 22), 15);
        Widgets.fitted(board, EnemySprites.slime.Sprite("Wait0"), Grid.topLeft(60, 3, 27, 28));
        count = Widgets.figures(board, "", Grid.topLeft(90, 11, 44, 16), TextAlign.Left, InterfaceSprites.largeDigits);
        orb = Widgets.picture(board, InterfaceSprites.orb, Grid.topRight(34, 10, 14, 14));
        goal = Widgets.figures(board, "", Grid.topRight(4, 13, 28, 10), TextAlign.Left, InterfaceSprites.smallDigits);
        countdown = Widgets.figures(Object, "", Grid.middle(0, 54, 100, 40), TextAlign.Center, InterfaceSprites.largeDigits);
        countdown.Zoom = 3;
    }

    protected override void OnUpdate()
    {
        // Made unseen by alpha and not switched off, so the clock goes on being updated under a
        // covering screen.
        group.Alpha = GUIScreen.isGameCovered ? 0 : 1;
        updateTimerDisplay();
        if (Match.score != shownScore) updateCountDisplay();
        countdown.Object.Active = Match.phase == SlimeFeverPhase.Countdown;
    }

    void updateTimerDisplay()
    {
        // Times are counted in sixtieths of a second. The clock rounds down, so 5999 gives 99 and
        // reads 1:39; the countdown rounds up, so 61 still reads 2 and 0 comes when nothing is
        // left.
        int left = (int)Match.timeLeft / 60;
        int second = Match.phase == SlimeFeverPhase.Loop ? left : (int)MathF.Ceiling(Match.countdownLeft / 60);
        if (second == shownSecond) return;
        shownSecond = second;
        uiTimer.Text = $"{left / 60}:{left % 60:D2}";
        bool isLate = left < LastSeconds && Match.phase == SlimeFeverPhase.Loop;
        uiTimer.Color = isLate ? Inks.worse : Inks.cream;
        // Beats from 9 down to 1; at 0 the colour stays, but there is no further click.
        if (isLate && left > 0) pulse(uiTimer.Object);
        if (Match.phase != SlimeFeverPhase.Countdown) return;
        countdown.Write(second);
        pulse(countdown.Object);
    }

    void updateCountDisplay()
    {
        // The first writing replaces -1 and is no gain, so nothing swells.
        if (shownScore >= 0) count.Object.TweenPunchScale(new(Swell, Swell, 0), SwellFrames);
        shownScore = Match.score;
        count.Write(shownScore);
        // The first mark above both score and earlier best; with 30 now and 50 before, it must
        // exceed 50. If none is left, Find gives 0, and orb and goal are hidden.
        int next = Array.Find(SlimeFeverController.marks, mark => mark > Math.Max(shownScore, Match.previousBest));
        orb.Object.Active = goal.Object.Active = next > 0;
        goal.Write(next);
    }

    static void pulse(SceneObject what)
    {
        what.TweenPunchScale(new(Swell, Swell, 0), Beat);
        SEManager.Instance?.RequestSE(SE.click);
    }
}
