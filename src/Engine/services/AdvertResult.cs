namespace Engine;

public enum AdvertResult
{
    Skipped = 0, Completed = 1, Unknown = 2,
    /// <summary>Nothing could be shown.</summary>
    Failed = 3,
}
