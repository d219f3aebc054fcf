namespace app;

/// <summary>The regions as floors are made of them.</summary>
public static class Regions
{
    const TilemapFlags calm = TilemapFlags.NoNoise, windy = TilemapFlags.Wind | TilemapFlags.NoNoise;

    static readonly SheetId[] underground = [RegionSprites.cave, RegionSprites.gemMine], coolLights = [.. underground, RegionSprites.mysticForest],
        earthen = [RegionSprites.cave, RegionSprites.mysticForest]; // nobody has paved their paths

    static readonly CustomTile
        field = new() { Attribute = TileAttribute.Grass, Floor = FloorKind.Field }, bare = new() { Floor = FloorKind.Field },
        snow = new() { Attribute = TileAttribute.Snow, Floor = FloorKind.Field }, paving = new() { Attribute = TileAttribute.Brick, Floor = FloorKind.Way },
        trail = new() { Floor = FloorKind.Way }, wall = new() { Attribute = TileAttribute.Wall, Floor = FloorKind.Wall },
        rubble = new() { Attribute = TileAttribute.Breakable, Floor = FloorKind.Field },
        pit = new() { Attribute = TileAttribute.Fall, Floor = FloorKind.Pit }, water = new() { Attribute = TileAttribute.Fall, Floor = FloorKind.Water },
        rim = new() { Attribute = TileAttribute.Fall }, spikes = new() { Attribute = TileAttribute.Spike, Floor = FloorKind.Spikes };

    /// <summary>It glints now and then.</summary>
    static readonly AnimatedTile ice = new()
    {
        Attribute = TileAttribute.Slip, Floor = FloorKind.Slip, m_MinSpeed = 0.6f, m_MaxSpeed = 1.2f,
        m_AnimatedSprites = [.. new Sprite?[60], .. new[] { 0, 1, 2, 1, 0 }.Select(i => Assets.Get(EffectSprites.twinkles[i]))],
    };

    /// <summary>The dark has never seen a region by daylight. Where it guesses one, it has the hour wrong, and what falls from the sky.</summary>
    static readonly Dictionary<BiomeId, ColorDef> wrongHours = new()
    {
        [BiomeId.Forest] = new(new(0.35f, 0.34f, 0.64f), new(0.12f, 0.07f, 0.12f)), [BiomeId.Snow] = new(new(0.49f, 0.38f, 0.46f), new(0.14f, 0.08f, 0.05f)),
        [BiomeId.Volcano] = new(new(0.44f, 0.37f, 0.57f), new(0.15f, 0.09f, 0.16f)), [BiomeId.Wasteland] = new(new(0.31f, 0.42f, 0.48f), new(0.08f, 0.15f, 0.12f)),
        [BiomeId.DeepForest] = new(new(0.56f, 0.4f, 0.3f), new(0.32f, 0.14f, 0)), [BiomeId.BattleField] = new(new(0.4f, 0.5f, 0.44f), new(0.2f, 0.26f, 0.1f)),
    };

    public static ColorDef? wrongHourOf(WMData? place) => place is { isGuess: true } ? wrongHours[place.Biome] : null;

    /// <summary>By name, and the ruin of the fort, which is its second variation.</summary>
    public static TilemapResource make(WMData node) => wrongHourOf(node) is { } hour ? guess(node.Biome, hour) : node.Biome switch
    {
        BiomeId.Forest => make(RegionSprites.grassland, Music.grassland, field, water, Air.pollen),
        BiomeId.Snow => make(RegionSprites.snow, Music.snow, snow, water, Air.snow),
        BiomeId.Cave => make(RegionSprites.cave, Music.cave, bare, water, Air.dust),
        BiomeId.Volcano => make(RegionSprites.volcano, Music.volcano, bare, pit, Air.embers),
        BiomeId.Wasteland => make(RegionSprites.wasteland, Music.wasteland, bare, water, Air.sand, windy),
        BiomeId.DeepForest => make(RegionSprites.mysticForest, Music.forest, field, water, Air.fireflies),
        BiomeId.Fort when node.VariationID == 1 => make(RegionSprites.ruin, Music.ruin, field, water, Air.leaves),
        BiomeId.Fort => make(RegionSprites.fort, Music.fort, bare, water, Air.dust),
        BiomeId.BattleField => make(RegionSprites.battlefield, Music.battlefield, bare, water, Air.ash),
        BiomeId.Gem => make(RegionSprites.gemMine, Music.mine, bare, water, Air.glitter),
        _ => make(RegionSprites.restingPlace, Music.resting, field, water, Air.pollen),
    };

    static TilemapResource guess(BiomeId region, ColorDef hour) => region switch
    {
        BiomeId.Forest => make(RegionSprites.grassland, Music.grassland, field, water, Air.snow, calm, hour),
        BiomeId.Snow => make(RegionSprites.snow, Music.snow, snow, water, Air.embers, calm, hour),
        BiomeId.Volcano => make(RegionSprites.volcano, Music.volcano, bare, pit, Air.snow, calm, hour),
        BiomeId.Wasteland => make(RegionSprites.wasteland, Music.wasteland, bare, water, Air.fireflies, windy, hour),
        BiomeId.DeepForest => make(RegionSprites.mysticForest, Music.forest, field, water, Air.leaves, calm, hour),
        _ => make(RegionSprites.battlefield, Music.battlefield, bare, water, Air.pollen, calm, hour),
    };

    static TilemapResource make(SheetId sheet, MusicId music, CustomTile ground, CustomTile pond, ParticleSettings air, TilemapFlags attribute = calm,
        ColorDef? light = null)
    {
        var region = Assets.Get(sheet);
        var paintings = new RegionPaintings(region);
        return new()
        {
            region = region, paintings = paintings, BGM = music, Attribute = attribute,
            LightingDef = (light ?? paintings.light) with { Beams = underground.Contains(sheet) ? 0 : 1 },
            GroundTiles = [ground], PavementTiles = [earthen.Contains(sheet) ? trail : paving], WallTiles = [wall],
            Spike = spikes, Slip = ice, Breakable = rubble,
            FallCenter = [pit], PondTiles = [pond], Fall = [.. Enumerable.Repeat(rim, 10)],
            Grasses = RegionSprites.grasses(region), Trees = RegionSprites.trees(region), Crowns = RegionSprites.crowns(region),
            Box = RegionSprites.box(sheet),
            Lighting = () => StandingThings.torch(sheet),
            DepthLight = coolLights.Contains(sheet) ? new(0.5f, 0.95f, 0.9f, 1) : new(1, 0.8f, 0.42f, 1),
            Sight = place => StandingThings.sight(sheet, place),
            Rubble = [heap(0), heap(1)], Trap = trapOf(sheet),
            SubParticles = [() => Air.of(air, attribute.HasFlag(TilemapFlags.Wind))], BackGrounds = sheet == RegionSprites.battlefield ? [Air.lightning] : [],
            CustomEffectGrass = sheet == RegionSprites.gemMine ? PooledTemplates.shards : sheet == RegionSprites.mysticForest ? PooledTemplates.fireflies : null,
        };

        static Template trapOf(SheetId sheet) =>
            sheet == RegionSprites.volcano ? Hazards.vent : sheet == RegionSprites.fort ? Hazards.turret : Hazards.launcher;

        Template heap(int kind) => () => StandingThings.stand("Rubble", RegionSprites.breakable(sheet, kind), 36);
    }
}
