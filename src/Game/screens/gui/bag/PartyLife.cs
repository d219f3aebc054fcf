/*
 * Makes a face, a bar and figures for each existing player once, when the component is created,
 * and from then on only writes their life anew at each update. Callers go through add, which
 * builds the object that carries it.
 */
namespace app.gui;

/// <summary>The life of everybody in the party, one face and bar beside the other, the hero first. They leave the sign over the window free.</summary>
public sealed class PartyLife : Component
{
    const float Width = 112, Gap = 4, Face = 30;

    readonly List<(Player Player, Image Bar, Figures Life)> hpBars = [];

    public static void add(SceneObject stage)
    {
        var row = new SceneObject("Life", stage);
        row.Add(Rect.Fill());
        row.Add(new PartyLife());
    }

    protected override void OnCreate()
    {
        // Places are counted from the right edge, 14, 130, 246 and so on, so the list is walked
        // backwards to bring its first player to the far left.
        foreach (var player in (GameManager.Instance?.players ?? []).Reverse())
        {
            // One who is skipped leaves no gap, since the place comes from hpBars.Count.
            if (!player.Exists()) continue;
            var place = new SceneObject("Member", Object);
            place.Add(Grid.topRight(14 + hpBars.Count * (Width + Gap), 0, Width, Face));
            var plate = Widgets.picture(place, InterfaceSprites.speech, Grid.topRight(0, 6, Width - Face / 2, 18)).Object;
            var bar = Widgets.bar(plate, Grid.topRight(5, 4, Width - Face - 7, 10), InterfaceSprites.redFill, 1);
            Widgets.portrait(place, player.characterData, Grid.topLeft(0, 0, Face, Face));
            hpBars.Add((player, bar, Widgets.figures(bar.Object.Parent!, "", Grid.fill(), TextAlign.Center)));
        }
        // Fills the bars and figures at once, so they aren't blank until the first update.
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
