namespace app;

/// <summary>
/// The player's save files and the key that they share. Whatever happens to them, the next start finds the new progress or the old one,
/// or says that it can't read them and leaves them alone.
/// </summary>
public sealed class SaveFolder
{
    public SaveFolder(string path, Disk? disk = null)
    {
        this.path = path;
        this.disk = disk ?? new Disk();
        keys = new(this);
        gameData = new(this, "GameData0", 65536, ".dat");
        config = new(this, "Configuration", 12288, ".cfg") { isVital = false };
        suspend = new(this, "Suspend0", 128, ".dat") { isVital = false };
    }

    public string path { get; }
    public SaveFileStore gameData { get; }
    public SaveFileStore config { get; }
    public SaveFileStore suspend { get; }

    /// <summary>Called when a file can't be read or written; <see cref="FatalError"/> tells the player why.</summary>
    public Action? onFatal { get; set; }

    internal Disk disk { get; }
    internal SaveKeys keys { get; }
    internal bool hasSaves => gameData.exists;
}
