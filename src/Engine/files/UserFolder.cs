namespace Engine;

/// <summary>Where the player's own files lie: saves, settings and the log.</summary>
public static class UserFolder
{
    /// <summary>The folder that the program has opened. Without one it is a passing folder: tests and tools never touch a player's files.</summary>
    public static string Current { get => field ??= Directory.CreateTempSubdirectory().FullName; private set; }

    /// <summary>
    /// Makes the chosen folder, or the usual place for the application's name. Only the owner may look into a new one. Throws what the
    /// system says where it can't be used.
    /// </summary>
    public static void Open(string name, string? chosen = null)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        Current = Path.GetFullPath(chosen ?? Path.Combine(home, name));
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(Current);
        else Directory.CreateDirectory(Current, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        _ = Directory.GetFiles(Current); // a folder that can't be read fails here and not in the middle of the game
    }
}
