using app.gui;

namespace app;

/// <summary>Where the slimes are let loose: a round lawn inside a hedge, with room to run in circles.</summary>
public static class SlimeMeadow
{
    static readonly string[] map =
    [
        "###################################",
        "########:::::T:::::::::T:::########",
        "#######::::g::::::T:::::::g::::####",
        "######:::T:::::g:::::::::::T::#####",
        "#####:::::T::::::::::::T::::::#####",
        "###::::g:::##############::::g::###",
        "##:::T::###....g.xMx.g...###::T::##",
        "#::::###.K...L.......L...K.###::::#",
        "#:g:##...s..EE..,,,..EE..s...##:::#",
        "#:::#......,,,,,,,,,,,,,......#:g:#",
        "#:T##.g..,,,,,.......,,,,,..g.##::#",
        "#::#....s,,,...s...s...,,,s....#:T#",
        "#::#....,,,......g......,,,....#::#",
        "#g:#..L.,,,......@......,,,.L..#::#",
        "#::#....,,,..g........g.,,,....#:g#",
        "#::#....s,,,...s...s...,,,s....#::#",
        "#:T##....,,,,,.......,,,,,....##::#",
        "#:::#.g....,,,,,,,,,,,,,....g.#:T:#",
        "#::g##...s..EE..,,,..EE..s...##:::#",
        "#::::###.N...L...p...L...N.###:g::#",
        "##::::::###.....g...g....###:::::##",
        "###::T:::::##############::::T::###",
        "#####:::::::::g::::::::::::::::####",
        "###################################",
    ];

    public static SceneObject build()
    {
        var places = new List<SceneObject>();
        WorldPortal? way = null;
        var scene = PlayScenes.handMade("SlimeGenerator", GameMode.SlimeFever, BiomeId.Forest, map, new()
        {
            ['s'] = () =>
            {
                places.Add(new("Place"));
                return places[^1];
            },
            ['E'] = static () => StandingThings.stand("Fence", ScenerySprites.fence, 0),
            ['K'] = static () => StandingThings.tall("Tent", ScenerySprites.tent, 76),
            ['N'] = static () => StandingThings.stand("Bench", ScenerySprites.bench, 44),
            ['p'] = () =>
            {
                var portal = Portals.awaited(ScenerySprites.slimePortal, new(0.05f, 0.18f, 0.09f));
                way = portal.Get<WorldPortal>();
                return portal;
            },
        });
        var match = scene.Add(new SlimeFeverController
        {
            Positions = [.. places.Select(static place => place.Position)], Portal = way!, slimeTemplate = EnemyKind.of(EnemyId.Slime).Make,
        });
        new SceneObject("Match", scene).Add(new GUISlimeMatch { Match = match });
        return scene;
    }
}
