using app.debug;

public class RunTests
{
    readonly World world = new();

    string play(params string[] lines)
    {
        GameRun.register(world);
        world.Devices.Bindings.Bind("AttackA", [KeyCode.J]);
        try
        {
            using var run = new Run(world, lines, Path.GetTempPath(), null);
            while (run.step()) world.Step();
            return "held";
        }
        catch (RunFault fault) { return fault.Message; }
    }

    [Fact]
    public void Commands_take_their_steps_one_after_another()
    {
        RunState.offer("attack", () => world.Devices.IsHeld("AttackA"));
        Assert.Equal("held", play("# a comment", "", "wait 3", "expect frame == 3", "press AttackA 2 # held", "expect attack == true", "expect frame == 5",
            "until frame 9 4", "expect attack != true", "scene Empty", "expect scene == Empty"));
    }

    [Theory]
    [InlineData("line 2 (jump 3): no command is named 'jump'", "wait 1", "jump 3")]
    [InlineData("line 1 (wait x): 'x' is no whole number", "wait x")]
    [InlineData("line 1 (wait -5): '-5' frames can't pass", "wait -5")]
    [InlineData("line 1 (window 100000 720): a window has 1 to 8192 pixels each way", "window 100000 720")]
    [InlineData("line 1 (expect frame == kept): nothing was kept: 'keep frame' has to come first", "expect frame == kept")]
    [InlineData("line 1 (expect hunger == 3): the game has no value named 'hunger'", "expect hunger == 3")]
    [InlineData("line 2 (expect frame > 3): frame is 3", "wait 3", "expect frame > 3")]
    [InlineData("line 1 (until frame 9 4): did not come true in 4 frames: frame is 4", "until frame 9 4")]
    public void What_fails_is_named_with_its_line(string message, params string[] lines) => Assert.Equal(message, play(lines));

    static string runs => Path.GetFullPath(Path.Combine(Assets.Root, "..", "..", "tests", "runs"));

    public static TheoryData<string> written => [.. Directory.GetFiles(runs, "*.run").Select(file => Path.GetFileName(file))];

    [Theory]
    [MemberData(nameof(written))]
    public void Every_written_run_holds(string file)
    {
        RandomUtil.reseed(7);
        TextTable.initialize();
        string folder = Directory.CreateTempSubdirectory().FullName;
        world.Services = new Services(folder, world.Clock) { Device = { Language = "en" } };
        GameStart.begin(world, folder);
        try { Assert.Equal("held", play(File.ReadAllLines(Path.Combine(runs, file)))); }
        finally { world.Close(); }
    }

    [Fact]
    public void An_error_in_the_log_fails_the_run_unless_it_was_announced()
    {
        RunCommands.add("stumble", _ => _ => { Log.Error("Test", "stumbled"); return RunCommands.waitSteps(1); });
        Assert.Contains("stumbled", play("stumble", "wait 1"));
        Assert.Equal("held", play("allow stumbled", "stumble", "wait 1"));
        Assert.Equal(2, LoggedErrors.Take().Length);

        world.Ending += static () => Log.Error("Test", "tripped");
        Assert.Contains("tripped", play("wait 1"));
        LoggedErrors.Take();
    }
}
