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
            if (File.Exists(path)) folder.disk.Copy(path, backupPath);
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
}
