namespace app;

/// <summary>What the kind of a room calls for: ways, places of rest, people, chests.</summary>
public sealed partial class DungeonArea
{
    const float ChestsApart = 96, WayOut = 160;
    const int LongPlace = 5;

    static readonly Vector3 beforeWall = new(16, 8, 0), onWall = new(0, 0, BakedFloor.RoofHeight);

    void placePurpose()
    {
        switch (kind)
        {
            case AreaKind.Goal:
                placePortal(PortalType.Warp, beforeWall, goDown);
                break;
            case AreaKind.LastGoal:
                int set = layer < LongPlace ? ChestRarity.shortEnd : ChestRarity.longEnd;
                placeChest(centre - new Vector3(ChestsApart, 0, 0), set);
                placeChest(centre + new Vector3(ChestsApart, 0, 0), set);
                placePortal(PortalType.Warp, beforeWall, () => GameView.Instance?.stageCleared()); // last, so that its mark on the map lies over those of the chests
                break;
            case AreaKind.Rest:
                placePortal(PortalType.BonFire, default, eat);
                break;
            case AreaKind.Potion:
                clearMiddle();
                placeFountain();
                break;
            case AreaKind.Blessing:
                clearMiddle();
                placePortal(PortalType.Blessing, default, null);
                break;
            case AreaKind.Shop:
                ParameterMaster.makeShopItems(level, seed, shopItems, (int)floor.stageData.Biome, (layer + 1) / 2, layer + 5, 1);
                placePerson(NPCId.WeaponShopDungeon, default, opens: () => GameView.Instance?.dispShop()).spriteID = MapMarkerKind.Shop;
                break;
            case AreaKind.Setup:
                placePortal(PortalType.Summon, new(WayOut, 0, 0), null);
                placeFirstPerson();
                placePortal(PortalType.Warp, new(0, WayOut, 0), goDown);
                break;
            case AreaKind.SetupBoss:
                placePortal(PortalType.BonFire, default, eat);
                placePortal(PortalType.Warp, new(0, WayOut, 0), goToBoss);
                break;
        }
    }

    /// <summary>Where a run sets out and where it comes to its end, lights stand on both sides of the way, unless the room has some of its own.</summary>
    void lightWay()
    {
        const int inside = 3, deepest = 5;
        bool isSolemn = kind is AreaKind.Setup or AreaKind.SetupBoss or AreaKind.LastGoal || (kind == AreaKind.Start && floor.floor == floor.stageData.Depth);
        if (!isSolemn || isLit || resource.Lighting is not { } light) return;
        for (int y = inside; y <= deepest; y++) if (tryPair(y)) break;
        for (int y = inside; y <= deepest; y++) if (tryPair(Last - y)) break;

        bool tryPair(int y)
        {
            if (!isBare(Door - 1, y) || !isBare(Door + 2, y)) return false;
            spawnInSight(light, toWorld(Door - 1, y));
            spawnInSight(light, toWorld(Door + 2, y));
            return true;
        }
    }

    /// <summary>Free ground, and no plant there or behind it that would seem to burn.</summary>
    bool isBare(int x, int y)
    {
        for (int behind = 0; behind <= 2; behind++) if (floor.plants.Contains((areaX * Size + x, areaY * Size + y + behind))) return false;
        return paths.getCell(x, y) == PathCellKind.None;
    }

    /// <summary>On the wall beside each door stands what the room is for, so that it is known from either side.</summary>
    void placeSignposts()
    {
        int sign = kind switch
        {
            AreaKind.Goal or AreaKind.LastGoal => 0,
            AreaKind.Rest or AreaKind.SetupBoss => 1,
            AreaKind.Shop => 2,
            AreaKind.Potion => 3,
            AreaKind.Blessing => 4,
            _ => -1,
        };
        if (sign < 0) return;
        foreach (var (door, x, y) in (ReadOnlySpan<(AreaDirection, int, int)>)
            [(AreaDirection.Left, 0, Door + 2), (AreaDirection.Right, Last, Door + 2), (AreaDirection.Up, Door - 1, Last), (AreaDirection.Down, Door - 1, 0)])
            if (linkMask.HasFlag(door)) spawn(() => StandingThings.stand("Signpost", ThingSprites.signposts[sign], 0), toWorld(x, y) - onWall);
    }

