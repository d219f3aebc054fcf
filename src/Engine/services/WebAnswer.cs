namespace Engine;

/// <summary>An answer from the web: its text, or what went wrong.</summary>
public readonly record struct WebAnswer(string? Text, string? Error)
{
    public bool IsGood => Error == null;
}
