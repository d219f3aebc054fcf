using System.Text.Json;

namespace Engine;

/// <summary>The addresses and accounts of distant services, services.json in the data folder. What is left out is done on this machine.</summary>
public sealed record ServiceSettings
{
    public const string FileName = "services.json";

    /// <summary>The host that tells the time.</summary>
    public string? ClockHost { get; init; }

    /// <summary>Where players' reports go. Its address is a secret.</summary>
    public string? ReportHook { get; init; }

    public string AdvertGameId { get; init; } = "";

    /// <summary>Whatever else the game names, such as the page with its privacy rules.</summary>
    public Dictionary<string, string> Pages { get; init => field = value ?? []; } = [];

    public static ServiceSettings Read(string folder)
    {
        string file = Path.Combine(folder, FileName);
        try { return File.Exists(file) ? JsonSerializer.Deserialize<ServiceSettings>(File.ReadAllBytes(file)) ?? new() : new(); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warn("Services", $"{FileName} can't be read; everything is done on this machine.", fault);
            return new();
        }
    }
}
