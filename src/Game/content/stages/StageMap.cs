namespace app;

/// <summary>
/// A stage that is drawn by hand, one sign a cell, around the middle of the world: '#' wall, '.' field, ',' path, 'o' pit, '~' water, and '@' where
/// the party comes in. Every other sign is a thing, on the ground that lies to its left: 'T' tree, 'g' grass, 'L' torch, and the stage's own. Capitals
/// stand in the way, as does 'x' for the further cells of large things.
/// </summary>
public sealed class StageMap
{
    const char entranceSign = '@', blocked = 'x';

    static readonly CustomTile water = new() { Attribute = TileAttribute.NoFall, Floor = FloorKind.Water };

    readonly Dictionary<char, CustomTile> grounds;
    readonly Dictionary<char, Template> things;
    readonly Tilemap tiles;

    public StageMap(SceneObject field, TilemapResource region, string[] rows, Dictionary<char, Template> things)
    {
        this.things = new(things)
        {
            ['T'] = () => StandingThings.plant(region.Trees[0], true), ['g'] = () => StandingThings.plant(region.Grasses[0], false),
            ['L'] = StandingThings.torch,
        };
        grounds = new()
        {
            ['#'] = region.WallTiles[0], ['.'] = region.GroundTiles[0], [','] = region.PavementTiles[0], ['o'] = region.FallCenter[0], ['~'] = water,
        };
        tiles = new SceneObject("Map", field).Add<Tilemap>();
        int left = -rows[0].Length / 2, top = rows.Length - 1 - rows.Length / 2;
        for (int row = 0; row < rows.Length; row++)
        {
            var ground = grounds['.'];
            for (int column = 0; column < rows[row].Length; column++) ground = lay(rows[row][column], left + column, top - row, ground);
        }
        stage = field.Add(new DefaultStage { Tile = tiles, picture = new FloorPicture(tiles.Object) });
        stage.picture.show(tiles, region);
    }

    public DefaultStage stage { get; }
    public Vector3 entrance { get; private set; }

    CustomTile lay(char sign, int x, int y, CustomTile ground)
    {
        if (grounds.TryGetValue(sign, out var drawn)) ground = drawn;
        else if (sign == entranceSign) entrance = tiles.toWorld(x, y);
        else if (sign != blocked) stand(things[sign](), tiles.toWorld(x, y));
        bool isSolid = sign == blocked || char.IsUpper(sign);
        tiles.setTile(x, y, isSolid ? new CustomTile { Attribute = TileAttribute.Wall, Floor = ground.Floor } : ground);
        return ground;
    }

    void stand(SceneObject thing, Vector3 place)
    {
        thing.SetParent(tiles.Object, false);
        thing.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
        thing.Position = place;
        thing.Active = true;
    }
}
