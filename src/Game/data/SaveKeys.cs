using System.Security.Cryptography;

namespace app;

/// <summary>
/// The key of the saves, made at random before the first one and kept in two equal files. Where saves exist a new key is never made:
/// it would turn a lost key that can be put back into lost progress.
/// </summary>
sealed class SaveKeys(SaveFolder folder)
{
    readonly string[] files = [Path.Combine(folder.path, "Saves.key"), Path.Combine(folder.path, "Saves.key.bk")];
    List<CipherPair>? known;
    bool stored;

    /// <summary>Each readable key. They differ only when somebody has put a foreign one here; then whichever fits a save opens it.</summary>
    public IReadOnlyList<CipherPair> all => known ??= [.. files.Select(read).OfType<CipherPair>()];

    public CipherPair getForWriting()
    {
        if (all.Count == 0) known = folder.hasSaves ? throw missing() : [CipherPair.Make()];
        if (!stored)
            foreach (string file in files.Where(file => read(file) is null)) folder.disk.Replace(file, all[0].ToBytes());
        stored = true;
        return all[0];
    }

    public CryptographicException missing() => new($"The key of the saves is missing or damaged: {files[0]}");

    CipherPair? read(string file) => CipherPair.Read(folder.disk.Read(file));
}