    static void goDown() => GameManager.Instance?.nextFloor();
    static void eat() => GameView.Instance?.dispFood();

    /// <summary>Behind the last fire waits a boss, or one more floor.</summary>
    void goToBoss()
    {
        if (!floor.stageData.isBattle)
        {
            goDown();
            return;
        }
        GameManager.Instance?.leaveFloor();
        SystemManager.current.layer++;
        SystemManager.current.loadBossDungeon(floor.stageData, false);
    }

    void clearMiddle() => set(Door + 1, Door + 1, resource.GroundTiles[0], PathCellKind.None);

    /// <summary>Somebody whom the story has sent here, or a stray.</summary>
    void placeFirstPerson()
    {
        var place = floor.stageData;
        var who = place.SetupNPCID < 0 ? (NPCId)random.Next((int)NPCId.CommonNPC_A, (int)NPCId.CommonNPC_I + 1) : (NPCId)place.SetupNPCID;
        placePerson(who, new(-64, -16, 0), place.SetupNPCID < 0 ? Lines.home : place.SetupNPC_NO);
    }

    InteractableMessage placePerson(NPCId who, Vector3 offset, int place = Lines.home, Action? opens = null)
    {
        var talk = spawnInSight(Residents.of(who, place: place, opens: opens), centre + offset).Get<InteractableMessage>()!;
        talk.parentChunk = this;
        return talk;
    }

    /// <summary>Gives one potion to whoever can carry one more.</summary>
    void placeFountain()
    {
        var fountain = placePortal(PortalType.Potion, default, null);
        fountain.interactHandler = () =>
        {
            if (GameManager.Instance is not { primaryPlayer: { } hero } game || !hero.addPotion()) return;
            SEManager.Instance?.RequestSE(SE.heal);
            fountain.deactivate();
            game.pushBattleLog(TextTable.getMessage(ScenarioMessageId.AddPotion), 0);
        };
    }

    WorldPortal placePortal(PortalType type, Vector3 offset, Action? action)
    {
        var portal = spawnInSight(Portals.of(type), centre + offset).Get<WorldPortal>()!;
        (portal.parentChunk, portal.interactHandler) = (this, action);
        portal.setup(type);
        return portal;
    }

    void placeChest(Vector3 place, int weights)
    {
        if (FieldThings.prefabs.TreasureBox is not { } template || spawnInSight(template, place).Get<TreasureBox>() is not { } chest) return;
        if (isChallenge) chest.setCursed(() => askForFight(chest));
        (chest.level, chest.treasureSeed, chest.parentChunk) = (level + layer / 2, random.Next(), this);
        chest.rarity = ChestRarity.pick(random, weights);
        chests.Add(chest);
    }

    void askForFight(TreasureBox chest)
    {
        if (GameView.Instance is not { } screen) return;
        string question = TextTable.getMessage(ScenarioMessageId.Cursed_TreasureBox);
        screen.Run(() => screen.requestCommonMessageBox(startChallenge, chest.recurse, question, ThingSprites.chests[(int)chest.rarity]));
    }

    /// <summary>A companion who is still on his way comes at once, or the room would pull him into its wall. The horde sends its first by itself.</summary>
    void startChallenge()
    {
        if (GameManager.Instance is { primaryPlayer: { } hero } game && Array.Exists(game.players, player => player.Exists() && !contains(player.position)))
            game.warpPlayers(hero.position, skipPrimary: true);
        if (kind == AreaKind.ChallengeElite) startFight();
        else isLocked = true;
    }
}
