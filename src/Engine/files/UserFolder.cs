namespace Engine;

/// <summary>Where the player's own files lie: saves, settings and the log.</summary>
public static class UserFolder
{
    /// <summary>The folder that the program has opened. Without one it is a passing folder: tests and tools never touch a player's files.</summary>
    public static string Current { get => field ??= MakePassing(); private set; }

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

    /// <summary>It goes with the program, but stays for whoever wants to know why that has failed.</summary>
    static string MakePassing()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            if (Environment.ExitCode != 0) return;
            Log.Close();
            try { Directory.Delete(folder, true); }
            catch (IOException) { } // the system clears it away one day
        };
        return folder;
    }
}
