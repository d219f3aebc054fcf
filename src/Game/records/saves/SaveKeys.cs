using System.Security.Cryptography;

namespace app;

/// <summary>
/// The key of the saves, made at random before the first one and kept in two equal files. Where saves exist a new key is never made:
/// it would turn a lost key that can be put back into lost progress. What was only put aside doesn't count.
/// </summary>
sealed class SaveKeys(SaveFolder folder)
{
    readonly string[] files = [Path.Combine(folder.path, "Saves.key"), Path.Combine(folder.path, "Saves.key.bk")];
    List<CipherPair>? loaded;

    /// <summary>Each readable key. They differ only when somebody has put a foreign one here; then whichever fits a save opens it.</summary>
    public IReadOnlyList<CipherPair> all => loaded ??= [.. files.Select(read).OfType<CipherPair>()];

    /// <summary>A file that has gone since the last save is written again.</summary>
    public CipherPair getForWriting()
    {
        if (all.Count == 0) loaded = folder.hasSaves ? throw missingKeyFault() : [CipherPair.Make()];
        foreach (string file in files) if (read(file) is null) folder.disk.Replace(file, all[0].ToBytes());
        return all[0];
    }

    public CryptographicException missingKeyFault() => new($"The key of the saves is missing or damaged: {files[0]}");

    CipherPair? read(string file)
    {
        folder.disk.CloseToOthers(file);
        return CipherPair.Read(folder.disk.Read(file));
    }
}
