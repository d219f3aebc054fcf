namespace app;

/// <summary>The file as it lies on the disk, for whoever carries it elsewhere.</summary>
partial class SaveFileStore
{
    public byte[] readFile() => folder.disk.Read(path) ?? throw new FileNotFoundException($"There is no {path}.");

    public bool canRead<T>(byte[] file) where T : SaveRecord, new()
    {
        try
        {
            SaveRecord.fromBytes<T>(open(file));
            return true;
        }
        catch (Exception fault)
        {
            Log.Warn("Save", "A file that was fetched is damaged, or was written with another key.", fault);
            return false;
        }
    }

    /// <summary>What was there becomes the backup. The game knows of it when it loads again.</summary>
    public bool replaceFile(byte[] file)
    {
        try
        {
            copyAside();
            folder.disk.Replace(tempPath, file);
            folder.disk.Replace(path, file);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn("Save", $"{path} can't be replaced.", fault);
            return false;
        }
    }

    /// <summary>The save becomes the backup, as another one takes its place. A game that was put aside stays, too.</summary>
    void copyAside()
    {
        if (!File.Exists(path)) return;
        keepOlderBackup();
        folder.disk.Copy(path, backupPath);
    }
}
