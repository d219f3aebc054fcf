using app;

namespace Rooms;

/// <summary>Packs the drawn rooms into the file that the game reads, or names everything that keeps it from doing so.</summary>
public static class RoomAssets
{
    public const string Source = "assets/rooms";

    /// <summary>The folders of the regions; the fort and its ruin are one. The common rooms serve all.</summary>
    static readonly (string Folder, BiomeId Region)[] sets =
    [
        ("common", BiomeId.Default), ("grassland", BiomeId.Forest), ("snow", BiomeId.Snow), ("cave", BiomeId.Cave), ("volcano", BiomeId.Volcano),
        ("wasteland", BiomeId.Wasteland), ("mystic-forest", BiomeId.DeepForest), ("ruin", BiomeId.Fort), ("fort", BiomeId.Fort),
        ("battlefield", BiomeId.BattleField), ("gem-mine", BiomeId.Gem),
    ];

    /// <summary>The game takes these from the common rooms alone, so a region's are added to them.</summary>
    static readonly string[] shared = ["special", "last-battle", "boss", "elite", "horde"];

    /// <summary>No floor has a fight at a dead end, so nobody would ever see these.</summary>
    const string Unseen = "enemy-one-door";

    /// <summary>The files of a folder in the order in which the game reads their rooms.</summary>
    static readonly string[] lists =
    [
        .. new[] { "plain", "enemy", "treasure" }.SelectMany(kind => RoomFile.Doors.Select(doors => $"{kind}-{doors}")),
        .. shared,
    ];

    public static readonly AssetPart Part =
        new("rooms", [Source, "tools/AssetBuilder/rooms", "src/Game/records/rooms", "src/Game/records/places/BiomeId.cs"], Fill);

    static void Fill(string root, string folder)
    {
        var problems = new List<string>();
        void wrong(string file, string problem) => problems.Add($"{file}(1): error ROOM: {problem}");

        var known = new HashSet<string>();
        var rooms = sets.GroupBy(set => (int)set.Region).ToDictionary(region => region.Key, region =>
            lists.Select(list => region.SelectMany(set => Read(set.Folder, list)).ToList()).ToArray());
        foreach (string file in Directory.EnumerateFiles(Path.Combine(root, Source), "*.txt", SearchOption.AllDirectories))
            if (!known.Contains(Path.GetFullPath(file))) wrong(Path.GetRelativePath(root, file), "The game knows no such list.");
        foreach (var (i, list) in lists.Index())
        {
            var common = rooms[0][i];
            if (common.Count == 0 && list != Unseen) wrong($"{Source}/common/{list}.txt", "The common rooms serve every region, so this list needs some.");
            foreach (var own in rooms.Where(region => region.Key != 0).Select(region => region.Value[i]))
            {
                if (shared.Contains(list))
                {
                    common.AddRange(own);
                    own.Clear();
                }
                // A region's own treasure rooms would take the place of the common ones, so those come along.
                else if (list.StartsWith("treasure", StringComparison.Ordinal)) own.AddRange(common);
            }
        }
        if (problems.Count > 0) throw new InvalidDataException(string.Join('\n', problems));

        using var data = new BinaryWriter(File.Create(Path.Combine(folder, "DungeonTile.dat")));
        for (int region = 0; region < LevelDataReader.Regions; region++)
        {
            data.Write(rooms.ContainsKey(region) ? 1 : 0);
            foreach (var list in rooms.GetValueOrDefault(region, []))
            {
                data.Write(list.Count);
                foreach (var room in list) room.Write(data);
            }
        }

        List<Room> Read(string place, string list)
        {
            string path = $"{Source}/{place}/{list}.txt", file = Path.Combine(root, path);
            if (list == Unseen || !File.Exists(file)) return [];
            known.Add(Path.GetFullPath(file));
            return RoomFile.Read(File.ReadAllLines(file), path, problems);
        }
    }
}
