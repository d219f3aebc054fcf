/*
 * Shows the game's latest log entries in a fixed set of rows, which OnCreate makes once and
 * refresh then fills or hides. Entry 0 is the newest and goes into the lowest row; its ID,
 * compared with the one kept from before, tells whether the log has to rise. News sets the age
 * back to zero, and OnUpdate works out the fading of the whole log from that age.
 */
namespace app.gui;

/// <summary>What was found lately: the newest line stands lowest and pushes the others up. After a while without news all of them turn faint.</summary>
[Runs(Phase.Managers)]
public sealed class GUIBattleLog : Component
{
    const float RowHeight = 21, RiseFrames = 6, KeyWidth = 18, Margin = 8, NewsFrames = 480, FadeFrames = 60, Faint = 0.3f;
    const float Corner = 12, BesideStick = 128;

    /// <summary>How much older lines are seen.</summary>
    static readonly float[] alphas = [1, 0.85f, 0.6f, 0.4f];

    readonly record struct Line(Image Row, Image Sign, Label Text, SceneObject BagKey);

    readonly Line[] lines = new Line[alphas.Length];
    int newest = -1;
    float age;
    CanvasGroup group = null!;
    Tween? rising;

    /// <summary>A stick that the player has fixed in the corner is left free.</summary>
    static Vector2 place => new Vector2(isStickThere ? BesideStick : Corner, Corner) * Grid.Pixel;
    static bool isStickThere => SystemManager.config.isFlag(ConfigFlag.FixPad) && !SystemManager.config.isFlag(ConfigFlag.HidePad);

    public static GUIBattleLog add(SceneObject hud)
    {
        var all = new SceneObject("Log", hud);
        all.Add(Grid.bottomLeft(0, 0, 0, 0));
        all.Add(new CanvasGroup { CatchesPointer = false });
        return all.Add<GUIBattleLog>();
    }

    protected override void OnCreate()
    {
        group = Object.Get<CanvasGroup>()!;
        for (int i = 0; i < lines.Length; i++)
        {
            var row = Widgets.picture(Object, InterfaceSprites.speech, Grid.bottomLeft(0, i * RowHeight, 40, 19));
            (row.Alpha, row.Object.Active) = (0.8f, false);
            // How faint a row is by its position stays in a group of its own, since OnUpdate
            // overwrites the alpha of the outer one.
            row.Object.Add(new CanvasGroup { Alpha = alphas[i] });
            var sign = Widgets.fitted(row.Object, InterfaceSprites.gem, Rect.At(new(0, 0.5f), 5 * Grid.Pixel, 0, 15 * Grid.Pixel, 15 * Grid.Pixel));
            var text = Widgets.label(row.Object, "", Rect.At(new(0, 0.5f), 24 * Grid.Pixel, 0, 200, 12), Inks.Small);
            text.Wraps = false;
            var key = Widgets.key(row.Object, "Pause", Rect.At(new(1, 0.5f), -4 * Grid.Pixel, 0, KeyWidth * Grid.Pixel, 19 * Grid.Pixel));
            key.Object.LocalScale = new(0.8f, 0.8f, 1);
            lines[i] = new(row, sign, text, key.Object);
        }
        Watch(static () => place, at => Object.Get<Rect>()!.AnchoredPosition = at);
    }

    protected override void OnUpdate()
    {
        age += DeltaTimeController.global;
        // Full until 480 frames; at 510 it is 1 - 0.7 * 0.5 = 0.65, and from 540 on it stays at
        // 0.3.
        group.Alpha = 1 - (1 - Faint) * Math.Clamp((age - NewsFrames) / FadeFrames, 0, 1);
    }

    /// <summary>Also comes when the bag was seen, which is no news.</summary>
    public void refresh(GameManager game)
    {
        for (int i = 0; i < lines.Length; i++)
        {
            var (row, sign, text, bagKey) = lines[i];
            row.Object.Active = i < game.battleLogNum;
            if (!row.Object.Active) continue;
            // Compared before the text is overwritten. A changed text under the same ID brightens
            // the log as well, but lets nothing rise.
            if (text.Text != game.getBattleLog(i)) age = 0;
            text.Text = game.getBattleLog(i);
            (sign.Sprite, sign.Enabled) = (game.getBattleLogSign(i), game.getBattleLogSign(i) != null);
            float left = (sign.Enabled ? 24 : 7) * Grid.Pixel;
            text.Rect.AnchoredPosition = new(left, 0);
            bagKey.Active = game.isBattleLogForBag(i) && GUIManager.Instance is { pauseHandler: null }; // before he has learned it, the key opens no bag
            float right = (bagKey.Active ? KeyWidth + Margin : Margin) * Grid.Pixel;
            // Needs the new text and the state of sign and key from above: with both, the row is
            // 24 + 26 units wider than its text.
            row.Rect.SizeDelta = row.Rect.SizeDelta with { X = left + text.Layout.Width + right };
        }
        // Stands after the loop, so that texts, signs and keys are brought up to date even without
        // a new entry.
        if (game.battleLogNum == 0 || game.getBattleLogID(0) == newest) return;
        (newest, age) = (game.getBattleLogID(0), 0);
        if (game.battleLogNum > 1) rise();
    }

    void rise()
    {
        // A rise still under way would go on writing the same position. The log then starts one
        // row lower, where the older lines, each now a row higher, appear at their former heights.
        rising?.Kill();
        var rect = Object.Get<Rect>()!;
        rect.AnchoredPosition = place - new Vector2(0, RowHeight * Grid.Pixel);
        rising = Object.Tween(() => rect.AnchoredPosition, at => rect.AnchoredPosition = at, place, RiseFrames, Vector2.Lerp).SetCurve(Curve.OutSine);
    }
}
