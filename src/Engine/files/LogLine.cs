namespace Engine;

public readonly record struct LogLine(LogLevel Level, string Tag, string Text, Exception? Fault = null)
{
    public override string ToString() => $"{Level,-5} [{Tag}] {Text}{(Fault is null ? "" : "\n" + Fault)}";
}
