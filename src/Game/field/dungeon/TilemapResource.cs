namespace app;

/// <summary>The look and sound of a region: the tiles of its floors, what grows and stands there, its light and its music.</summary>
public sealed record TilemapResource
{
    /// <summary>The first one lies in doorways and where walls were broken.</summary>
    public CustomTile[] GroundTiles { get; init; } = [];
    public CustomTile[] PavementTiles { get; init; } = [];
    public CustomTile[] WallTiles { get; init; } = [];

    /// <summary>The rims of pits by their firm sides, and what lies between them.</summary>
    public CustomTile[] Fall { get; init; } = [];
    public CustomTile[] FallCenter { get; init; } = [];

    /// <summary>What ponds show in place of the tile of the same number above.</summary>
    public CustomTile[] PondTiles { get => field ?? FallCenter; init; }

    public CustomTile Spike { get; init; } = new() { Attribute = TileAttribute.Spike };
    public CustomTile Slip { get; init; } = new() { Attribute = TileAttribute.Slip };
    public CustomTile Mire { get; } = new() { Attribute = TileAttribute.Poison, Floor = FloorKind.Poison };
    public CustomTile Breakable { get; init; } = new() { Attribute = TileAttribute.Breakable };
    public CustomTile? BlockTile { get; init; }

    public SpriteId[] Grasses { get; init; } = [];
    public SpriteId[] Trees { get; init; } = [];

    /// <summary>What stands on masonry, where no tree grows.</summary>
    public SpriteId[] Crowns { get; init; } = [];

    /// <summary>Snow lies on those that stand in snow.</summary>
    public SpriteId? Box { get; init; }

    /// <summary>What cut plants turn into, where they don't just fall.</summary>
    public Template? CustomEffectGrass { get; init; }

    /// <summary>What stands on walls that break.</summary>
    public Template[] Rubble { get; init; } = [];
    public Template? Lighting { get; init; }

    /// <summary>The large thing by which one knows the region. It stands on a wall, or below the land, where clouds hide its foot.</summary>
    public Func<SightPlace, SceneObject>? Sight { get; init; }

    /// <summary>The lights that blink below the land.</summary>
    public Vector4 DepthLight { get; init; } = new(1, 0.8f, 0.42f, 1);

    /// <summary>What shoots where a trap is drawn.</summary>
    public Template? Trap { get; init; }

    /// <summary>Stand once on each floor.</summary>
    public Template[] SubObjects { get; init; } = [];
    public Template[] BackGrounds { get; init; } = [];

    /// <summary>Follow the camera.</summary>
    public Template[] SubParticles { get; init; } = [];
    public ColorDef? LightingDef { get; init; }

    /// <summary>By a stage's variation, instead of the three above.</summary>
    public SubData[] SubDataList { get; init; } = [];

    public MusicId BGM { get; init; } = Music.grassland;
    public TilemapFlags Attribute { get; init; }

    /// <summary>Announces each gust where the wind blows.</summary>
    public SoundId AdditionalSE { get; init; } = SE.gust;

    public int PondCount { get; init; } = 5;

    /// <summary>The longest side of a pond, as a share of the floor's.</summary>
    public float PondRate { get; init; } = 0.5f;

    /// <summary>What floors are painted from.</summary>
    public required Sheet region { get; init; }
    public required RegionPaintings paintings { get; init; }

    public ColorDef? getLighting(int variation) => SubDataList.Length > 0 ? SubDataList[variation].Lighting : LightingDef;
    public Template[] getBackgrounds(int variation) => SubDataList.Length > 0 ? SubDataList[variation].Backgrounds : BackGrounds;
    public Template[] getSubParticles(int variation) => SubDataList.Length > 0 ? SubDataList[variation].SubParticles : SubParticles;

    /// <summary>One variation of a region.</summary>
    public sealed record SubData(Template[] Backgrounds, Template[] SubParticles, ColorDef Lighting);
}
