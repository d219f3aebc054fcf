namespace app;

/// <summary>Where weapons, skills and rolls are tried: open ground, a post, pits of one and two cells, spikes and ice. Only written runs lead here.</summary>
public static class PracticeScene
{
    static readonly string[] map =
    [
        "##############################",
        "##############################",
        "####......................####",
        "###........................###",
        "##..^^...............____...##",
        "##..^^...............____...##",
        "##..........................##",
        "##..................#.......##",
        "##...........@..............##",
        "##..........................##",
        "##..........................##",
        "##...o.....oo...............##",
        "##...o.....oo........##.....##",
        "###..o.....oo........##....###",
        "####.o.....oo.............####",
        "##############################",
        "##############################",
    ];

    public static SceneObject build() => PlayScenes.handMade("Practice", GameMode.Default, BiomeId.Forest, map, []);
}
