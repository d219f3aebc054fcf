namespace app;

/// <summary>
/// A stage that is drawn by hand, one sign a cell, around the middle of the world. The ground has the signs of the drawn rooms: '#' wall, '.' field, ','
/// path, which bridges pits, '%' rubble, 'o' pit, '^' spikes, '~' ice, ';' a mire that poisons; and two of its own: '=' water, and ':' a field beyond a
/// fence, which is seen and never walked on. '@' is where the party comes in. Every other sign is a thing, on the ground that lies to its left, or to its
/// right beside a wall: 'T' tree, 'g' grass, 'L' lamp, 'M' the region's sight, 'p' and 'c' the way on and the chest that come after a fight, 'w' water that
/// is heard, and the stage's own. Capitals stand in the way, as does 'x' for the further cells of large things.
/// </summary>
public sealed class StageMap
{
    const char entranceSign = '@', blocked = 'x';

    static readonly CustomTile water = new() { Attribute = TileAttribute.NoFall, Floor = FloorKind.Water },
        distance = new() { Attribute = TileAttribute.Wall, Floor = FloorKind.Field };

    /// <summary>What the hero fills of the picture beside and above his cell.</summary>
    static readonly Vector3 aside = new(32, 0, 0), head = new(0, 96, 0);

    readonly Dictionary<char, CustomTile> grounds;
    readonly Dictionary<char, Template> things;
    readonly Tilemap tiles;

    public StageMap(SceneObject field, TilemapResource region, string[] rows, Dictionary<char, Template> things)
    {
        int trees = 0, grasses = 0;
        this.things = new()
        {
            ['T'] = () => StandingThings.plant(region.Trees[trees++ % region.Trees.Length], true),
            ['g'] = () => StandingThings.plant(region.Grasses[grasses++ % region.Grasses.Length], false),
            ['L'] = region.Lighting!, ['M'] = () => region.Sight!(SightPlace.Land),
            ['p'] = Portals.of(PortalType.Hidden), ['c'] = Chests.hidden, ['w'] = static () => StandingThings.withSound(new SceneObject("Water"), SE.water),
        };
        foreach (var (sign, thing) in things) this.things[sign] = thing;
        grounds = new()
        {
            ['#'] = region.WallTiles[0], ['.'] = region.GroundTiles[0], [','] = region.PavementTiles[0], ['o'] = region.FallCenter[0],
            ['%'] = region.Breakable, ['^'] = region.Spike, ['~'] = region.Slip, ['='] = water, [';'] = region.Mire, [':'] = distance,
        };
        tiles = new SceneObject("Map", field).Add<Tilemap>();
        int left = -rows[0].Length / 2, top = rows.Length - 1 - rows.Length / 2;
        for (int row = 0; row < rows.Length; row++)
        {
            var ground = grounds['.'];
            for (int column = 0; column < rows[row].Length; column++)
            {
                if (ground == grounds['#']) ground = groundFrom(rows[row].AsSpan(column)) ?? ground;
                ground = lay(rows[row][column], left + column, top - row, ground);
            }
        }
        stage = field.Add(new DefaultStage { Tile = tiles, picture = new FloorPicture(tiles.Object) });
        stage.picture.show(tiles, region);
    }

    public DefaultStage stage { get; }
    public Vector3 entrance { get; private set; }

    /// <summary>From the lower left to the upper right end of what there is to see: what isn't wall, and the hero wherever he can stand.</summary>
    public (Vector3 from, Vector3 to) sight { get; private set; } = (new(float.MaxValue), new(float.MinValue));

    /// <summary>The first that is drawn there.</summary>
    CustomTile? groundFrom(ReadOnlySpan<char> signs)
    {
        foreach (char sign in signs) if (grounds.TryGetValue(sign, out var ground)) return ground;
        return null;
    }

    CustomTile lay(char sign, int x, int y, CustomTile ground)
    {
        var place = tiles.toWorld(x, y);
        if (sign != '#') widenSight(place, place);
        if (grounds.TryGetValue(sign, out var drawn)) ground = drawn;
        else if (sign == entranceSign) entrance = place;
        else if (things.TryGetValue(sign, out var thing)) stand(thing(), place);
        else if (sign != blocked) throw new ArgumentException($"Nothing in this stage has the sign '{sign}' of its map.");
        bool isSolid = sign == blocked || char.IsUpper(sign);
        tiles.setTile(x, y, isSolid ? new CustomTile { Attribute = TileAttribute.Wall, Floor = ground.Floor } : ground);
        if (!isSolid && ground.isWalkable) widenSight(place - aside, place + aside + head);
        return ground;
    }

    void widenSight(Vector3 from, Vector3 to) => sight = (Vector3.Min(sight.from, from), Vector3.Max(sight.to, to));

    void stand(SceneObject thing, Vector3 place)
    {
        thing.SetParent(tiles.Object, false);
        thing.SetWorldEuler(GameConstants.facingCamera);
        thing.Position = place;
        thing.Active = true;
    }
}
