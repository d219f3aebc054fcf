/// <summary>
/// Sends requests to an SEManager and looks at which of its voices play, with what clip, volume and
/// pitch. The manager lets a clip begin once in a short window, so the tests step the scene
/// wherever the same clip shall sound again. The later tests reach it through components, model
/// states and bullets, and listen tells the frames in which those made a sound begin.
/// </summary>
public class SoundEffectTests
{
    readonly PlayScene scene = new();
    readonly SEManager manager;

    public SoundEffectTests()
    {
        manager = scene.add(new SEManager());
        scene.steps();
    }

    /// <summary>
    /// Evaluated anew at each use, so it shows the voices of that moment.
    /// </summary>
    IEnumerable<Voice> playing => manager.sources.Where(source => source.IsPlaying);

    [Fact]
    public void A_clip_sounds_once_in_its_window_whoever_asks()
    {
        manager.RequestSE(SE.swing);
        manager.RequestSE(SE.swing);
        // Another pitch does not make it another sound: the clip decides. After a step the window
        // is closed, and the fourth request gets a second voice while the first still sounds.
        manager.RequestSE(new SEWork(SE.swing) { Pitch = 2 }, 1);
        Assert.Single(playing);
        scene.steps();
        manager.RequestSE(SE.swing);
        Assert.Equal(2, playing.Count());
    }

    [Theory]
    [InlineData(0.1f, 0.9f)]
    [InlineData(0.9f, 0.1f)]
    public void Of_two_that_sound_at_once_the_nearer_one_is_heard(float first, float second)
    {
        manager.RequestSE(SE.fire, first);
        // The order does not matter: a louder second request leaves one voice at 0.9, and a
        // quieter one changes nothing.
        manager.RequestSE(SE.fire, second);
        Assert.Equal(0.9f, Assert.Single(playing).Volume);
    }

    [Fact]
    public void Gems_climb_a_scale_until_there_is_a_pause()
    {
        var pitches = new List<float>();
        foreach (int pause in (int[])[30, 30, 30, 30, 30, 30, 60, 0])
        {
            // The request takes the first free source, so it has to be picked out beforehand to
            // read its pitch afterwards. Each pause follows its request: 30 frames let the pitch
            // climb by 0.05 up to 1.05, while the 60 after the seventh gem bring the eighth back
            // to 0.8.
            var free = manager.sources.First(source => !source.IsPlaying);
            manager.RequestSE(SE.gem);
            pitches.Add(free.Pitch);
            scene.steps(pause);
        }
        Assert.Equal([0.8f, 0.85f, 0.9f, 0.95f, 1, 1.05f, 1.05f, 0.8f], pitches.Select(p => MathF.Round(p, 4)));
    }

    [Fact]
    public void What_matters_takes_over_a_source_at_its_full_volume()
    {
        // 0.6 times the requested 0.5 gives 0.3. The step after each request lets the same clip
        // begin again, until no source is free. An arrow then finds no place, while hurt takes the
        // first source and ignores its own 0.5.
        var wind = new SEWork(SE.gust) { Volume = 0.6f };
        foreach (var source in manager.sources)
        {
            manager.RequestSE(wind, 0.5f);
            Assert.Equal(0.3f, source.Volume);
            scene.steps();
        }
        manager.RequestSE(SE.arrow);
        Assert.DoesNotContain(playing, source => source.Clip == Assets.Get(SE.arrow));
        manager.RequestSE(SE.hurt, 0.5f);
        Assert.Equal(Assets.Get(SE.hurt), manager.sources[0].Clip);
        Assert.Equal(1, manager.sources[0].Volume);
    }

    [Fact]
    public void The_sixteenth_open_window_and_a_missing_entry_are_silent()
    {
        for (int entry = 0; entry < 16; entry++) manager.RequestSE(0, entry, 1);
        Assert.Equal(15, playing.Count());
        // The windows close in these ten frames, so what is silent below is not silent for want of
        // a window.
        scene.steps(10);
        int before = playing.Count();
        manager.RequestSE(0, 19, 1);
        manager.RequestSE(9, 0, 1);
        manager.RequestSE(0, -1, 1);
        manager.RequestSE(9, 0, 1);
        manager.RequestSE(SE.hit, 0);
        Assert.Equal(before, playing.Count());
        // As many errors as there are different missing entries: (0, 19), (9, 0) and (0, -1). The
        // second (9, 0) and the volume of 0 add none.
        Assert.Equal(3, LoggedErrors.Take().Length);
    }

    /// <summary>The frames in which a sound begins.</summary>
    List<int> listen(int frames)
    {
        var heard = new List<int>();
        // A beginning is seen by a rising count, so one that falls together with the end of
        // another voice would be missed. Voices that play beforehand do not count.
        for (int frame = 0, last = playing.Count(); frame < frames; frame++)
        {
            scene.steps();
            int count = playing.Count();
            if (count > last) heard.Add(frame);
            last = count;
        }
        return heard;
    }

    [Fact]
    public void A_requester_repeats_until_its_time_is_over()
    {
        scene.add(new SERequester { Sound = SE.gust, Timing = 30, Duration = 90 });
        // Frame 0 is the first step, so the 30th and 60th steps are 29 and 59. At the 90th the
        // duration is over.
        Assert.Equal([0, 29, 59], listen(200));
    }

    [Theory]
    [InlineData(-1, new[] { 0 })]
    [InlineData(0, new[] { 0, 1, 2, 3, 4, 5, 6, 7 })]
    [InlineData(3, new[] { 0, 2, 5 })]
    public void A_sound_of_a_models_own_is_heard_once_or_as_long_as_its_state_lasts(float interval, int[] frames)
    {
        var puppet = scene.add(new Puppet { SEData = SoundTables.listOf(SE.hurt, SE.gust) });
        puppet.createState(Puppet.State.A).addAction(new ModelSEAction(0, 1, interval)).addWait(2);
        puppet.createState(Puppet.State.B).addEmpty();
        for (int entry = 0; entry < 2; entry++)
        {
            // The second round must give the same frames, so entering the state starts its
            // interval anew. With 3 the sound comes at the first, third and sixth step; the ninth
            // lies beyond the eight.
            puppet.setState(Puppet.State.A, true);
            Assert.Equal(frames, listen(8));
            puppet.setState(Puppet.State.B);
            Assert.Empty(listen(8));
        }
    }

    [Fact]
    public void A_coal_falls_apart_with_a_sound_of_its_own()
    {
        var coal = new ObjectPool(Flaymer.coal, scene.game.temp).get<Bullet>()!;
        scene.steps();
        coal.erase();
        scene.steps();
        Assert.InRange(Assert.Single(playing, voice => voice.Clip == Assets.Get(SE.crackle)).Pitch, 0.6f, 0.8f);
    }

    [Fact]
    public void Every_entry_has_its_clip() =>
        Assert.All(SoundTables.common.Data.SelectMany(table => table).OfType<SEWork>(), work => Assert.NotNull(Assets.Get(work.Resource)));
}
