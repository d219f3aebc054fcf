/*
 * Shows the player at one place of the party, found anew in GameManager in every update. addHero()
 * and addCompanion() build the two forms, of which the hero's alone has a bar for experience.
 * OnUpdate() compares the player with the values last shown and rewrites what differs; a change of
 * player redraws everything. An empty place switches the panel off and forgets the player.
 */
namespace app.gui;

/// <summary>Face, life and level of one of the party. It hides while his place is empty.</summary>
[Runs(Phase.Managers)]
public sealed class GUIStatus : Component
{
    const float Scarce = 0.25f;

    Player? player;
    (int hp, int maxHP, int level) shown;
    ulong shownExp;
    /// <summary>
    /// The player's own looks at the last dressing; the face is dressed again when the two differ.
    /// </summary>
    int looks;

    /// <summary>In the party: 0 is the hero.</summary>
    public int Index { get; init; }

    public required SceneObject Panel { get; init; }
    public required Figures HP { get; init; }
    public required Figures Level { get; init; }
    public required DelayedBar HPBar { get; init; }
    public required GUIPlayerDisp Face { get; init; }

    /// <summary>How far it is to the next level.</summary>
    public Image? ExpBar { get; init; }

    public static GUIStatus addHero(SceneObject hud)
    {
        var all = group(hud, "Status", Grid.topLeft(12, 12, 180, 46));
        all.Add(new GUICustomButton { pressAction = () => AppInput.Instance?.setPause(), Repeats = false }); // his bag
        StepAside.add(all, Grid.fill(), StepAside.Readable);
        var panel = Widgets.picture(all, InterfaceSprites.plainPanel, Grid.topLeft(38, 3, 142, 40)).Object;
        var life = DelayedBar.add(panel, Grid.topLeft(13, 8, 120, 13), InterfaceSprites.redFill);
        var exp = Widgets.bar(panel, Grid.topLeft(13, 24, 82, 9), InterfaceSprites.blueFill, 0);
        Widgets.label(panel, "Lv.", Grid.topLeft(98, 22, 20, 12), Inks.Small).Color = Inks.quiet;
        // The component sits on the hud and not on its panel, so it is not switched off together
        // with the panel and can bring it back.
        return hud.Add(new GUIStatus
        {
            Panel = all, HPBar = life, ExpBar = exp,
            HP = Widgets.figures(panel, "", Grid.topLeft(13, 8, 120, 13), TextAlign.Center),
            Level = Widgets.figures(panel, "", Grid.topLeft(117, 23, 20, 11), TextAlign.Left),
            Face = Widgets.portrait(all, GameData.current.inventory.hero, Grid.topLeft(0, 0, 46, 46)).GetBelow<GUIPlayerDisp>()!,
        });
    }

    /// <summary>Smaller, below the purse.</summary>
    public static GUIStatus addCompanion(SceneObject hud)
    {
        var all = group(hud, "Companion", Grid.topLeft(12, 84, 128, 30));
        var panel = Widgets.picture(all, InterfaceSprites.speech, Grid.topLeft(20, 3, 104, 24)).Object;
        return hud.Add(new GUIStatus
        {
            Index = 1, Panel = all,
            HPBar = DelayedBar.add(panel, Grid.topLeft(14, 13, 84, 8), InterfaceSprites.redFill),
            HP = Widgets.figures(panel, "", Grid.topLeft(14, 3, 60, 9), TextAlign.Left, InterfaceSprites.creamDigits),
            Level = Widgets.figures(panel, "", Grid.topRight(6, 3, 20, 9), TextAlign.Right, InterfaceSprites.creamDigits),
            Face = Widgets.portrait(all, GameData.current.inventory.hero, Grid.topLeft(0, 0, 30, 30)).GetBelow<GUIPlayerDisp>()!,
        });
    }

    static SceneObject group(SceneObject hud, string name, Rect rect)
    {
        var made = new SceneObject(name, hud);
        made.Add(rect);
        return made;
    }

    protected override void OnUpdate()
    {
        // Without a GameManager this is null and is treated like an empty place.
        var now = GameManager.Instance?.players[Index];
        if (!now.Exists())
        {
            (player, Panel.Active) = (null, false);
            return;
        }
        // Since an empty place sets player to null, somebody who returns to it counts as new, even
        // if he is the same one.
        bool isNew = now != player;
        if (isNew) (player, Panel.Active) = (now, true);
        if (isNew || looks != now.looks)
        {
            looks = now.looks;
            Face.dress(now.characterData);
        }
        if (isNew || (now.hp, now.maxHP, now.level) != shown) show(now, isNew);
        // The companion has no such bar and ends here.
        if (ExpBar == null || (!isNew && shownExp == now.exp)) return;
        shownExp = now.exp;
        // The bar runs from the experience at which this level began to that of the next. With 100
        // and 300 as its ends, 150 fills a quarter. Level 1 begins at 0, and at the last level the
        // bar is full, without a division.
        ulong from = now.level > 1 ? ParameterMaster.getLevelExp(now.level - 1) : 0;
        ExpBar.FillAmount = now.level < ParameterMaster.LastLevel ? Math.Clamp((float)(now.exp - from) / (now.nextExp - from), 0, 1) : 1;
    }

    void show(Player now, bool isNew)
    {
        shown = (now.hp, now.maxHP, now.level);
        HP.Write(now.hp, now.maxHP);
        // A share of exactly 0.25 still keeps the plain colour; the warning begins below it.
        HP.Color = now.hpRate < Scarce ? Inks.worse : Vector4.One;
        Level.Write(now.level);
        // For a new player the bar jumps, or it would seem that he had lost or won the difference
        // to the one before him.
        if (isNew) HPBar.jump(now.hpRate);
        else HPBar.set(now.hpRate);
    }
}
