namespace Engine;

/// <summary>
/// What happened, line by line, on the console and in the player's data folder. Any thread may write. A fault in logging never reaches the game.
/// </summary>
public static class Log
{
    public const string FileName = "log.txt", OldFileName = "log-old.txt";

    // A fault that repeats in every frame must not fill the player's disk.
    const long Longest = 16 << 20;

    static readonly Lock gate = new();
    static StreamWriter? file;

    /// <summary>The console shows only warnings and errors: the rest is of no use to players.</summary>
    public static bool IsQuiet { get; set; }

    /// <summary>Raised on the writing thread, after the line is in the file.</summary>
    public static event Action<LogLine>? Written;

    public static void Info(string tag, string text) => Write(new(LogLevel.Info, tag, text));

    public static void Warn(string tag, string text, Exception? fault = null) => Write(new(LogLevel.Warn, tag, text, fault));

    public static void Error(string tag, string text, Exception? fault = null) => Write(new(LogLevel.Error, tag, text, fault));

    /// <summary>Starts this run's file in the folder and keeps that of the run before.</summary>
    public static void Open(string folder)
    {
        Close();
        try
        {
            string path = Path.Combine(folder, FileName);
            if (File.Exists(path)) File.Move(path, Path.Combine(folder, OldFileName), true);
            lock (gate) file = new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception e) { Warn("Log", "No log file for this run.", e); }
    }

    public static void Close()
    {
        lock (gate)
        {
            try { file?.Dispose(); }
            catch (IOException) { }
            file = null;
        }
    }

    static void Write(LogLine line)
    {
        string text = $"{DateTime.UtcNow:HH:mm:ss.fff} {line}";
        lock (gate)
        {
            if (line.Level != LogLevel.Info) Write(Console.Error, text);
            else if (!IsQuiet) Write(Console.Out, text);
            if (file is { BaseStream.Position: < Longest }) Write(file, text);
        }
        try { Written?.Invoke(line); }
        catch (Exception e) { Write(Console.Error, e.ToString()); }
    }

    /// <summary>A closed console doesn't keep a line from the file, nor a full disk from the console.</summary>
    static void Write(TextWriter to, string text)
    {
        try { to.WriteLine(text); }
        catch (Exception e) when (e is IOException or ObjectDisposedException or UnauthorizedAccessException) { }
    }
}
