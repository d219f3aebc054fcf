namespace app;

/// <summary>Keeps a copy of the progress with the game service, and fetches it. Of two copies the longer played one stays.</summary>
public sealed class CloudSaveService
{
    static IGameService service => World.Current.Services.Game;

    public byte[]? downloadedBytes { get; private set; }
    public GameData? downloadedData { get; private set; }

    public bool isAuthenticated => service.IsSignedIn;
    public Task<bool> signInAsync() => service.SignIn();

    /// <summary>Nobody waits for it, and the next one makes up for one that failed.</summary>
    public void upload(int slot)
    {
        if (isAuthenticated) World.Current.Tasks.Run(() => send(nameOf(slot)));
    }

    public async Task<bool> loadAsync(int slot)
    {
        clear();
        if (!isAuthenticated || await service.Open(nameOf(slot)) == null || await service.Read(nameOf(slot)) is not { } bytes) return false;
        try { (downloadedData, downloadedBytes) = (SaveRecord.fromBytes<GameData>(bytes), bytes); }
        catch (Exception fault) { Log.Warn("Save", "The stored game is damaged.", fault); }
        return downloadedData != null;
    }

    public void clear() => (downloadedBytes, downloadedData) = (null, null);

    /// <summary>The copy counts as long as it was played itself: time that passes on the title screen, say, was never saved.</summary>
    static async Task send(string name)
    {
        if (SystemManager.current.saves is not { } saves || await saves.getImage() is not { } image) return;
        var played = TimeSpan.FromTicks(SaveRecord.fromBytes<GameData>(image).playTimeTicks);
        if (await service.Open(name) is not { } saved || saved.PlayedTime >= played) return;
        await service.Commit(saved with { PlayedTime = played, Description = $"Saved game at {TimeProvider.System.GetLocalNow():G}" }, image);
    }

    static string nameOf(int slot) => $"GameData{slot}";
}
