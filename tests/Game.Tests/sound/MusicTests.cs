/// <summary>
/// Steps a BgmManager through a PlayScene frame by frame and reads the volume and piece of its
/// sources. The first piece goes to BGMs[1], the next to BGMs[0], and both change places by fading.
/// A track comes from the state of the scene, from requestBGM and setBGM, or from turnTo, which
/// waits for the end of a bar. The frame counts rest on a fade of 0.01 a frame from 0.3, so another
/// fade or bar length shifts the expected numbers.
/// </summary>
public class MusicTests
{
    readonly PlayScene scene = new();

    BgmManager begin(bool isManual = false)
    {
        // Steps once added, so that in automatic mode the first piece is already in its source
        // when a test reads it.
        var manager = scene.add(new BgmManager { IsManualMode = isManual });
        scene.steps();
        return manager;
    }

    [Fact]
    public void The_scene_chooses_its_track_and_the_old_one_goes_first()
    {
        var manager = begin();
        var (field, shop) = (manager.BGMs[1], manager.BGMs[0]);
        Assert.Equal((Music.grassland, true), (field.Piece!.Value, field.IsInIntro));
        Assert.Equal(0.3f, field.Volume);

        // Nobody calls the manager: it notices the flag by itself. Sixteen steps bring 0.3 down to
        // 0.15, which is fifteen times 0.01. The shop already holds its piece but stays silent
        // while the old one fades.
        scene.game.isShop = true;
        scene.steps(16);
        Assert.Equal(Music.village, shop.Piece);
        Assert.Equal(0.15f, field.Volume, 1e-3);
        Assert.Equal(0, shop.Volume);
        scene.game.isShop = false;
        scene.steps(100);

        // Back again: the shop fades, and the field goes on without another beginning.
        Assert.Equal(0, shop.Volume);
        Assert.Equal(0.3f, field.Volume, 1e-3);
    }

    [Fact]
    public void The_beginning_of_the_first_meadows_music_is_heard_behind_that_of_the_floor_before_it()
    {
        // Starting in the shop puts another piece before grassland; otherwise the manager would
        // begin with grassland itself.
        scene.game.isShop = true;
        var manager = begin();
        scene.game.isShop = false;
        manager.setBGM(Music.grassland);
        scene.steps(40);
        // Piece is compared outside the pattern because a pattern takes only constants, and
        // FullVolume is one.
        Assert.Contains(manager.BGMs, static source => source is { IsInIntro: true, Volume: BgmManager.FullVolume } && source.Piece == Music.grassland);
    }

    [Fact]
    public void A_stage_brings_its_own_music_and_none_is_silence()
    {
        var manager = begin(true);
        manager.requestBGM(BgmTrack.Field);
        manager.setBGM(Music.grassland);
        // Field already plays grassland here, so neither naming that piece nor asking for the
        // track again may occupy the second source.
        manager.requestBGM(BgmTrack.Field);
        Assert.Null(manager.BGMs[0].Piece);
        manager.setBGM(Music.boss);
        manager.reset();
        Assert.Equal(Music.boss, manager.BGMs[0].Piece);
        manager.requestBGM(BgmTrack.None);
        scene.steps(40);
        Assert.All(manager.BGMs, source => Assert.Equal(0, source.Volume));
    }

    [Fact]
    public void The_next_part_of_a_fight_takes_over_on_the_next_bar()
    {
        var manager = begin(true);
        scene.steps(30);
        manager.turnTo(Music.boss);
        var (first, second) = (manager.BGMs[1], manager.BGMs[0]);
        Assert.Equal(Music.boss, first.Piece);
        scene.steps(130); // 2.17 s: in the second bar, which ends after 3.33 s
        // The new piece gets its source at once, silent and aligned to the same bar. A bar lasts
        // 100 frames, so this one ends at frame 200: at 190 the old piece is still at 0.3, at 250
        // the exchange is over.
        manager.turnTo(Music.boss2);
        Assert.Equal(Music.boss2, second.Piece);
        Assert.Equal(first.NextBar(BgmManager.FightBar), second.NextBar(BgmManager.FightBar), 1e-6);
        scene.steps(60);
        Assert.Equal(0.3f, first.Volume);
        scene.steps(60);
        Assert.Equal((0, 0.3f), (first.Volume, second.Volume));
    }

    [Fact]
    public void A_part_that_still_waits_for_its_bar_gives_way_and_the_old_one_is_heard_until_then()
    {
        var manager = begin(true);
        manager.turnTo(Music.boss);
        scene.steps(130);
        var (first, second) = (manager.BGMs[1], manager.BGMs[0]);
        manager.turnTo(Music.boss2);
        scene.steps(20);
        // At frame 150 the bar is still running, so boss3 replaces boss2 in the waiting source.
        manager.turnTo(Music.boss3);
        Assert.Equal((Music.boss, 0.3f, Music.boss3), (first.Piece!.Value, first.Volume, second.Piece!.Value));
        scene.steps(120);
        Assert.Equal((0, 0.3f), (first.Volume, second.Volume));
    }

