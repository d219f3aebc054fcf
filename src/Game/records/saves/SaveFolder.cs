using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace app;

/// <summary>
/// The player's save files and the key that they share. Whatever happens to them, the next start finds the new progress or the old one,
/// or says that it can't read them and leaves them alone.
/// <para>
/// The progress and the place where its run stands are one save: the game's file holds both. The small file beside it may be newer, as when a potion was
/// drunk. It names the save that it belongs to, and counts for no other.
/// </para>
/// <para>No picture can wait for a disk: another thread writes, in the order in which it was asked.</para>
/// </summary>
public sealed class SaveFolder
{
    readonly ConcurrentQueue<Action> waiting = new();
    byte[]? before;
    int lastSave = RandomNumberGenerator.GetInt32(1 << 30); // the run of another game never fits to a new one

    public SaveFolder(string path, Disk? disk = null)
    {
        this.path = path;
        this.disk = disk ?? new Disk();
        keys = new(this);
        gameDataSave = new(this, "GameData0", 65536, ".dat");
        configSave = new(this, "Configuration", 12288, ".cfg") { isVital = false };
        suspendSave = new(this, "Suspend0", 128, ".dat") { isVital = false };
    }

    public string path { get; }
    public SaveFileStore gameDataSave { get; }
    public SaveFileStore configSave { get; }
    public SaveFileStore suspendSave { get; }

    /// <summary>Called when a file can't be read or written; <see cref="FatalError"/> tells the player why. Any thread may call.</summary>
    public Action? onFatal { get; set; }

    internal Disk disk { get; }
    internal SaveKeys keys { get; }
    internal bool hasSaves => gameDataSave.exists;

    /// <summary>One writes at a time.</summary>
    internal Lock pen { get; } = new();

    /// <summary>The progress, with its run where it stood last.</summary>
    public bool load(GameData game)
    {
        finish();
        if (!gameDataSave.load(game)) return false;
        lastSave = game.saveNumber;
        var point = new SuspendData();
        if (suspendSave.exists && suspendSave.load(point) && point.saveNumber == lastSave) game.run = point;
        return true;
    }

    public void save(GameData game)
    {
        var copy = SaveRecord.copy(game);
        enqueue(() => write(copy));
    }

    /// <summary>Only the run has moved.</summary>
    public void save(SuspendData run)
    {
        var copy = SaveRecord.copy(run);
        enqueue(() => write(copy));
    }

    public void save(ConfigData settings)
    {
        var copy = SaveRecord.copy(settings);
        enqueue(() => configSave.save(copy));
    }

    /// <summary>A save that <see cref="undoSave"/> can undo.</summary>
    public void saveUndoably(GameData game)
    {
        var copy = SaveRecord.copy(game);
        enqueue(() =>
        {
            before = [.. gameDataSave.image];
            write(copy);
        });
    }

    /// <summary>The progress is again what it was before the last <see cref="saveUndoably"/>, and its run stands here.</summary>
    public void undoSave(SuspendData run)
    {
        var copy = SaveRecord.copy(run);
        enqueue(() =>
        {
            var game = SaveRecord.fromBytes<GameData>(before!);
            game.run = copy;
            write(game);
        });
    }

    /// <summary>Applies one change to the last save. Nothing else that has happened since is written, except the run. Without a save, everything is.</summary>
    public void changeLastSave(GameData game, Action<GameData> change)
    {
        var copy = SaveRecord.copy(game);
        enqueue(() =>
        {
            if (gameDataSave.failed) return;
            if (!gameDataSave.exists)
            {
                write(copy);
                return;
            }
            var last = SaveRecord.fromBytes<GameData>(gameDataSave.image);
            last.run = copy.run ?? last.run;
            change(last);
            write(last);
        });
    }

    /// <summary>The plain bytes of the last save that was asked for; null where none could be written.</summary>
    public Task<byte[]?> getImage()
    {
        var answer = new TaskCompletionSource<byte[]?>();
        enqueue(() => answer.SetResult(gameDataSave is { exists: true, failed: false } ? [.. gameDataSave.image] : null));
        return answer.Task;
    }

    /// <summary>Returns when all that was asked for is written, or refused.</summary>
    public void finish()
    {
        lock (pen) while (waiting.TryDequeue(out var job)) job();
    }

    void enqueue(Action job)
    {
        waiting.Enqueue(job);
        Task.Run(finish);
    }

    void write(GameData game)
    {
        game.saveNumber = ++lastSave;
        if (!gameDataSave.save(game) || gameDataSave.failed) return;
        if (game.run != null) write(game.run);
        else if (suspendSave.exists) suspendSave.delete();
    }

    void write(SuspendData run)
    {
        run.saveNumber = lastSave;
        if (!gameDataSave.failed) suspendSave.save(run);
    }
}
