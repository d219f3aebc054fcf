namespace app;

/// <summary>
/// The guards of the gates and the moth. Each phase is a sheet of its own with the same clips, named like the animator states; the first ones also have
/// "AtEase", what they were before. Blades, rings and drops point to the right.
/// </summary>
public static class KeeperSprites
{
    /// <summary>In full order, broken open, bare-headed, and with her partner's door on her back.</summary>
    public static readonly SheetId[] machir = phases(EnemyId.Machir, 4);
    /// <summary>Behind a shut door, behind one that stands ajar, and with half a door and her sword.</summary>
    public static readonly SheetId[] dolu = phases(EnemyId.Dolu, 3);
    /// <summary>Folded round her lantern, half open, wide open.</summary>
    public static readonly SheetId[] mashuri = phases(EnemyId.Mashuri, 3);

    static readonly SheetId guards = new("guard_effects"), moth = new("mashuri_effects"), places = new("keeper_places");

    /// <summary>Hangs in the air until it is sent off; a ring that flies.</summary>
    public static readonly ClipId blade = guards.Clip("blade"), ring = guards.Clip("ring");
    /// <summary>The ground that opens round her sword; what flies up where she lands; a front door that falls shut.</summary>
    public static readonly ClipId quake = guards.Clip("quake"), land = guards.Clip("land"), slam = guards.Clip("slam");
    /// <summary>Petals for her who comes or goes, sparks of a hearth for him. Both last 120 frames.</summary>
    public static readonly ClipId oath = guards.Clip("oath"), welcome = guards.Clip("welcome");
    /// <summary>Their shadow is that of a gate. Each of a pair has one half of it, behind their back. It lies flat on the floor.</summary>
    public static readonly SpriteId gateShadow = guards.Sprite("gate"), halfShadow = guards.Sprite("gateHalf");

    /// <summary>Hot wax that falls down the picture; dust that drifts; small moths where she vanishes; and many more in the end.</summary>
    public static readonly ClipId drop = moth.Clip("drop"), cloud = moth.Clip("cloud"), vanish = moth.Clip("vanish"), dawn = moth.Clip("dawn");

    public static readonly SpriteId gate = places.Sprite("gate"), wrongGate = places.Sprite("wrongGate"), watchTable = places.Sprite("watchTable"),
        rack = places.Sprite("rack"), freshFlower = places.Sprite("freshFlower"), laidTable = places.Sprite("laidTable"), bed = places.Sprite("bed"),
        silkLamp = places.Sprite("silkLamp"), groove = places.Sprite("groove");

    static SheetId[] phases(EnemyId kind, int count)
    {
        var first = EnemySprites.of(kind);
        return [first, .. Enumerable.Range(1, count - 1).Select(i => new SheetId($"{first.Name}_{i}"))];
    }
}
