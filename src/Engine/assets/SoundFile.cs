using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// The list of all short sounds, sounds.json in the folder "sounds", where each is NAME.audio. A piece of music needs no list: it is a folder
/// of its own below "music" with the loop and, where it has one, the intro, which is played once before it without a gap.
/// </summary>
public sealed record SoundFile(SoundFacts[] Sounds)
{
    public const string Folder = "sounds", ListName = "sounds.json";
    public const string MusicFolder = "music", Ending = ".audio", LoopName = "loop" + Ending, IntroName = "intro" + Ending;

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

[JsonSourceGenerationOptions(WriteIndented = true)]
[JsonSerializable(typeof(SoundFile))]
internal sealed partial class SoundJson : JsonSerializerContext;
