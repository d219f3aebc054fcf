using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// What the asset builder made, by address. A sheet is counted: it is freed when it has been let go as often as it was held.
/// Load ahead of play: whatever is asked for without being loaded is read at once, with a hitch.
/// </summary>
public static partial class Assets
{
    static readonly ConcurrentDictionary<string, Lazy<Sheet>> sheets = new();
    static readonly Dictionary<string, int> holds = [];

    /// <summary>The folder that the build fills: beside the program, or in the project that it was built in.</summary>
    public static string Root { get; set; } = FindRoot();

    public static Sheet Get(SheetId sheet) => sheets.GetOrAdd(sheet.Name, static name => new Lazy<Sheet>(() => Read(name))).Value;

    public static Sprite Get(SpriteId sprite) => Get(new SheetId(sprite.Sheet)).Find(sprite.Name);

    /// <summary>A figure's sheet, and those of its parts and effects, which are named after it.</summary>
    public static IEnumerable<SheetId> FindSheets(string figure) => Directory.Exists(Path.Combine(Root, SheetFile.Folder))
        ? Directory.EnumerateDirectories(Path.Combine(Root, SheetFile.Folder), figure + "*").Select(static folder => new SheetId(Path.GetFileName(folder)))
        : [];

    /// <summary>Reads a sheet on another thread and holds it.</summary>
    public static async Task<Sheet> Hold(SheetId sheet)
    {
        lock (holds) holds[sheet.Name] = holds.GetValueOrDefault(sheet.Name) + 1;
        return await Task.Run(() => Get(sheet));
    }

    public static void Release(SheetId sheet)
    {
        lock (holds)
        {
            int left = holds.GetValueOrDefault(sheet.Name) - 1;
            if (left > 0) holds[sheet.Name] = left;
            else if (holds.Remove(sheet.Name)) sheets.TryRemove(sheet.Name, out _);
        }
    }

    /// <summary>A file by its path below the folder, such as "rooms/DungeonTile.dat".</summary>
    public static string PathOf(string file) => Path.Combine(Root, file);

    static Sheet Read(string name)
    {
        try
        {
            string folder = Path.Combine(Root, SheetFile.Folder, name);
            using var facts = File.OpenRead(Path.Combine(folder, name + ".json"));
            var file = SheetFile.Read(facts);
            return new Sheet(file, [.. Enumerable.Range(0, file.Pages).Select(i => Texture.Read(Path.Combine(folder, SheetFile.PageName(name, i))))]);
        }
        catch (Exception fault) // damaged files fail in many ways
        {
            Log.Error("Assets", $"The sheet {name} can't be read: {fault.Message}");
            return new Sheet(new SheetFile(name, 0, [], [], []), []);
        }
    }

    static string FindRoot()
    {
        string beside = Path.Combine(AppContext.BaseDirectory, "assets");
        if (Directory.Exists(beside)) return beside;
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            string built = Path.Combine(at.FullName, "out", "assets");
            if (Directory.Exists(built)) return built;
        }
        return beside;
    }
}
