/*
 * Shows the end of a slime match from the two numbers handed to open, which build turns into the
 * score, the best and the row of orbs. From here the player can retry, go home, send the score or
 * see the ranking. The last two go through whileLocked, which holds both buttons while the request
 * runs, makes a text of its result or failure, and frees them once the player has read it.
 */
namespace app.gui;

/// <summary>How a slime match ended: the score, the best one, the orbs, and the wish to try it once more.</summary>
public sealed class GUISlimeResult : EndScreen
{
    const int Places = 5;

    int score, previousBest;
    ButtonControl sendButton = null!, showSocial = null!;

    /// <summary>
    /// Equalling the best is not enough: 500 after 500 is no new best, 501 is.
    /// </summary>
    bool isNew => previousBest < score;
    static AchievementReporter record => GameData.current.achievements;

    /// <summary>
    /// The numbers are stored before the screen opens, because build reads them.
    /// </summary>
    public void open(int score, int previousBest)
    {
        (this.score, this.previousBest) = (score, previousBest);
        open();
    }

    protected override void build(SceneObject layout)
    {
        var system = SystemManager.current;
        Widgets.dusk(layout);
        var rays = Widgets.picture(layout, InterfaceSprites.rays, Grid.middle(0, -30, 480, 480));
        (rays.Color, rays.CatchesPointer) = (new(0.45f, 1, 0.5f, isNew ? 0.5f : 0.2f), false);
        var king = Widgets.picture(layout, EnemySprites.slimeKing.Sprite("Wait0"), Grid.middle(0, -6, 0, 0));
        king.SetNativeSize();
        // The rect starts at 0 by 0, so it must take the sprite's own size before it can be
        // doubled.
        king.Rect.SizeDelta *= 2;

        var ribbon = Widgets.picture(layout, InterfaceSprites.ribbon, Grid.top(0, 12, 320, 44));
        Widgets.label(ribbon.Object, TextTable.getSystem(SystemText.SlimeFever), Rect.Fill(), 18, TextAlign.Center).Color = Inks.of(0xfff0b8);
        var total = Widgets.figures(layout, "", Grid.top(0, 56, 200, 36), TextAlign.Center, InterfaceSprites.largeDigits);
        total.Zoom = 3;
        total.Write(score);
        string best = isNew ? $"<color=yellow>{TextTable.getSystem(SystemText.NewBest)}</color>"
            : $"{TextTable.getSystem(SystemText.Best)} {record.highScore}";
        Widgets.label(layout, best, Grid.top(0, 92, 300, 16), Inks.Body, TextAlign.Center);
        addMarks(layout);

        var again = addWay(layout, SystemText.Retry, InterfaceSprites.again, 83, system.loadSlimeWithAd);
        addWay(layout, SystemText.GoHome, InterfaceSprites.home, -83, system.loadSanctuaryWithAd);
        sendButton = Widgets.button(layout, TextTable.getSystem(SystemText.SendScore), Grid.bottom(-70, 66, 128, 26));
        showSocial = Widgets.button(layout, TextTable.getSystem(SystemText.Ranking), Grid.bottom(70, 66, 128, 26));
        sendButton.onClicked = () => Run(sendScore);
        showSocial.onClicked = () => Run(showLeaderboard);
        // Sending needs a signed-in player; the ranking button isn't tied to that.
        sendButton.clickable = record.isAuthenticated;
        focus.setDefault(again);
    }

    /// <summary>Orbs won before, won now, and still to be won.</summary>
    void addMarks(SceneObject layout)
    {
        const float apart = 58;
        var marks = SlimeFeverController.marks;
        for (int i = 0; i < marks.Length; i++)
        {
            // The better of the two numbers counts, so a poor match takes no orb away. With a mark
            // at 300, a best of 250 and a score of 320, the orb is won now and its figure turns
            // gold; with a best of 310 it was won before and stays cream.
            bool isWon = Math.Max(score, previousBest) >= marks[i], isWonNow = isWon && previousBest < marks[i];
            // Subtracting 1 centres a row of three, at -58, 0 and 58; the orb then lies 12 to the
            // left of that and its figure 14 to the right. Another number of marks would sit off
            // centre.
            var orb = Widgets.picture(layout, ThingSprites.orb, Grid.bottom((i - 1) * apart - 12, 97, 20, 20));
            orb.Color = isWon ? Vector4.One : new(0.3f, 0.3f, 0.45f, 0.8f);
            var figure = Widgets.figures(layout, $"{marks[i]}", Grid.bottom((i - 1) * apart + 14, 101, 30, 12));
            figure.Color = isWonNow ? Inks.gold : isWon ? Inks.cream : Inks.quiet;
        }
    }

    Task sendScore() => whileLocked(async () =>
        TextTable.getMessage(await record.reportScore(score) ? ScenarioMessageId.ScoreSuccess : ScenarioMessageId.ScoreFailed));

    /// <summary>
    /// The pattern fails for null as well as for an empty list, and both give the NoScores text.
    /// The places are numbered in the order in which the scores arrive.
    /// </summary>
    Task showLeaderboard() => whileLocked(async () => await record.readScores() is { Count: > 0 } scores
        ? string.Join('\n', scores.Take(Places).Select(static (one, i) => $"{i + 1}.  {one}"))
        : TextTable.getSystem(SystemText.NoScores));

    /// <summary>Whatever comes of it, the player is told and can go on.</summary>
    async Task whileLocked(Func<Task<string>> ask)
    {
        // Both buttons are held together, so that neither can begin a second request while one is
        // under way.
        sendButton.clickable = showSocial.clickable = false;
        string answer;
        // Failures become an answer like any other, but a cancellation passes through and ends the
        // method without a message.
        try { answer = await ask(); }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Error("Service", "The scores can't be reached.", fault);
            answer = TextTable.getMessage(ScenarioMessageId.ScoreFailed);
        }
        // The buttons come back only after the message has been dealt with, and the sign-in is
        // looked up again, as it may have changed meanwhile.
        await question.tell(answer, null, Lifetime);
        (sendButton.clickable, showSocial.clickable) = (record.isAuthenticated, true);
    }
}
