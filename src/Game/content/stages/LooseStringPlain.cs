namespace app;

/// <summary>
/// A street's yard on the day when all its sheets flew off: the line with its pegs, the sewing, and the reel that let go. Strings go up, and there
/// are no kites on them. The ground ends without a fence where the wind blows to.
/// </summary>
public static class LooseStringPlain
{
    static readonly string[] map =
    [
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "#####....................................#####",
        "####........1....................2........####",
        "####...2.................1................####",
        "###..............1....................T....###",
        "###.......xWx........xxxVxx................###",
        "##..........................B...xN..........##",
        "##......SSSSSSSSSSSSSSSSSSSSSSSSSSSS........##",
        "##ooooooo.......,,,,,,,,,,,,........oooooooo##",
        "##ooooo.....g.,,,,,,,,,,,,,,,,......oooooooo##",
        "##ooooo.....,,,,,,,,,,,,,,,,,,,,......oooooo##",
        "##ooooo....,,,,,,,,,,,,,,,,,,,,,,.....oooooo##",
        "##ooooo...,,,,,,,,,,,,,,,,,,,,,,,,.g..oooooo##",
        "##ooooo...,,,,,,,,,,,,,,,,,,,,,,,,....oooooo##",
        "##ooooo...,,,,,,,,,,,,,,,,,,,,,,,,....oooooo##",
        "##ooooo...,,,,,,,,,,,,,,,,,,,,,,,,....oooooo##",
        "##ooooo....,,,,,,,,,,,,,,,,,,,,,,.....oooooo##",
        "##ooooo...g.,,,,,,,,,,,,,,,,,,,,......oooooo##",
        "##ooooo.......,,,,,,,,,,,,,,,,..g...oooooooo##",
        "##ooooooo........L,,,,,,,,,.L.......oooooooo##",
        "#####################x,@x#####################",
        "#####################.,,.#####################",
        "#####################.,,.#####################",
        "#####################.,,.#####################",
        "#####################.,,.#####################",
        "#####################.,,.#####################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
    ];

    /// <summary>Held so that the whole way of its dash is in one picture.</summary>
    static GameCamera eye()
    {
        Vector3 offset = new(0, -380, -665);
        return new() { Offset = offset, IsFixed = true, Xmin = -40, Xmax = 20, Ymin = offset.Y + 66, Ymax = offset.Y + 86 };
    }

    public static SceneObject build() => PlayScenes.handMade("WastelandBoss", GameMode.Boss, BiomeId.Wasteland, map, new()
    {
        ['W'] = thing(KiteSprites.reel, 130), ['V'] = thing(KiteSprites.line, 0), ['B'] = thing(KiteSprites.basket, 50),
        ['N'] = thing(KiteSprites.sewing, 80),
        ['S'] = thing(KiteSprites.stakes, 18), ['1'] = loose(0), ['2'] = loose(1),
    }, eye: eye());

    /// <summary>The same place, where the kite shows its movements.</summary>
    public static SceneObject rehearsal()
    {
        var scene = build();
        new SceneObject("Rehearsal", scene).Add<debug.KiteRehearsal>();
        return scene;
    }

    static Template thing(SpriteId sprite, float shadow) => () => StandingThings.stand(sprite.Name, sprite, shadow);

    /// <summary>A string that the wind plays with.</summary>
    static Template loose(int kind) => () =>
    {
        var thing = StandingThings.stand("String", KiteSprites.strings[kind], 0);
        (thing.Get<SpriteRenderer>()!.Sway, thing.Get<SpriteRenderer>()!.SwayLimit) = (5, 0.1f);
        return thing;
    };
}
