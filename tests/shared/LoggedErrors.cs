/// <summary>The error lines that the running test has caused. What it doesn't take fails it.</summary>
public static class LoggedErrors
{
    static readonly List<LogLine> lines = [];

    static LoggedErrors() => Log.Written += line =>
    {
        if (line.Level == LogLevel.Error) lock (lines) lines.Add(line);
    };

    public static LogLine[] Take()
    {
        lock (lines)
        {
            LogLine[] taken = [.. lines];
            lines.Clear();
            return taken;
        }
    }
}
