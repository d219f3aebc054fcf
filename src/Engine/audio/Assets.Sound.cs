namespace Engine;

public static partial class Assets
{
    static readonly Lazy<AudioLibrary> sounds = new(() => new AudioLibrary(Root));

    /// <summary>Reads in all short sounds, so that the first one in play comes without a hitch.</summary>
    public static void LoadSounds() => _ = sounds.Value;

    /// <summary>A short sound; null, after a line in the log, where it is missing.</summary>
    public static AudioClip? Get(SoundId sound) => sounds.Value[sound];

    /// <summary>The part of a piece that repeats.</summary>
    public static AudioClip? Get(MusicId piece) => sounds.Value[piece];

    /// <summary>Opens a piece on another thread. It stays open as long as somebody keeps the answer.</summary>
    public static Task Open(MusicId piece) => Task.Run(() => (GetIntro(piece), Get(piece)));

    internal static AudioClip? GetIntro(MusicId piece) => sounds.Value.Intro(piece);

    public static bool Has(SoundId sound) => sounds.Value.Has(sound);
    public static bool Has(MusicId piece) => sounds.Value.Has(piece);
}
