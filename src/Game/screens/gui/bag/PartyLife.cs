namespace app.gui;

/// <summary>The life of everybody in the party, one bar beside the other: those of two leave the screen's title free.</summary>
public sealed class PartyLife : Component
{
    const float Alone = 140, Shared = 94, Gap = 8;

    readonly List<(Player Player, Image Bar, Figures Life)> hpBars = [];

    public static void add(SceneObject stage)
    {
        var row = new SceneObject("Life", stage);
        row.Add(Rect.Fill());
        row.Add(new PartyLife());
    }

    protected override void OnCreate()
    {
        Player[] party = [.. (GameManager.Instance?.players ?? []).Where(static player => player.Exists())!];
        float width = party.Length > 1 ? Shared : Alone;
        foreach (var player in party)
        {
            var plate = Widgets.picture(Object, InterfaceSprites.speech, Grid.topRight(14 + hpBars.Count * (width + Gap), 1, width, 18)).Object;
            Widgets.picture(plate, IconSprites.stats[4], Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 0, 0)).SetNativeSize();
            var bar = Widgets.bar(plate, Rect.At(new(1, 0.5f), -5 * Grid.Pixel, 0, (width - 28) * Grid.Pixel, 10 * Grid.Pixel), InterfaceSprites.redFill, 1);
            hpBars.Add((player, bar, Widgets.figures(bar.Object.Parent!, "", Grid.fill(), TextAlign.Center)));
        }
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        foreach (var (player, bar, life) in hpBars)
        {
            bar.FillAmount = player.hpRate;
            life.Write(player.hp, player.maxHP);
        }
    }
}
