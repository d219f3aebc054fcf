namespace app.manager;

/// <summary>Where somebody collects opinions, the player is asked for his.</summary>
public sealed partial class SystemManager
{
    bool isReviewReady;

    /// <summary>He was asked since the game was started.</summary>
    public bool isReviewShow { get; set; }

    /// <summary>Gets the question ready, so that nobody waits for it later.</summary>
    public void fetchReview()
    {
        if (!isReviewShow) World.Current.Tasks.Run(async () => isReviewReady = await World.Current.Services.Game.FetchReview());
    }

    /// <summary>False where nobody but the game itself can ask him.</summary>
    public async Task<bool> requestReview()
    {
        if (isReviewShow) return true;
        if (!isReviewReady) return false;
        isReviewReady = false;
        return await World.Current.Services.Game.AskForReview();
    }
}
