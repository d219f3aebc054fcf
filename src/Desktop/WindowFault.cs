namespace Desktop;

/// <summary>The window can't be opened; the message says in one sentence what is missing.</summary>
sealed class WindowFault(string message, string why) : Exception(message)
{
    public string Why => why;
}
