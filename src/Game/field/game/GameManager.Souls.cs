namespace app.manager;

/// <summary>Where a run has ended a light stays behind, and whoever comes to the same floor of the place later finds it.</summary>
public sealed partial class GameManager
{
    const int MostSouls = 3;

    public Task leaveSoul()
    {
        if (BackendController.Instance is not { } others || stageData is not { } place || primaryPlayer is not { } hero || Dungeon?.areaOf(hero.position) is not { } room)
            return Task.CompletedTask;
        var (x, y) = room.toCell(hero.position);
        string name = GameData.current.inventory.hero.name;
        return others.write(new DeathRecord { name = name, seed = (int)place.ID, wx = SystemManager.current.layer, cx = room.areaX, cy = room.areaY, px = x, py = y });
    }

    /// <summary>The last ones who fell here. The floor looks different by now, so each is as near to his place as there is ground.</summary>
    async Task findSouls(DungeonGenerator floor)
    {
        var (here, place) = (floor.chunkList, floor.stageData);
        if (BackendController.Instance is not { } others || await others.fetchDyingData((int)place.ID, floor.floor, 0) is not { } fallen) return;
        if (!this.Exists() || floor.chunkList != here) return; // he has gone on meanwhile
        foreach (var one in fallen.TakeLast(MostSouls))
            if (floor.groundNear(one.cx, one.cy, one.px, one.py) is { } ground)
                World.Spawn(() => Soul.make(one), ground, GameConstants.facingCamera, temp);
    }
}
