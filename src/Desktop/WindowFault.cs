namespace Desktop;

/// <summary>The window can't be opened; the message says why in one sentence.</summary>
sealed class WindowFault(string message) : Exception(message);
