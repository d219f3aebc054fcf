namespace Engine;

/// <summary>Where the player's own files lie: saves, settings and the log.</summary>
public static class UserFolder
{
    /// <summary>The folder that the program has opened. Without one it is a passing folder: tests and tools never touch a player's files.</summary>
    public static string Current { get => field ??= Directory.CreateTempSubdirectory().FullName; private set; }

    /// <summary>Makes the chosen folder, or the usual place for the application's name. Only the owner may look into a new one.</summary>
    public static void Open(string name, string? chosen = null)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        Current = Path.GetFullPath(chosen ?? Path.Combine(home, name));
        try
        {
            if (OperatingSystem.IsWindows()) Directory.CreateDirectory(Current);
            else Directory.CreateDirectory(Current, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The game can be played all the same; the first save tells the player.
            Log.Warn("Files", $"The folder {Current} can't be made.", fault);
        }
    }
}
