using app;

namespace Rooms;

/// <summary>Packs the drawn rooms into the file that the game reads, or names everything that keeps it from doing so.</summary>
public static class RoomShare
{
    const string Source = "assets/rooms";

    /// <summary>The folders of regions that have rooms of their own. The common ones serve all.</summary>
    static readonly (string Folder, BiomeId Region)[] sets =
        [("common", BiomeId.Default), ("grassland", BiomeId.Forest), ("snow", BiomeId.Snow), ("gem-mine", BiomeId.Gem)];

    /// <summary>The files of a folder in the order in which the game reads their rooms.</summary>
    static readonly string[] lists =
    [
        .. new[] { "plain", "enemy", "treasure" }.SelectMany(kind => RoomFile.Doors.Select(doors => $"{kind}-{doors}")),
        "special", "last-battle", "boss", "elite", "horde",
    ];

    public static readonly Share Share = new("rooms", [Source, "tools/AssetBuilder/rooms", "src/Game/dungeon/rooms"], Fill);

    static void Fill(string root, string folder)
    {
        var problems = new List<string>();
        void wrong(string file, string problem) => problems.Add($"{file}(1): error ROOM: {problem}");

        var known = new HashSet<string>();
        var rooms = sets.ToDictionary(set => (int)set.Region, set => lists.Select(list => Read($"{Source}/{set.Folder}/{list}.txt")).ToArray());
        foreach (string file in Directory.EnumerateFiles(Path.Combine(root, Source), "*.txt", SearchOption.AllDirectories))
            if (!known.Contains(file)) wrong(Path.GetRelativePath(root, file), "The game knows no such list.");
        foreach (var (i, list) in lists.Index())
        {
            if (rooms[0][i].Count == 0) wrong($"{Source}/common/{list}.txt", "The common rooms serve every region, so this list needs some.");
            // A region's own treasure rooms take the place of the common ones, so it needs all of them.
            if (!list.StartsWith("treasure", StringComparison.Ordinal)) continue;
            foreach (var region in rooms.Values) if (region[i].Count == 0) region[i] = rooms[0][i];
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

        List<Room> Read(string path)
        {
            string file = Path.Combine(root, path);
            known.Add(file);
            return File.Exists(file) ? RoomFile.Read(File.ReadAllLines(file), path, problems) : [];
        }
    }
}
