namespace app;

/// <summary>The gallery's floor and walls, one character a cell.</summary>
public static class GalleryRoom
{
    static readonly string[] map =
    [
        "############,,############",
        "############,,############",
        "############,,############",
        "############,,############",
        "######......,,.....#######",
        "######......,,......######",
        "#####.......,,,......#####",
        "#####..##...,,,...##.#####",
        "#####......,,,,......#####",
        "#####......,,,,......#####",
        "#####.ooooo.,,,,,....#####",
        "#####.=====..,,,,...######",
        "######.oooo...,,,...######",
        "######.........,,..#######",
        "#######.....#..,,.########",
        "###############,,#########",
        "###############,,#########",
        "###############,,#########",
    ];

    public static int width => map[0].Length;
    public static int height => map.Length;

    /// <summary>The point of the floor at a column and a row of the map.</summary>
    public static Vector3 at(float column, float row) => new(column * BakedFloor.Cell, (map.Length - row) * BakedFloor.Cell, 0);

    public static FloorKind kindAt(int x, int y)
    {
        int row = map.Length - 1 - y;
        return row < 0 || row >= map.Length || x < 0 || x >= map[row].Length ? FloorKind.Wall : map[row][x] switch
        {
            '#' => FloorKind.Wall, ',' => FloorKind.Way, 'o' => FloorKind.Pit, '=' => FloorKind.Bridge, _ => FloorKind.Field,
        };
    }
}
