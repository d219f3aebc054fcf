namespace app.debug;

/// <summary>A written run can't be read, or did not hold; the message names the line.</summary>
public sealed class RunFault(string message) : Exception(message);
