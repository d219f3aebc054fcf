namespace app;

/// <summary>
/// What stands on the walls: trees, or what a watch has left there, and now and then the large thing by which one knows the region. None hides
/// ground on which anybody walks, and none takes a draw from the floor's own random numbers.
/// </summary>
public sealed partial class DungeonGenerator
{
    const int SightWide = 2, SightHigh = 6, TreeHigh = 3, TreeEvery = 7, CrownEvery = 11, Thick = 2, Back = 3;

    void crownWalls()
    {
        var taken = new List<(int x, int y)>();
        if (tilemap.Sight is { } sight)
            for (int i = 0; i < chunkList.Length; i++)
            {
                int left = i % width * AREA_SIZE, bottom = i / width * AREA_SIZE;
                var (place, kind) = find(left, bottom, isBeside) is { } beside ? (beside, SightPlace.Depths)
                    : (find(left, bottom, isBehind), SightPlace.BehindWall);
                if (place is not var (x, y) || taken.Exists(other => Math.Abs(other.x - x) + Math.Abs(other.y - y) < 4 * AREA_SIZE)) continue;
                taken.Add((x, y));
                foreach (var part in raise(() => sight(kind), x, y).Children) // the clouds or crests at its foot grow dark with the land
                    if (part.Get<SpriteRenderer>() is { } picture) GameManager.Instance?.addStageSprite(new ColorController(picture));
            }
        var (crowns, every) = tilemap.paintings.isRoofLoose ? (tilemap.Trees, TreeEvery) : (tilemap.Crowns, CrownEvery);
        if (crowns.Length == 0) return;
        for (int y = -Thick; y < height * AREA_SIZE + Thick; y++)
            for (int x = -Thick; x < width * AREA_SIZE + Thick; x++)
            {
                uint chance = CellWindow.chance(x, y);
                if (chance % every != 0 || !isRim(x, y) || !hidesNothing(x, y, 1, TreeHigh)
                    || taken.Exists(other => Math.Abs(other.x - x) <= SightWide + 1 && Math.Abs(other.y - y) < TreeHigh)) continue;
                var crown = crowns[chance / every % crowns.Length];
                raise(() => StandingThings.plant(crown, true), x, y);
            }
    }

    /// <summary>Any of the places in and around an area that are fit for it.</summary>
    static (int x, int y)? find(int left, int bottom, Func<int, int, bool> isFit)
    {
        (int x, int y)? found = null;
        uint least = uint.MaxValue;
        for (int y = bottom; y < bottom + AREA_SIZE + Thick; y++)
            for (int x = left - SightHigh; x < left + AREA_SIZE + SightHigh; x++)
                if (CellWindow.chance(x, y) < least && isFit(x, y)) (found, least) = ((x, y), CellWindow.chance(x, y));
        return found;
    }

    /// <summary>Below the land, beside open ground that reaches further back: from there all of a sight is seen, its top as well.</summary>
    bool isBeside(int x, int y)
    {
        const int away = SightWide + Thick + 1;
        return (isGround(x - away - 1, y + Back) || isGround(x + away + 1, y + Back)) && hidesNothing(x, y - Thick - 1, away, SightHigh + Thick + 1);
    }

    /// <summary>On the wall behind open ground, as near to it as can be: from right below one wants to see its top.</summary>
    bool isBehind(int x, int y) => isGround(x, y - 2) && isRim(x, y) && isRim(x - 1, y) && isRim(x + 1, y) && hidesNothing(x, y, SightWide, SightHigh);

    SceneObject raise(Template template, int x, int y) => World.Spawn(template, BaseMap.toWorld(x, y) - new Vector3(0, 0, BakedFloor.RoofHeight),
        GameConstants.facingCamera, objectParent);

    bool isGround(int x, int y) => BaseMap.getTile(x, y) is { Floor: not FloorKind.Wall }; // the rim of a pit names no floor

    /// <summary>Whether a wall has open ground close by: all others are too thick to be seen, or none at all.</summary>
    bool isRim(int x, int y)
    {
        if (isGround(x, y) || isGround(x, y - 1)) return false; // there the wall has its front
        for (int j = y - Thick; j <= y + Thick; j++)
            for (int i = x - Thick; i <= x + Thick; i++)
                if (isGround(i, j)) return true;
        return false;
    }

    bool hidesNothing(int x, int y, int wide, int high)
    {
        for (int j = y; j < y + high; j++)
            for (int i = x - wide; i <= x + wide; i++)
                if (isGround(i, j)) return false;
        return true;
    }
}
