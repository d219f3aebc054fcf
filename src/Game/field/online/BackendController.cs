namespace app.manager;

/// <summary>Shares heroes and death places with other players. What comes from them is checked, and a bad record is left out.</summary>
public sealed class BackendController : Singleton<BackendController>
{
    const int Most = 30;
    const string Character = "CharacterData", Data = "Data", Dying = "Dying";

    IBackend service => World.Services.Backend;

    /// <summary>Under its id it takes the place of the one before.</summary>
    public async Task write(CharacterData record, string objectId)
    {
        var owner = GameData.current; // another game may have begun before the answer
        var item = new BackendObject(Character) { Id = objectId, Values = { [Data] = record.toBytes() } };
        await service.Save(item);
        owner.characterObjectId = item.Id ?? "";
        SystemManager.current.requestSaveAtRest();
    }

    public Task write(DeathRecord place) => service.Save(new BackendObject(Dying)
    {
        Values =
        {
            ["Seed"] = place.seed, ["Name"] = place.name, ["WX"] = place.wx, ["WY"] = place.wy, ["CX"] = place.cx, ["CY"] = place.cy,
            ["PX"] = place.px, ["PY"] = place.py,
        },
    });

    /// <summary>None at all when the backend doesn't answer.</summary>
    public async Task<List<CharacterData>?> fetch() => read(await service.Find(Character, Most), readCharacter);

    public async Task<List<DeathRecord>?> fetchDyingData(int seed, int wx, int wy) =>
        read(await service.Find(Dying, Most, ("Seed", seed), ("WX", wx), ("WY", wy)), readPlace);

    static List<T>? read<T>(IReadOnlyList<BackendObject>? found, Func<BackendObject, T> convert)
    {
        if (found == null) return null;
        var all = new List<T>();
        foreach (var item in found)
            try { all.Add(convert(item)); }
            catch (Exception fault) { Log.Warn("Network", $"A record of another player is damaged: {item.Id}", fault); }
        return all;
    }

    static CharacterData readCharacter(BackendObject item) => SaveRecord.fromBytes<CharacterData>((byte[])item.Values[Data]);

    static DeathRecord readPlace(BackendObject item)
    {
        return new()
        {
            name = item.Values.GetValueOrDefault("Name") as string ?? "", seed = number("Seed"), wx = number("WX"), wy = number("WY"),
            cx = number("CX"), cy = number("CY"), px = number("PX"), py = number("PY"),
        };

        int number(string key) => item.Values.GetValueOrDefault(key) is int value ? value : 0;
    }
}
