using app;

namespace Characters;

/// <summary>The people who ship as records, with the key that opens them. The build makes the key, so none stands in any source.</summary>
public static class CharacterAssets
{
    public static readonly AssetPart Part = new(SaveRecord.ShippedFolder,
        ["tools/AssetBuilder/characters", "src/Game/records/saves", "src/Game/records/gear", "src/Game/records/balance", "src/Game/records/kinds",
            "src/Engine/files/CipherPair.cs"], Fill);

    static void Fill(string root, string folder)
    {
        byte[] companion = Companion.make().toBytes();
        var key = CipherPair.MakeFor(companion);
        File.WriteAllBytes(Path.Combine(folder, SaveRecord.ShippedKey), key.ToBytes());
        File.WriteAllBytes(Path.Combine(folder, "npc00.dat"), key.Encrypt(companion));
    }
}
