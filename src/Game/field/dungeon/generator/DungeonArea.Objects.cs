namespace app;

/// <summary>What stands in the room, as it was drawn: plants, lights, boxes, traps, barrels, chests, and places for enemies.</summary>
public sealed partial class DungeonArea
{
    const float Jitter = 8;
    const int LongestBudget = 100, EliteLevels = 3;

    /// <summary>The launchers of a room shoot one after the other.</summary>
    const int Turns = 6;

    readonly Dictionary<(int x, int y), SceneObject> trees = [];
    int excluded, ratioSum, launchers;
    bool isLit;

    void placeObject(int x, int y, EditTileKind code)
    {
        switch (code)
        {
            case EditTileKind.Enemy: placeEnemy(x, y, CharacterFlags.None); break;
            case EditTileKind.EnemyLongRange: placeEnemy(x, y, CharacterFlags.LongRange); break;
            case EditTileKind.EnemyFlyer: placeEnemy(x, y, CharacterFlags.Flyer); break;
            case EditTileKind.TBox: placeChest(toWorld(x, y), isChallenge ? ChestRarity.challenge : ChestRarity.ofRoom(layer)); break;
            case EditTileKind.Lighting when resource.Lighting is { } light:
                spawnInSight(light, toWorld(x, y));
                isLit = true;
                break;
            case EditTileKind.Item:
                set(x, y, draw(resource.GroundTiles), PathCellKind.None);
                placeBox(x, y);
                break;
            case EditTileKind.Explosion:
                if (GameManager.Instance?.requestExplosion(toWorld(x, y)).Get<Gimmick>() is { } barrel) barrel.level = level;
                break;
        }
    }

    /// <summary>Whoever fights here guards the chest.</summary>
    public bool isChallenge => kind is AreaKind.ChallengeElite or AreaKind.ChallengeHorde;

    /// <summary>On one cell of forty stands a tree, on two grows grass.</summary>
    void growPlant(int x, int y, int chance)
    {
        if (chance > 2) return;
        bool isTree = chance == 0;
        var kinds = isTree ? resource.Trees : resource.Grasses;
        if (kinds.Length == 0) return;
        var sprite = draw(kinds);
        if (FieldThings.prefabs.plant(sprite.Name, isTree) is not { } template) return;
        var jitter = new Vector3(RandomUtil.range(RandomUtil.shared, -Jitter, Jitter), RandomUtil.range(RandomUtil.shared, -Jitter, Jitter), 0);
        if (coversDanger(x, y, isTree)) return;
        bool isTurned = !isTree && RandomUtil.chance(random, 0.5f);
        if (isTaken(x, y) || isBehindLight(x, y, isTree ? 1 : 0)) return;
        var plant = spawn(template, toWorld(x, y) + jitter);
        var picture = plant.Get<SpriteRenderer>()!;
        picture.Sprite = Assets.Get(sprite);
        if (plant.Get<SetModel>() is { } model) model.hasCustomEffect = resource.CustomEffectGrass != null;
        floor.plants.Add((areaX * Size + x, areaY * Size + y));
        if (isTree)
        {
            trees[(x, y)] = plant;
            return;
        }
        picture.FlipX = isTurned;
        if (resource.Attribute.HasFlag(TilemapFlags.Wind)) plant.Add<RotateAnimation>();
    }

    /// <summary>Whether a box, a barrel, a light or an enemy will stand there.</summary>
    bool isTaken(int x, int y) => template.objectAt(shape.indexAt(x - 1, y - 1)) != EditTileKind.Ground;

    /// <summary>Whether a pit would vanish behind it: a tree hides three cells behind its own. Spikes and launchers are seen over anything lower.</summary>
    bool coversDanger(int x, int y, bool isTree)
    {
        for (int i = x - 1; i <= x + 1; i++)
            for (int j = y - 1; j <= y + (isTree ? 3 : 1); j++)
                if (i is > 0 and < Last && j is > 0 and < Last && isDanger(template.terrainAt(shape.indexAt(i - 1, j - 1)))) return true;
        return false;

        bool isDanger(EditTileKind kind) => kind == EditTileKind.Fall
            || isTree && kind is EditTileKind.Spike or EditTileKind.TrapR or EditTileKind.TrapU or EditTileKind.TrapL or EditTileKind.TrapD;
    }

    /// <summary>Whatever grows right behind a flame would seem to burn; a tree reaches that far to both sides.</summary>
    bool isBehindLight(int x, int y, int aside)
    {
        for (int i = Math.Max(1, x - aside); i <= Math.Min(Last - 1, x + aside); i++)
            for (int j = Math.Max(1, y - 2); j <= y; j++)
                if (template.objectAt(shape.indexAt(i - 1, j - 1)) == EditTileKind.Lighting) return true;
        return false;
    }

