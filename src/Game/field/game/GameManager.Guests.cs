namespace app.manager;

/// <summary>Heroes of other players rest in the village. Each time the hero comes home he is uploaded, and some of the others are shown.</summary>
public sealed partial class GameManager
{
    static readonly Vector3[] restingPlaces = [new(170, 30, 0), new(-130, -10, 0), new(250, 60, 0)];

    public Task uploadCharacterData() =>
        BackendController.Instance?.write(GameData.current.inventory.hero, GameData.current.characterObjectId) ?? Task.CompletedTask;

    public async Task fetchNPC()
    {
        if (BackendController.Instance is { } others && await others.fetch() is { } records && this.Exists()) onCompanionsFetched(records);
    }

    async Task meetOthers()
    {
        await uploadCharacterData();
        await fetchNPC();
    }

    /// <summary>Shows the latest ones, but never the hero himself.</summary>
    void onCompanionsFetched(List<CharacterData> records)
    {
        byte[] hero = GameData.current.inventory.hero.toBytes();
        records.RemoveAll(record => record.toBytes().AsSpan().SequenceEqual(hero));
        records.Reverse();
        foreach (var (record, place) in records.Zip(restingPlaces))
            World.Spawn(Residents.guest, StartPosition + place, GameConstants.facingCamera, temp).Get<PlayerNPC>()!.loadData(record);
    }
}
