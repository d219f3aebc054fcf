using app.debug;
using Desktop;

if (Options.Read(args) is not { } options)
{
    Console.WriteLine(Options.Help);
    return 2;
}

var world = new World();
GameRun.register(world);
if (options.Run == null) return 0;

try
{
    using var run = new Run(world, File.ReadLines(options.Run), options.Out, null);
    try
    {
        while (run.step()) world.Step();
        return 0;
    }
    catch (RunFault fault)
    {
        Console.Error.WriteLine($"The run did not hold: {fault.Message}");
        return 1;
    }
}
catch (Exception fault) when (fault is RunFault or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"The run can't be read: {fault.Message}");
    return 2;
}
