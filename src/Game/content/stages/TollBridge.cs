namespace app;

/// <summary>The ground below the hill Zold: a river, a bridge for which nobody takes money any more, and the way up.</summary>
public static class TollBridge
{
    /// <summary>Drawn with the signs of <see cref="Waystations"/>.</summary>
    public static readonly string[] map =
    [
        "#######################################",
        "#####::::T:::::::::::::::::::::T::#####",
        "###::::::::::T::##.....##:::::::::::###",
        "##:::T::::g::::##...P...##::::T::::::##",
        "##::::::::::::##...,,,...##:::::::g::##",
        "##:::::::T::::#..T..,,..g.#::::::::::##",
        "##::g:::::::::#.....,.....#:::T::::::##",
        "##::::::::::###..g.,,,..T.###::::::T:##",
        "##~~~~~~~~~~~~~~~~~~,~~~~~~~~~~~~~~~~##",
        "##~~~~~~~~~~~~~~~~~~,~~~~~~~~~~~~~~~~##",
        "##~~~~~~~~~~~~~~~~~~,~~~~~~~~~~~~~~~~##",
        "##:::::#...g.....L.,,,G..L.g....#::::##",
        "##::T::#..T........,,,.......T..#::T:##",
        "##:::::#......1....,,,..........#::::##",
        "##:::::#....,,,,,C,,,,...s.2....#::::##",
        "##::g::##..g....,,,,,,..B...g..##::g:##",
        "##:::::::##.T.....,@,......T.###:::::##",
        "##:T::::::::#####..,..#####::::::::T:##",
        "##:::::::::::::::##.##:::::::::::::::##",
        "###::::::T::::::::::::::::g::T::::::###",
        "#######################################",
    ];

    public static readonly Dictionary<char, Template> things = new()
    {
        ['G'] = () => StandingThings.stand("TollGate", ScenerySprites.tollGate, 60), ['s'] = () => StandingThings.stand("Sign", ScenerySprites.fieldSign, 24),
    };
}
