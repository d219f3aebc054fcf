/// <summary>Progress that goes to the backend and comes back.</summary>
public class SaveTransferTests
{
    /// <summary>
    /// The backend knows each file by the key, an underscore and the file's name.
    /// </summary>
    const string Key = "8f2a6c1e-6a55-4b1c-9d0e-3c2f6f1f0a11", Game = Key + "_GameData0.dat", Config = Key + "_Configuration.cfg";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly SaveTransfer transfer = new();
    readonly World world;
    readonly SystemManager system;
    /// <summary>
    /// Set by load(), and null when no run was left; read it only after that call.
    /// </summary>
    SuspendData? run;

    public SaveTransferTests()
    {
        // Backend and saves share the folder; the backend keeps its files in a "backend" folder
        // below it.
        world = new World { Services = new Services(folder) };
        system = new SystemManager { saves = new SaveFolder(folder) };
        world.Spawn(() => { var made = new SceneObject("system"); made.Add(system); return made; });
        // Each test starts from progress 100 with settings stored.
        save(100);
        system.saveConfig();
    }

    [Fact]
    public async Task Progress_comes_back_and_the_run_that_was_left_here_ends()
    {
        Assert.True(await play(transfer.uploadAsync(default, Key)));
        // Progress 900 and a run on floor 3 exist only here, so a download that works must bring
        // back 100 and take the run away.
        save(900);
        system.saveSuspend(1, 2, 3);
        Assert.Equal((900, 3), (load(), run!.floor));
        Assert.True(await play(transfer.downloadAsync(Key, default)));
        Assert.Equal((100, null), (load(), run));

        Assert.True(system.saves!.load(new())); // as the title does, and what it then stores elsewhere is the game that came back
        Assert.Equal(100, (int)SaveRecord.fromBytes<GameData>((await play(system.saves.getImage()))!).currentNodeId);
    }

    [Fact]
    public async Task An_older_name_is_found_and_settings_may_be_missing()
    {
        // Stored under a name that differs only in its small d, and without any settings beside
        // it.
        await play(world.Services.Backend.SaveFile(Key + "_Gamedata0.dat", system.saves!.gameDataSave.readFile()));
        save(900);
        Assert.True(await play(transfer.downloadAsync(Key, default)));
        Assert.Equal(100, load());
    }

    [Theory, InlineData(Game, 0), InlineData(Game, 30000), InlineData(Config, 0), InlineData(Config, 100), InlineData(Config, -1)]
    public async Task An_incomplete_download_replaces_nothing(string file, int length)
    {
        Assert.True(await play(transfer.uploadAsync(default, Key)));
        // With -1 the backend's own entry is broken. Otherwise the file is sent again, cut to the
        // given length; the range strips key and underscore to get its local name.
        if (length < 0) File.WriteAllText(Path.Combine(folder, "backend", $"file-{file}.json"), "{");
        else await play(world.Services.Backend.SaveFile(file, File.ReadAllBytes(Path.Combine(folder, file[(Key.Length + 1)..]))[..length]));
        save(900);
        byte[] settings = system.saves!.configSave.readFile();
        // One bad file spoils the whole download: broken settings also keep the game from being
        // replaced.
        Assert.False(await play(transfer.downloadAsync(Key, default)));
        Assert.Equal(900, load());
        Assert.Equal(settings, system.saves.configSave.readFile());
    }

    [Fact]
    public void A_game_put_aside_comes_back_with_its_run_and_leaves_the_other_without_one()
    {
        system.saveSuspend(1, 2, 3);
        system.backupSaveData();
        Assert.False(system.saves!.gameDataSave.exists || system.saves.suspendSave.exists);
        save(200);
        // Each resume swaps the two games: 100 returns with its run, then 200 without one, then
        // 100 with the run again.
        foreach (var expected in new[] { (100, true), (200, false), (100, true) })
        {
            system.resumeSaveData();
            Assert.Equal(expected, (load(), system.saves.suspendSave.exists));
        }
    }

    [Theory, InlineData(null), InlineData(""), InlineData("../GameData0")]
    public async Task Without_a_valid_key_nothing_is_sent_or_fetched(string? key)
    {
        Assert.False(await play(transfer.uploadAsync(default, key)));
        Assert.False(await play(transfer.downloadAsync(key, default)));
    }

    void save(int mark)
    {
        GameData.current = new GameData { currentNodeId = (PlaceId)mark };
        system.saves!.save(GameData.current);
        // Waits for the write, so the file is there when the method returns.
        system.saves.finish();
    }

    int load()
    {
        var read = new GameData();
        system.saves!.finish();
        // Reads through a new SaveFolder, so the result comes from the disk and not from the
        // system's memory.
        Assert.True(new SaveFolder(folder).load(read));
        run = read.run;
        return (int)read.currentNodeId;
    }

    async Task<T> play<T>(Task<T> flow)
    {
        // The transfers go on only while the world is stepped, so awaiting them directly could
        // wait for ever. After five seconds the test fails instead.
        Assert.True(SpinWait.SpinUntil(() => { world.Step(0); return flow.IsCompleted; }, 5000));
        return await flow;
    }
}
