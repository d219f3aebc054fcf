namespace Engine;

/// <summary>Every sound and piece of music in a folder of assets. What is missing or broken is one line in the log, and silence.</summary>
sealed class AudioLibrary
{
    readonly string folder;
    readonly Dictionary<SoundId, AudioClip?> sounds = [];
    readonly Dictionary<MusicId, AudioClip?> loops = [], intros = [];

    /// <summary>Reads in all short sounds. Music is opened when it is first asked for.</summary>
    public AudioLibrary(string folder)
    {
        this.folder = folder;
        try
        {
            using var list = File.OpenRead(Path.Combine(folder, SoundFile.Folder, SoundFile.ListName));
            foreach (var (name, table, entry) in SoundFile.Read(list).Sounds)
            {
                var id = new SoundId(table, entry);
                sounds[id] = Open(Path.Combine(SoundFile.Folder, name + ".wav"), path => WaveFile.Read(path));
            }
        }
        catch (Exception fault) { Log.Error("Sound", $"The list of sounds can't be read: {fault.Message}"); }
    }

    public AudioClip? this[SoundId id]
    {
        get
        {
            if (sounds.TryGetValue(id, out var clip)) return clip;
            Log.Error("Sound", $"There is no {id.Address}.");
            return sounds[id] = null;
        }
    }

    /// <summary>The part of a piece that repeats.</summary>
    public AudioClip? this[MusicId id] => loops.TryGetValue(id, out var clip) ? clip : loops[id] = Open(FileOf(id, SoundFile.LoopName), WaveFile.Map);

    /// <summary>What is played once before the piece, if it has that.</summary>
    public AudioClip? Intro(MusicId id)
    {
        if (intros.TryGetValue(id, out var clip)) return clip;
        string file = FileOf(id, SoundFile.IntroName);
        return intros[id] = File.Exists(Path.Combine(folder, file)) ? Open(file, WaveFile.Map) : null;
    }

    public bool Has(SoundId id) => sounds.GetValueOrDefault(id) != null;
    public bool Has(MusicId id) => File.Exists(Path.Combine(folder, FileOf(id, SoundFile.LoopName)));

    static string FileOf(MusicId id, string part) => Path.Combine(SoundFile.MusicFolder, id.Name, part);

    AudioClip? Open(string file, Func<string, ReadOnlyMemory<short>> read)
    {
        try { return new AudioClip(read(Path.Combine(folder, file))); }
        catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error("Sound", $"{file} can't be played: {fault.Message}");
            return null;
        }
    }
}
