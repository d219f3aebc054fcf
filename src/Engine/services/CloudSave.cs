namespace Engine;

/// <summary>What a saved game on the service tells of itself.</summary>
public sealed record CloudSave(string Name, TimeSpan PlayedTime, string Description);
