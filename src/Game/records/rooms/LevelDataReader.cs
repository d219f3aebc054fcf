namespace app;

/// <summary>Reads "DungeonTile.dat", which holds all drawn rooms: for each region a mark whether it has any, then its lists.</summary>
public sealed class LevelDataReader
{
    public const string File = "rooms/DungeonTile.dat";
    public const int Regions = 100;

    /// <summary>By <see cref="BiomeId"/>. Entry 0 serves every region that has no rooms of its own.</summary>
    public BiomeTemplateSet?[] sets { get; } = new BiomeTemplateSet?[Regions];

    /// <summary>The rooms of a region, or else those that serve all. The places of bosses have numbers beyond the file's.</summary>
    public BiomeTemplateSet setOf(BiomeId region) => ((int)region < Regions ? sets[(int)region] : null) ?? sets[0]!;

    /// <summary>Reads them now, unless the game has them from its start.</summary>
    public void prepare()
    {
        if (sets[0] == null) load(System.IO.File.OpenRead(Assets.PathOf(File)));
    }

    public void load(Stream stream)
    {
        using var reader = new BinaryReader(stream);
        for (int i = 0; i < Regions; i++)
            if (reader.ReadInt32() != 0) sets[i] = readSet(reader);
    }

    static BiomeTemplateSet readSet(BinaryReader reader)
    {
        List<AreaTemplate>?[] plain = readLists(reader), enemy = readLists(reader), treasure = readLists(reader);
        var set = new BiomeTemplateSet
        {
            specialList = readList(reader), lastBattleList = readList(reader), bossList = readList(reader), eliteList = readList(reader),
            hordeList = readList(reader),
        };
        plain.CopyTo(set.plainLists, 0);
        enemy.CopyTo(set.enemyLists, 0);
        treasure.CopyTo(set.treasureLists, 0);
        return set;
    }

    static List<AreaTemplate>?[] readLists(BinaryReader reader) => [.. Enumerable.Range(0, BiomeTemplateSet.DoorClasses).Select(_ => readList(reader))];

    static List<AreaTemplate>? readList(BinaryReader reader)
    {
        int count = reader.ReadInt32();
        if (count == 0) return null;
        var list = new List<AreaTemplate>();
        for (int i = 0; i < count; i++) list.Add(new AreaTemplate(readCells(reader), readCells(reader)));
        return list;
    }

    static byte[] readCells(BinaryReader reader)
    {
        byte[] cells = new byte[AreaTemplate.Cells];
        reader.BaseStream.ReadExactly(cells);
        return cells;
    }
}
