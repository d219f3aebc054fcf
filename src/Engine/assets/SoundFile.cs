using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// The list of everything that can be heard, sounds.json in the folder "sounds". Clips are 16-bit stereo at 48 kHz, NAME.wav. A piece of
/// music is NAME.wav, its loop, and, where it has one, NAME-intro.wav, which is played once before it without a gap.
/// </summary>
public sealed record SoundFile(SoundFacts[] Sounds, MusicFacts[] Music)
{
    public const string Folder = "sounds";
    public const string ListName = "sounds.json";

    public void Save(string folder)
    {
        using var file = File.Create(Path.Combine(folder, ListName));
        JsonSerializer.Serialize(file, this, SoundJson.Default.SoundFile);
    }

    public static SoundFile Read(Stream stream) =>
        JsonSerializer.Deserialize(stream, SoundJson.Default.SoundFile) ?? throw new InvalidDataException("The list of sounds is empty.");
}

/// <summary>A clip and its place in the game's tables.</summary>
public sealed record SoundFacts(string Name, int Table, int Entry);

public sealed record MusicFacts(string Name, bool HasIntro);

[JsonSourceGenerationOptions(WriteIndented = true)]
[JsonSerializable(typeof(SoundFile))]
internal sealed partial class SoundJson : JsonSerializerContext;
