namespace app.gui;

/// <summary>Gems and orbs at the upper right, wherever they can be spent or counted. Gems run to their new number: one sees that something was paid.</summary>
public sealed class Purse : Component
{
    const int CountFrames = 20;

    ulong from, to = SystemManager.gameData.money;
    int frame = CountFrames - 1, orbs = -1;

    public required Figures Gems { get; init; }
    public required Figures Orbs { get; init; }

    public static Purse add(SceneObject stage)
    {
        var purse = new SceneObject("Purse", stage);
        purse.Add(Rect.Fill());
        return purse.Add(new Purse { Gems = held(InterfaceSprites.gem, 62, 64), Orbs = held(InterfaceSprites.orb, 14, 42) });

        Figures held(SpriteId sign, float right, float width)
        {
            var row = Widgets.picture(purse, InterfaceSprites.speech, Grid.topRight(right, 1, width, 18)).Object;
            var shown = Widgets.picture(row, sign, Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 13 * Grid.Pixel, 13 * Grid.Pixel));
            if (sign == InterfaceSprites.gem) shown.SetNativeSize();
            return Widgets.figures(row, "", Grid.fill(5), TextAlign.Right, InterfaceSprites.creamDigits);
        }
    }

    protected override void OnShow() => OnUpdate();

    protected override void OnUpdate()
    {
        var game = SystemManager.gameData;
        if (game.money != to) (from, to, frame) = (to, game.money, 0);
        if (frame < CountFrames) Gems.Text = $"{(ulong)double.Lerp(from, to, ++frame / (double)CountFrames)}";
        if (game.orbs != orbs) Orbs.Text = $"{orbs = game.orbs}";
    }
}
