// Runs everything, or only what is named: dotnet run -c Release -- picture
(string Name, Action Run)[] all =
    [("sound", MixerBench.Run), ("step", StepBench.Run), ("core", CoreBench.Run), ("picture", PictureBench.Run), ("floors", FloorBench.Run)];
foreach (var (name, run) in all)
    if (args.Length == 0 || args.Contains(name)) run();
