using System.Runtime.InteropServices;
using app;
using app.debug;
using Desktop;

if (Options.Read(args, out string wrong) is not { } options)
{
    if (wrong != "") Console.Error.WriteLine(wrong);
    Console.WriteLine(Options.Help);
    return wrong == "" ? 0 : 2;
}

Log.IsQuiet = options.Run == null;
string missing = Notice.FindMissing();
if (missing != "" || !Directory.Exists(Assets.Root))
{
    Notice.ShowAlone(missing, isSeen: options.Run == null);
    return 6;
}
SystemLocale.HideFromFonts();
if (options.Run == null && Device.SystemLanguage == "") Device.SystemLanguage = SystemLocale.Ask();
TextTable.initialize();
TextTable.language = (int)(options.Run == null ? DeviceLanguage.choose(Device.SystemLanguage) : Language.English);
// A written run plays on files of its own unless it is told to use others.
if (options.Run == null || options.Data != null)
{
    var (refusal, why) = Notice.OpenFolder(options.Data);
    if (refusal != ScenarioMessageId.None)
    {
        Notice.Show(TextTable.getMessage(refusal), why, isSeen: options.Run == null);
        return 4;
    }
}
Log.Open(UserFolder.Current);

if (options.Seed is { } seed) RandomUtil.reseed(seed);
var world = new World();
world.Services = new Services(UserFolder.Current, options.Run == null ? null : world.Clock);
if (options.Run != null) world.Services.Device.Language = "en"; // clicks go where words are
GameRun.register(world);
bool ends = false, hasEnded = false, isPlayed = options.Run == null;
try
{
    GameStart.begin(world, UserFolder.Current, options.Game switch
    {
        "aside" => static system => system.backupSaveData(),
        "back" => static system => system.resumeSaveData(),
        "delete" => static system => system.deleteSaveData(),
        _ => null,
    });
    using var window = options.Headless ? null : new GameWindow(world, "Lanternfall", needsDisplay: options.Run == null);
    if (window != null) GameRun.resizeWindow = window.Resize;
    using var sound = window == null ? null : new AudioDevice(world);
    if (options.Run == null)
    {
        Precompiler.Start([.. GameCode.floors, typeof(World).Assembly]);
        window?.WarmUp();
    }
    using var run = options.Run == null ? null : new Run(world, File.ReadLines(options.Run), options.Out, window == null ? null : window.Save);
    PosixSignal[] wishes = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT];
    var heard = wishes.Select(wish => PosixSignalRegistration.Create(wish, context =>
    {
        (context.Cancel, ends) = (true, true);
        window?.Close();
    })).ToArray();
    window?.OnLost(End);
    try
    {
        if (window == null) while (Step()) { }
        else window.Run(Step, () => sound?.LetGoIfIdle());
        if (isPlayed) return 0;
        Console.Error.WriteLine("The run was cut short.");
        return 1;
    }
    catch (RunFault fault)
    {
        Console.Error.WriteLine($"The run did not hold: {fault.Message}");
        return 1;
    }
    finally
    {
        End();
        foreach (var wish in heard) wish.Dispose();
        UserFolder.Release();
    }

    void End()
    {
        if (hasEnded) return;
        hasEnded = true;
        world.Close(); // whatever is open is hidden first, and saves as it does in play
        Log.Info("Game", "The game has ended in order.");
    }

    bool Step()
    {
        if (Volatile.Read(ref ends)) return false;
        if (run?.step() == false)
        {
            isPlayed = true;
            return false;
        }
        sound?.ReopenIfOutdated();
        world.Step();
        return true;
    }
}
catch (WindowFault fault)
{
    Notice.Show(fault.Message, fault.Why, isSeen: options.Run == null);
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
    Notice.Show(TextTable.getMessage(ScenarioMessageId.Game_Stopped), Path.Combine(UserFolder.Current, Log.FileName), isSeen: options.Run == null);
    return 5;
}
