namespace Engine;

/// <summary>
/// The player's account with the platform: saved games, achievements, scores. Null and false tell of a failure; all answers come on the frame
/// loop.
/// </summary>
public interface IGameService
{
    bool IsSignedIn { get; }
    Task<bool> SignIn();

    /// <summary>The saved game of this name, also one that was never written; of two versions the longer played one.</summary>
    Task<CloudSave?> Open(string name);
    Task<byte[]?> Read(string name);
    Task<bool> Commit(CloudSave save, byte[] data);

    Task<bool> ReportAchievement(string id, double percent);
    Task<bool> ReportScore(string board, long score);

    /// <summary>Gets ready to ask the player what he thinks of the game; false where nobody collects that.</summary>
    Task<bool> FetchReview() => Task.FromResult(false);

    /// <summary>Asks him. False if that failed.</summary>
    Task<bool> AskForReview() => Task.FromResult(false);

    /// <summary>The scores of a board, best first.</summary>
    Task<IReadOnlyList<long>?> ReadScores(string board);
}
