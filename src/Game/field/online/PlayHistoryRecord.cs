namespace app;

/// <summary>One finished run, as the backend collects them.</summary>
public sealed record PlayHistoryRecord
{
    const string Class = "History";

    public string uniqID { get; init; } = "";

    /// <summary>The place on the world map; 0 outside of them.</summary>
    public int dungeon { get; init; }
    public int floor { get; init; }
    public PlayHistoryFlag customBit { get; init; }

    /// <summary>The kinds of his four weapons, one byte each.</summary>
    public int weapon { get; init; }

    /// <summary>Seconds of the whole game.</summary>
    public int playtime { get; init; }
    public string ver { get; init; } = "";
    public int level { get; init; }

    /// <summary>The run that is just ending.</summary>
    public static PlayHistoryRecord make(bool isCleared)
    {
        var (system, game) = (SystemManager.current, GameData.current);
        var flags = PlayHistoryFlag.None;
        if (isCleared) flags |= PlayHistoryFlag.Clear;
        if (system.isContinued) flags |= PlayHistoryFlag.Continued;
        if (GameManager.Instance is { } play && play.players[1].Exists()) flags |= PlayHistoryFlag.NPC;
        return new()
        {
            uniqID = game.userId, dungeon = (int)(GameManager.stageData?.ID ?? 0), floor = system.layer, customBit = flags, weapon = pack(game.inventory.hero),
            playtime = (int)game.playTime, ver = World.Current.Services.Device.Version, level = game.inventory.hero.level,
        };
    }

    /// <summary>Nobody waits for it, and nothing is told of a failure.</summary>
    public void uploadHistory() => World.Current.Tasks.Run(() => World.Current.Services.Backend.Save(new BackendObject(Class)
    {
        Values =
        {
            [nameof(uniqID)] = uniqID, [nameof(dungeon)] = dungeon, [nameof(floor)] = floor, [nameof(customBit)] = (int)customBit,
            [nameof(weapon)] = weapon, [nameof(playtime)] = playtime, [nameof(ver)] = ver, [nameof(level)] = level,
        },
    }));

    static int pack(CharacterData hero)
    {
        int packed = 0;
        for (int i = 0; i < GearSlots.weapons.Length; i++) packed |= (byte)(hero.getEquipment(GearSlots.weapons[i])?.kind ?? 0) << i * 8;
        return packed;
    }

    public override string ToString()
    {
        var flags = new[] { 1, 2, 4, 8 }.Select(bit => ((int)customBit & bit) != 0 ? "true" : "false");
        var kinds = Enumerable.Range(0, GearSlots.weapons.Length).Select(i => $"{(WeaponKind)(weapon >> i * 8 & 0xFF)}");
        return string.Join(',', [uniqID, $"{dungeon}", $"{floor}", $"{playtime / 60}", ver, $"{level}", .. flags, .. kinds]);
    }
}
