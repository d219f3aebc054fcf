namespace app.manager;

/// <summary>Who fights at the hero's side, as strong as the place.</summary>
public sealed partial class GameManager
{
    const float Below = 32;

    /// <summary>Adds a companion to the party for the rest of the run.</summary>
    public void addNPC(CharacterData record, Vector3 place, int level)
    {
        var inventory = GameData.current.inventory;
        if (inventory.companionCount > 0 || PlayerPrefab == null)
        {
            DebugLog.log("NPC追加済みです"); // somebody has joined already
            return;
        }
        inventory.addCompanion(record);
        record.level = (ushort)level;
        record.levelCompanionGear(level);
        SystemManager.current.getPlayerData(1).reset(); // what the last run has left of him
        var companion = spawnCompanion(PlayerPrefab, record);
        companion.recoveryHP();
        companion.warp(place - new Vector3(0, Below, 0));
        SEManager.Instance?.RequestSE(SE.area);
        reqWarpEffect(companion);
    }

    Player spawnCompanion(Template template, CharacterData record)
    {
        if (record.level != stageLevel)
        {
            record.level = (ushort)stageLevel;
            record.levelCompanionGear(stageLevel);
        }
        return spawnPlayer(template, 1, record);
    }

    Player spawnPlayer(Template template, int slot, CharacterData record)
    {
        var player = World.Spawn(template, StartPosition, GameConstants.facingCamera, temp).Get<Player>()!;
        (players[slot], player.playerIndex) = (player, slot);
        player.data = SystemManager.current.getPlayerData(slot);
        player.setCharacterData(record);
        return player;
    }
}
