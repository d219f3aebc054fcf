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
    readonly List<(SoundId clip, float remaining)> playing = new(MaxWindows);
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
        if (volume == 0 || playing.Count == MaxWindows || isInWindow(work.Resource)) return;
        float pitch = work.Pitch + (work.RandomPitch ? RandomUtil.range(random, -PitchSpread, PitchSpread) : 0), loudness = work.Volume;
        if (findFree() is { } source)
        {
            if (work.Resource == SE.gem) pitch = nextPitch();
            if (volume > 0) loudness *= volume;
        }
        else if ((source = findLess(work.SEPriority)) == null) return;

        (source.Clip, source.Priority, source.Pitch, source.Volume) = (Assets.Get(work.Resource), (int)work.SEPriority, pitch, loudness);
        source.Play();
        playing.Add((work.Resource, work.Time));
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

    bool isInWindow(SoundId clip)
    {
        foreach (var (recent, _) in playing) if (recent == clip) return true;
        return false;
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
