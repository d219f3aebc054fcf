using System.Security.Cryptography;

namespace app;

/// <summary>
/// One save file: a buffer of fixed size, encrypted as a whole. A save goes into the temporary file first and then over the save file;
/// the temporary file stays and steps in when the save file is damaged. Any other fault is final until the game starts again, but for a
/// file that the game can do without: one that can't be read is put aside.
/// </summary>
public sealed partial class SaveFileStore
{
    const string ReplacementFailed = "File replacement failed.Check the remaining storage capacity."
        + "(ファイルの置き換えに失敗しました。ストレージの残量をご確認ください)";

    readonly SaveFolder folder;
    readonly string path, tempPath, backupPath, wayPath;
    bool busy, written, isOnlyCopy, isNewWanted;

    internal SaveFileStore(SaveFolder folder, string name, int capacity, string extension)
    {
        this.folder = folder;
        path = Path.Combine(folder.path, name + extension);
        tempPath = Path.Combine(folder.path, name + ".tmp");
        backupPath = path + ".bk";
        wayPath = path + ".way";
        readBuffer = new byte[capacity];
        writeBuffer = new byte[capacity];
    }

    public bool failed { get; private set; }

    /// <summary>The game can't go on without this file. What the others can't take now they are given again with the next save.</summary>
    internal bool isVital { get; init; } = true;

    /// <summary>When only the old backup could be read: how old it is, in universal time.</summary>
    public DateTime? backupTime { get; private set; }

    /// <summary>When the save is gone and nobody wanted that, but a copy is left: how old it is. The player says whether he takes it.</summary>
    public DateTime? onlyCopyTime { get; private set; }

    /// <summary>How old the loaded file was, in universal time: nobody has played since.</summary>
    public DateTime? loadedTime { get; private set; }

    /// <summary>The plain bytes of the last successful load.</summary>
    public byte[] readBuffer { get; private set; }

    /// <summary>The plain bytes of the last save. It is never cleared: reserved places keep what an earlier save left there.</summary>
    public byte[] writeBuffer { get; private set; }

    /// <summary>The save's plain bytes as the file now holds them.</summary>
    public byte[] image => written ? writeBuffer : readBuffer;

    public bool exists => File.Exists(path) || File.Exists(tempPath) || File.Exists(wayPath);

    string[] files => [path, tempPath, backupPath];

    /// <summary>False when there is nothing to load, or when nothing could be read, which has then been reported as fatal.</summary>
    public bool load(SaveRecord record)
    {
        if (failed) return false;
        if (!exists)
        {
            DebugLog.log("ロードするデータが存在しません\n" + path, DebugLogCategory.Save); // there is nothing to load
            if (!isNewWanted && canOpen(backupPath)) onlyCopyTime = File.GetLastWriteTimeUtc(backupPath);
            return false;
        }
        try
        {
            finishExchange();
            readBest(record);
            return true;
        }
        catch (Exception fault) when (!isVital)
        {
            Log.Warn("Save", $"{path} can't be read.", fault);
            if (folder.gameDataSave.isReadable) putAside();
            return false;
        }
        catch (Exception fault) { return fail("ファイルの読み込み中にエラーが発生しました\n" + path, fault, ScenarioMessageId.Fatal_NotRead); }
    }

    /// <summary>True once the temporary file is complete. Whether it then took the save file's place is told by <see cref="failed"/>.</summary>
    public bool save(SaveRecord record) =>
        write("An error occurred while writing to the buffer.(一時ファイルの書き込み中にエラーが発生しました)", () =>
            record.write(new BinaryWriter(new MemoryStream(writeBuffer, 0, writeBuffer.Length - SumLength))));

    /// <summary>
    /// Puts plain bytes from elsewhere, such as a save from the cloud, in the place of the save, which is kept as the backup.
    /// Bytes that hold no whole record of the type change nothing.
    /// </summary>
    public bool saveLocked<T>(byte[] bytes) where T : SaveRecord, new()
    {
        try
        {
            validate(bytes);
            SaveRecord.fromBytes<T>(bytes);
        }
        catch (Exception fault)
        {
            Log.Error("Save", "The data to restore is damaged.", fault);
            return false;
        }
        if (busy) DebugLog.log("ファイルがロックされています", DebugLogCategory.Save); // the file is locked
        else DebugLog.log($"データの上書きを開始します.{tempPath}|{bytes.Length}", DebugLogCategory.Save); // it is about to be overwritten
        return write("Synchronous saving of data failed.(データの同期保存に失敗しました)", () =>
        {
            copyAside();
            writeBuffer = [.. bytes];
        });
    }

    public void delete()
    {
        DebugLog.log($"ファイルの削除を開始します\n{path}\n{tempPath}", DebugLogCategory.Save); // the files are about to be deleted
        // The save file last: a temporary file that is left alone would be taken for the save.
        if (tryDelete(tempPath)) tryDelete(path);
        isNewWanted = true;
    }

    /// <summary>There is no save, or the folder's key opens it. With a foreign key all files may be whole, and stay where they are.</summary>
    bool isReadable => !exists || files.Any(canOpen);

    void putAside()
    {
        try
        {
            if (File.Exists(path)) folder.disk.Copy(path, path + ".damaged");
            delete();
        }
        catch (Exception fault) { Log.Warn("Save", $"{path} can't be put aside.", fault); }
    }

    bool write(string message, Action fillBuffer)
    {
        using var turn = folder.pen.EnterScope();
        if (failed || busy) return false;
        busy = true;
        byte[] secret;
        try
        {
            fillBuffer();
            secret = seal();
            folder.disk.Replace(tempPath, secret);
            written = true;
        }
        catch (Exception fault)
        {
            // Without the key nothing here is known to be worthless.
            if (fault is not CryptographicException && !isOnlyCopy) tryDelete(tempPath);
            return fail(message, fault);
        }
        finally { busy = false; }

        try
        {
            folder.disk.Replace(path, secret);
            isOnlyCopy = false;
        }
        catch (Exception fault) { fail(ReplacementFailed, fault); }
        return true;
    }

    bool tryDelete(string file)
    {
        try
        {
            folder.disk.Delete(file);
            return true;
        }
        catch (Exception fault)
        {
            Log.Warn("Save", "ファイル削除失敗", fault); // the file could not be deleted
            return false;
        }
    }

    bool fail(string message, Exception fault, ScenarioMessageId advice = ScenarioMessageId.Fatal_NotWritten)
    {
        if (!isVital)
        {
            Log.Warn("Save", $"{path}: {message}", fault);
            return false;
        }
        failed = true;
        FatalError.set(advice, $"{folder.path}\n{fault.Message}");
        Log.Error("Save", message, fault);
        folder.onFatal?.Invoke();
        return false;
    }
}
