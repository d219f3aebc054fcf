using app.gui;

namespace app;

/// <summary>One of each place whose small menu leads on, for those who build stages: altars, a gate, and a fire to cook at.</summary>
public static class AltarsScene
{
    static readonly Vector3 nextArea = new(230, -40, 0);

    static readonly string[] map =
    [
        "##########################",
        "##########################",
        "####..................####",
        "###....................###",
        "###....1.....2.....3...###",
        "###....................###",
        "###..........@.........###",
        "###....................###",
        "###......4.......5.....###",
        "###....................###",
        "####..................####",
        "##########################",
        "##########################",
    ];

    public static SceneObject build() => PlayScenes.handMade("Altars", GameMode.Default, BiomeId.Forest, map, new()
    {
        ['1'] = () => place(StandingThings.stand("Full", ScenerySprites.altar, 56), CommonMenuKind.Full, goOn),
        ['2'] = () => place(StandingThings.stand("Sanctuary", ScenerySprites.altar, 56), CommonMenuKind.Sanctuary, static () => SystemManager.current.loadWorldmap()),
        ['3'] = () => place(StandingThings.stand("Mini", ThingSprites.altar, 40), CommonMenuKind.Mini),
        ['4'] = () => place(StandingThings.stand("VillageGate", ThingSprites.portals[3], 0), CommonMenuKind.VillageGate, goOn),
        ['5'] = () => place(StandingThings.bonfire(), CommonMenuKind.Bonfire),
    });

    static SceneObject place(SceneObject thing, CommonMenuKind kind, Action? onAreaJump = null) =>
        StandingThings.usable(thing, () => GUIManager.Instance?.dispPortal(onAreaJump, kind));

    /// <summary>The next area is a corner of this one.</summary>
    static void goOn()
    {
        if (GUIManager.Instance is not { } screen || GameManager.Instance is not { } game) return;
        screen.onAreaChange();
        screen.reqFade(false, () =>
        {
            screen.closeCommonMenu();
            game.warpPlayers(nextArea, resetCamera: true);
            screen.onAreaChangeFinished();
        });
    }
}
