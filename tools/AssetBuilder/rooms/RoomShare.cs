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
        var rooms = sets.ToDictionary(set => (int)set.Region, set => lists.Select(list => Read(root, $"{Source}/{set.Folder}/{list}.txt", problems)).ToArray());
        foreach (string found in Directory.EnumerateFiles(Path.Combine(root, Source), "*.txt", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(root, f)))
            if (!sets.Any(set => lists.Any(list => found == Path.Combine(Source, set.Folder, list + ".txt")))) problems.Add($"{found}(1): error ROOM: The game knows no such list.");
        foreach (var (i, list) in lists.Index())
        {
            if (rooms[0][i].Count == 0) problems.Add($"{Source}/common/{list}.txt(1): error ROOM: The common rooms serve every region, so this list needs some.");
            if (!list.StartsWith("treasure", StringComparison.Ordinal)) continue;
            foreach (var (name, region) in sets) if (rooms[(int)region][i].Count == 0) rooms[(int)region][i] = rooms[0][i];
        }
        if (problems.Count > 0) throw new InvalidDataException(string.Join('\n', problems));

        using var file = new BinaryWriter(File.Create(Path.Combine(folder, "DungeonTile.dat")));
        for (int region = 0; region < LevelDataReader.Regions; region++)
        {
            file.Write(rooms.ContainsKey(region) ? 1 : 0);
            foreach (var list in rooms.GetValueOrDefault(region, []))
            {
                file.Write(list.Count);
                foreach (var room in list) room.Write(file);
            }
        }
    }

    static List<Room> Read(string root, string path, List<string> problems)
    {
        string file = Path.Combine(root, path);
        return File.Exists(file) ? RoomFile.Read(File.ReadAllLines(file), path, problems) : [];
    }
}
