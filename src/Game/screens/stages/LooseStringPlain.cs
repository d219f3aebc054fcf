using static app.StandingThings;

namespace app;

/// <summary>
/// A street's yard on the day when all its sheets flew off: the line with its pegs, the sewing, and the reel that let go. Strings go up, and there
/// are no kites on them. The ground ends without a fence where the wind blows to.
/// </summary>
public static class LooseStringPlain
{
    static readonly string[] map =
    [
        .. Enumerable.Repeat("##############################################", 7),
        "#####....................................#####",
        "####........1....................2........####",
        "####...2.................1................####",
        "###..............1....................T....###",
        "###.......xWx........xxxVxx................###",
        "##..........................B...xN..........##",
        "##........SSSSSSSSSSSSSSSSSSSSSSSSSSS.......##",
        "##oooooooooo....P,,,,,,,,,,,.......ooooooooo##",
        "##oooooooooo.g,,,,,,,,,,,,,,,,.....ooooooooo##",
        "##oooooooooo,,,,,,,,,,,,,,,,,,,,...ooooooooo##",
        "##oooooooooo,,,,,,,,,,,,,,,,,,,,,..ooooooooo##",
        "##oooooooooo,,,,,,,,,,,,,,,,,,,,,,.ooooooooo##",
        "##oooooooooo,,,,,,,,,,,,,,,,,,,,,,.ooooooooo##",
        "##oooooooooo,,,,,,,,,,,,,,,,,,,,,..ooooooooo##",
        "##oooooooooo,g,,,,,,,p,,c,,,,,,,...ooooooooo##",
        "##oooooooooo..,,,,,,,,,,,,,,,,..g..ooooooooo##",
        "##oooooooooo...L..,,,,,@,,,...L....ooooooooo##",
        "#####################xSSx#####################",
        .. Enumerable.Repeat("#####################.,,.#####################", 5),
        .. Enumerable.Repeat("##############################################", 7),
    ];

    /// <summary>Held so that the whole way of its dash is in one picture.</summary>
    static GameCamera eye() => KeeperStages.eye(1.9f, -40, 20, 66, 86);

    /// <summary>Where it comes from, and where it is tied up again.</summary>
    static readonly Vector3 start = new(0, 96, 0), peg = new(-112, 72, 0);

    static readonly Vector3 hook = KeeperStages.hook(-222, 144);

    const float TieFrames = 60;

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("WastelandBoss", BiomeId.Wasteland, map, things, eye: eye());
        var field = scene.Find("Field")!;
        var boss = KeeperStages.stand(field, Winzald.kite(), start).Get<EnemyWindBoss>()!;
        boss.onLetGo = () => FreedLantern.release(field, 3, boss.position + GameConstants.upright * 70, hook);
        boss.onEnded = () =>
        {
            var kite = WinzaldLooks.tied();
            StandingThings.put(kite, field, peg);
            KeeperStages.fadeIn(kite, TieFrames);
        };
        return scene;
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['W'] = thing(KiteSprites.reel, 130), ['V'] = thing(KiteSprites.line, 0), ['B'] = thing(KiteSprites.basket, 50),
        ['N'] = thing(KiteSprites.sewing, 80), ['S'] = thing(KiteSprites.stakes, 18), ['P'] = thing(ScenerySprites.lanternMast, 46),
        ['1'] = loose(0), ['2'] = loose(1),
    };

    /// <summary>A string that the wind plays with.</summary>
    static Template loose(int kind) => () =>
    {
        var thing = StandingThings.stand("String", KiteSprites.strings[kind], 0);
        (thing.Get<SpriteRenderer>()!.Sway, thing.Get<SpriteRenderer>()!.SwayLimit) = (5, 0.1f);
        return thing;
    };
}
