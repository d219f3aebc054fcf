namespace Engine;

/// <summary>Where the player's own files lie: saves, settings and the log.</summary>
public static class UserFolder
{
    const string LockName = "Running.lock";

    static FileStream? held;

    /// <summary>The folder that the program has opened. Without one it is a passing folder: tests and tools never touch a player's files.</summary>
    public static string Current { get => field ??= MakePassing(); private set; }

    /// <summary>
    /// Makes the chosen folder, or the usual place for the application's name, and keeps other games out of it while this one runs. Only the
    /// owner may look into a new one. Throws what the system says where it can't be read or written, so that nothing of this comes up later.
    /// </summary>
    /// <returns>False when another game is there.</returns>
    public static bool Open(string name, string? chosen = null)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        string folder = Path.GetFullPath(chosen ?? Path.Combine(home, name));
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        _ = Directory.GetFiles(folder);

        string trial = Path.Combine(folder, LockName);
        Release();
        held = HeldFile.TryHold(trial);
        if (held == null) return false;
        new Disk().Replace(trial + ".try", "A game runs here."u8);
        File.Delete(trial + ".try");
        Current = folder;
        return true;
    }

    /// <summary>Lets another game in.</summary>
    public static void Release()
    {
        held?.Dispose();
        held = null;
    }

    /// <summary>It is deleted when the program ends, unless it has failed: the log in it tells why.</summary>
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
