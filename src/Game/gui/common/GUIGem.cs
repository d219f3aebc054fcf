namespace app.gui;

/// <summary>How many gems or orbs he has. The number runs to its new value, so one sees that something was paid or found.</summary>
[Runs(Phase.Managers)]
public sealed class GUIGem : Component
{
    const int CountFrames = 20;

    ulong from, to;
    int frame;

    public bool IsOrb { get; init; }
    public required Figures GemText { get; init; }

    ulong present => IsOrb ? SystemManager.gameData.orbs : SystemManager.gameData.money;

    public static GUIGem add(SceneObject parent, bool isOrb, Rect rect)
    {
        var row = Widgets.picture(parent, InterfaceSprites.speech, rect).Object;
        var place = Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 13 * Grid.Pixel, 13 * Grid.Pixel);
        var sign = Widgets.picture(row, isOrb ? InterfaceSprites.orb : InterfaceSprites.gem, place);
        if (!isOrb) sign.SetNativeSize();
        return row.Add(new GUIGem { IsOrb = isOrb, GemText = Widgets.figures(row, "", Grid.fill(5), TextAlign.Right, InterfaceSprites.creamDigits) });
    }

    /// <summary>Both, at the upper right of whatever costs something.</summary>
    public static void addPurse(SceneObject stage)
    {
        add(stage, false, Grid.topRight(62, 1, 64, 18));
        add(stage, true, Grid.topRight(14, 1, 42, 18));
    }

    protected override void OnShow()
    {
        (from, to, frame) = (present, present, CountFrames);
        GemText.Write((long)to);
    }

    protected override void OnUpdate()
    {
        if (present != to) (from, to, frame) = (to, present, 0);
        if (frame < CountFrames) GemText.Write((long)double.Lerp(from, to, ++frame / (double)CountFrames));
    }
}
