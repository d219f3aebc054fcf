namespace app;

/// <summary>Writes to the game's log under the name of a category.</summary>
public static class DebugLog
{
    public static void log(string message, DebugLogCategory category = DebugLogCategory.Default) => Log.Info(category.ToString(), message);
    public static void logError(string message, DebugLogCategory category = DebugLogCategory.Default) => Log.Error(category.ToString(), message);
}
