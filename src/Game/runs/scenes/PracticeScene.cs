namespace app;

/// <summary>Where weapons, skills and rolls are tried: men of straw, a post, pits of one and two cells, spikes, ice and a mire. Only written runs lead here.</summary>
public static class PracticeScene
{
    static readonly string[] map =
    [
        "##############################",
        "##############################",
        "####......................####",
        "###........................###",
        "##..^^...............~~~~...##",
        "##..^^...............~~~~...##",
        "##..........................##",
        "##..................#.......##",
        "##...........@...d..........##",
        "##....................d.....##",
        "##.................d........##",
        "##...o.....oo...............##",
        "##...o.....oo..;;;...##.....##",
        "###..o.....oo..;;;...##....###",
        "####.o.....oo.............####",
        "##############################",
        "##############################",
    ];

    public static SceneObject build() => PlayScenes.handMade("Practice", GameMode.Default, BiomeId.Forest, map,
        new() { ['d'] = TrainingDummy.build });
}
