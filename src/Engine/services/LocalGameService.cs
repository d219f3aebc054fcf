using System.Text.Json;

namespace Engine;

/// <summary>The game service on a machine of one's own: a folder beside the saves. Its data are kept in the form in which the game hands them over.</summary>
public sealed class LocalGameService(string folder, bool answersAtOnce = false) : IGameService
{
    const int ScoresKept = 10;
    readonly ServiceFolder files = new(folder, answersAtOnce);

    public bool IsSignedIn { get; private set; }

    public Task<bool> SignIn() => Task.FromResult(IsSignedIn = true);

    public Task<CloudSave?> Open(string name) => files.Ask(() => Read<CloudSave>(name + ".json") ?? new CloudSave(name, TimeSpan.Zero, ""), null);

    public Task<byte[]?> Read(string name) => files.Ask(() => files.Read(name + ".save"), null);

    public Task<bool> Commit(CloudSave save, byte[] data) => files.Ask(() =>
    {
        files.Write(save.Name + ".save", data);
        return Write(save.Name + ".json", save);
    }, false);

    public Task<bool> ReportAchievement(string id, double percent) => files.Ask(() =>
    {
        var achieved = Read<SortedDictionary<string, double>>("achievements.json") ?? [];
        achieved[id] = Math.Max(percent, achieved.GetValueOrDefault(id));
        return Write("achievements.json", achieved);
    }, false);

    /// <summary>Whoever sends the same one again finds it there once.</summary>
    public Task<bool> ReportScore(string board, long score) => files.Ask(() =>
    {
        List<long> scores = [.. Read<List<long>>(ScoreFile(board)) ?? [], score];
        return Write(ScoreFile(board), scores.Distinct().OrderDescending().Take(ScoresKept));
    }, false);

    public Task<IReadOnlyList<long>?> ReadScores(string board) => files.Ask<IReadOnlyList<long>?>(() => Read<List<long>>(ScoreFile(board)) ?? [], null);

    static string ScoreFile(string board) => $"scores-{board}.json";

    T? Read<T>(string file) where T : class => files.Read(file) is { } bytes ? JsonSerializer.Deserialize<T>(bytes) : null;

    bool Write<T>(string file, T value)
    {
        files.Write(file, JsonSerializer.SerializeToUtf8Bytes(value));
        return true;
    }
}
