namespace app;

/// <summary>
/// Flaymer, the stoker. Its sheet is named like its kind, and its clips like the animator states; the parts "Phase0" to "Phase2" stand in one place,
/// and one of them is seen. He looks to the right.
/// </summary>
public static class StokerSprites
{
    public static readonly SheetId stoker = EnemySprites.of(EnemyId.Flamer);
    static readonly SheetId effects = new("flamer_effects"), place = new("flamer_place");

    public static readonly RigId figure = stoker.Rig("stoker");

    /// <summary>What he is after the fight: a man beside a stove.</summary>
    public static readonly ClipId asleep = stoker.Clip("Sleep");

    /// <summary>
    /// Where the shovel comes down, 64 units ahead of his feet; and all the steam that he lets go in the end, which hides how he shrinks.
    /// </summary>
    public static readonly ClipId smash = effects.Clip("smash"), steam = effects.Clip("steam");

    /// <summary>What burns in his hat, from the second phase on.</summary>
    public static readonly ClipId[] crowns = [effects.Clip("crown1"), effects.Clip("crown2")];

    /// <summary>While he charges: behind his back, and before his shovel.</summary>
    public static readonly ClipId exhaust = effects.Clip("exhaust"), plough = effects.Clip("plough");

    /// <summary>The coal that hovers, grows and follows; and the wheel that flies from wall to wall. Both have their pivot in the middle.</summary>
    public static readonly ClipId coal = effects.Clip("coal"), coalBurst = effects.Clip("coalBurst"), wheel = effects.Clip("wheel");

    /// <summary>His home. The kettle is a landmark of three cells.</summary>
    public static readonly SpriteId railing = place.Sprite("railing"), coals = place.Sprite("coals"), bed = place.Sprite("bed"),
        supper = place.Sprite("supper"),
        barrow = place.Sprite("barrow");
    public static readonly ClipId kettle = place.Clip("kettle");
}
