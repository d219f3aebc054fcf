// Runs everything, or only what is named: dotnet run -c Release -- picture
(string Name, Action Run)[] all =
    [("sound", MixerBench.Run), ("step", StepBench.Run), ("core", CoreBench.Run), ("picture", PictureBench.Run), ("floors", FloorBench.Run),
     ("screen", ScreenBench.Run), ("bag", BagBench.Run), ("hero", HeroBench.Run)];
var wanted = all.Where(one => args.Length == 0 || args.Contains(one.Name)).ToArray();
if (wanted.Length == 0) Console.WriteLine($"There are {string.Join(", ", all.Select(one => one.Name))}.");
foreach (var (_, run) in wanted) run();
