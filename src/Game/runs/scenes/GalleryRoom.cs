namespace app;

/// <summary>One room with everything that a picture is made of. Duels are fought in it, too.</summary>
public static class GalleryRoom
{
    static readonly Vector3 crystal = new(0.072f, 0.138f, 0.2f);
    static readonly CollisionData lump = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(new(0, 12), default, 14, true)] };

    public static readonly string[] map =
    [
        "############,,############",
        "############,,############",
        "############,,############",
        "############,,############",
        "######.....L,,L....#######",
        "######..T...,,..C.T.######",
        "#####.......,,,g...g.#####",
        "#####..##...,,,...##.#####",
        "#####....g.,,,,......#####",
        "#####.O....,,@,..g...#####",
        "#####.ooooo.,,,,,....#####",
        "#####.,,,,,..,,,,.XX######",
        "######.oooog..,,,...######",
        "######.g.......,,.g#######",
        "#######.....#..,,.########",
        "###############,,#########",
        "###############,,#########",
        "###############,,#########",
    ];

    public static readonly Dictionary<char, Template> things = new()
    {
        ['C'] = () => StandingThings.stand("Chest", ThingSprites.chests[1], 40),
        ['X'] = () => StandingThings.stand("Box", ThingSprites.box, 34),
        ['O'] = ore,
    };

    /// <summary>The point of the floor at a column and a row of the map.</summary>
    public static Vector3 at(float column, float row) =>
        new Vector3(column - map[0].Length / 2, map.Length - map.Length / 2 - row, 0) * SceneObjectUtil.CellSize;

    /// <summary>Blades meet it, and nothing comes of that.</summary>
    static SceneObject ore()
    {
        var ore = StandingThings.stand("Ore", RegionSprites.ore, 38);
        ore.Add(new Lamp { Radius = 50, Color = crystal });
        ore.Add<CollisionContoller>();
        ore.Add(new SetModel { Type = SetModelType.Ore, Body = lump });
        return ore;
    }
}
