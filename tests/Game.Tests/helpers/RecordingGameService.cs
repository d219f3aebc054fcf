/// <summary>A game service that keeps what it was told, and can be out of reach.</summary>
sealed class RecordingGameService : IGameService
{
    public readonly List<string> told = [];
    public bool isAway { get; set; }

    public bool IsSignedIn => !isAway;
    public Task<bool> SignIn() => Task.FromResult(!isAway);
    public Task<CloudSave?> Open(string name) => Task.FromResult<CloudSave?>(null);
    public Task<byte[]?> Read(string name) => Task.FromResult<byte[]?>(null);
    public Task<bool> Commit(CloudSave save, byte[] data) => Task.FromResult(false);
    public Task<bool> ReportScore(string board, long score) => tell(board);
    public Task<IReadOnlyList<long>?> ReadScores(string board) => Task.FromResult<IReadOnlyList<long>?>(null);
    public Task<bool> ReportAchievement(string id, double percent) => tell(id);
    public Task<bool> FetchReview() => tell("fetch");
    public Task<bool> AskForReview() => tell("ask");

    Task<bool> tell(string id)
    {
        told.Add(id);
        return Task.FromResult(!isAway);
    }
}
