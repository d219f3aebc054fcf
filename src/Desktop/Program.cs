using app.debug;
using Desktop;

if (Options.Read(args) is not { } options)
{
    Console.WriteLine(Options.Help);
    return args is ["--help"] ? 0 : 2;
}

try
{
    // A written run plays on files of its own unless it is told to use others.
    if (options.Run == null || options.Data != null) UserFolder.Open("Lanternfall", options.Data);
}
catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"The folder for saves and settings can't be used: {fault.Message}");
    return 4;
}
Log.Open(UserFolder.Current);

if (options.Seed is { } seed) app.RandomUtil.shared.Reseed(seed);
var world = new World { Services = new Services(UserFolder.Current) };
app.TextTable.initialize();
app.TextTable.language = (int)app.DeviceLanguage.choose(world.Services.Device.Language);
GameRun.register(world);
if (options.Run == null) world.Load(app.Scenes.first);
try
{
    using var window = options.Headless ? null : new GameWindow(world, "Lanternfall", needsDisplay: options.Run == null);
    using var sound = window == null ? null : new AudioDevice(world.Mixer);
    using var run = options.Run == null ? null : new Run(world, File.ReadLines(options.Run), options.Out, window == null ? null : window.Save);
    try
    {
        if (window == null) while (Step()) { }
        else window.Run(Step);
        return 0;
    }
    catch (RunFault fault)
    {
        Console.Error.WriteLine($"The run did not hold: {fault.Message}");
        return 1;
    }
    finally { world.Close(); } // whatever is open is hidden first, and saves as it does in play

    bool Step()
    {
        if (run != null && !run.step()) return false;
        world.Step();
        return true;
    }
}
catch (WindowFault fault)
{
    Console.Error.WriteLine(fault.Message);
    return 3;
}
catch (Exception fault) when (options.Run != null && fault is RunFault or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"The run can't be played: {fault.Message}");
    return 2;
}
catch (Exception fault)
{
    Log.Error("Game", "The game had to stop", fault);
    Console.Error.WriteLine($"The game had to stop; what happened stands in {Path.Combine(UserFolder.Current, Log.FileName)}.");
    return 5;
}
