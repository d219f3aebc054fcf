/// <summary>
/// Runs the save files through a real temporary folder and checks what the next start finds after
/// kills, full disks, damage, lost keys and exchanges with a backup. Most tests save games told
/// apart by a small mark, disturb the folder with BrokenDisk, cut or flip, and read the mark back
/// with load(). That helper opens a new SaveFolder, so nothing kept in memory can hide a bad file.
/// Errors that a test provokes are collected with LoggedErrors.Take, which empties the log, and
/// their number is often part of the check.
/// </summary>
public class SaveFileStoreTests
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no two cases share this folder.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void The_three_files_have_their_sizes_and_belong_to_their_owner()
    {
        var saves = new SaveFolder(folder);
        Assert.True(saves.gameDataSave.save(new GameData()) && saves.configSave.save(new ConfigData()) && saves.suspendSave.save(new SuspendData()));

        // Ordinal order gives Configuration.cfg and .tmp, GameData0.dat and .tmp, Saves.key and
        // its .bk, then Suspend0.dat and .tmp, so equal neighbours are a file and its second copy.
        var sizes = Directory.GetFiles(folder).Order(StringComparer.Ordinal).Select(f => new FileInfo(f).Length);
        Assert.Equal([12296, 12296, 65544, 65544, 32, 32, 136, 136], sizes);
        if (OperatingSystem.IsWindows()) return;
        foreach (string file in Directory.GetFiles(folder)) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    /// <summary>
    /// The first and third entries make the same call; the test looks for the "cut" at the end of
    /// the name and then damages GameData0.dat beforehand.
    /// </summary>
    public static TheoryData<string, Action<SaveFolder>> changes => new()
    {
        { "save", saves => saves.gameDataSave.save(gameAt(2)) },
        { "restore from the cloud", saves => saves.gameDataSave.saveLocked<GameData>(image(2)) },
        { "save after the save file was cut", saves => saves.gameDataSave.save(gameAt(2)) },
    };

    [Theory, MemberData(nameof(changes))]
    public void A_game_killed_at_any_step_finds_the_new_or_the_old_progress(string name, Action<SaveFolder> change)
    {
        // Each round lets the game live one disk step longer, from none at all, until a round ends
        // with the new progress, mark 2.
        for (int steps = 0, last = 0; last != 2; steps++)
        {
            Directory.Delete(folder, true);
            Directory.CreateDirectory(folder);
            // Saved through a whole disk, so that only the steps of the load and the change below
            // are counted.
            new SaveFolder(folder).gameDataSave.save(gameAt(1));
            if (name.EndsWith("cut")) cut(at("GameData0.dat"));

            var disk = new BrokenDisk(steps, killed: true);
            var saves = new SaveFolder(folder, disk);
            if (saves.gameDataSave.load(new GameData())) change(saves);

            Assert.Contains(last = load(), new[] { 1, 2 });
            // Old progress is accepted only if the disk really broke. Without this, a change that
            // quietly did nothing would keep the loop running for ever.
            Assert.True(last == 2 || disk.isBroken);
        }
        LoggedErrors.Take();
    }

    [Fact]
    public void A_first_save_killed_at_any_step_leaves_a_game_that_can_start()
    {
        for (int steps = 0, last = 0; last != 2; steps++)
        {
            Directory.Delete(folder, true);
            Directory.CreateDirectory(folder);
            // Here the folder starts empty, so there is no older game to fall back on.
            new SaveFolder(folder, new BrokenDisk(steps, killed: true)).gameDataSave.save(gameAt(2));

            var again = new SaveFolder(folder);
            var data = new GameData();
            last = again.gameDataSave.load(data) ? (int)data.currentNodeId : 0;
            // A half-made first save has to look like no save at all: 0 is fine, but failed must
            // stay false, or the player could not start a game and save it.
            Assert.True(last is 0 or 2 && !again.gameDataSave.failed);
            Assert.True(again.gameDataSave.save(data) && !again.gameDataSave.failed);
        }
        LoggedErrors.Take();
    }

    [Fact]
    public void A_full_disk_is_told_and_costs_nothing()
    {
        new SaveFolder(folder).gameDataSave.save(gameAt(1));
        // The loop has no limit of its own; it ends with the first round whose save needs no more
        // steps than the disk allows.
        for (int steps = 0; ; steps++)
        {
            int told = 0;
            var disk = new BrokenDisk(steps, killed: false);
            var saves = new SaveFolder(folder, disk) { onFatal = () => told++ };
            // Loading has to work even with steps at 0, where the first write already fails.
            Assert.True(saves.gameDataSave.load(new GameData()));
            saves.gameDataSave.save(gameAt(2));
            if (!disk.isBroken) break;

            Assert.True(saves.gameDataSave.failed);
            Assert.Equal(1, told);
            Assert.Equal("No space left on device", Assert.Single(LoggedErrors.Take()).Fault!.Message);
            // After a failure this SaveFolder turns down loading as well as saving. A new one
            // still finds a game, mark 2 if the failing step came after the new file was in place.
            Assert.False(saves.gameDataSave.save(gameAt(3)) || saves.gameDataSave.load(new GameData()));
            Assert.Contains(load(), new[] { 1, 2 });
        }
    }

    [Fact]
    public void Nothing_is_played_on_behind_a_failed_save()
    {
        new SaveFolder(folder).gameDataSave.save(gameAt(1));
        var world = new World();
        // With 0 steps left the very first write fails.
        var system = new SceneObject("system").Add(new SystemManager { saves = new SaveFolder(folder, new BrokenDisk(0, killed: false)), scenes = new Scenes() });
        system.Object.IsPersistent = true;
        GameData.current = gameAt(2);
        system.requestSave();
        // Brings the requested save to its end, so the failure is known before the next scene is
        // loaded.
        system.saves!.finish();
        world.Load(() => new SceneObject("Loading"));
        world.Step();
        world.Load(() => new SceneObject("Title"));
        world.Step();

        // Neither Loading nor Title may be left: the error screen has to be the only root beside
        // the system, even after a second scene was asked for.
        var screen = Assert.Single(world.Roots, root => root != system.Object);
        Assert.Equal("FatalError", screen.Name);
        Assert.Equal($"{folder}\nNo space left on device", screen.GetBelow<Label>()!.Text);
        Assert.Single(LoggedErrors.Take());
        Assert.Equal((true, 1), (system.saves!.gameDataSave.failed, load()));
        // The current game is static and would otherwise be seen by other tests.
        GameData.current = new();
    }

    [Theory]
    [InlineData("GameData0.dat cut", 2)]
    [InlineData("GameData0.dat flipped", 2)]
    [InlineData("GameData0.dat gone", 2)]
    [InlineData("GameData0.dat cut, GameData0.tmp flipped", 1)]
    [InlineData("GameData0.dat flipped, GameData0.tmp gone, GameData0.dat.bk cut", 0)]
    [InlineData("Saves.key cut", 2)]
    [InlineData("Saves.key foreign", 2)]
    [InlineData("Saves.key.bk gone", 2)]
    [InlineData("Saves.key gone, Saves.key.bk flipped", 0)]
    [InlineData("Saves.key foreign, Saves.key.bk foreign", 0)]
    public void Damaged_files_are_replaced_by_good_ones_or_left_alone(string damage, int progress)
    {
        // Game 1 ends up in GameData0.dat.bk, game 2 in GameData0.dat and GameData0.tmp. So the
        // expected progress is 2 while one of the latter two can be read, 1 when only the backup
        // can, and 0 when none can. With .dat cut and .tmp flipped, for instance, only the backup
        // is left.
        var saves = new SaveFolder(folder);
        saves.gameDataSave.save(gameAt(1));
        saves.gameDataSave.backup();
        saves.gameDataSave.save(gameAt(2));
        saves.configSave.save(new ConfigData());
        foreach (string[] what in damage.Split(", ").Select(d => d.Split(' ')))
            switch (what[1])
            {
                case "cut": cut(at(what[0])); break;
                case "flipped": flip(at(what[0])); break;
                case "gone": File.Delete(at(what[0])); break;
                // Well-formed keys, but not those the saves were written with. One such file is
                // made up for by its twin; two of them leave nothing that opens the saves.
                case "foreign": File.WriteAllBytes(at(what[0]), CipherPair.Make().ToBytes()); break;
            }
        // Has to be taken before the first load, because a start that finds a good copy may write
        // to the folder.
        var before = contents();

        Assert.Equal(progress, load());
        if (progress > 0)
        {
            // A rescued game must also be playable: the next start loads it, saves over it, and
            // that save is found again.
            var next = new SaveFolder(folder);
            Assert.True(next.gameDataSave.load(new GameData()) && next.gameDataSave.save(gameAt(3)));
            Assert.Equal(3, load());
            return;
        }
        var refused = new SaveFolder(folder);
        refused.configSave.load(new ConfigData()); // as each start does first
        // All three calls run only because each returns false; a single true would end the chain
        // and fail the test.
        Assert.False(refused.gameDataSave.load(new GameData()) || refused.gameDataSave.save(new GameData()) || refused.gameDataSave.saveLocked<GameData>(image(3)));
        Assert.True(refused.gameDataSave.failed);
        // Files that cannot be read stay as they are, byte for byte, so a later start with the
        // right keys could still open them.
        Assert.Equal(before, contents());
        // One error for each of the two starts, load() and refused, however many calls were turned
        // down.
        Assert.Equal(2, LoggedErrors.Take().Length);
    }

    [Fact]
    public void A_full_disk_neither_hides_the_only_good_copy_nor_costs_it()
    {
        new SaveFolder(folder).gameDataSave.save(gameAt(1));
        cut(at("GameData0.dat"));
        // GameData0.tmp now holds the only good copy. No write succeeds on this disk, so the load
        // has to give the game without mending GameData0.dat, and the failed save must not have
        // spoiled the .tmp.
        var saves = new SaveFolder(folder, new BrokenDisk(0, killed: false));
        Assert.True(saves.gameDataSave.load(new GameData()));
        Assert.False(saves.gameDataSave.save(gameAt(2)));
        Assert.Single(LoggedErrors.Take());
        Assert.Equal(1, load());
    }

    [Fact]
    public void A_record_too_large_is_refused_and_the_old_save_stays()
    {
        var saves = new SaveFolder(folder);
        saves.gameDataSave.save(gameAt(1));
        var data = gameAt(2);
        // So many items outgrow the buffer the record is written to.
        for (int i = 0; i < 2000; i++) data.storage.items.Add(new ItemData());

        Assert.False(saves.gameDataSave.save(data));
        Assert.StartsWith("An error occurred while writing to the buffer.", Assert.Single(LoggedErrors.Take()).Text);
        // A good save leaves a second copy here. After the refusal it is gone, and game 1 comes
        // from GameData0.dat.
        Assert.False(File.Exists(at("GameData0.tmp")));
        Assert.Equal(1, load());
    }

    [Fact]
    public void Only_a_whole_game_is_taken_from_the_cloud()
    {
        var saves = new SaveFolder(folder);
        saves.gameDataSave.save(gameAt(1));
        byte[] flipped = image(2), zeros = new byte[65536];
        // One bit changes and the length stays right, so only a check of the content can notice
        // it.
        flipped[300] ^= 1;

        // One byte short, one bit wrong, all zeros and empty: each is refused with one logged
        // error, and the store goes on working, as the good image afterwards shows.
        Assert.All([image(2)[..^1], flipped, zeros, []], bytes => Assert.False(saves.gameDataSave.saveLocked<GameData>(bytes)));
        Assert.Equal(4, LoggedErrors.Take().Length);
        Assert.Equal(1, load());
        Assert.True(saves.gameDataSave.saveLocked<GameData>(image(2)));
        Assert.Equal(2, load());
        // The game that the cloud's one replaced was put aside, so it can be fetched back.
        saves.gameDataSave.restoreBackup();
        Assert.Equal(1, load());
    }

    [Fact]
    public void Settings_and_suspended_runs_that_cannot_be_read_are_put_aside()
    {
        var saves = new SaveFolder(folder);
        Assert.True(saves.configSave.save(new ConfigData()) && saves.suspendSave.save(new SuspendData()));
        // Both copies of each are damaged, so there is nothing to fall back on.
        foreach (string name in new[] { "Configuration.cfg", "Configuration.tmp", "Suspend0.dat", "Suspend0.tmp" }) flip(at(name));

        var next = new SaveFolder(folder);
        // Unlike lost progress, lost settings or a lost run do not set failed, so the game can
        // start without them.
        Assert.False(next.configSave.load(new ConfigData()) || next.suspendSave.load(new SuspendData()) || next.configSave.failed || next.suspendSave.exists);
        Assert.True(next.configSave.save(new ConfigData()) && File.Exists(at("Configuration.cfg.damaged")));
    }

    [Fact]
    public void Keys_that_vanish_come_back_with_the_next_save_and_stay_the_players_own()
    {
        var saves = new SaveFolder(folder);
        saves.gameDataSave.save(gameAt(1));
        File.Delete(at("Saves.key"));
        File.Delete(at("Saves.key.bk"));
        if (!OperatingSystem.IsWindows())
        {
            // The open SaveFolder still knows its keys and writes them back. They are then made
            // readable for everyone, and the next save has to take that away again.
            saves.gameDataSave.save(gameAt(1));
            File.SetUnixFileMode(at("Saves.key"), (UnixFileMode)0b110_100_100);
        }
        saves.gameDataSave.save(gameAt(2));
        // Succeeds only if the keys written back are those the game was saved with.
        Assert.Equal(2, load());
        if (!OperatingSystem.IsWindows()) Assert.Equal((UnixFileMode)0b110_000_000, File.GetUnixFileMode(at("Saves.key")));
    }

    [Fact]
    public void An_old_backup_is_played_and_told_of_and_one_without_its_key_hinders_nobody()
    {
        var saves = new SaveFolder(folder);
        saves.gameDataSave.save(gameAt(1));
        saves.gameDataSave.backup();
        var old = new DateTime(2020, 1, 2, 3, 4, 5, DateTimeKind.Utc);
        // A time that no file written by this test could have, so backupTime can only come from
        // the backup.
        File.SetLastWriteTimeUtc(at("GameData0.dat.bk"), old);
        saves.gameDataSave.save(gameAt(2));
        cut(at("GameData0.dat"));
        cut(at("GameData0.tmp"));
        var next = new SaveFolder(folder);
        Assert.True(next.gameDataSave.load(new GameData()));
        Assert.Equal(old, next.gameDataSave.backupTime);
        // The first load made the backup the game itself, so this one has nothing to tell of.
        Assert.True(next.gameDataSave.load(new GameData()));
        Assert.Null(next.gameDataSave.backupTime); // it has long been the game itself

        // Everything but a backup goes, the keys included. A backup that can no longer be opened
        // must not stop a new game from being saved.
        foreach (string file in Directory.GetFiles(folder)) if (!file.EndsWith(".dat.bk")) File.Delete(file);
        Assert.True(new SaveFolder(folder).gameDataSave.save(gameAt(3)));
        Assert.Equal(3, load());
    }

    /// <summary>
    /// The numbers are the marks of the games that exist before the exchange and have to be found
    /// after it, in rising order.
    /// </summary>
    public static TheoryData<string, Action<SaveFileStore>, int[]> exchanges => new()
    {
        { "aside", static game => game.backup(), [2] },
        { "back", static game => game.restoreBackup(), [1, 2] },
        { "back from a save that was cut", static game => game.restoreBackup(), [1, 2] },
    };

    /// <summary>Whoever plays on with the one and then asks for the other finds it.</summary>
    [Theory, MemberData(nameof(exchanges))]
    public void Games_that_change_places_are_never_lost_whenever_the_game_is_killed(string name, Action<SaveFileStore> exchange, int[] games)
    {
        BrokenDisk disk;
        int steps = 0;
        do
        {
            Directory.Delete(folder, true);
            Directory.CreateDirectory(folder);
            // Game 1 is put aside first and game 2 saved after it, so both exist when the exchange
            // begins.
            if (games.Contains(1))
            {
                new SaveFolder(folder).gameDataSave.save(gameAt(1));
                new SaveFolder(folder).gameDataSave.backup();
            }
            new SaveFolder(folder).gameDataSave.save(gameAt(2));
            if (name.EndsWith("cut")) cut(at("GameData0.dat"));

            disk = new BrokenDisk(steps++, killed: true);
            // An exchange may throw when it is killed, but for no other reason.
            try { exchange(new SaveFolder(folder, disk).gameDataSave); }
            catch (IOException) { Assert.True(disk.isBroken); }

            // If a game is found, it is played on and saved; if not, the copy put aside has to be
            // offered. After a whole "aside", first is 0 and restoreBackup brings 2, which gives
            // [2]. After a whole "back", first is 1 and then 2 follows. A game found twice fails
            // just like a lost one.
            int first = load();
            if (first > 0) new SaveFolder(folder).gameDataSave.save(gameAt(first));
            else Assert.NotNull(offered());
            new SaveFolder(folder).gameDataSave.restoreBackup();
            Assert.Equal(games, new[] { first, load() }.Where(static found => found > 0).Order());
        } while (disk.isBroken);
    }

    /// <summary>
    /// The other machine is played by the store's own file, read and handed back as raw bytes.
    /// </summary>
    public static TheoryData<string, Action<SaveFileStore>> arrivals => new()
    {
        { "from the cloud", static game => game.saveLocked<GameData>(image(3)) },
        { "from another machine", static game => game.replaceFile(game.readFile()) },
    };

    [Theory, MemberData(nameof(arrivals))]
    public void A_game_from_elsewhere_leaves_alone_what_was_put_aside(string name, Action<SaveFileStore> arrive)
    {
        new SaveFolder(folder).gameDataSave.save(gameAt(1));
        new SaveFolder(folder).gameDataSave.backup();
        byte[] aside = File.ReadAllBytes(at("GameData0.dat.bk"));
        var game = new SaveFolder(folder).gameDataSave;
        game.save(gameAt(2));
        arrive(game);
        // The copy may have moved to another name that begins with GameData0.dat.bk, so it is
        // looked for by its bytes.
        Assert.True(Directory.GetFiles(folder, "GameData0.dat.bk*").Any(file => File.ReadAllBytes(file).SequenceEqual(aside)), name);
    }

    [Fact]
    public void A_second_game_put_aside_leaves_the_first_one_there()
    {
        for (int mark = 1; mark < 4; mark++)
        {
            new SaveFolder(folder).gameDataSave.save(gameAt(mark));
            new SaveFolder(folder).gameDataSave.backup();
        }
        Assert.Equal(3, Directory.GetFiles(folder, "GameData0.dat.bk*").Select(File.ReadAllBytes).Distinct().Count());
        // Of the three games put aside, the last one comes back.
        new SaveFolder(folder).gameDataSave.restoreBackup();
        Assert.Equal(3, load());
    }

    [Fact]
    public void Only_a_copy_that_nobody_left_alone_on_purpose_is_offered()
    {
        var saves = new SaveFolder(folder);
        saves.gameDataSave.save(gameAt(1));
        saves.gameDataSave.backup();
        Assert.False(saves.gameDataSave.load(new GameData()));
        // The SaveFolder that put the game aside itself does not offer it; only a new start does,
        // and only while the copy can be read.
        Assert.Null(saves.gameDataSave.onlyCopyTime);
        Assert.NotNull(offered());
        flip(at("GameData0.dat.bk"));
        Assert.Null(offered());
    }

    [Fact]
    public void Without_a_save_nothing_is_loaded_and_a_deleted_one_stays_deleted()
    {
        var saves = new SaveFolder(folder);
        Assert.False(saves.suspendSave.exists || saves.suspendSave.load(new SuspendData()) || saves.suspendSave.failed);
        saves.suspendSave.save(new SuspendData());
        Assert.True(saves.suspendSave.exists);
        saves.suspendSave.delete();
        // The new SaveFolder would also find a second copy, so delete must not leave one behind.
        Assert.False(saves.suspendSave.exists || new SaveFolder(folder).suspendSave.load(new SuspendData()));
    }

    /// <summary>
    /// The mark must not be 0, since load() returns that when it finds no game.
    /// </summary>
    static GameData gameAt(int mark) => new() { currentNodeId = (PlaceId)mark };

    /// <summary>The plain bytes of a save, as the cloud keeps them.</summary>
    static byte[] image(int mark)
    {
        // A folder of its own, so that making an image never touches the saves under test.
        var saves = new SaveFolder(Directory.CreateTempSubdirectory().FullName);
        saves.gameDataSave.save(gameAt(mark));
        // Copied into a new array, so a test may change the bytes.
        return [.. saves.gameDataSave.image];
    }

    /// <summary>What the next start finds; 0 is the fatal error.</summary>
    int load()
    {
        var data = new GameData();
        return new SaveFolder(folder).gameDataSave.load(data) ? (int)data.currentNodeId : 0;
    }

    /// <summary>
    /// Holds only for a start that finds no game to load; it fails the test otherwise.
    /// </summary>
    DateTime? offered()
    {
        var next = new SaveFolder(folder);
        Assert.False(next.gameDataSave.load(new GameData()));
        return next.gameDataSave.onlyCopyTime;
    }

    string at(string name) => Path.Combine(folder, name);

    /// <summary>
    /// Takes nine bytes off the end: a game file of 65544 bytes keeps 65535.
    /// </summary>
    static void cut(string file) => File.WriteAllBytes(file, File.ReadAllBytes(file)[..^9]);

    /// <summary>
    /// Changes one bit and keeps the length. The file needs at least 20 bytes; the key files have
    /// 32.
    /// </summary>
    static void flip(string file)
    {
        byte[] bytes = File.ReadAllBytes(file);
        bytes[^20] ^= 4;
        File.WriteAllBytes(file, bytes);
    }

    /// <summary>
    /// Name and bytes together, in a fixed order, so a missing, added, renamed or changed file
    /// shows up in one comparison.
    /// </summary>
    List<string> contents() => [.. Directory.GetFiles(folder).Order().Select(f => f + Convert.ToHexString(File.ReadAllBytes(f)))];
}
