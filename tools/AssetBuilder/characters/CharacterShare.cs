using app;

namespace Characters;

/// <summary>The people who ship as records, with the key that opens them. Every build of them has a key of its own, so none stands in any source.</summary>
public static class CharacterShare
{
    public static readonly Share Share = new(SaveRecord.ShippedFolder, ["tools/AssetBuilder/characters", "src/Game/content/characters", "src/Game/data"], Fill);

    static void Fill(string root, string folder)
    {
        var key = CipherPair.Make();
        File.WriteAllBytes(Path.Combine(folder, SaveRecord.ShippedKey), key.ToBytes());
        File.WriteAllBytes(Path.Combine(folder, "npc00.dat"), key.Encrypt(Companion.make().toBytes()));
    }
}