    [Theory]
    [InlineData(BgmTrack.None)] // the boss has fallen
    [InlineData(BgmTrack.Camp)]
    public void A_part_that_still_waits_for_its_bar_is_never_heard_when_the_fight_ends(BgmTrack then)
    {
        var manager = begin(true);
        manager.turnTo(Music.boss);
        scene.steps(130);
        var (first, second) = (manager.BGMs[1], manager.BGMs[0]);
        manager.turnTo(Music.boss2);
        // A plain request does not wait for the bar at frame 200: ten frames later the old piece
        // has gone from 0.3 to 0.2. The waiting source may by then hold the music of the camp, so
        // the test only rules out boss2.
        manager.requestBGM(then);
        scene.steps(10);
        Assert.Equal(0.2f, first.Volume, 1e-3);
        Assert.Equal(0, second.Volume);
        Assert.NotEqual(Music.boss2, second.Piece);
    }

    [Fact]
    public void The_music_of_an_enemy_who_has_only_just_come_begins_once()
    {
        // The scene's own game manager has to go before one in Boss mode takes its place.
        scene.game.Object.Destroy();
        scene.steps();
        scene.add(new GameManager { GameMode = GameMode.Boss, ObjectParent = new("field") { Active = true } });
        var manager = begin();
        var enemies = scene.add(new EnemyManager());
        scene.steps(40);
        var boss = scene.place(new Fighter(), 0, 0);
        boss.initializeHP(100);
        enemies.register(boss);
        manager.turnTo(Music.eye);
        scene.steps(60);
        Assert.Single(manager.BGMs, source => source.Piece == Music.eye);
    }

    [Fact]
    public void A_defeat_is_heard_also_if_the_boss_has_fallen_with_the_hero()
    {
        using var arena = new HeroScene();
        arena.enter(ZoldHill.build);
        arena.steps(300);
        // Both die without a step in between, so the manager meets the two deaths together.
        foreach (var one in new Character[] { arena.hero, arena.world.Scene!.GetBelow<EnemyGolemBoss>()! })
        {
            one.forceDie();
            one.die(null);
        }
        arena.steps(200);
        Assert.Contains(BgmManager.Instance!.BGMs, static source => source is { Piece: var piece, Volume: > 0 } && piece == Music.defeat);
    }

    [Fact]
    public void Music_ends_with_its_scene_and_that_of_the_next_one_waits_for_it()
    {
        var manager = begin();
        Assert.False(isHeard());
        scene.steps(12);
        Assert.True(isHeard());
        manager.Object.Destroy();
        scene.steps(60);
        Assert.False(isHeard());
    }

    /// <summary>In the next 0.3 seconds.</summary>
    bool isHeard()
    {
        // Rate * 6 / 10 floats make 0.3 seconds because two channels share the buffer.
        var buffer = new float[Mixer.Rate * 6 / 10];
        scene.world.Mixer.Mix(buffer);
        return buffer.Any(sample => sample != 0);
    }

    /// <summary>
    /// Below zero a setting counts 80 decibels a unit and above zero 8: -0.5 gives -40 and 1 gives
    /// 8. -2 would give -160 but stops at -80. The effects get the opposite sign, so exchanged
    /// faders would be noticed.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 8)]
    [InlineData(-0.5f, -40)]
    [InlineData(-2, -80)]
    public void The_players_settings_move_the_faders(float setting, float decibels)
    {
        var system = scene.add(new SystemManager());
        scene.steps();
        system.configuration.setValue(ConfigVolume.BGM, setting);
        system.configuration.setValue(ConfigVolume.SE, -setting);
        scene.steps(2);
        Assert.Equal(decibels, scene.world.Mixer.Music.Decibels);
        Assert.Equal(Math.Sign(-setting), Math.Sign(scene.world.Mixer.Effects.Decibels));
    }

    [Fact]
    public void Every_piece_that_is_named_has_been_written()
    {
        // Reads the public fields of Music by reflection, so a new piece is covered without a
        // change here. It must be a static MusicId and last 60 to 100 seconds, unless it is marked
        // as planned.
        var pieces = typeof(Music).GetFields().Where(field => !field.IsDefined(typeof(PlannedAttribute), false))
            .Select(field => (MusicId)field.GetValue(null)!);
        Assert.All(pieces, piece => Assert.InRange(Assets.Get(piece)!.Seconds, 60, 100));
    }
}
