namespace app;

/// <summary>Lays a drawn room into the area: first all ground, then what stands on it.</summary>
public sealed partial class DungeonArea
{
    AreaTemplate template = null!;
    DoorShape shape;
    TilemapResource resource => floor.tilemap;

    public void paint()
    {
        shape = DoorShape.of(linkMask);
        template = draw(chooseList());
        for (int x = 0; x < Size; x++)
            for (int y = 0; y < Size; y++)
            {
                if (kind == AreaKind.Wall) set(x, y, draw(resource.WallTiles));
                else if (x is 0 or Last || y is 0 or Last) paintBorder(x, y);
                else paintGround(x, y, template.terrainAt(shape.indexAt(x - 1, y - 1)));
            }
        if (kind == AreaKind.Wall) return;
        for (int x = 1; x < Last; x++)
            for (int y = 1; y < Last; y++) placeObject(x, y, template.objectAt(shape.indexAt(x - 1, y - 1)));
        placePurpose();
        placeSignposts();
        lightWay();
    }

    List<AreaTemplate> chooseList()
    {
        BiomeTemplateSet common = floor.rooms.setOf(BiomeId.Default), own = floor.rooms.setOf(floor.stageData.Biome);
        return kind switch
        {
            AreaKind.None or AreaKind.Wall or AreaKind.Empty => mix(own.plainLists, common.plainLists),
            AreaKind.Enemy => mix(own.enemyLists, common.enemyLists),
            AreaKind.Treasure => own.treasureLists[shape.doorClass]!,
            AreaKind.LastBattle => common.lastBattleList!,
            AreaKind.Boss => common.bossList!,
            AreaKind.ChallengeElite => common.eliteList!,
            AreaKind.ChallengeHorde => common.hordeList!,
            _ => common.specialList!,
        };
    }

    /// <summary>A region's own rooms are mixed with the common ones.</summary>
    List<AreaTemplate> mix(List<AreaTemplate>?[] own, List<AreaTemplate>?[] common) =>
        own[shape.doorClass] is { } list && RandomUtil.chance(random, 0.5f) ? list : common[shape.doorClass]!;

    void paintBorder(int x, int y)
    {
        if (isDoorway(x, y)) set(x, y, resource.GroundTiles[0], PathCellKind.None);
        else set(x, y, draw(resource.WallTiles));
    }

    bool isDoorway(int x, int y) =>
        y is Door or Door + 1 && ((x == 0 && linkMask.HasFlag(AreaDirection.Left)) || (x == Last && linkMask.HasFlag(AreaDirection.Right)))
        || x is Door or Door + 1 && ((y == 0 && linkMask.HasFlag(AreaDirection.Down)) || (y == Last && linkMask.HasFlag(AreaDirection.Up)));

    void paintGround(int x, int y, EditTileKind code)
    {
        switch (code)
        {
            case EditTileKind.Ground:
                set(x, y, draw(resource.GroundTiles), PathCellKind.None);
                growPlant(x, y, random.Next(0, 40));
                break;
            case EditTileKind.Spike: set(x, y, resource.Spike, PathCellKind.Spike); break;
            case EditTileKind.Slip: set(x, y, resource.Slip, PathCellKind.None); break;
            case EditTileKind.Poison: set(x, y, resource.Mire, PathCellKind.None); break;
            case EditTileKind.Fall:
                paths.setCell(x, y, PathCellKind.Fall);
                if (resource.FallCenter.Length > 0) set(x, y, draw(resource.FallCenter), PathCellKind.Fall);
                break;
            case EditTileKind.TrapR or EditTileKind.TrapU or EditTileKind.TrapL or EditTileKind.TrapD:
                set(x, y, draw(resource.GroundTiles));
                placeTrap(x, y, code);
                break;
            case EditTileKind.Breakable: set(x, y, resource.Breakable); break;
            case EditTileKind.Pavement:
                set(x, y, draw(resource.PavementTiles.Length > 0 ? resource.PavementTiles : resource.GroundTiles), PathCellKind.None);
                break;
            case EditTileKind.Block when resource.BlockTile is { } block: set(x, y, block); break;
            default: set(x, y, draw(resource.WallTiles)); break;
        }
    }

    void set(int x, int y, CustomTile tile, PathCellKind path = PathCellKind.Wall)
    {
        floor.BaseMap.setTile(areaX * Size + x, areaY * Size + y, tile);
        paths.setCell(x, y, path);
    }

    T draw<T>(IReadOnlyList<T> all) => all[random.Next(0, all.Count)];
}
