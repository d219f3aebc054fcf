namespace Engine;

/// <summary>An object on the backend: a class, an id once it was saved, and values that are int, string or byte[].</summary>
public sealed record BackendObject(string Class)
{
    public string? Id { get; set; }
    public Dictionary<string, object> Values { get; init; } = [];
}
