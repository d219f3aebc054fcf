using System.Security.Cryptography;

namespace app;

/// <summary>
/// The save that was put aside. Files only change their names here, so each game has one at any moment: the one that comes back is on its way while
/// the other takes its place, and the next start lets it arrive.
/// </summary>
partial class SaveFileStore
{
    public bool hasBackup => File.Exists(backupPath);

    /// <summary>Puts the save aside, so that the next start is the first one. A game that lay there already is kept under a name of its own.</summary>
    public void backup()
    {
        keepBestFile();
        if (File.Exists(path)) keepOlderBackup();
        putIn(backupPath);
        isNewWanted = true;
    }

    /// <summary>Exchanges the save for what was put aside. Either may be missing.</summary>
    public void restoreBackup()
    {
        keepBestFile();
        if (hasBackup) folder.disk.Move(backupPath, wayPath);
        putIn(backupPath);
        finishExchange();
    }

    /// <summary>Ends an exchange that was interrupted: the file on its way takes the place that is free.</summary>
    void finishExchange()
    {
        if (File.Exists(wayPath)) folder.disk.Move(wayPath, File.Exists(path) ? backupPath : path);
    }

    /// <summary>Leaves a single file of the save, the best one.</summary>
    void keepBestFile()
    {
        finishExchange();
        if (File.Exists(tempPath) && !canOpen(path) && (canOpen(tempPath) || !File.Exists(path))) folder.disk.Move(tempPath, path);
        folder.disk.Delete(tempPath);
    }

    void putIn(string place)
    {
        if (File.Exists(path)) folder.disk.Move(path, place);
        else folder.disk.Delete(place);
    }

    void keepOlderBackup()
    {
        if (!isVital || !hasBackup) return;
        int number = 2;
        while (File.Exists($"{backupPath}{number}")) number++;
        folder.disk.Move(backupPath, $"{backupPath}{number}");
        Log.Warn("Save", $"A game lay aside already. It is kept in {backupPath}{number}.");
    }

    bool canOpen(string file)
    {
        try { return folder.disk.Read(file) is { } secret && open(secret).Length > 0; }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException or CryptographicException) { return false; }
    }
}
