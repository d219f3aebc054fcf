namespace Engine;

/// <summary>Where the player's own files lie: saves, settings and the log.</summary>
public static class UserFolder
{
    /// <summary>Makes the chosen folder, or the usual place for the application's name; only the owner may look into a new one.</summary>
    public static string Open(string name, string? chosen = null)
    {
        string path = Path.GetFullPath(chosen
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), name));
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        return path;
    }
}
