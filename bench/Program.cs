// Runs everything, or only what is named: dotnet run -c Release -- picture
foreach (var (name, run) in new (string, Action)[] { ("sound", MixerBench.Run), ("step", StepBench.Run), ("core", CoreBench.Run), ("picture", PictureBench.Run) })
    if (args.Length == 0 || args.Contains(name)) run();
