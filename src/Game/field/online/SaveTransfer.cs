namespace app;

/// <summary>
/// Carries progress and settings to the backend and back, as they lie on the disk, under a key that only the player knows. What comes back
/// takes the place of anything only when all of it has arrived and can be read.
/// </summary>
public sealed class SaveTransfer
{
    const string GameFile = "_GameData0.dat", OldGameFile = "_Gamedata0.dat", ConfigFile = "_Configuration.cfg", NoSuchFile = "E400006";

    static IBackend backend => World.Current.Services.Backend;
    static SaveFolder saves => SystemManager.current.saves!;

    public async Task<bool> uploadAsync(CancellationToken cancel, string? key)
    {
        if (!Guid.TryParse(key, out _)) return false;
        saves.finish();
        if (await backend.SaveFile(key + GameFile, saves.gameDataSave.readFile()).WaitAsync(cancel) != null) return false;
        return !saves.configSave.exists || await backend.SaveFile(key + ConfigFile, saves.configSave.readFile()).WaitAsync(cancel) == null;
    }

    public async Task<bool> downloadAsync(string? key, CancellationToken cancel)
    {
        if (!Guid.TryParse(key, out _)) return false;
        var game = await backend.FetchFile(key + GameFile).WaitAsync(cancel);
        if (game.Data == null) game = await backend.FetchFile(key + OldGameFile).WaitAsync(cancel);
        var config = await backend.FetchFile(key + ConfigFile).WaitAsync(cancel);
        if (game.Data == null || config is { Data: null, Code: not NoSuchFile }) return false;
        if (!saves.gameDataSave.canRead<GameData>(game.Data) || config.Data != null && !saves.configSave.canRead<ConfigData>(config.Data)) return false;
        saves.finish();
        return (config.Data == null || saves.configSave.replaceFile(config.Data)) && saves.gameDataSave.replaceFile(game.Data);
    }
}
