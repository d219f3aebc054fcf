/*
 * Shows the gem or orb count as figures that run from the old number to the new one. OnUpdate
 * compares the game data with wanted and restarts the count when they differ, so nobody has to
 * report a change.
 */
namespace app.gui;

/// <summary>How many gems or orbs he has. The number runs to its new value.</summary>
[Runs(Phase.Managers)]
public sealed class GUIGem : Component
{
    const float CountFrames = 20;

    double shown = -1, from;
    ulong wanted;
    float timer;

    public bool IsOrb { get; init; }
    public required Figures GemText { get; init; }

    ulong present => IsOrb ? (ulong)SystemManager.gameData.orbs : SystemManager.gameData.money;

    public static GUIGem add(SceneObject parent, bool isOrb, Rect rect)
    {
        var row = Widgets.picture(parent, InterfaceSprites.speech, rect).Object;
        var sign = Widgets.picture(row, isOrb ? InterfaceSprites.orb : InterfaceSprites.gem, Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 13 * Grid.Pixel, 13 * Grid.Pixel));
        if (!isOrb) sign.SetNativeSize();
        return row.Add(new GUIGem { IsOrb = isOrb, GemText = Widgets.figures(row, "", Grid.fill(5), TextAlign.Right, InterfaceSprites.creamDigits) });
    }

    protected override void OnUpdate()
    {
        // A negative shown marks the first run: the timer then starts at 0, and the amount stands
        // there at once without a count.
        if (present != wanted || shown < 0)
        {
            (from, wanted, timer) = (shown < 0 ? present : shown, present, shown < 0 ? 0 : CountFrames);
            shown = -1;
        }
        if (shown == wanted) return;
        timer = Math.Max(timer - DeltaTimeController.global, 0);
        // From 100 to 200 with 15 of the 20 frames left: 100 + 100 * (1 - 0.75) = 125.
        shown = timer == 0 ? wanted : Math.Round(from + (wanted - from) * (1 - timer / CountFrames));
        GemText.Text = $"{(ulong)shown}";
    }
}
