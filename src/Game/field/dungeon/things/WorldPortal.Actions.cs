namespace app;

/// <summary>What portals do of themselves.</summary>
public sealed partial class WorldPortal
{
    static SystemManager system => SystemManager.current;

    void begin()
    {
        var type = Type;
        if (type is PortalType.Tutorial or PortalType.Hidden) hide();
        else if (type == PortalType.Slime && !GameData.current.isProgress(ProgressFlag.Grassland_Open)) active = false; // still where they belong
        else setup(type);

        switch (type)
        {
            case PortalType.Warp:
                interactHandler ??= onWarp;
                break;
            case PortalType.Blessing:
                interactHandler ??= onBlessing;
                break;
            case PortalType.Summon:
                interactHandler = onSummon;
                active = GameData.current.inventory.companionCount == 0; // he is already here
                break;
            case PortalType.Mine:
                interactHandler = onMine;
                break;
            case PortalType.Worldmap:
                interactHandler = system.loadWorldmap;
                break;
            case PortalType.ForceStageClear:
                if (GameManager.stageData is { } node) GameData.current.setCleared(node.ID, noOrb: true);
                bringToLight();
                system.requestSave();
                interactHandler = system.loadWorldmap;
                break;
            case PortalType.Hidden:
                interactHandler ??= () => GameView.Instance?.stageCleared();
                if (!IsManualShow) afterVictory(onAllEnemiesDead);
                break;
        }
    }

    /// <summary>A hero who leaves a run for the map may come to a camp before he comes home. What he carries is unsealed there, as it is at home.</summary>
    static void bringToLight()
    {
        var finds = GameData.current.unsealBagItems();
        if (GameManager.Instance is { } game) game.Run(() => game.tellFinds(finds));
    }

    /// <summary>Whoever wins a place for the first time may be asked for his opinion.</summary>
    void onAllEnemiesDead()
    {
        if (GameManager.stageData is { isCleared: false }) system.fetchReview();
        show();
    }

    /// <summary>The way to the next floor, which may be a boss's place.</summary>
    static void onWarp()
    {
        if (GameManager.stageData is not { } node) return;
        system.layer++;
        if (node.isBoss) system.loadBoss(node, false);
        else system.loadDungeon(node, false);
    }

    void onSummon() => GameView.Instance?.dispSummonPortal(Object.Position, onSummonUsed);

    void onSummonUsed() => active = false;

    /// <summary>All that the hero wears is blessed, the same for everybody who finds this altar.</summary>
    void onBlessing()
    {
        GameManager.Instance?.pushBattleLog(TextTable.getMessage(ScenarioMessageId.Blessing), 0);
        GameManager.Instance?.primaryPlayer?.applyBlessing(new SeededRandom(parentChunk?.seed ?? 0));
        SEManager.Instance?.RequestSE(SE.heal);
        deactivate();
    }
}
