namespace app.gui;

/// <summary>
/// How many gems or orbs he has. The number runs to its new value, so one sees that something was paid or found. The plate grows with it.
/// </summary>
[Runs(Phase.Managers)]
public sealed class GUIGem : Component
{
    const int CountFrames = 20;
    const float AroundNumber = 24; // the sign, and the edges

    ulong from, to;
    int frame;
    Rect plate = null!;
    float least;

    public bool IsOrb { get; init; }
    public required Figures GemText { get; init; }

    ulong present => IsOrb ? GameData.current.orbs : GameData.current.money;

    public static GUIGem add(SceneObject parent, bool isOrb, Rect rect)
    {
        var row = Widgets.picture(parent, InterfaceSprites.speech, rect).Object;
        var place = Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 13 * Grid.Pixel, 13 * Grid.Pixel);
        var sign = Widgets.picture(row, isOrb ? InterfaceSprites.orb : InterfaceSprites.gem, place);
        if (!isOrb) sign.SetNativeSize();
        return row.Add(new GUIGem { IsOrb = isOrb, GemText = Widgets.figures(row, "", Grid.fill(5), TextAlign.Right, InterfaceSprites.creamDigits) });
    }

    /// <summary>Both, at the upper right of whatever costs something. What else is told there comes into the same row.</summary>
    public static SceneObject addPurse(SceneObject stage)
    {
        var row = SideBySide.add(stage, Grid.topRight(14, 1, 0, 18), 6);
        add(row, true, Grid.topRight(0, 0, 42, 18));
        add(row, false, Grid.topRight(0, 0, 64, 18));
        return row;
    }

    protected override void OnCreate()
    {
        plate = Object.Get<Rect>()!;
        least = plate.SizeDelta.X;
    }

    protected override void OnShow()
    {
        (from, to, frame) = (present, present, CountFrames);
        write(to);
    }

    protected override void OnUpdate()
    {
        if (present != to) (from, to, frame) = (to, present, 0);
        if (frame < CountFrames) write(++frame < CountFrames ? (ulong)double.Lerp(from, to, frame / (double)CountFrames) : to);
    }

    void write(ulong number)
    {
        GemText.Write((long)number);
        plate.SizeDelta = plate.SizeDelta with { X = MathF.Max(least, GemText.Width + AroundNumber * Grid.Pixel) };
    }
}