    void placeTrap(int x, int y, EditTileKind code)
    {
        if (resource.Trap is not { } template || spawn(template, toWorld(x, y)).Get<Trap>() is not { } trap) return;
        (trap.level, trap.StartDirection) = (level, shape.directionOf(code));
        if (trap is TrapBall ball) ball.StartFlame = launchers++ % Turns * ball.Duration / Turns;
    }

    /// <summary>Holds a heal or gems, and below the first floor perhaps a material besides.</summary>
    void placeBox(int x, int y)
    {
        if (GameManager.Instance is not { } game || game.getSetModel() is not { } box) return;
        (box.position, box.Object.LocalEuler) = (toWorld(x, y), GameConstants.facingCamera);
        if (resource.Box is { } look) box.Object.Get<SpriteRenderer>()!.Sprite = Assets.Get(look);
        if (game.isGemMine)
        {
            foreach (var material in ParameterMaster.getBaseMaterials(level)) box.addMaterial(material);
            return;
        }
        if (layer > 0 && GameManager.getBaseMaterialDrop(level, random) is not MaterialId.MAX and var found) box.addMaterial(found);
        switch (random.Next(0, 3))
        {
            case 0: box.instantItemID = InstantItemKind.HealHP; break;
            case 1: box.instantItemID = InstantItemKind.HealMP; break;
            default: box.gem = 5 * ParameterMaster.getDropGems(level); break;
        }
    }

    void placeEnemy(int x, int y, CharacterFlags flags)
    {
        if (GameManager.Instance?.requestEnemyWait() is not { } slot) return;
        slot.seed = random.Next();
        int budget = kind == AreaKind.ChallengeHorde ? 2 : (kind == AreaKind.ChallengeElite ? 10 : 6) + layer - ratioSum;
        int strength = level + drawLevelBonus() + (kind == AreaKind.ChallengeElite ? EliteLevels : 0);
        if (kind == AreaKind.Boss) fill(slot, strength, toWorld(x, y), CharacterFlags.None, LongestBudget); // several healers would keep each other alive for ever
        else ratioSum += fill(slot, strength, toWorld(x, y), flags, budget);
        slots.Add(slot);
        if (slot.isEmpty || kind == AreaKind.ChallengeHorde) slot.hide();
    }

    /// <summary>Chooses who will come out of it. Gives back his reward; whoever comes only once a room will not be chosen again.</summary>
    int fill(EnemyWait slot, int strength, Vector3 place, CharacterFlags flags, int budget)
    {
        if (isBesideWall(toCell(place))) flags |= CharacterFlags.Fixed; // a flower could neither bite nor spit there
        var (index, kind) = slot.initialize(strength, place, flags, budget, random, this, excluded, tier);
        if (kind == null) return 0;
        if (kind.hasFlag(CharacterFlags.Single)) excluded |= 1 << index;
        return kind.Ratio;
    }

    int drawLevelBonus() => layer / 2 + (layer % 2 != 0 && !RandomUtil.chance(random, 0.5f) ? 1 : 0);

    EnemyLayer tier => layer + 1 < floor.stageData.Depth / 2 ? EnemyLayer.Sharrow : EnemyLayer.Deep;

    bool isBesideWall((int x, int y) cell)
    {
        var (x, y) = cell;
        for (int i = x - 1; i <= x + 1; i++)
            for (int j = y - 1; j <= y + 1; j++)
                if ((i, j) != (x, y) && (i is <= 0 or >= Last || j is <= 0 or >= Last || isWallAt(i, j))) return true;
        return false;
    }

    bool isWallAt(int x, int y) => floor.BaseMap.getTile(areaX * Size + x, areaY * Size + y) is { isWall: true };

    /// <summary>Lights, ways, people and chests are looked for: no tree stands right before them.</summary>
    SceneObject spawnInSight(Template template, Vector3 place)
    {
        const int hidden = 2; // cells behind a tree
        var (x, y) = toCell(place);
        for (int i = x - 1; i <= x + 1; i++)
            for (int j = y - hidden; j <= y; j++)
            {
                if (!trees.Remove((i, j), out var tree)) continue;
                floor.plants.Remove((areaX * Size + i, areaY * Size + j));
                tree.Destroy();
            }
        return spawn(template, place);
    }

    SceneObject spawn(Template template, Vector3 place) => floor.World.Spawn(template, place, GameConstants.facingCamera, floor.objectParent);
}
