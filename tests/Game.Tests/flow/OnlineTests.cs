/// <summary>What the game makes of its services.</summary>
public class OnlineTests
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public async Task Whoever_has_rested_learns_faster_for_a_while_and_is_not_asked_again_soon()
    {
        // Even a skipped advert counts as a rest and brings the bonus of 900 seconds.
        var service = new Adverts { Answer = AdvertResult.Skipped };
        var (world, adverts) = begin(new Services(folder) { Adverts = service }, new AdvertisementManager());
        Assert.Equal(AdResult.NotShown, await adverts.showInterstitial());
        adverts.Initialize();
        world.Step();

        Assert.Equal(AdResult.Done, await play(world, adverts.showInterstitial()));
        Assert.Equal(900, adverts.expup, 1);
        world.Step(100);
        Assert.Equal(AdResult.Done, await play(world, adverts.showInterstitial()));
        // The second request is answered with Done though nothing was shown. The bonus just runs
        // on: 900 - 100 = 800.
        Assert.Equal((1, 800), (service.Shown, (int)MathF.Round(adverts.expup)));
        // A rewarded advert is played even while the bonus lasts and sets it back to the full 900.
        Assert.Equal(AdResult.Done, await play(world, adverts.showRewarded()));
        Assert.Equal(900, adverts.expup, 1);
        service.Answer = AdvertResult.Unknown;
        // 1000 seconds are more than the 900 left, so the bonus has run out, and an advert that
        // ends as Unknown brings no new one.
        world.Step(1000);
        Assert.Equal(AdResult.NotShown, await play(world, adverts.showInterstitial()));
        Assert.False(adverts.isExpUP);
    }

    [Fact]
    public void The_clock_goes_on_by_itself_and_asks_again_after_a_rest()
    {
        var host = new Clock { Now = DateTimeOffset.FromUnixTimeSeconds(1000) };
        var (world, clock) = begin(new Services(folder) { Clock = host }, new GameTime());
        world.Step(59.9f);
        world.Step(0);
        // 1000 + 59.9 is cut to 1059, not rounded up.
        Assert.Equal((true, 1059), (clock.bGetTime, clock.currentTime));
        host.Now = DateTimeOffset.FromUnixTimeSeconds(5000);
        world.Step(1);
        // The host now says 5000, but the clock only adds the seconds of the world: 1000 + 59.9 +
        // 1 gives 1060. It asks the host again only after Resume.
        Assert.Equal(1060, clock.currentTime);
        world.Resume();
        Assert.False(clock.bGetTime);
        world.Step(0);
        world.Step(0);
        Assert.Equal((true, 5000), (clock.bGetTime, clock.currentTime));
    }

    [Fact]
    public void What_was_planted_under_a_wrong_clock_ripens_under_the_right_one()
    {
        GameData.current = new();
        var today = new DateTimeOffset(2027, 1, 1, 18, 0, 0, TimeSpan.Zero);
        var host = new Clock { Now = today.AddYears(13) };
        var (world, clock) = begin(new Services(folder) { Clock = host }, new GameTime());
        world.Step(0);
        long ripe = clock.currentTime + 10800;
        GameData.current.setPlanter((byte)FoodKind.Nectal, ripe, 0);

        // The clock must not fall back by 13 years, or the plant would need that much longer. It
        // goes on from the moment of planting, with the 10800 seconds still to wait.
        Assert.Equal(ripe - 10800, timeOn(today));
        GameData.current = SaveRecord.copy(GameData.current);
        // One real day later it has moved by exactly 86400 seconds. The game data was copied as a
        // save in between, so the correction must be part of what is saved.
        Assert.Equal(ripe - 10800 + 86400, timeOn(today.AddDays(1)));
        // The game data is static and would otherwise carry the shifted clock into other tests.
        GameData.current = new();

        long timeOn(DateTimeOffset evening)
        {
            host.Now = evening;
            world.Resume();
            world.Step(0);
            world.Step(0);
            return clock.currentTime;
        }
    }

    [Fact]
    public async Task The_longer_played_game_is_the_one_that_is_stored()
    {
        var game = new LocalGameService(folder);
        var (world, system) = begin(new Services(folder) { Game = game }, new SystemManager { saves = new SaveFolder(folder) });
        await game.SignIn();
        GameData.current = new GameData();
        world.Step(1799);
        system.requestSave();
        world.Step(601);
        system.requestSave(); // 2400 seconds were played, and the last save is long ago
        // Ten seconds after the last upload another save must not replace the stored game, so 2400
        // is expected below and not 2410.
        world.Step(10);
        system.requestSave();
        Assert.True(SpinWait.SpinUntil(() => { world.Step(0); return File.Exists(Path.Combine(folder, "GameData0.save")); }, 5000));
        Assert.True(await play(world, system.service.loadAsync(0)));
        Assert.Equal(2400, system.service.downloadedData!.playTime, 0);
    }

    [Fact]
    public async Task Time_that_was_never_saved_keeps_no_later_game_from_being_stored()
    {
        var game = new LocalGameService(folder, true);
        var (world, system) = begin(new Services(folder) { Game = game }, new SystemManager { saves = new SaveFolder(folder) });
        await game.SignIn();
        GameData.current = new GameData();
        Assert.Equal(100, await store(100, 1000));
        system.loadGameData(); // the game was closed on the title screen
        // The first session ran to 1100 seconds but saved only 100. Loading goes back to 100, and
        // 500 more make 600, which must be stored although it is less than 1100.
        Assert.Equal(600, await store(500, 0));

        async Task<double> store(float played, float idle)
        {
            world.Step(played);
            system.requestSave();
            world.Step(idle);
            system.service.upload(0);
            system.saves!.finish();
            world.Step(0);
            await play(world, system.service.loadAsync(0));
            return Math.Round(system.service.downloadedData!.playTime);
        }
    }

    [Fact]
    public void At_home_he_meets_the_heroes_of_others_but_not_himself()
    {
        var world = new World { Services = new Services(folder) };
        GameStart.begin(world, folder);
        // Each visit ends only when its condition holds: the first when the hero has got an id
        // from the service, the second when a guest is there. The second hero must see the first
        // one but not herself.
        comeHome("Ada", () => GameData.current.characterObjectId != "");
        comeHome("Bea", () => guests().Any());
        Assert.Equal(["Ada"], guests());
        world.Close();
        GameData.current = new();

        void comeHome(string name, Func<bool> isMet)
        {
            GameData.current = new();
            GameData.current.inventory.hero.name = name;
            world.Load(Sanctuary.build);
            Assert.True(SpinWait.SpinUntil(() => { world.Step(); return isMet(); }, 5000));
        }

        IEnumerable<string> guests() => GameManager.Instance!.temp.Children.Select(thing => thing.Get<PlayerNPC>())
            .Where(one => one is { IsPlayerMode: true }).Select(one => one!.characterData.name);
    }

    [Theory]
    [InlineData("1798731740\n", 1798731740L)]
    [InlineData("<html>Welcome to our hotel!</html>", null)]
    [InlineData("9223372036854775807", null)] // a minute later it would be long ago, and no bed of this game would ever be ripe again
    public void Only_a_time_sets_the_clock(string answer, long? time) => Assert.Equal(time, GameTime.read(answer));

    /// <summary>
    /// The step without time lets the component start up before the test uses it, and no second of
    /// the game has passed yet.
    /// </summary>
    static (World, T) begin<T>(Services services, T part) where T : Component
    {
        var world = new World { Services = services };
        world.Spawn(() => { var made = new SceneObject("part"); made.Add(part); return made; });
        world.Step(0);
        return (world, part);
    }

    /// <summary>
    /// The flow needs steps of the world to go on, so a plain await would wait forever. The steps
    /// take no game time, which keeps the seconds counted in the tests exact.
    /// </summary>
    static async Task<T> play<T>(World world, Task<T> flow)
    {
        Assert.True(SpinWait.SpinUntil(() => { world.Step(0); return flow.IsCompleted; }, 5000));
        return await flow;
    }

    /// <summary>
    /// The time stands still until a test sets it, so a difference can come only from the clock of
    /// the game itself.
    /// </summary>
    sealed class Clock : TimeProvider
    {
        public DateTimeOffset Now;
        public override DateTimeOffset GetUtcNow() => Now;
    }

    /// <summary>
    /// Each call is answered at once. Shown tells an advert that was really played from a request
    /// that was merely answered with Done.
    /// </summary>
    sealed class Adverts : IAdverts
    {
        public AdvertResult Answer;
        public int Shown;
        public bool IsInitialized { get; private set; }
        public bool IsReachable => true;
        public Task<bool> Initialize(string gameId) => Task.FromResult(IsInitialized = true);
        public Task<bool> Load(string placement) => Task.FromResult(true);

        public Task<AdvertResult> Show(string placement)
        {
            Shown++;
            return Task.FromResult(Answer);
        }
    }
}
