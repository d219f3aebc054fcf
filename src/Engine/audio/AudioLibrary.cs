namespace Engine;

/// <summary>Every sound and piece of music in a folder of assets. What is missing or broken is one line in the log, and silence.</summary>
sealed class AudioLibrary
{
    readonly string folder;
    readonly Dictionary<SoundId, AudioClip?> sounds = [];
    readonly Dictionary<string, WeakReference<AudioClip>> music = []; // a piece stays only while somebody plays it

    /// <summary>Reads in all short sounds. Music is opened when it is first asked for.</summary>
    public AudioLibrary(string folder)
    {
        this.folder = folder;
        try
        {
            using var list = File.OpenRead(Path.Combine(folder, SoundFile.Folder, SoundFile.ListName));
            var all = SoundFile.Read(list).Sounds;
            var clips = new AudioClip?[all.Length];
            Parallel.For(0, all.Length, i => clips[i] = Open(Path.Combine(SoundFile.Folder, all[i].Name + SoundFile.Ending)));
            foreach (var (facts, clip) in all.Zip(clips)) sounds[new SoundId(facts.Table, facts.Entry)] = clip;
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
    public AudioClip? this[MusicId id] => OpenMusic(FileOf(id, SoundFile.LoopName));

    /// <summary>What is played once before the piece, if it has that.</summary>
    public AudioClip? Intro(MusicId id) => FileOf(id, SoundFile.IntroName) is var file && File.Exists(Path.Combine(folder, file)) ? OpenMusic(file) : null;

    public bool Has(SoundId id) => sounds.GetValueOrDefault(id) != null;
    public bool Has(MusicId id) => File.Exists(Path.Combine(folder, FileOf(id, SoundFile.LoopName)));

    static string FileOf(MusicId id, string part) => Path.Combine(SoundFile.MusicFolder, id.Name, part);

    AudioClip? OpenMusic(string file)
    {
        lock (music)
        {
            if (music.TryGetValue(file, out var kept) && kept.TryGetTarget(out var clip)) return clip;
            clip = Open(file);
            if (clip != null) music[file] = new(clip);
            return clip;
        }
    }

    AudioClip? Open(string file)
    {
        try { return AudioFile.Read(Path.Combine(folder, file)); }
        catch (Exception fault) // damaged files fail in many ways
        {
            Log.Error("Sound", $"{file} can't be played: {fault.Message}");
            return null;
        }
    }
}
