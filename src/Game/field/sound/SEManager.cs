namespace app.manager;

/// <summary>Plays all sound effects: few at once, the important ones first, and no clip twice in its window.</summary>
[Runs(Phase.Managers)]
public sealed class SEManager : Singleton<SEManager>
{
    /// <summary>Asks for the entry's own volume.</summary>
    public const float OwnVolume = -1;

    const int MaxWindows = 15, SourceCount = 20, MaxPitchStep = 5;
    const float FirstPitch = 0.8f, PitchStep = 0.05f, PitchStepFrames = 60, PitchSpread = 0.1f, FadeSeconds = 0.15f;

    // Of its own: what is heard depends on the sound card, what the shared source gives must not.
    readonly SeededRandom random = new() { State = RandomUtil.shared.State };
    readonly List<(SoundId clip, Voice source, float remaining)> playing = new(MaxWindows);
    int pitchStep;
    float pitchStepTimer;

    public SEDataResource Resource { get; init; } = SoundTables.common;

    /// <summary>As many sounds as can be heard at once.</summary>
    public Voice[] sources { get; private set; } = [];

    public void RequestSE(SoundId sound, float volume = OwnVolume) => RequestSE(sound.Table, sound.Entry, volume);

    public void RequestSE(int table, int index, float volume)
    {
        if (SEDataResource.find(Resource, Object, table, index) is { } work) RequestSE(work, volume);
    }

    /// <summary>Plays an entry. A positive volume is a factor on the entry's own, 0 is silence.</summary>
    public void RequestSE(SEWork work, float volume)
    {
        if (volume == 0 || playing.Count == MaxWindows) return;
        float loudness = volume > 0 ? work.Volume * volume : work.Volume;
        if (findRecent(work.Resource) is { } recent)
        {
            recent.Volume = Math.Max(recent.Volume, loudness); // it sounds for all who ask, as loud as the nearest of them
            return;
        }
        float pitch = work.Pitch + (work.RandomPitch ? RandomUtil.range(random, -PitchSpread, PitchSpread) : 0);
        if (findFree() is { } source)
        {
            if (work.Resource == SE.gem) pitch = nextPitch();
        }
        else if ((source = findLess(work.SEPriority)) == null) return;
        else loudness = work.Volume;

        (source.Clip, source.Priority, source.Pitch, source.Volume) = (Assets.Get(work.Resource), (int)work.SEPriority, pitch, loudness);
        source.Play();
        playing.Add((work.Resource, source, work.Time));
    }

    /// <summary>For a long sound whose cause has ended before it.</summary>
    public void StopSE(SEWork work)
    {
        var clip = Assets.Get(work.Resource);
        foreach (var source in sources) if (source.IsPlaying && source.Clip == clip) source.Stop(FadeSeconds);
    }

    protected override void OnStart()
    {
        Assets.LoadSounds();
        sources = [.. Enumerable.Range(0, SourceCount).Select(_ => new Voice(World.Mixer, World.Mixer.Effects))];
    }

    protected override void OnUpdate()
    {
        float frames = DeltaTimeController.global;
        int kept = 0;
        for (int i = 0; i < playing.Count; i++)
            if (playing[i].remaining > frames) playing[kept++] = playing[i] with { remaining = playing[i].remaining - frames };
        playing.RemoveRange(kept, playing.Count - kept);
        if (pitchStepTimer > 0 && (pitchStepTimer -= frames) <= 0) pitchStep = 0;
    }

    /// <summary>Gems picked up one after another climb a little scale.</summary>
    float nextPitch()
    {
        float pitch = FirstPitch + PitchStep * pitchStep;
        (pitchStep, pitchStepTimer) = (Math.Min(pitchStep + 1, MaxPitchStep), PitchStepFrames);
        return pitch;
    }

    /// <summary>Who plays a clip that is still in its window.</summary>
    Voice? findRecent(SoundId clip)
    {
        foreach (var (recent, source, _) in playing) if (recent == clip) return source;
        return null;
    }

    Voice? findFree()
    {
        foreach (var source in sources) if (!source.IsPlaying) return source;
        return null;
    }

    Voice? findLess(SEPriorityKind important)
    {
        foreach (var source in sources) if (source.Priority > (int)important) return source;
        return null;
    }
}
