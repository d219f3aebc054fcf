using System.Text.Json;

namespace Engine;

/// <summary>The game service on a machine of one's own: a folder beside the saves. Its data are kept in the form in which the game hands them over.</summary>
public sealed class LocalGameService(string folder) : IGameService
{
    const int ScoresKept = 10;
    readonly Disk disk = new();

    public bool IsSignedIn { get; private set; }

    public Task<bool> SignIn() => Task.FromResult(IsSignedIn = true);

    public Task<CloudSave?> Open(string name) =>
        Task.Run(() => ReadJson<CloudSave>(name + ".json") ?? new CloudSave(name, TimeSpan.Zero, ""))!;

    public Task<byte[]?> Read(string name) => Task.Run(() =>
    {
        try { return File.Exists(PathOf(name + ".save")) ? File.ReadAllBytes(PathOf(name + ".save")) : null; }
        catch (IOException fault) { Log.Warn("GameService", $"{name} can't be read.", fault); return null; }
    });

    public Task<bool> Commit(CloudSave save, byte[] data) =>
        Task.Run(() => Write(save.Name + ".save", data) && Write(save.Name + ".json", JsonSerializer.SerializeToUtf8Bytes(save)));

    public Task<bool> ReportAchievement(string id, double percent) => Task.Run(() =>
    {
        var achieved = ReadJson<SortedDictionary<string, double>>("achievements.json") ?? [];
        achieved[id] = Math.Max(percent, achieved.GetValueOrDefault(id));
        return Write("achievements.json", JsonSerializer.SerializeToUtf8Bytes(achieved));
    });

    public Task<bool> ReportScore(string board, long score) => Task.Run(() =>
    {
        var scores = ReadJson<List<long>>(ScoreFile(board)) ?? [];
        scores.Add(score);
        return Write(ScoreFile(board), JsonSerializer.SerializeToUtf8Bytes(scores.OrderDescending().Take(ScoresKept)));
    });

    public Task<IReadOnlyList<long>?> ReadScores(string board) => Task.Run(() => (IReadOnlyList<long>?)(ReadJson<List<long>>(ScoreFile(board)) ?? []));

    static string ScoreFile(string board) => $"scores-{board}.json";

    /// <summary>Names come from the game, but one that leaves the folder is a mistake in any case.</summary>
    string PathOf(string file) => Path.GetFileName(file) == file ? Path.Combine(folder, file) : throw new ArgumentException($"'{file}' is no plain name.");

    T? ReadJson<T>(string file) where T : class
    {
        try { return File.Exists(PathOf(file)) ? JsonSerializer.Deserialize<T>(File.ReadAllBytes(PathOf(file))) : null; }
        catch (Exception fault) when (fault is IOException or JsonException) { Log.Warn("GameService", $"{file} can't be read.", fault); return null; }
    }

    bool Write(string file, byte[] data)
    {
        try
        {
            Directory.CreateDirectory(folder);
            disk.Replace(PathOf(file), data);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn("GameService", $"{file} can't be written.", fault);
            return false;
        }
    }
}
